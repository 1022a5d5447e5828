import { same } from '../firestore/values';
import { placedRecipe } from '../rules/recipes';
import { membersOf } from '../rules/roles';
import type { Snapshot, Trigger } from '../types';

/**
 * A folder opens the private recipes of its members to each other, if they have put them there
 * themselves. What is there before its owner comes was lent to somebody else, and what is there when
 * its owner leaves was their own, also when they come back.
 */
export const placedRecipes: Trigger = ({ store }) => {
  store.onChange('folders/{id}', ({ path, before, after }) => {
    if (!before || !after) return;
    const [earlier, now] = [membersOf(before.fields), membersOf(after.fields)];
    const isSameCircle = same([...earlier.keys()], [...now.keys()]);
    const kept = recipesIn(after);
    for (const id of recipesIn(before)) {
      const note = placedRecipe(path, id);
      if (!kept.has(id)) store.delete(note);
      else if (!isSameCircle && !store.get(note)) {
        const owner = String(store.get(`recipes/${id}`)?.fields.owner_uid);
        const wasMember = earlier.has(owner);
        if (wasMember !== now.has(owner)) store.set(note, { by_owner: wasMember });
      }
    }
  });
};

const recipesIn = ({ fields: { recipes } }: Snapshot) =>
  new Set(Array.isArray(recipes) ? recipes.map(String) : []);
