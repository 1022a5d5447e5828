import { isRecord } from '../../firestore/values';
import { type DocumentStore, deleteField, type Fields, type Value } from '../../types';

type Members = Map<string, Value>;

/** The members with their roles, in their order. Old grocery lists hold them in two other ways. */
export function membersOf(document: Fields): Members {
  const isCurrent = Array.isArray(document.collaborators);
  const listed = isCurrent ? document.collaborators : document.collaboratorIds;
  const roles = isCurrent ? document.permissions : document.collaboratorRoles;
  return new Map(
    (Array.isArray(listed) ? listed : []).map((member) =>
      isRecord(member)
        ? [String(member.uid), member.permissions ?? 'editor']
        : [String(member), (isRecord(roles) && roles[String(member)]) || 'editor'],
    ),
  );
}

function changeMembers(store: DocumentStore, path: string, change: (members: Members) => void) {
  const members = membersOf(store.get(path)?.fields ?? {});
  change(members);
  store.update(path, {
    collaborators: [...members.keys()],
    permissions: Object.fromEntries(members),
    collaboratorIds: deleteField(),
    collaboratorRoles: deleteField(),
  });
}

/** An invitation makes an editor, whatever it says itself. */
export const addMember = (store: DocumentStore, path: string, uid: string) =>
  changeMembers(store, path, (members) => members.set(uid, 'editor'));

export const removeMember = (store: DocumentStore, path: string, uid: string) =>
  changeMembers(store, path, (members) => members.delete(uid));

export const areFriends = (store: DocumentStore, uid: string, other: string) =>
  store.get(`users/${uid}/friends/${other}`)?.fields.status === 'accepted';

/** Friends are two who follow each other. */
export function befriend(store: DocumentStore, uid: string, other: string): void {
  store.set(`users/${uid}/user_following/${other}`, { followee_uid: other });
  store.set(`users/${other}/user_following/${uid}`, { followee_uid: uid });
}

/** Holds when somebody last left what stands at `path`. The app can neither read nor write it. */
export const departurePath = (path: string, uid: string) => `${path}/departures/${uid}`;
