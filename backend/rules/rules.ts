import { isRecord, same } from '../firestore/values';
import type { AccessRequest, AccessRule, Condition, Fields } from '../types';
import { mayEdit, roleIn } from './roles';

// Conditions on the caller and the path

const signedIn: Condition = ({ caller }) => caller !== undefined;
const owner: Condition = ({ caller, params }) => caller !== undefined && caller.uid === params.uid;
const administrator: Condition = ({ caller }) =>
  ['super_admin', 'team'].includes(String(caller?.claims.adminRole));
const friend: Condition = ({ caller, params, store }) =>
  caller !== undefined &&
  store.get(`users/${params.uid}/friends/${caller.uid}`)?.fields.status === 'accepted';
const openProfile: Condition = ({ caller, params, store }) =>
  caller !== undefined &&
  store.get(`public/${params.uid}`)?.fields.profile_visibility !== 'private';

const any =
  (...conditions: Condition[]): Condition =>
  (request) =>
    conditions.some((condition) => condition(request));
const all =
  (...conditions: Condition[]): Condition =>
  (request) =>
    conditions.every((condition) => condition(request));

// Conditions on fields, for signed-in users only

type FieldTest = (document: Fields, request: AccessRequest) => boolean;

/** A document that doesn't exist has nothing to hide. */
const stored =
  (test: FieldTest): Condition =>
  (request) =>
    signedIn(request) && (!request.existing || test(request.existing, request));
const written =
  (test: FieldTest): Condition =>
  (request) =>
    signedIn(request) && request.next !== undefined && test(request.next, request);
const keeps =
  (...fields: string[]): Condition =>
  ({ existing, next }) =>
    fields.every((field) => same(existing?.[field], next?.[field]));

const own =
  (field: string): FieldTest =>
  (document, { caller }) =>
    document[field] === caller?.uid;
const shared: FieldTest = ({ visibility }) =>
  ['public', 'friends', 'public-free'].includes(String(visibility));

// Folders, grocery lists and meal plans: an owner, members and their roles

const member: FieldTest = (document, { caller }) => roleIn(document, caller?.uid) !== undefined;
const role =
  (...roles: string[]): FieldTest =>
  (document, { caller }) =>
    roles.includes(roleIn(document, caller?.uid) ?? '');

const editor: FieldTest = (document, { caller }) => mayEdit(document, caller?.uid);

const ofShared =
  (collection: string, test: FieldTest): Condition =>
  (request) => {
    const parent = request.store.get(`${collection}/${request.params.id}`);
    return parent !== undefined && test(parent.fields, request);
  };
const memberOf = (collection: string) => ofShared(collection, member);

/** Only the back end says that a folder belongs to a creator's page. */
const keepsCreator = keeps('isCreatorOwned', 'creatorId');

const sharedCollection = (path: string): AccessRule[] => [
  {
    path: `${path}/{id}`,
    get: stored(member),
    list: stored(member),
    create: all(written(own('owner_uid')), keepsCreator),
    update: all(
      keepsCreator,
      any(
        stored(role('admin')),
        all(stored(role('editor')), keeps('owner_uid', 'collaborators', 'permissions')),
      ),
    ),
    delete: stored(own('owner_uid')),
  },
  // Whoever holds the link, and so the id, may look at an invitation.
  { path: `${path}/{id}/invites/{token}`, get: signedIn, create: ofShared(path, editor) },
];

// Recipes and creators

const ownsCreator: FieldTest = (document, { caller, store }) =>
  typeof document.creator_id === 'string' &&
  document.creator_id !== '' &&
  store.get(`creators/${document.creator_id}`)?.fields.user_id === caller?.uid;
const ownsRecipe: FieldTest = (recipe, request) =>
  own('owner_uid')(recipe, request) ||
  own('creator_id')(recipe, request) ||
  ownsCreator(recipe, request);

/** A private recipe can be read by those who share a folder with its owner that holds it. */
const inSharedFolder =
  (id: string): FieldTest =>
  (recipe, request) =>
    request.store
      .query({ from: 'folders', where: [['recipes', 'array-contains', id]] })
      .some(
        ({ fields }) =>
          member(fields, request) && roleIn(fields, String(recipe.owner_uid)) !== undefined,
      );
const readsRecipe: FieldTest = (recipe, request) =>
  shared(recipe, request) ||
  ownsRecipe(recipe, request) ||
  inSharedFolder(request.params.recipe ?? '')(recipe, request);

const ofRecipe =
  (test: FieldTest): Condition =>
  (request) => {
    const recipe = request.store.get(`recipes/${request.params.recipe}`);
    return signedIn(request) && recipe !== undefined && test(recipe.fields, request);
  };

const visiblePlate: FieldTest = ({ status, visibility }) =>
  status !== 'deleted' && visibility !== 'private';

/** Verified channels and the listing come from the back end and from administrators. */
const startsUnverified: FieldTest = ({ status, channels = {} }) =>
  status === undefined && same(channels, {});

const syncsOwnCreator: FieldTest = ({ creator_data }, { caller }) =>
  isRecord(creator_data) && creator_data.user_id === caller?.uid;

/** Standing and counts come from the back end and from administrators. */
const keepsAccount = keeps(
  'is_creator',
  'status',
  'friends_count',
  'total_recipes_count',
  'tasteProfileSummary',
);

/** Whoever follows a creator or stops doing so counts themselves, and writes nothing else. */
const countsFollower: Condition = ({ caller, existing, next }) => {
  if (!caller || !existing || !next) return false;
  const { followers: before = 0, ...others } = existing;
  const { followers: after, ...rest } = next;
  return Math.abs(Number(after) - Number(before)) === 1 && same(others, rest);
};

/**
 * Who may read and write which documents. What is not listed is refused; several entries for one
 * document add up. The back end's own code is not bound by this table.
 */
export const accessRules: AccessRule[] = [
  // People
  {
    path: 'users/{uid}',
    get: signedIn,
    list: signedIn,
    create: all(owner, keepsAccount),
    update: any(all(owner, keepsAccount), administrator),
  },
  { path: 'public/{uid}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/profile/{id}', get: owner, create: owner, update: owner },
  { path: 'users/{uid}/profile/stats', get: signedIn },
  { path: 'users/{uid}/settings/{id}', get: owner, create: owner, update: owner },
  { path: 'users/{uid}/metrics/usage', get: any(owner, administrator) },
  { path: 'users/{uid}/referrals/stats', get: owner },
  {
    path: 'users/{uid}/meta/roles',
    get: any(owner, administrator),
    create: administrator,
    update: administrator,
  },
  {
    path: 'users/{uid}/consent/{id}',
    get: any(owner, administrator),
    list: any(owner, administrator),
    create: any(owner, administrator),
    update: any(owner, administrator),
  },
  { path: 'users/{uid}/friends/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/user_following/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/user_followers/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/following/{id}', get: owner, list: owner, create: owner, delete: owner },
  { path: 'users/{uid}/notifications/{id}', get: owner, list: owner, update: owner, delete: owner },
  {
    path: 'users/{uid}/taste_profile/{id}',
    get: any(owner, openProfile, friend, administrator),
    create: administrator,
    update: administrator,
  },
  { path: 'users/{uid}/taste_profile_signals/{id}', get: owner, create: owner },
  { path: 'users/{uid}/social_plates_feed/{id}', list: owner },
  { path: 'users/{uid}/recipe_cost_savings/{id}', list: owner },
  { path: 'suggested_users/{id}', list: signedIn },

  // Kitchens and plates
  {
    path: 'users/{uid}/recipes/{id}',
    get: any(owner, friend),
    list: any(owner, friend),
    create: owner,
    update: owner,
    delete: owner,
  },
  {
    path: 'users/{uid}/plates/{id}',
    get: any(owner, all(stored(visiblePlate), any(openProfile, friend))),
    list: any(owner, all(stored(visiblePlate), any(openProfile, friend))),
    create: all(owner, keeps('like_count')),
    update: all(owner, keeps('like_count')),
    delete: owner,
  },
  { path: 'users/{uid}/plates/{plate}/likes/{id}', get: signedIn, list: signedIn },
  { path: 'trending_plates/{id}', list: signedIn },

  // Recipes
  {
    path: 'recipes/{recipe}',
    get: any(stored(readsRecipe), administrator),
    list: any(stored(shared), stored(ownsRecipe), administrator),
    update: any(all(stored(ownsRecipe), keeps('owner_uid', 'creator_id')), administrator),
    delete: any(stored(ownsRecipe), administrator),
  },
  {
    path: 'recipes/{recipe}/{part}/{id}',
    get: any(ofRecipe(readsRecipe), administrator),
    list: any(ofRecipe(readsRecipe), administrator),
    delete: any(ofRecipe(ownsRecipe), administrator),
  },
  {
    path: 'recipes/{recipe}/taste_profiles/latest',
    create: any(ofRecipe(ownsRecipe), administrator),
    update: any(ofRecipe(ownsRecipe), administrator),
  },
  { path: 'recipes_backup/{id}', get: administrator, list: administrator },
  { path: 'recipes_backup/{id}/{part}/{document}', get: administrator },

  // Reviews and reports
  { path: 'reviews/{id}', get: signedIn, list: signedIn, delete: stored(own('user_id')) },
  { path: 'reviews/{id}/likes/{like}', get: signedIn, list: signedIn },
  {
    path: 'review_reports/{id}',
    list: any(stored(own('reporter_id')), administrator),
    create: written(own('reporter_id')),
  },
  {
    path: 'feedback/{id}',
    list: any(stored(own('user_id')), administrator),
    create: written(own('user_id')),
  },
  { path: 'deletions/{id}', list: administrator },
  { path: 'processing_queue/{id}', list: administrator, update: administrator },

  // Shared things
  ...sharedCollection('folders'),
  { path: 'folders/{id}', get: stored(shared), list: stored(shared) },
  ...sharedCollection('groceryList'),
  {
    path: 'groceryList/{id}/items/{item}',
    get: memberOf('groceryList'),
    list: memberOf('groceryList'),
    create: memberOf('groceryList'),
    update: memberOf('groceryList'),
    delete: memberOf('groceryList'),
  },
  ...sharedCollection('mealplan'),
  {
    path: 'mealplan/{id}/months/{month}',
    get: memberOf('mealplan'),
    create: memberOf('mealplan'),
    update: memberOf('mealplan'),
  },

  // Creators
  {
    path: 'creators/{id}',
    get: signedIn,
    list: signedIn,
    create: any(all(written(own('user_id')), written(startsUnverified)), administrator),
    update: any(
      all(
        stored(own('user_id')),
        keeps(
          'user_id',
          'status',
          'channels',
          'display_priority',
          'featured',
          'followers',
          'approved_by',
        ),
      ),
      countsFollower,
      administrator,
    ),
  },
  {
    path: 'creator_applications/{id}',
    get: any(stored(own('user_id')), administrator),
    list: any(stored(own('user_id')), administrator),
    create: written(own('user_id')),
    update: administrator,
  },
  {
    path: 'creators_edit_applications/{id}',
    get: any(stored(own('user_id')), administrator),
    list: any(stored(own('user_id')), administrator),
    create: all(written(own('user_id')), written(ownsCreator)),
  },
  {
    path: 'creator_sync_jobs/{id}',
    get: stored(syncsOwnCreator),
    list: stored(syncsOwnCreator),
    create: written(syncsOwnCreator),
    update: all(stored(syncsOwnCreator), keeps('user_id', 'creator_data')),
  },
  {
    path: 'creator_follows/{id}',
    get: stored(own('user_id')),
    list: stored(own('user_id')),
    create: written(own('user_id')),
    delete: stored(own('user_id')),
  },
];
