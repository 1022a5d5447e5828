import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getDocument } from '#/core/backend/documents';
import { createInvitation } from '#/core/invitations';
import { post } from '../http/post';
import { type CollaborationInvite, GROCERY_LISTS } from './records';

type Invitation = CollaborationInvite & { token: string };

const invitesOf = (listId: string) => `${GROCERY_LISTS}/${listId}/invites`;

/** Good for a week; null when it can't be made. */
export const createGroceryListInvitation = (
  listId: string,
  inviterUid: string,
  listName: string,
  invitedUid: string,
): Promise<Invitation | null> =>
  createInvitation(`${GROCERY_LISTS}/${listId}`, { listName, inviterUid, invitedUid });

/** Null when the friend didn't get the invitation. */
export async function sendGroceryListInvitationToFriend(
  listId: string,
  inviterUid: string,
  listName: string,
  friendId: string,
): Promise<Invitation | null> {
  const invitation = await createGroceryListInvitation(listId, inviterUid, listName, friendId);
  if (!invitation) return null;
  const { token } = invitation;
  const { ok } = await post('/send_grocery_list_invitation', { listId, token, friendId });
  return ok ? invitation : null;
}

export async function createAndGetGroceryListInvitationDeepLink(
  listId: string,
  inviterUid: string,
  listName: string,
  profile: BuildProfile,
): Promise<string | null> {
  const invitation = await createGroceryListInvitation(listId, inviterUid, listName, '');
  const page = `${getDeeplinkDomain(profile)}/grocery-list/invite`;
  return invitation && `${page}?listId=${listId}&token=${invitation.token}`;
}

export async function getGroceryListInvitation(
  listId: string,
  token: string,
): Promise<CollaborationInvite | null> {
  try {
    return await getDocument<CollaborationInvite>(invitesOf(listId), token);
  } catch {
    return null;
  }
}

export async function processGroceryInvite({
  groceryListId: listId,
  token,
  notificationId = '',
  action = 'accept',
}: {
  groceryListId: string;
  token: string;
  notificationId?: string;
  action?: string;
}): Promise<void> {
  if (!listId || !token) throw new Error('Missing groceryListId or token');
  const body = { listId, token, action, notificationId };
  const { success } = await post('process_grocery_list_invitation', body);
  if (success !== true) throw new Error('Failed to process invitation');
}
