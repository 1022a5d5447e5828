/*
 * Shows a person's grocery lists or meal plans as radio rows in a sheet, with a button for a new
 * one. A tap marks the row at once, and after a short delay the sheet closes and the caller
 * receives the item. The button swaps this sheet for the one that asks for a name, after the same
 * delay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';

import { store } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { StyledLine } from '#/ui/layout';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';

import { openSheet } from '../openSheet';
import { ROW_HEIGHT, SwitchableItemRow } from './SwitchableItemRow';
import { SHEET_TEXTS, type ShareableItemType } from './sheetTexts';

/**
 * The same name opens this sheet and is compared with the store in `create`, so the two must not
 * drift apart.
 */
const NAME = 'SWITCH_LIST';
/** Long enough to see the tap answered before the sheet goes. */
const CLOSE_DELAY_MS = 100;
const MOST_WITHOUT_SCROLLING = 4;

/**
 * Grocery lists carry `listName`; an item without one is shown by its `name`, or by an empty text.
 */
type Shareable = { uid: string; listName?: string; name?: string; collaborators?: string[] };

type Props<Item> = {
  items: readonly Item[];
  selectedItem: Pick<Shareable, 'uid'> | null;
  onSelectItem: (item: Item) => void;
  itemType: ShareableItemType;
  listBehavior: 'switch' | 'select';
};

const Divider = () => <StyledLine />;

/** A person's lists to choose from, and the way to a new one. */
export function SwitchableItemList<Item extends Shareable>({
  items,
  selectedItem,
  onSelectItem,
  itemType,
  listBehavior,
}: Props<Item>) {
  const { t } = useTranslation();
  const { close, frame } = useScreenSheet(NAME);
  // The item that was tapped, from the tap until the sheet closes.
  const [pending, setPending] = useState<Item | null>(null);
  // The tapped item goes before the selected one, so the mark moves without waiting for the
  // caller.
  const chosenId = (pending ?? selectedItem)?.uid;
  const texts = SHEET_TEXTS[itemType];
  // With four items the list stands still and the sheet can be dragged by its content. With five
  // the list scrolls, and dragging by the content is turned off so that the two gestures don't
  // compete.
  const scrolls = items.length > MOST_WITHOUT_SCROLLING;

  function choose(item: Item) {
    // A second tap during the delay, or one on a sheet that is no longer visible, would otherwise
    // choose twice.
    if (pending || !frame.isVisible) return;
    setPending(item);
    setTimeout(() => {
      // The mark is cleared here, so the next opening starts from `selectedItem` again.
      setPending(null);
      close();
      onSelectItem(item);
    }, CLOSE_DELAY_MS);
  }

  function create() {
    triggerHaptic();
    setTimeout(() => {
      // The store is read after the delay and not at the tap: if this sheet was closed or replaced
      // meanwhile, no other is opened.
      const { currentSheet } = store.getState().bottomSheetVisibility;
      if (currentSheet === NAME) openSheet('ADD_NEW_SHAREABLE_ITEM');
    }, CLOSE_DELAY_MS);
  }

  return (
    <CommonBottomSheet
      {...frame}
      enableContentPanningGesture={!scrolls}
      header={
        <BottomSheetHeader
          title={t(texts[listBehavior])}
          titleAlign="center"
          onPressRight={close}
        />
      }
    >
      <View style={styles.content}>
        <FlatList
          accessibilityRole="radiogroup"
          data={items}
          keyExtractor={({ uid }) => uid}
          scrollEnabled={scrolls}
          initialNumToRender={8}
          maxToRenderPerBatch={8}
          windowSize={5}
          ItemSeparatorComponent={Divider}
          style={styles.list}
          renderItem={({ item }) => (
            <SwitchableItemRow
              name={item.listName ?? item.name ?? ''}
              memberIds={(itemType === 'GroceryList' && item.collaborators) || []}
              isChosen={item.uid === chosenId}
              onPress={() => choose(item)}
            />
          )}
        />
        <FullWidthSolidButton
          text={t(texts.createButton)}
          iconName="PlusIcon"
          iconSize={24}
          iconGap={10}
          hasBorder={false}
          onPress={create}
        />
      </View>
    </CommonBottomSheet>
  );
}

/**
 * With rows of 65, the list grows to 4.5 × 65 = 292.5 at most.
 */
const styles = StyleSheet.create({
  content: { gap: 14, paddingTop: 12, paddingHorizontal: 18 },
  // Half a row shows that there are more.
  list: { maxHeight: (MOST_WITHOUT_SCROLLING + 0.5) * ROW_HEIGHT },
});
