import { idOf } from '../../firestore/paths';
import type { Trigger } from '../../types';
import { endRecipes } from './recipes';
import { endMemberships } from './sharedThings';
import { endTraces } from './traces';
import { deleteWithFiles, pathsOf } from './tree';

/**
 * What was a person's own ends with their account. What others rely on stays with them, and no
 * longer says whose it was.
 */
export const endedAccounts: Trigger = (services) => {
  const { accounts, store } = services;
  accounts.onDelete(({ uid }) => {
    store.transaction(() => {
      const pages = pathsOf(store, 'creators', 'user_id', uid);
      // Folders and recipes of a creator's page belong to the page.
      const names = [uid, ...pages.map(idOf)];
      for (const path of [`users/${uid}`, ...pages]) deleteWithFiles(services, path);
      for (const name of names) {
        endMemberships(services, name);
        endRecipes(services, name);
        endTraces(services, name);
      }
    });
  });
};
