import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { GroceryListParams } from '#/app/routes';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { useRead } from '#/core/async/useRead';
import { closeSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { AcceptGroceryListInvitationSheet } from '#/features/sharing';

import { openSheet } from '../openSheet';
import {
  checkInvitation,
  handleAcceptGroceryListInvitation,
  type Invitation,
  invitationLinkOf,
} from './invitation';

const SHEET = 'ACCEPT_GROCERY_LIST_INVITE_SHEET';

/** Checks the invitation that the tab was opened with, and asks. Of two links the newer one wins. */
export function InvitationSheet({ params }: { params: GroceryListParams | undefined }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const oneAtATime = useOneAtATime();
  const { data: checked } = useRead(invitationLinkOf(params), checkInvitation);
  // An answer that comes while another screen is in front waits for the person's return.
  const [shown, setShown] = useState<Invitation>();
  if (checked && checked !== shown && isFocused) setShown(checked);
  const isNewest = shown !== undefined && shown === checked;

  useEffect(() => {
    if (!shown || !isNewest) return;
    openSheet(SHEET);
    return () => void dispatch(closeSheet(SHEET));
  }, [shown, isNewest, dispatch]);

  return (
    <AcceptGroceryListInvitationSheet
      isAlreadyCollaborator={shown?.isAlreadyCollaborator ?? false}
      inviterName={shown?.inviterName}
      listName={shown?.listName}
      error={shown?.error}
      // The sheet has closed by the time an invitation is being accepted.
      isProcessing={false}
      onAcceptPress={() => shown && oneAtATime(() => handleAcceptGroceryListInvitation(shown))}
    />
  );
}
