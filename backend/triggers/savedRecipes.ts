import { readAs } from '../rules/reading';
import { readableSave } from '../rules/recipes';
import { isOwnersWork } from '../rules/roles';
import type { DocumentStore, Trigger } from '../types';
import { entriesOf, savedRecipe } from './kitchens';

/** For somebody who has the recipe: they keep it if they may read it now. */
export function noteReadable(store: DocumentStore, uid: string, id: string): void {
  const [path, mark] = [`recipes/${id}`, readableSave(uid, id)];
  const recipe = store.get(path)?.fields;
  if (!recipe || recipe.owner_uid === uid || isOwnersWork(recipe) || store.get(mark)) return;
  if (readAs(store, { uid, claims: {} }, path)) store.set(mark, {});
}

/**
 * Whoever could read a recipe when they saved it keeps it when the way to it is gone: the folder, the
 * list, or the kitchen of whoever imported it. An entry that merely points at a recipe opens nothing.
 */
export const savedRecipes: Trigger = ({ store }) => {
  store.onChange('users/{uid}/recipes/{entry}', ({ params: { uid = '' }, before, after }) => {
    const [earlier, id] = [savedRecipe(before), savedRecipe(after)];
    if (id === earlier) return;
    if (id) noteReadable(store, uid, id);
    if (!earlier) return;
    const entries = entriesOf(store, `recipes/${earlier}`);
    const isStillThere = entries.some(({ path }) => path.startsWith(`users/${uid}/`));
    if (!isStillThere) store.delete(readableSave(uid, earlier));
  });

  // What was saved before this was noted counts as saved now.
  for (const entry of store.query({
    from: 'recipes',
    group: true,
    where: [['recipeRef', '!=', null]],
  })) {
    const id = savedRecipe(entry);
    if (id) noteReadable(store, entry.path.split('/')[1] ?? '', id);
  }
};
