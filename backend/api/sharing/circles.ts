import { areFriends, mayEdit, roleIn } from '../../rules/roles';
import { ApiError, type DocumentStore, type Fields } from '../../types';
import type { SharedKind } from './kinds';
import { addMember, befriend } from './membership';

/** What one can be invited to: the members of a shared document, or a person's friends. */
export type Circle = {
  /** Of the document below which its invitations lie. */
  path: string;
  fields: Fields;
  name: string;
  has: (uid: string) => boolean;
  mayInvite: (uid: string) => boolean;
  add: (uid: string) => void;
};

function existing(store: DocumentStore, path: string, noun: string): Fields {
  const found = store.get(path);
  if (found) return found.fields;
  throw new ApiError(404, `This ${noun} no longer exists.`, { error_code: 'resource_missing' });
}

export function membersCircle(store: DocumentStore, kind: SharedKind, id: string): Circle {
  const path = `${kind.collection}/${id}`;
  const fields = existing(store, path, kind.noun);
  const has = (uid: string) => roleIn(fields, uid) !== undefined;
  return {
    path,
    fields,
    name: String(fields[kind.nameField] ?? ''),
    has,
    mayInvite: (uid) => (kind.viewersInvite ? has(uid) : mayEdit(fields, uid)),
    add: (uid) => addMember(store, path, uid),
  };
}

export function friendsCircle(store: DocumentStore, person: string): Circle {
  const path = `users/${person}`;
  return {
    path,
    fields: existing(store, path, 'account'),
    name: nameOf(store, person),
    has: (uid) => areFriends(store, person, uid),
    mayInvite: (uid) => uid === person,
    add: (uid) => befriend(store, person, uid),
  };
}

export function nameOf(store: DocumentStore, uid: string): string {
  const { username, name } = store.get(`public/${uid}`)?.fields ?? {};
  return String(username || name || 'Somebody');
}
