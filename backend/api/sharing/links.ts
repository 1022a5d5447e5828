import { randomBytes } from 'node:crypto';
import { areFriends } from '../../rules/roles';
import type { ApiRequest, DocumentStore } from '../../types';
import { idIn } from '../input';
import { answerCard } from './cards';
import { type Circle, friendsCircle, membersCircle, nameOf } from './circles';
import {
  actionIn,
  checkInviter,
  INVITATION_LIFETIME_MS,
  invitationFor,
  inviterOf,
  LINKS,
} from './invitations';
import { FOLDER, GROCERY_LIST, type SharedKind } from './kinds';
import { befriend } from './membership';

/** What a link leads to, and the fields in which requests and answers name that. */
type LinkKind = {
  idName: string;
  nameName: string;
  circleOf: (store: DocumentStore, id: string) => Circle;
  shared?: SharedKind;
};

const linkTo = (shared: SharedKind, nameName: string): LinkKind => ({
  idName: shared.idName,
  nameName,
  circleOf: (store, id) => membersCircle(store, shared, id),
  shared,
});

export const FOLDER_LINK = linkTo(FOLDER, 'folderName');
export const LIST_LINK = linkTo(GROCERY_LIST, 'listName');
export const FRIEND_LINK: LinkKind = {
  idName: 'inviterUid',
  nameName: 'inviterName',
  circleOf: friendsCircle,
};

export const createLink =
  (kind: LinkKind) =>
  ({ caller, body, services: { store, now } }: ApiRequest) => {
    const circle = kind.circleOf(store, kind.shared ? idIn(body, kind.idName) : caller.uid);
    checkInviter(circle, caller.uid);
    const token = randomBytes(16).toString('hex');
    store.set(`${circle.path}/${LINKS}/${token}`, {
      inviterUid: caller.uid,
      status: 'pending',
      expiration: new Date(now().getTime() + INVITATION_LIFETIME_MS),
    });
    return { token, inviterUid: caller.uid };
  };

function openLink(kind: LinkKind, request: ApiRequest) {
  const id = idIn(request.body, kind.idName);
  const circle = kind.circleOf(request.services.store, id);
  const inviter = inviterOf(invitationFor(request, circle, LINKS, request.caller.uid));
  return { id, circle, inviter };
}

export const describeLink = (kind: LinkKind) => (request: ApiRequest) => {
  const { caller, services } = request;
  const { circle, inviter } = openLink(kind, request);
  return {
    invite: {
      [kind.nameName]: circle.name,
      inviterName: nameOf(services.store, inviter),
      alreadyCollaborator: circle.has(caller.uid),
      alreadyFriends: areFriends(services.store, caller.uid, inviter),
    },
  };
};

/** Whoever joins becomes the inviter's friend too. A refusal leaves the link to the others. */
export const answerLink = (kind: LinkKind) => (request: ApiRequest) => {
  const { caller, body, services } = request;
  const { store } = services;
  const action = actionIn(body);
  const { id, circle, inviter } = openLink(kind, request);
  if (action === 'accept' && !circle.has(caller.uid)) {
    store.transaction(() => {
      circle.add(caller.uid);
      befriend(store, caller.uid, inviter);
      if (kind.shared) answerCard(store, { kind: kind.shared, id, reader: caller.uid }, action);
    });
  }
  return { success: true, [kind.idName]: id, [kind.nameName]: circle.name };
};
