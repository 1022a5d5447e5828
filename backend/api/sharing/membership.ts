import { membersOf } from '../../rules/roles';
import { type DocumentStore, deleteField } from '../../types';

type Members = ReturnType<typeof membersOf>;

/** An old grocery list gets today's layout with it. */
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

/** Makes a member the owner in place of one who is gone. */
export function passOn(store: DocumentStore, path: string, heir: string): void {
  const { owner_uid: owner, isCreatorOwned } = store.get(path)?.fields ?? {};
  changeMembers(store, path, (members) => {
    members.delete(String(owner));
    members.set(heir, 'admin');
  });
  store.update(path, {
    owner_uid: heir,
    ...(isCreatorOwned && { isCreatorOwned: false, creatorId: deleteField() }),
  });
}

/** Friends are two who follow each other. */
export function befriend(store: DocumentStore, uid: string, other: string): void {
  store.set(`users/${uid}/user_following/${other}`, { followee_uid: other });
  store.set(`users/${other}/user_following/${uid}`, { followee_uid: uid });
}

/** Holds when somebody last left what stands at `path`. The app can neither read nor write it. */
export const departurePath = (path: string, uid: string) => `${path}/departures/${uid}`;
