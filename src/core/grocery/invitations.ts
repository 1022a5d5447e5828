/*
 * Creates invitations to a grocery list and passes them on, either to a friend through the server
 * or as a link. Both ways begin with `createGroceryListInvitation`, and both hand on the list's id
 * with the token. The same pair is needed later to read the invitation or to answer it.
 */
import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getDocument } from '#/core/backend/documents';
import { createInvitation } from '#/core/invitations';
import { postChange } from '../http/post';
import { type CollaborationInvite, GROCERY_LISTS } from './records';

// No screen calls createAndGetGroceryListInvitationDeepLink yet.

type Invitation = CollaborationInvite & { token: string };

const invitesOf = (listId: string) => `${GROCERY_LISTS}/${listId}/invites`;

/** Good for a week. */
export const createGroceryListInvitation = (
  listId: string,
  inviterUid: string,
  listName: string,
  invitedUid: string,
): Promise<Invitation> =>
  createInvitation(`${GROCERY_LISTS}/${listId}`, { listName, inviterUid, invitedUid });

export async function sendGroceryListInvitationToFriend(
  listId: string,
  inviterUid: string,
  listName: string,
  friendId: string,
): Promise<Invitation> {
  const invitation = await createGroceryListInvitation(listId, inviterUid, listName, friendId);
  const { token } = invitation;
  // The server is told only after the invitation exists, since the post has to name its token. If
  // the post rejects, so does the whole call.
  await postChange('/send_grocery_list_invitation', { listId, token, friendId });
  return invitation;
}

export async function createAndGetGroceryListInvitationDeepLink(
  listId: string,
  inviterUid: string,
  listName: string,
  profile: BuildProfile,
): Promise<string> {
  const { token } = await createGroceryListInvitation(listId, inviterUid, listName, '');
  return `${getDeeplinkDomain(profile)}/grocery-list/invite?listId=${listId}&token=${token}`;
}

/**
 * The token serves as the document's id among the list's invites, so no search is needed.
 */
export const getGroceryListInvitation = (
  listId: string,
  token: string,
): Promise<CollaborationInvite | null> =>
  getDocument<CollaborationInvite>(invitesOf(listId), token);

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
  // Stops before anything is posted, since an answer has to name both the list and the token.
  if (!listId || !token) throw new Error('Missing groceryListId or token');
  await postChange('process_grocery_list_invitation', { listId, token, action, notificationId });
}
