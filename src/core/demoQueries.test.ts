/*
 * Runs the app's own query functions against a test backend filled with demo data, signed in as
 * different people. A table pairs each person and query with the part of the answer that matters,
 * and further tests cover the recipe orders and the effects of deleting and hiding. All tests
 * share one backend, so what one changes the later ones see.
 */
import { signInWithCustomToken } from 'firebase/auth';
import { startTestBackend, type TestBackend } from '../../backend/testing';
import { callAuth, environmentSelectFirebase } from './backend/services';
import * as applications from './creators/applications';
import * as creators from './creators/creators';
import * as sync from './creators/sync';
import * as folders from './folders/folders';
import * as plates from './plates/plates';
import * as admin from './recipes/admin';
import * as queries from './recipes/queries';
import { deleteRecipe, updateRecipeVisibility } from './recipes/removal';

// The store and its access rules have to answer each of the app's queries, for whoever asks it.

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
  environmentSelectFirebase();
  // These records are added to the demo data so that the queries for backups, applications and
  // import jobs have something to find.
  const { store } = backend.services;
  store.set('recipes_backup/tiramisu_1', { name: 'Tiramisu' });
  store.set('recipes_backup/tortilla_1', { name: 'Tortilla' });
  store.set('creator_applications/leos', { user_id: 'leo', status: 'pending' });
  store.set('creators_edit_applications/pias', { type: 'add_social_link', status: 'pending' });
  // The two ids differ on purpose: `pias-table` is the page and `pia` the account. The history
  // query below asks for `pia` and matches the inner one.
  const job = { user_id: 'pias-table', creator_data: { user_id: 'pia' }, status: 'failed' };
  store.set('creator_sync_jobs/last', job);
});
afterAll(() => backend.close());

const signIn = (uid: string) =>
  callAuth((auth) => signInWithCustomToken(auth, backend.services.accounts.customToken(uid)));
/**
 * Partial records for toMatchObject: other fields are ignored, but a list must have the same
 * length and order.
 */
const ids = (...uids: string[]) => uids.map((uid) => ({ uid }));
const pia = { creatorId: 'pias-table' };

// `ask` is a function so that the query starts only after the sign-in. An empty object in an
// expected list checks only that an entry is there, so `[{}, {}]` means exactly two.
test.each<[who: string, what: string, ask: () => Promise<unknown>, answer: object]>([
  [
    'leo',
    'a creator’s recipes',
    () => queries.fetchCreatorRecipes('pias-table', null, 2),
    { hasMore: true },
  ],
  [
    'leo',
    'those that begin alike',
    () => queries.fetchCreatorRecipesForUsers(null, 5, 'updated_at', { ...pia, search: 'Tira' }),
    { recipes: ids('tiramisu') },
  ],
  ['leo', 'recipes by id', () => queries.fetchByRecipeIds(['focaccia', 'none']), ids('focaccia')],
  [
    'leo',
    'a name in the kitchen',
    () => queries.searchRecipes('leo', { value: 'GAZP' }),
    ids('gazpacho'),
  ],
  ['leo', 'folders for friends', () => folders.fetchFriendFolders('mia'), ids('sunday-baking')],
  [
    'leo',
    'the folders that he is in',
    () => folders.getFoldersByUser(null, 10, '', { userId: 'leo' }),
    { items: ids('noodle-club') },
  ],
  [
    'leo',
    'a creator’s folders',
    () => folders.fetchCreatorFoldersForUsersPaged(null, 10, undefined, pia),
    {
      items: ids(
        'pias-classics',
        'pias-pans',
        'pias-oven',
        'pias-sweets',
        'pias-soups',
        'pias-bread',
      ),
    },
  ],
  [
    'leo',
    'a folder with its recipes',
    () => folders.fetchFolderDetailData('crumb-beginners'),
    { recipes: [{ creator: { name: 'Golden Crumb' } }, {}, {}] },
  ],
  [
    'mia',
    'a folder by name',
    () => folders.searchFolders('mia', { value: 'WEEK' }),
    ids('weeknights'),
  ],
  [
    'mia',
    'who likes her plate',
    async () => {
      // The plate's id is not fixed here, so it is first read from Mia's own plates. With a limit
      // of 1, `hasMore: true` shows that more than one person likes the plate.
      const viewing = { viewerUserId: 'mia', profileUserId: 'mia', limit: 1 };
      const [plate] = (await plates.fetchUserPlates(viewing)).docs;
      return plates.fetchPlateLikers({ ownerId: 'mia', plateId: plate?.uid ?? '', limit: 1 });
    },
    { docs: [{ plate_owner_id: 'mia' }], hasMore: true },
  ],
  [
    'leo',
    'a creator by name',
    () => creators.getCreatorByUsername('piastable'),
    { uid: 'pias-table' },
  ],
  ['leo', 'the newest creators', creators.fetchFeaturedCreators, [{}, {}]],
  ['pia', 'her imports', () => sync.getSyncHistory('pia'), { data: [{ sync_id: 'last' }] }],
  ['admin', 'the newest recipes', () => queries.fetchRecentRecipesPaginated(), { hasMore: true }],
  ['admin', 'earlier versions', () => admin.getRecipeBackups('tiramisu'), ids('tiramisu_1')],
  [
    'admin',
    'applications',
    () => applications.fetchCreatorApplicationsAdminPage({ pageSize: 5 }),
    { data: ids('leos') },
  ],
  [
    'admin',
    'links to verify',
    () =>
      applications.fetchCreatorEditApplicationsAdminPage({ pageSize: 5, type: 'add_social_link' }),
    { data: ids('pias') },
  ],
])('%s asks for %s', async (who, _, ask, answer) => {
  // The access rules judge whoever is signed in, so this has to come before the query.
  await signIn(who);
  expect(await ask()).toMatchObject(answer);
});

// Each order arrives spread into arguments and is gathered again by the rest parameter. The query
// for users takes only its first part, the field.
test.each(queries.CREATOR_RECIPE_ORDERS)('a creator’s recipes by %s', async (...order) => {
  const { fetchCreatorRecipes, fetchCreatorRecipesForOwner, fetchCreatorRecipesForUsers } = queries;
  await signIn('leo');
  const tira = { ...pia, search: 'Tira' };
  expect((await fetchCreatorRecipes('pias-table', null, 2, order)).recipes).toHaveLength(2);
  // The limit is 2 here as well, so the single result comes from the search and not from the page
  // size.
  expect((await fetchCreatorRecipesForUsers(null, 2, order[0], tira)).recipes).toHaveLength(1);
  await signIn('pia');
  expect((await fetchCreatorRecipesForOwner(null, 2, order, pia)).items).toHaveLength(2);
});

// This stays below the table, which still expects three recipes in `crumb-beginners`; here one of
// them is deleted and the other two are hidden.
test('a creator hides and deletes recipes, and the folder of her page follows', async () => {
  const { store, files } = backend.services;
  // A function rather than a value, since the folder has to be read anew after each change.
  const folder = () => store.get('folders/crumb-beginners')?.fields;
  await signIn('hanna');
  await deleteRecipe('no-knead-bread', 'hanna', 'golden-crumb');
  expect(files.list('recipes/no-knead-bread/')).toEqual([]);
  expect(folder()).toMatchObject({
    recipes: ['soft-pretzels', 'banana-bread'],
    visibility: 'public',
  });

  // The recipes are hidden one after the other. Once both remaining ones are private, the folder
  // is expected to be private too.
  for (const id of ['soft-pretzels', 'banana-bread']) await updateRecipeVisibility(id, 'private');
  expect(folder()?.visibility).toBe('private');
});
