import type { ReactNode } from 'react';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { announce } from '#/platform/screen/announce';
import { HANDLE_HOLD_MS } from '#/platform/screen/dragging';

import { MoveContext } from './moveContext';

const ITEM_HOLD_MS = 200;

type Props<Item> = {
  data: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** A drop in another place. The owner changes `data`, with `moveItem` for one. */
  onMove: (from: number, to: number) => void;
  /** With `handle`, each item draws a `DragHandle`; with `item`, a long press anywhere lifts it. */
  grip?: 'handle' | 'item';
  columns?: number;
  gap?: number;
  /** The scroll view around the list; it moves along when an item is held near its edge. */
  scrollRef?: AnimatedRef<Animated.ScrollView>;
  onDraggingChange?: (isDragging: boolean) => void;
};

/** Rows or tiles that are sorted by dragging. It draws all of them and doesn't scroll by itself. */
export function SortableList<Item>({
  data,
  keyOf,
  renderItem,
  onMove,
  grip = 'handle',
  columns = 1,
  gap = 0,
  scrollRef,
  onDraggingChange,
}: Props<Item>) {
  const { t } = useTranslation();
  const placeOf = (key: string) => data.findIndex((item) => keyOf(item) === key);

  // By key, since the list may have changed while the item was in the air.
  function moveTo(key: string, to: number) {
    const from = placeOf(key);
    if (from >= 0 && to >= 0 && to < data.length && to !== from) onMove(from, to);
  }

  /** For those who can't drag, and may not see where the item has gone. */
  function moveBy(key: string, places: number) {
    const to = placeOf(key) + places;
    if (!data[to]) return;
    moveTo(key, to);
    announce(t('Announcements.Moved', { place: to + 1, count: data.length }));
  }

  return (
    <MoveContext value={moveBy}>
      <Sortable.Grid
        data={data}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => renderItem(item, index)}
        columns={columns}
        rowGap={gap}
        columnGap={gap}
        customHandle={grip === 'handle'}
        dragActivationDelay={grip === 'handle' ? HANDLE_HOLD_MS : ITEM_HOLD_MS}
        overDrag={columns === 1 ? 'vertical' : 'both'}
        activeItemScale={columns === 1 ? 1 : 1.08}
        activeItemOpacity={columns === 1 ? 0.7 : 1}
        inactiveItemOpacity={1}
        enableActiveItemSnap={false}
        itemEntering={null}
        itemExiting={null}
        itemsLayoutTransitionMode="reorder"
        scrollableRef={scrollRef}
        autoScrollActivationOffset={100}
        onDragStart={() => {
          triggerHaptic('medium');
          onDraggingChange?.(true);
        }}
        onOrderChange={() => triggerHaptic('medium')}
        onDragEnd={({ key, toIndex }) => {
          triggerHaptic('medium');
          onDraggingChange?.(false);
          moveTo(key, toIndex);
        }}
      />
    </MoveContext>
  );
}
