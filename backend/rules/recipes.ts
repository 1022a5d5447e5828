import { DEMO_RECIPE_IDS } from '#/core/remoteConfigDefaults';
import { parentOf } from '../firestore/paths';
import type { AccessRequest, AccessRule, Condition, Fields } from '../types';
import {
  administrator,
  all,
  any,
  changesOnly,
  type FieldTest,
  ofParent,
  sets,
  signedIn,
  stored,
} from './conditions';
import { asksFor, asksForOwn, asksForOwnPage } from './filters';
import { isOwnersWork, ownsRecipe, roleIn } from './roles';
import { isPublic, isVisibility, shown } from './visibility';

const ownRecipe: FieldTest = (recipe, { caller, store }) => ownsRecipe(store, recipe, caller?.uid);

/** Says whether the owner of a recipe, who has come or gone since, had put it into the folder. */
export const placedRecipe = (folder: string, id: string) => `${folder}/placed_recipes/${id}`;

/**
 * A private recipe can be read by those who share a folder with its owner, who has put it there. One
 * that its owner has left to others while it was public can be read in any folder of those who keep it.
 */
const inSharedFolder = (id: string, { owner_uid }: Fields, { caller, store }: AccessRequest) =>
  typeof owner_uid === 'string' &&
  store
    .query({
      from: 'folders',
      where: [
        ['collaborators', 'array-contains', caller?.uid ?? null],
        ['recipes', 'array-contains', id],
      ],
    })
    .some(
      ({ path, fields }) =>
        store.get(publicToTheEnd(id)) !== undefined ||
        (roleIn(fields, owner_uid) !== undefined &&
          store.get(placedRecipe(path, id))?.fields.by_owner !== false),
    );

/**
 * So can one that its owner has put on a grocery list, by those who shop with them, while it is there.
 * Few lists hold it, but a search asks for each recipe, and people have hundreds of lists.
 */
const onSharedList = (id: string, { owner_uid }: Fields, { caller, store }: AccessRequest) =>
  typeof owner_uid === 'string' &&
  store
    .query({
      from: 'items',
      group: true,
      where: [
        ['recipeId', '==', id],
        ['userId', '==', owner_uid],
      ],
    })
    .some(({ path }) => {
      const list = store.get(parentOf(parentOf(path)))?.fields ?? {};
      return [owner_uid, caller?.uid].every((uid) => roleIn(list, uid) !== undefined);
    });

/** Says that this person could read the recipe when they saved it. Only the back end writes these. */
export const readableSave = (uid: string, id: string) => `users/${uid}/readable_saves/${id}`;

const keptBySaver = (id: string, recipe: Fields, { caller, store }: AccessRequest) =>
  caller !== undefined &&
  !isOwnersWork(recipe) &&
  store.get(readableSave(caller.uid, id)) !== undefined;

export const mayPassOn: FieldTest = (recipe, request) =>
  shown(recipe, request) || ownRecipe(recipe, request);

export const mayReadRecipe = (id: string, recipe: Fields, request: AccessRequest) =>
  mayPassOn(recipe, request) ||
  keptBySaver(id, recipe, request) ||
  inSharedFolder(id, recipe, request) ||
  onSharedList(id, recipe, request);

const readable: FieldTest = (recipe, request) =>
  mayReadRecipe(request.params.id ?? '', recipe, request);

/**
 * Marks a recipe that was public until it was deleted, also if it lives on with those who have saved it.
 * Only the back end writes these.
 */
export const publicToTheEnd = (id: string) => `recipes_public_to_the_end/${id}`;

/** For what tells of the recipe that it names, also when that is gone. */
export const ofReadableRecipe: FieldTest = ({ recipe_id: id }, request) => {
  if (typeof id !== 'string' || !id) return true;
  const recipe = request.store.get(`recipes/${id}`);
  return (
    request.store.get(publicToTheEnd(id)) !== undefined ||
    (recipe !== undefined && mayReadRecipe(id, recipe.fields, request))
  );
};

const demoRecipe: Condition = ({ params, query }) =>
  !query && Object.values(DEMO_RECIPE_IDS).includes(params.id ?? '');

const reads = any(ofParent('recipes', readable), administrator);
const manages = any(ofParent('recipes', ownRecipe), administrator);

/** Whoever has a recipe open while it is deleted finds its parts gone, and is not refused. */
const goneWithRecipe: Condition = ({ existing, params, store }) =>
  !existing && !store.get(`recipes/${params.id}`);

/** Whoever may read a recipe may read these collections below it. */
const PARTS = [
  'content',
  'cost_estimate',
  'cost_reduction',
  'nutrition',
  'stats',
  'taste_profiles',
  'translations',
];

export const recipeRules: AccessRule[] = [
  {
    path: 'recipes/{id}',
    get: any(stored(readable), administrator, demoRecipe),
    list: any(
      asksFor('visibility', isPublic),
      asksForOwn('owner_uid'),
      asksForOwn('creator_id'),
      asksForOwnPage('creator_id'),
      administrator,
    ),
    // The app also asks for recipes by their ids, for a creator's with those for friends, and for all.
    sift: signedIn,
    update: any(
      all(stored(ownRecipe), changesOnly('media', 'visibility'), sets('visibility', isVisibility)),
      administrator,
    ),
    delete: any(stored(ownRecipe), administrator),
  },
  ...PARTS.map((part) => ({
    path: `recipes/{id}/${part}/{document}`,
    get: any(reads, all(signedIn, goneWithRecipe), demoRecipe),
    list: reads,
    delete: administrator,
  })),
  { path: 'recipes/{id}/content/latest', delete: manages },
  { path: 'recipes/{id}/nutrition/latest', delete: manages },
  { path: 'recipes/{id}/taste_profiles/latest', create: manages, update: manages, delete: manages },
  { path: 'recipes_backup/{id}', get: administrator, list: administrator },
  ...PARTS.map((part) => ({
    path: `recipes_backup/{id}/${part}/{document}`,
    get: administrator,
  })),
  { path: 'processing_queue/{id}', list: administrator, update: administrator },
];
