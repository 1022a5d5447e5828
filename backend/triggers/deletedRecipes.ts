import { same } from '../firestore/values';
import { publicToTheEnd } from '../rules/recipes';
import { isPublic } from '../rules/visibility';
import { guarded } from '../server/guarded';
import {
  type DocumentStore,
  Reference,
  type Services,
  type Snapshot,
  type Trigger,
} from '../types';
import { gathering } from './gathering';
import { closeLink, isHeld, isOwnImport } from './ownImports';

const FILE_FOLDERS = ['recipes', 'recipe_images', 'recipe_videos'];

/** Marks a recipe whose pictures wait for an administrator to put it back. */
const keptPath = (id: string) => `recipes_kept/${id}`;

/** The app deletes a recipe's document alone. The rest goes when the last who holds it lets go. */
export const deletedRecipes: Trigger = (services) => {
  const { store } = services;
  const sweep = gathering((id) => clearAway(services, id));

  store.onChange('recipes/{id}', ({ params: { id = '' }, before, after }) => {
    // It is back, or its owner has shared it anew and may hide it again.
    if (!before || isPublic(after?.fields.visibility)) {
      for (const mark of [keptPath(id), publicToTheEnd(id)]) store.delete(mark);
    }
    if (!before || after) return;
    if (isPublic(before.fields.visibility)) store.set(publicToTheEnd(id), {});
    if (isTakenAway(store, before)) store.set(keptPath(id), {});
    sweep(id);
  });

  for (const holders of ['users/{uid}/recipes/{entry}', 'folders/{id}', 'recipes/{id}']) {
    store.onChange(holders, ({ before, after }) => {
      if (!before) return;
      const held = new Set(after ? recipesIn(after) : []);
      for (const tie of recipesIn(before)) if (!held.has(tie)) sweep(tie.split('/')[1] ?? '');
    });
  }

  // Those that were deleted before links were closed.
  const imports = store.query({ from: 'recipes', where: [['medium', 'in', ['notes', 'scan']]] });
  for (const recipe of imports) {
    // A recipe that is full takes no change, and must not keep the back end from starting.
    guarded(`The link to ${recipe.path}`, () => {
      if (isHeld(store, recipe)) closeLink(store, recipe);
    });
  }
};

/** What a document holds of recipes, as paths: the recipes themselves, and their files. */
function recipesIn({ fields }: Snapshot): string[] {
  const { recipeRef, recipes } = fields;
  return [
    ...(recipeRef instanceof Reference ? [recipeRef.path] : []),
    ...(Array.isArray(recipes) ? recipes : []).flatMap((id) =>
      typeof id === 'string' ? `recipes/${id}` : [],
    ),
    ...filesIn(fields),
  ];
}

/** Paths and download addresses alike. */
function filesIn({ media, display_media, directions }: Snapshot['fields']): string[] {
  const text = JSON.stringify([media, display_media, directions]).replaceAll('%2F', '/');
  return text.match(new RegExp(`(?:${FILE_FOLDERS.join('|')})/[^"?]+`, 'g')) ?? [];
}

/** Every edit leaves a backup too, but only an administrator's deletion leaves one of the last state. */
const isTakenAway = (store: DocumentStore, { id, fields }: Snapshot) =>
  fields.dmca_taken_down === true ||
  store
    .query({
      from: 'recipes_backup',
      where: [
        ['__name__', '>=', `${id}_`],
        ['__name__', '<=', `${id}_\uf8ff`],
      ],
    })
    .some((backup) => same(backup.fields, fields));

/**
 * Nobody else would delete it: its owner has left Tavo, or it came from a text or a photo of theirs,
 * which leaves their kitchen alone.
 */
const isLetGo = ({ fields }: Snapshot) => fields.owner_uid === '' || isOwnImport(fields);

function clearAway({ store, files }: Services, id: string): void {
  const path = `recipes/${id}`;
  const recipe = store.get(path);
  if (!id || (recipe && !isLetGo(recipe))) return;
  if (isHeld(store, { id, path })) {
    if (recipe) closeLink(store, recipe);
    return;
  }
  store.deleteTree(path);

  const own = FILE_FOLDERS.flatMap((folder) => files.list(`${folder}/${id}/`));
  if (!own.length || store.get(keptPath(id))) return;
  // A fork or a folder's cover may still show one of its pictures.
  const shown = new Set(
    ['recipes', 'folders'].flatMap((from) =>
      store.query({ from }).flatMap(({ fields }) => filesIn(fields)),
    ),
  );
  for (const file of own) if (!shown.has(file)) files.delete(file);
}
