import { ApiError, type ApiRequest, type Services, type Snapshot } from '../../types';
import { idIn } from '../input';
import type { Circle } from './circles';
import { departurePath } from './membership';

export const INVITATION_LIFETIME_MS = 604_800_000;

/** The app writes these itself, for one person. Nothing in them but the inviter can be trusted. */
export const PERSONAL = 'invites';
/** Only the back end writes these. One serves everybody who gets the link. */
export const LINKS = 'invite_links';

/** The app tells these apart by the code, and in places by the words alone. */
const REFUSALS = {
  not_found: [404, 'The invite was not found.'],
  self_invite: [400, 'You cannot accept your own invite.'],
  already_processed: [409, 'The invite has already been used.'],
  expired: [410, 'The invite has expired.'],
} as const;

export function refusal(code: keyof typeof REFUSALS): ApiError {
  const [status, message] = REFUSALS[code];
  return new ApiError(status, message, { error_code: code });
}

export const inviterOf = (invitation: Snapshot) => String(invitation.fields.inviterUid);

export function checkInviter(circle: Circle, uid: string): void {
  if (!circle.mayInvite(uid)) throw new ApiError(403, 'Only admins and editors can invite others.');
}

export function actionIn({ action = 'accept' }: ApiRequest['body']): 'accept' | 'reject' {
  if (action === 'accept' || action === 'reject') return action;
  throw new ApiError(400, 'An invite can only be accepted or rejected.');
}

/** The invitation that the request names by its token, if it can be meant for the person. */
export function invitationFor(
  { body, services }: ApiRequest,
  circle: Circle,
  collection: typeof PERSONAL | typeof LINKS,
  uid: string,
): Snapshot {
  const invitation = services.store.get(`${circle.path}/${collection}/${idIn(body, 'token')}`);
  if (!invitation) throw refusal('not_found');
  if (inviterOf(invitation) === uid) throw refusal('self_invite');
  if ((invitation.fields.invitedUid || uid) !== uid) throw refusal('not_found');
  // A member needs none any more, whatever has become of it.
  if (!circle.has(uid)) checkStillOpen(services, circle, invitation, uid);
  return invitation;
}

function checkStillOpen(
  { store, now }: Services,
  circle: Circle,
  invitation: Snapshot,
  uid: string,
) {
  const { createTime, fields } = invitation;
  const hasLeftSince = (person: string) => {
    const departure = store.get(departurePath(circle.path, person))?.fields.time;
    return departure instanceof Date && departure >= createTime;
  };
  // Or whoever is removed could come back with any invitation that they have kept.
  if (fields.status !== 'pending' || hasLeftSince(uid)) throw refusal('already_processed');

  const named = fields.expiration instanceof Date ? fields.expiration.getTime() : 0;
  const end = Math.min(named, createTime.getTime() + INVITATION_LIFETIME_MS);
  const inviter = inviterOf(invitation);
  if (end <= now().getTime() || !circle.mayInvite(inviter) || hasLeftSince(inviter)) {
    throw refusal('expired');
  }
}
