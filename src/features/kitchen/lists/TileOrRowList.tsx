import { FlashList } from '@shopify/flash-list';
import type { ComponentType, ReactElement } from 'react';
import { View } from 'react-native';

import { ListCell } from '#/ui/layout/ListCell';

/** Free at both sides of the list. */
export const LIST_SIDE = 18;

export type ListProps = {
  isGridView: boolean;
  /** Free below the last item. */
  contentContainerBottomPadding?: number;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  ListFooterComponent?: ComponentType;
};

type Props<Item> = ListProps & {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** Comes first: the way to a new item. */
  createButton?: ReactElement;
  grid: { columns: number; gap: number; rowGap: number };
};

const ROW_GAP = 12;

/** What is created stands among the items, so it is one. */
const CREATE = { uid: 'create-new' };

export function TileOrRowList<Item extends { uid: string }>({
  data,
  renderItem,
  createButton,
  grid,
  isGridView,
  contentContainerBottomPadding = 0,
  onEndReached,
  onEndReachedThreshold = 0.1,
  ListFooterComponent,
}: Props<Item>) {
  const { columns, gap, rowGap } = isGridView ? grid : { columns: 1, gap: 0, rowGap: ROW_GAP };
  const cell = { paddingHorizontal: gap / 2, paddingBottom: rowGap };
  const items: readonly (Item | typeof CREATE)[] = createButton ? [CREATE, ...data] : data;
  return (
    <FlashList
      // The other view has nothing in common with this one.
      key={isGridView ? 'grid' : 'list'}
      data={items}
      numColumns={columns}
      CellRendererComponent={ListCell}
      keyExtractor={({ uid }) => uid}
      getItemType={(item) => (item === CREATE ? 'create' : 'item')}
      renderItem={({ item }) => (
        <View style={cell}>{item === CREATE ? createButton : renderItem(item as Item)}</View>
      )}
      contentContainerStyle={{
        paddingTop: 12,
        paddingHorizontal: LIST_SIDE - gap / 2,
        paddingBottom: contentContainerBottomPadding,
      }}
      ListFooterComponent={ListFooterComponent}
      onEndReached={onEndReached}
      onEndReachedThreshold={onEndReachedThreshold}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      bounces={false}
    />
  );
}
