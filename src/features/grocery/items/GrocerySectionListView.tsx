/*
 * Shows the whole grocery list as one virtualised list of card slices. Unticked items are grouped
 * into sections and ticked ones collected apart; listEntries combines both with the folds into
 * typed entries, which renderEntry maps to components. A press marks the item as leaving and hands
 * over the write together with a delay, so that the row can show the change first. The data itself
 * changes only through a new groceryItemList.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { GroceryItem } from '#/core/grocery/records';
import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ListCell } from '#/ui/layout/ListCell';

import type { EditQueue } from '../editing/editQueue';
import { CardSlice } from './CardSlice';
import { GroceryAddItemCard } from './GroceryAddItemCard';
import { GroceryCompleteCard } from './GroceryCompleteCard';
import { GroceryIngredientCompletedItem } from './GroceryIngredientCompletedItem';
import { GroceryIngredientItem } from './GroceryIngredientItem';
import { GrocerySectionCard } from './GrocerySectionCard';
import { type GrocerySection, type GroupBy, groupByGroceryItems } from './grouping';
import { clearCompletedItems, handleDeleteItem, toggleItemChecked } from './itemActions';
import { groceryIngredientItemAnimationDurationMs } from './LeavingRow';
import { type ListEntry, listEntries } from './listEntries';
import { getSectionTitle } from './sectionTitle';
import { useFolds } from './useFolds';
import { useLeavingItems } from './useLeavingItems';

/**
 * A ticked row neither fades nor shrinks when it is unticked, so this only leaves time to see the
 * empty box.
 */
const UNTICK_DELAY_MS = 300;
/** The last card can be scrolled clear of the tab bar and the cart button. */
const ROOM_BELOW = 200;

type Props = {
  listId: string;
  groceryItemList: GroceryItem[];
  recipes: readonly Recipe[];
  sortOption: GroupBy;
  isEditMode: boolean;
  edits: EditQueue;
  header: ReactElement;
  shareCardComponent: ReactElement | null;
  onAddIngredientPress: () => void;
};

/** The body of the tab: open items in sections, the way to add one, and what has been ticked. */
export function GrocerySectionListView({
  listId,
  groceryItemList,
  recipes,
  sortOption,
  isEditMode,
  edits,
  header,
  shareCardComponent,
  onAddIngredientPress,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Sections are folded by their raw name, but shown and ordered by this translated title.
  const titleOf = ({ name }: GrocerySection) => getSectionTitle(name, sortOption, t);
  // The sections come sorted by raw name, which can differ from the order of the translated
  // titles, so they are sorted again.
  const sections = groupByGroceryItems({ groceryItemList, recipes, sortOption }).sort((a, b) =>
    titleOf(a).localeCompare(titleOf(b)),
  );
  // Ticked items ignore the sort option and keep the order of groceryItemList.
  const checkedItems = groceryItemList.filter(({ checked }) => checked);
  const { folds, setOpen } = useFolds(sections);
  const { leaving, leave } = useLeavingItems();

  function pressItem(item: GroceryItem) {
    // Edit mode turns a press into a deletion for open items only. A ticked item is unticked in
    // either mode.
    const report = isEditMode && !item.checked ? handleDeleteItem : toggleItemChecked;
    // An open row takes 500 ms to fade and shrink; with a shorter delay it could vanish midway.
    const delay = item.checked ? UNTICK_DELAY_MS : groceryIngredientItemAnimationDurationMs;
    if (report === toggleItemChecked) triggerHaptic('medium');
    // The list and the item are those of the moment of the press, so an item seen as unchecked is
    // set to checked, whatever happens in the meantime.
    leave(item, delay, () => report(listId, item));
  }

  // The key is for the array of rows in a folding section. Rows in the list itself go without one,
  // so a mounted row can be handed on to another item.
  const openRow = (item: GroceryItem, key?: string) => (
    <GroceryIngredientItem
      key={key}
      item={item}
      isEditMode={isEditMode}
      isRemoved={leaving.includes(item)}
      edits={edits}
      onPress={pressItem}
    />
  );

  function renderEntry({ item: entry }: { item: ListEntry }) {
    switch (entry.type) {
      case 'section':
        return (
          <GrocerySectionCard
            title={titleOf(entry.section)}
            section={entry.section}
            fold={entry.fold}
            onOpenChange={(isOpen) => setOpen(entry.section.name, isOpen)}
            renderRow={(item) => openRow(item, item.uid)}
          />
        );
      case 'open':
        // Only the last slice draws the card's bottom edge; the others run on into the next entry.
        return <CardSlice isBottom={entry.isLast}>{openRow(entry.item)}</CardSlice>;
      case 'add':
        return <GroceryAddItemCard onPress={onAddIngredientPress} />;
      // The full list is passed on, as clearCompletedItems picks out the ticked items itself.
      case 'completedTitle':
        return (
          <GroceryCompleteCard
            completedItemsCount={entry.count}
            onClear={() => clearCompletedItems(listId, groceryItemList)}
          />
        );
      case 'completed':
        return (
          <CardSlice isBottom={entry.isLast}>
            <GroceryIngredientCompletedItem
              item={entry.item}
              isRemoved={leaving.includes(entry.item)}
              onPress={pressItem}
            />
          </CardSlice>
        );
    }
  }

  // Views are recycled among entries of the same type, hence getItemType. Handled taps let a
  // delete icon react at once while the keyboard is open for an item's text.
  return (
    <FlashList
      data={listEntries(sections, folds, checkedItems)}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={renderEntry}
      CellRendererComponent={ListCell}
      ListHeaderComponent={header}
      ListFooterComponent={shareCardComponent}
      contentContainerStyle={{ paddingBottom: ROOM_BELOW + bottom }}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}
