/*
 * Holds together what can be done with one list: the menu, the sheet for adding friends, the
 * success message, the share prompt and the question before leaving or deleting. Each menu option
 * maps to a share action, another sheet, a screen or that question. The actions get the list and
 * items of the current render, while the only state kept here is which question is open.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { SCREENS } from '#/app/routes';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { roleInList } from '#/core/grocery/members';
import type { GroceryItem, GroceryList } from '#/core/grocery/records';
import { closeSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { usePreferences } from '#/features/accounts';
import { AddCollaborators, InviteSuccessModal, SourceScreen } from '#/features/sharing';

import { LeaveOrDeleteDialogue } from '../lists/LeaveOrDeleteDialogue';
import { handleLeaveOrDeleteList } from '../lists/listActions';
import { openSheet } from '../openSheet';
import { ListSharePrompt } from './ListSharePrompt';
import { ShareListBottomSheet } from './ShareListBottomSheet';
import {
  closeShareMenu,
  handleCopyListContent,
  handleInvite,
  handleLinkCopy,
  handleSendViaSms,
  handleShareList,
  markAllAsCompleted,
} from './shareActions';

/**
 * Sheets that act on one particular list, and so must not stay open when that list goes.
 */
const SHEETS_OF_LIST = [
  'ADD_COLLABORATORS',
  'RENAME_GROCERY_LIST',
  'SHARE_LIST_BOTTOM_SHEET',
] as const;

type Props = {
  list: GroceryList;
  items: GroceryItem[];
  userId: string;
  mayPrompt: boolean;
  /**
   * Tells the parent when leaving begins and when the call has finished.
   */
  onLeavingChange: (isLeaving: boolean) => void;
};

/** The list's menu, with the sheets and questions that it leads to. Give it the list's id as `key`. */
export function ListSharing({ list, items, userId, mayPrompt, onLeavingChange }: Props) {
  const navigation = useNavigation();
  const { preferredUnits } = usePreferences().userPreferences;
  const oneAtATime = useOneAtATime();
  // While this is set the dialogue is shown and the share prompt is held back, so the two don't
  // cover each other. Undefined means that nothing was asked.
  const [ending, setEnding] = useState<'leave' | 'delete'>();

  // What was begun for this list mustn't go to another that takes its place.
  useEffect(
    () => () => {
      // Runs on unmount only, because the effect has no dependencies. A new `key` for another list
      // causes such an unmount; without the key the sheets would stay open across the change.
      for (const sheet of SHEETS_OF_LIST) store.dispatch(closeSheet(sheet));
    },
    [],
  );

  function askToEnd(type: 'leave' | 'delete') {
    // The menu is closed first, so the question doesn't come up while the menu is still open.
    closeShareMenu();
    setEnding(type);
  }

  async function end(type: 'leave' | 'delete') {
    setEnding(undefined);
    // A deleted list goes at once, one that is left only when the back end has answered.
    if (type === 'leave') onLeavingChange(true);
    await handleLeaveOrDeleteList(list, type);
    // Also called after a delete, where true was never reported; the parent then simply hears
    // false.
    onLeavingChange(false);
  }

  return (
    <>
      <ShareListBottomSheet
        isListAdmin={roleInList(list, userId) === 'admin'}
        onSharePress={() => oneAtATime(() => handleShareList(list))}
        actions={{
          invite_friend: () => openSheet('ADD_COLLABORATORS'),
          // The link, the text message and the header's share button go through the same
          // `oneAtATime`, since each has to wait for a link to be created before it can go on.
          copy_link: () => oneAtATime(() => handleLinkCopy(list)),
          send_sms: () => oneAtATime(() => handleSendViaSms(list)),
          rename: () => openSheet('RENAME_GROCERY_LIST'),
          manage_access: () => {
            // The sheet isn't closed by navigating, so it is closed here before the next screen
            // opens.
            closeShareMenu();
            navigation.navigate(SCREENS.GROCERIES.GROCERY_LIST_ACCESS_MANAGEMENT);
          },
          copy_to_clipboard: () => handleCopyListContent(list, items, preferredUnits),
          mark_all_completed: () => markAllAsCompleted(list, items),
          delete: () => askToEnd('delete'),
          leave: () => askToEnd('leave'),
        }}
      />
      <AddCollaborators
        existingCollaborators={list.collaborators}
        sourceScreen={SourceScreen.GroceryList}
        onInvite={(friends) => handleInvite(list, userId, friends)}
      />
      <InviteSuccessModal />
      <ListSharePrompt list={list} userId={userId} mayPrompt={mayPrompt && !ending} />
      {ending && (
        <LeaveOrDeleteDialogue
          type={ending}
          listName={list.listName}
          onCancel={() => setEnding(undefined)}
          onConfirm={() => end(ending)}
        />
      )}
    </>
  );
}
