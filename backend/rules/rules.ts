import { same } from '../firestore/values';
import type { AccessRequest, AccessRule, Condition, Fields, Query } from '../types';
import {
  isAdministrator,
  ownsRecipe as isOwnRecipe,
  mayEdit,
  ownsCreatorPage,
  roleIn,
} from './roles';

// Conditions on the caller and the path

const signedIn: Condition = ({ caller }) => caller !== undefined;
const owner: Condition = ({ caller, params }) => caller !== undefined && caller.uid === params.uid;
const administrator: Condition = ({ caller }) => isAdministrator(caller);
const superAdministrator: Condition = ({ caller }) => caller?.claims.adminRole === 'super_admin';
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
const changesOnly =
  (...fields: string[]): Condition =>
  (request) => {
    const all = Object.keys({ ...request.existing, ...request.next });
    return keeps(...all.filter((field) => !fields.includes(field)))(request);
  };

const own =
  (field: string): FieldTest =>
  (document, { caller }) =>
    document[field] === caller?.uid;
const shared: FieldTest = ({ visibility }) =>
  ['public', 'friends', 'public-free'].includes(String(visibility));
const pending: FieldTest = ({ status }) => status === 'pending';
const ownPage =
  (field: string): FieldTest =>
  (document, { caller, store }) =>
    ownsCreatorPage(store, document[field], caller?.uid);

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

const keepsOwner = all(
  keeps('owner_uid'),
  written(
    ({ owner_uid: uid = null, collaborators: members }) =>
      !Array.isArray(members) || members.includes(uid),
  ),
);

/** A folder hides itself when its last public recipe leaves, whoever takes that out. */
const showsNoMore = any(
  keeps('visibility'),
  written(({ visibility }) => visibility === 'private'),
);

const sharedCollection = (path: string, fitting: Condition = signedIn): AccessRule[] => [
  {
    path: `${path}/{id}`,
    get: stored(member),
    list: stored(member),
    create: all(written(own('owner_uid')), keepsCreator, fitting),
    update: all(
      keepsCreator,
      any(
        all(stored(role('admin')), keepsOwner),
        all(
          stored(role('editor')),
          keeps('owner_uid', 'collaborators', 'permissions'),
          showsNoMore,
        ),
      ),
      fitting,
    ),
    delete: stored(own('owner_uid')),
  },
  // Whoever holds the link, and so the id, may look at an invitation.
  {
    path: `${path}/{id}/invites/{token}`,
    get: signedIn,
    create: all(ofShared(path, editor), written(own('inviterUid'))),
  },
];

// Recipes and creators

const ownsRecipe: FieldTest = (recipe, { caller, store }) =>
  isOwnRecipe(store, recipe, caller?.uid);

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

/** A folder opens its recipes to its members, so nobody puts in what they may not read. */
const addsReadableRecipes: Condition = (request) => {
  const idsIn = (folder?: Fields) => (Array.isArray(folder?.recipes) ? folder.recipes : []);
  const known = idsIn(request.existing);
  return idsIn(request.next).every((id) => {
    if (known.includes(id)) return true;
    const recipe = request.store.get(`recipes/${id}`)?.fields;
    return !recipe || readsRecipe(recipe, { ...request, params: { recipe: String(id) } });
  });
};

const ofRecipe =
  (test: FieldTest): Condition =>
  (request) => {
    const recipe = request.store.get(`recipes/${request.params.recipe}`);
    return signedIn(request) && recipe !== undefined && test(recipe.fields, request);
  };

const visiblePlate: FieldTest = ({ status, visibility }) =>
  status !== 'deleted' && visibility !== 'private';

/** Verified channels and the listing come from the back end and from administrators. */
const startsUnverified: FieldTest = ({ channels = {}, display_priority = 0, ...page }) =>
  same(channels, {}) &&
  display_priority === 0 &&
  ['status', 'featured', 'followers', 'approved_by'].every((field) => page[field] === undefined);

/**
 * A recipe names its creator by an id. Whoever made a page under the id of a person, or of an
 * author whom people import, would own their recipes: the app only takes automatic ids.
 */
const takesFreshId: Condition = ({ params: { id = '' }, store }) =>
  /^[A-Za-z0-9]{20}$/.test(id) && !store.get(`users/${id}`);

const syncsOwnCreator = ownPage('user_id');

/** The folders of a creator's page belong to the page, and so to the person behind it. */
const ownsCreatorFolder = stored(
  (folder, request) => folder.isCreatorOwned === true && ownPage('owner_uid')(folder, request),
);

/** Standing and counts come from the back end and from administrators. */
const keepsAccount = keeps(
  'is_creator',
  'status',
  'friends_count',
  'total_recipes_count',
  'tasteProfileSummary',
  'created_at',
  'updated_by',
  'deleted_at',
  'deleted_by',
);

/** Anybody may ask whether a name is taken; going through the users is work of the back office. */
const asksForUsername: Condition = ({ asksFor }) => asksFor?.('username') === true;

/** Or the team could make itself super administrators, and so act as anybody. */
const setsRoles = any(superAdministrator, all(administrator, keeps('adminRole')));

/** Whoever follows a creator or stops doing so counts themselves, and writes nothing else. */
const countsFollower = all(
  changesOnly('followers'),
  written(({ followers }, { existing, caller, params, store }) => {
    const where: Query['where'] = [
      ['user_id', '==', caller?.uid ?? ''],
      ['creator_id', '==', params.id ?? ''],
    ];
    const step = store.count({ from: 'creator_follows', where }) ? 1 : -1;
    return followers === Math.max(0, Number(existing?.followers ?? 0) + step);
  }),
);

/**
 * Who may read and write which documents. What is not listed is refused; several entries for one
 * document add up. The back end's own code is not bound by this table.
 */
export const accessRules: AccessRule[] = [
  // People
  {
    path: 'users/{uid}',
    get: signedIn,
    list: any(all(signedIn, asksForUsername), administrator),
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
    create: setsRoles,
    update: setsRoles,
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
    update: any(all(stored(ownsRecipe), changesOnly('media', 'visibility')), administrator),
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
  ...sharedCollection('folders', addsReadableRecipes),
  {
    path: 'folders/{id}',
    get: ownsCreatorFolder,
    list: ownsCreatorFolder,
    update: all(ownsCreatorFolder, keepsCreator, keeps('owner_uid'), addsReadableRecipes),
    delete: ownsCreatorFolder,
  },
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
    create: any(
      all(written(own('user_id')), written(startsUnverified), takesFreshId),
      administrator,
    ),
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
    create: all(written(own('user_id')), written(pending)),
    update: administrator,
  },
  {
    path: 'creators_edit_applications/{id}',
    get: any(stored(own('user_id')), administrator),
    list: any(stored(own('user_id')), administrator),
    create: all(written(own('user_id')), written(ownPage('creator_id')), written(pending)),
  },
  {
    path: 'creator_sync_jobs/{id}',
    get: stored(syncsOwnCreator),
    list: stored(syncsOwnCreator),
    create: all(written(syncsOwnCreator), written(pending)),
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
