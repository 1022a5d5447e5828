import { SHARED_KINDS } from '../api/sharing/kinds';
import { removeMember } from '../api/sharing/membership';
import type { Query, Trigger } from '../types';

const SHARED_COLLECTIONS = SHARED_KINDS.map(({ collection }) => collection);

/** What was a person's own ends with their account. Recipes that others may have saved stay. */
export const endedAccounts: Trigger = ({ accounts, files, store }) => {
  const find = (from: string, ...where: NonNullable<Query['where']>) =>
    store.query({ from, where }).map(({ path }) => path);

  accounts.onDelete(({ uid }) => {
    const own = [
      `users/${uid}`,
      ...find('recipes', ['owner_uid', '==', uid], ['visibility', '==', 'private']),
      ...find('reviews', ['user_id', '==', uid]),
      ...SHARED_COLLECTIONS.flatMap((name) => find(name, ['owner_uid', '==', uid])),
    ];
    for (const path of own) {
      store.deleteTree(path);
      for (const file of files.list(`${path}/`)) files.delete(file);
    }
    for (const name of SHARED_COLLECTIONS) {
      for (const path of find(name, ['collaborators', 'array-contains', uid])) {
        removeMember(store, path, uid);
      }
    }
  });
};
