import { lentInto } from '../rules/recipes';
import { membersOf } from '../rules/roles';
import type { Snapshot, Trigger } from '../types';

/**
 * A folder opens the private recipes of its members to each other. Where one was lent to somebody,
 * who put it there before its owner came, it stays closed until the owner puts it there.
 */
export const lentRecipes: Trigger = ({ store }) => {
  store.onChange('folders/{id}', ({ path, before, after }) => {
    if (!before || !after) return;
    const known = membersOf(before.fields);
    const newcomers = [...membersOf(after.fields).keys()].filter((uid) => !known.has(uid));
    const kept = recipesIn(after);
    for (const id of recipesIn(before)) {
      if (!kept.has(id)) store.delete(lentInto(path, id));
      else if (newcomers.length) {
        const owner = store.get(`recipes/${id}`)?.fields.owner_uid;
        if (newcomers.some((uid) => uid === owner)) store.set(lentInto(path, id), {});
      }
    }
  });
};

const recipesIn = ({ fields: { recipes } }: Snapshot) =>
  new Set(Array.isArray(recipes) ? recipes.map(String) : []);
