/*
 * Mounts the sheets for switching, creating and renaming grocery lists side by side and ties them
 * to the list actions. Choosing passes only the uid upwards; creating also passes on the id that
 * the form made, so a retry names the same list.
 */
import type { GroceryList } from '#/core/grocery/records';

import { handleCreateNewList, handleRenameSubmit } from './listActions';
import { NameFormBottomSheet } from './NameFormBottomSheet';
import { RenameGroceryListSheet } from './RenameGroceryListSheet';
import { SwitchableItemList } from './SwitchableItemList';

type Props = {
  lists: GroceryList[];
  /**
   * While this is null, the rename sheet isn't mounted.
   */
  list: GroceryList | null;
  userId: string;
  onSelect: (listId: string) => void;
};

/** The tab's sheets that choose, make and rename a list. */
export const ListSheets = ({ lists, list, userId, onSelect }: Props) => (
  <>
    <SwitchableItemList
      items={lists}
      selectedItem={list}
      itemType="GroceryList"
      listBehavior="switch"
      onSelectItem={({ uid }) => onSelect(uid)}
    />
    <NameFormBottomSheet
      itemType="GroceryList"
      onSubmit={(name, newId) => handleCreateNewList(userId, name, newId)}
    />
    {list && (
      <RenameGroceryListSheet
        currentName={list.listName}
        onSubmit={(name) => handleRenameSubmit(list.uid, name)}
      />
    )}
  </>
);
