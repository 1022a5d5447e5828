import { publicToTheEnd } from '../rules/recipes';
import { isOwnersWork, membersOf } from '../rules/roles';
import { isPublic } from '../rules/visibility';
import type { DocumentStore, Fields, Snapshot } from '../types';
import { entriesOf } from './kitchens';
import { noteReadable } from './savedRecipes';

/** Read from a text or a photo of its owner's, who can only take it out of their own kitchen. */
export const isOwnImport = (recipe: Fields) =>
  recipe.owner_uid === recipe.creator_id && !isOwnersWork(recipe);

export const foldersWith = (store: DocumentStore, { id }: Pick<Snapshot, 'id'>) =>
  store.query({ from: 'folders', where: [['recipes', 'array-contains', id]] });

export const isHeld = (store: DocumentStore, recipe: Pick<Snapshot, 'id' | 'path'>) =>
  entriesOf(store, recipe.path).length > 0 || foldersWith(store, recipe).length > 0;

/**
 * Once its owner has deleted it, nobody could withdraw the link that they have shared. Whoever has the
 * recipe in a kitchen or a folder keeps it; strangers no longer get in.
 */
export function closeLink(store: DocumentStore, recipe: Snapshot): void {
  const { owner_uid: owner, visibility } = recipe.fields;
  if (typeof owner !== 'string' || !owner || visibility === 'private') return;
  if (!isOwnImport(recipe.fields)) return;
  const cooks = entriesOf(store, recipe.path).map(({ path }) => path.split('/')[1] ?? '');
  const folders = foldersWith(store, recipe);
  if (cooks.includes(owner) || folders.some(({ fields }) => fields.owner_uid === owner)) return;
  const members = folders.flatMap(({ fields }) => [...membersOf(fields).keys()]);
  for (const uid of [...cooks, ...members]) noteReadable(store, uid, recipe.id);
  // For what tells of it, and for folders that it comes into later. It outlives its owner's account too.
  if (isPublic(visibility)) store.set(publicToTheEnd(recipe.id), {});
  store.update(recipe.path, { visibility: 'private' });
}
