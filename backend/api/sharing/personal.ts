import { areFriends } from '../../rules/roles';
import { ApiError, type ApiRequest } from '../../types';
import { idIn } from '../input';
import { answerCard, sendCard } from './cards';
import { membersCircle } from './circles';
import { actionIn, checkInviter, invitationFor, inviterOf, PERSONAL, refusal } from './invitations';
import type { SharedKind } from './kinds';

/** Puts an invitation that the app has written into a friend's inbox. It is then theirs alone. */
export const sendInvitation = (kind: SharedKind) => (request: ApiRequest) => {
  const { caller, body, services } = request;
  const { store } = services;
  const [id, friend] = [idIn(body, kind.idName), idIn(body, 'friendId')];
  const circle = membersCircle(store, kind, id);
  checkInviter(circle, caller.uid);
  if (circle.has(friend)) throw new ApiError(409, 'This person is already a member.');
  if (!areFriends(store, caller.uid, friend))
    throw new ApiError(403, 'Only friends can be invited.');
  const invitation = invitationFor(request, circle, PERSONAL, friend);
  if (inviterOf(invitation) !== caller.uid) throw refusal('not_found');
  store.transaction(() => {
    store.update(invitation.path, { invitedUid: friend });
    const sent = { circle, inviter: caller.uid, token: invitation.id };
    sendCard(services, { kind, id, reader: friend }, sent);
  });
  return { success: true };
};

export const answerInvitation = (kind: SharedKind) => (request: ApiRequest) => {
  const { caller, body, services } = request;
  const { store } = services;
  const [id, action] = [idIn(body, kind.idName), actionIn(body)];
  const circle = membersCircle(store, kind, id);
  const invitation = invitationFor(request, circle, PERSONAL, caller.uid);
  const isMember = circle.has(caller.uid);
  store.transaction(() => {
    // A member keeps the role that they have.
    if (!isMember) {
      store.update(invitation.path, { status: `${action}ed` });
      if (action === 'accept') circle.add(caller.uid);
    }
    answerCard(store, { kind, id, reader: caller.uid }, isMember ? 'accept' : action);
  });
  return { success: true };
};
