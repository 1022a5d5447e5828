import { listOf, mapOf, text } from '#/core/backend/shapes';
import { same } from '../firestore/values';
import type { AccessRule, Condition } from '../types';
import {
  all,
  changesOnly,
  type FieldTest,
  ofParent,
  own,
  pending,
  sets,
  signedIn,
  written,
} from './conditions';
import { mayEdit, membersOf, roleIn } from './roles';

// What folders, grocery lists and meal plans have in common: an owner, members and their roles.

export const member: FieldTest = (document, { caller }) =>
  roleIn(document, caller?.uid) !== undefined;
export const editor: FieldTest = (document, { caller }) => mayEdit(document, caller?.uid);
export const admin: FieldTest = (document, { caller }) => roleIn(document, caller?.uid) === 'admin';

/** Everybody else comes in through an invitation, which the back end answers. */
export const startsAlone: Condition = written(
  ({ owner_uid, collaborators, permissions }, { caller }) =>
    owner_uid === caller?.uid &&
    same(collaborators, [caller?.uid]) &&
    same(permissions, { [String(caller?.uid)]: 'admin' }),
);

const isRole = (role: unknown) => ['admin', 'editor', 'viewer'].includes(role as string);
const isDistinct = (ids: string[]) => new Set(ids).size === ids.length;

/** What an admin does with the members: changes their roles and removes any but the owner. */
export const managesMembers: Condition = all(
  sets('collaborators', (ids) => listOf(text)(ids) && isDistinct(ids as string[])),
  sets('permissions', mapOf(isRole)),
  written((next, { existing = {} }) => {
    const [before, after] = [membersOf(existing), membersOf(next)];
    return (
      same(next.owner_uid, existing.owner_uid) &&
      [...after.keys()].every((uid) => before.has(uid)) &&
      [...before.keys()].every((uid) => after.has(uid) || uid !== existing.owner_uid)
    );
  }),
);

/** Those who accept become editors, so `inviter` must be able to do what an editor can. */
export const invitesOf = (
  collection: string,
  inviter: FieldTest,
  ...textFields: string[]
): AccessRule => ({
  path: `${collection}/{id}/invites/{token}`,
  // Whoever holds the link, and so the token, may look at an invitation.
  get: signedIn,
  create: all(
    ofParent(collection, inviter),
    written(own('inviterUid')),
    written(pending),
    changesOnly('inviterUid', 'status', 'expiration', 'created_at', 'updated_at', ...textFields),
    sets('expiration', (time) => time instanceof Date),
    ...textFields.map((field) => sets(field, (value) => value === undefined || text(value))),
  ),
});
