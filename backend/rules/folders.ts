import { isDocumentId, listOf, text } from '#/core/backend/shapes';
import type { AccessRequest, AccessRule, Condition, Fields, Value } from '../types';
import { all, any, changesOnly, type FieldTest, keeps, sets, stored, written } from './conditions';
import { asksAsMember, asksFor, asksForOwn } from './filters';
import { editor, invitesOf, managesMembers, member, startsAlone } from './members';
import { mayPassOn, mayReadRecipe, publicToTheEnd } from './recipes';
import { managesFolder, ownsFolder, roleIn } from './roles';
import { isPublic, isVisibility, shown } from './visibility';

const ownFolder: FieldTest = (folder, { caller, store }) => ownsFolder(store, folder, caller?.uid);
const manager: FieldTest = (folder, { caller, store }) => managesFolder(store, folder, caller?.uid);

/** Friends see an import's entry, and with it the id of a recipe that may be going to be private. */
const isImportedByAnother = (id: Value, { caller, store }: AccessRequest) =>
  store
    .query({ from: 'processing_queue', where: [['recipe_id', '==', id]] })
    .some(({ fields }) => fields.user_id !== caller?.uid && fields.status !== 'completed');

/** A folder opens its recipes to its members, so nobody puts in what they may not read. */
const addsReadableRecipes: Condition = (request) => {
  const idsIn = (folder?: Fields) => (Array.isArray(folder?.recipes) ? folder.recipes : []);
  const known = new Set(idsIn(request.existing));
  return [...new Set(idsIn(request.next))].every((id) => {
    if (known.has(id)) return true;
    const recipe = request.store.get(`recipes/${id}`);
    if (!recipe) return !isImportedByAnother(id, request);
    if (mayPassOn(recipe.fields, request)) return true;
    if (!mayReadRecipe(recipe.id, recipe.fields, request)) return false;
    // What was lent through one folder is not opened to the members of another.
    const wouldOpen = roleIn(request.next ?? {}, String(recipe.fields.owner_uid)) !== undefined;
    return !wouldOpen || request.store.get(publicToTheEnd(recipe.id)) !== undefined;
  });
};

const fitting = all(
  // Only the back end says that a folder belongs to a creator's page.
  keeps('isCreatorOwned', 'creatorId'),
  sets('name', text),
  sets('visibility', isVisibility),
  sets('recipes', listOf(isDocumentId)),
  addsReadableRecipes,
);

/** The cover follows the recipes, and a folder hides itself when its last public one leaves. */
const fillsFolder = all(
  changesOnly('recipes', 'display_media', 'visibility', 'updated_at'),
  any(
    keeps('visibility'),
    written(({ visibility }) => visibility === 'private'),
  ),
);

export const folderRules: AccessRule[] = [
  {
    path: 'folders/{id}',
    get: any(stored(member), stored(ownFolder), stored(shown)),
    list: any(asksAsMember, asksForOwn('owner_uid'), asksFor('visibility', isPublic)),
    sift: any(asksFor('owner_uid'), asksFor('__name__')),
    create: all(startsAlone, fitting),
    update: all(
      any(all(stored(manager), managesMembers), all(stored(editor), fillsFolder)),
      fitting,
    ),
    delete: stored(ownFolder),
  },
  invitesOf('folders', editor, 'folderName'),
];
