/*
 * Turns the parameters of an opened link into an invitation, checks it and lets the person join
 * the list. There are two kinds, share links and stored invitations, and `isUnifiedShareInvite`
 * picks the back-end calls for both the check and the joining. A check collects names or an error
 * into the link's own data, so the result can be handed straight to
 * `handleAcceptGroceryListInvitation`.
 */
import { FeatureName } from '#/analytics/events';
import { eventBus } from '#/app/events';
import type { GroceryListParams } from '#/app/routes';
import { withTimeLimit } from '#/core/async/timeLimit';
import { failureText } from '#/core/failureText';
import { getGroceryListInvitation, processGroceryInvite } from '#/core/grocery/invitations';
import {
  GROCERY_LIST_INVITE_TRANSLATION_KEYS,
  getShareListInviteInfo,
  getTranslatedInviteErrorMessage,
  processShareListInvite,
} from '#/features/sharing';
import { t } from '#/i18n';

import { handleError } from '../handleError';
import { fetchCollaboratorProfile } from '../lists/profiles';
import { trackGroceryFeature } from '../tracking';

/** One opening of an invitation: a share link, or one that is stored with the list. */
export type InvitationLink = {
  listId: string;
  token: string;
  isUnifiedShareInvite: boolean;
  /**
   * Taken from `deeplinkTimestamp`. Neither checking nor joining reads it, but it tells two
   * openings of the same link apart when their timestamps differ.
   */
  openedAt?: number;
};

type Details = {
  isAlreadyCollaborator?: boolean;
  inviterName?: string;
  listName?: string;
  error?: string;
};
export type Invitation = InvitationLink & Details;

export function invitationLinkOf(params: GroceryListParams = {}): InvitationLink | null {
  const { listId, shareInviteToken, token, deeplinkTimestamp: openedAt } = params;
  // With both tokens present the share token wins, and an empty one counts as absent. The flag
  // below is derived from the same field, so token and kind always match.
  const given = shareInviteToken || token;
  if (!listId || !given) return null;
  return { listId, token: given, isUnifiedShareInvite: Boolean(shareInviteToken), openedAt };
}

const errorText = ({ message, errorCode }: { message?: string; errorCode?: string }) =>
  getTranslatedInviteErrorMessage({
    t,
    message,
    errorCode,
    keys: GROCERY_LIST_INVITE_TRANSLATION_KEYS,
  });

async function readShareLink({ listId, token }: InvitationLink): Promise<Details> {
  const { alreadyCollaborator, inviterName, listName } = await getShareListInviteInfo(
    listId,
    token,
  );
  return { isAlreadyCollaborator: alreadyCollaborator, inviterName, listName };
}

/** Its three errors are the same in every language. */
async function readStoredInvitation({ listId, token }: InvitationLink): Promise<Details> {
  const invite = await getGroceryListInvitation(listId, token);
  if (!invite) return { error: 'Invitation not found' };
  if (invite.status !== 'pending') return { error: 'This invitation is no longer valid' };
  // The comparison is strict: an invitation that expires in this very millisecond still passes.
  if (invite.expiration.toMillis() < Date.now()) return { error: 'This invitation has expired' };
  // An invitation without an inviter is still valid; it just has no name to show.
  const inviter = invite.inviterUid ? await fetchCollaboratorProfile(invite.inviterUid) : null;
  return { inviterName: inviter?.username, listName: invite.listName };
}

/** Never rejects: what went wrong is the invitation's `error`. */
export async function checkInvitation(link: InvitationLink): Promise<Invitation> {
  const read = link.isUnifiedShareInvite ? readShareLink : readStoredInvitation;
  // The catch sits outside the time limit, so it also covers a rejection that comes from the limit
  // itself.
  const details = await withTimeLimit(read(link)).catch((error) => ({
    error: failureText(error, errorText(error)),
  }));
  return { ...link, ...details };
}

/** Tells the person when it fails. */
async function join({ listId, token, isUnifiedShareInvite }: InvitationLink): Promise<boolean> {
  // The two kinds report a refusal differently: a share link through `success` in its answer, a
  // stored invitation by rejecting. Both become a boolean here.
  if (isUnifiedShareInvite) {
    const answer = await processShareListInvite(listId, token);
    if (answer.success) eventBus.publishEventFriendsUpdated();
    else handleError(new Error(answer.message), errorText(answer));
    return answer.success;
  }
  try {
    await processGroceryInvite({ groceryListId: listId, token });
    return true;
  } catch (error) {
    handleError(error);
    return false;
  }
}

export async function handleAcceptGroceryListInvitation(invitation: Invitation) {
  if (!invitation.isAlreadyCollaborator) {
    // After a failed joining nothing is tracked or published, as the person has already been told.
    if (!(await join(invitation))) return;
    trackGroceryFeature(FeatureName.GROCERY_LIST_ACCEPT_INVITATION);
  }
  // Also reached by someone who was a collaborator before: joining and tracking are skipped, but
  // the event with the list's id still goes out.
  eventBus.publishEventGroceryListsUpdated({ listId: invitation.listId });
}
