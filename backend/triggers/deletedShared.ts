import type { Trigger } from '../types';

/** Items, months and invitations go with their list, plan or folder; the app leaves them. */
export const deletedShared: Trigger = ({ store }) => {
  for (const collection of ['folders', 'groceryList', 'mealplan']) {
    store.onChange(`${collection}/{id}`, ({ path, after }) => {
      if (!after) store.deleteTree(path);
    });
  }
};
