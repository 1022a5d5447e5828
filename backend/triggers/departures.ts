import { SHARED_KINDS } from '../api/sharing/kinds';
import { departurePath } from '../api/sharing/membership';
import { membersOf } from '../rules/roles';
import { serverTime, type Trigger } from '../types';
import { deleteWithFiles } from './endedAccounts/tree';

/** Notes when somebody leaves or is removed: invitations from before then no longer hold for them. */
export const departures: Trigger = (services) => {
  const { store } = services;
  const note = (path: string, uid: string) => {
    // Nobody invites an account that has ended.
    if (store.get(`users/${uid}`)) store.set(departurePath(path, uid), { time: serverTime() });
  };

  for (const { collection } of SHARED_KINDS) {
    store.onChange(`${collection}/{id}`, ({ path, before, after }) => {
      // The app deletes the document alone, and whoever made one of its id would find the rest.
      if (!after) return deleteWithFiles(services, path);
      const members = membersOf(after.fields);
      for (const uid of membersOf(before?.fields ?? {}).keys()) {
        if (!members.has(uid)) note(path, uid);
      }
    });
  }

  store.onChange('users/{uid}/friends/{other}', ({ params: { uid, other = '' }, after }) => {
    if (!after && store.get(`users/${uid}`)) note(`users/${uid}`, other);
  });
};
