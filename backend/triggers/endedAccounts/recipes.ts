import { idOf } from '../../firestore/paths';
import { publicToTheEnd } from '../../rules/recipes';
import { isPublic } from '../../rules/visibility';
import { arrayRemove, type DocumentStore, type Services, type Snapshot } from '../../types';
import { entriesOf } from '../kitchens';
import { closeLink, foldersWith, isHeld } from '../ownImports';
import { deleteWithFiles, pathsOf } from './tree';

/** A public recipe stays for those who have saved it, without its author's name. */
export function endRecipes({ store, ...rest }: Services, person: string): void {
  const services = { store, ...rest };
  for (const path of pathsOf(store, 'recipes_backup', 'owner_uid', person)) {
    deleteWithFiles(services, path);
  }
  const own = store.query({ from: 'recipes', where: [['owner_uid', '==', person]] });
  const credited = pathsOf(store, 'recipes', 'creator_id', person);
  for (const recipe of new Set([...own.map(({ path }) => path), ...credited].map(idOf))) {
    for (const review of pathsOf(store, 'reviews', 'recipe_id', recipe)) {
      store.update(review, { creator_name: '' });
    }
  }
  for (const recipe of own) {
    const wasPublic = isPublic(recipe.fields.visibility) || store.get(publicToTheEnd(recipe.id));
    if (wasPublic && isHeld(store, recipe)) {
      // In this order both fit into a recipe that is full.
      store.update(recipe.path, { owner_uid: '' });
      closeLink(store, recipe);
    } else removeRecipe(store, recipe);
  }
  for (const path of credited) {
    if (store.get(path)) store.update(path, { creator_id: '', creator_name: '' });
  }
  for (const path of pathsOf(store, 'recipes', 'fork.parent_creator_id', person)) {
    store.update(path, { 'fork.parent_creator_id': '' });
  }
}

/** Its content and files follow by themselves, once nothing holds them any more. */
function removeRecipe(store: DocumentStore, recipe: Snapshot): void {
  for (const { path } of entriesOf(store, recipe.path)) store.delete(path);
  for (const { path } of foldersWith(store, recipe)) {
    store.update(path, { recipes: arrayRemove(recipe.id) });
  }
  store.delete(recipe.path);
}
