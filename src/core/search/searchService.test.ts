import { startWithPeople } from '#/testing/people';
import { type Fields, Reference } from '../../../backend/types';

import {
  creatorHitToCreator,
  folderHitToFolder,
  kitchenHitToRecipe,
  recipeHitToRecipe,
} from './hitMappers';
import {
  searchCreators,
  searchFolders,
  searchKitchen,
  searchRecipes,
  searchUsers,
} from './searchService';

let people: Awaited<ReturnType<typeof startWithPeople<'anna' | 'bert'>>>;

beforeAll(async () => {
  people = await startWithPeople('anna', 'bert');
  const { store } = people.backend.services;
  const [anna, bert] = [people.uidOf('anna'), people.uidOf('bert')];
  const keep = (uid: string, id: string, recipe: Fields) => {
    store.set(`recipes/${id}`, {
      owner_uid: uid,
      visibility: 'private',
      updated_at: new Date(),
      ...recipe,
    });
    store.set(`users/${uid}/recipes/entry-${id}`, {
      recipeRef: new Reference(`recipes/${id}`),
      updated_at: new Date(),
    });
  };
  keep(anna, 'brulee', { name: 'Crème brûlée' });
  keep(anna, 'cake', { name: 'Zwetschgenkuchen' });
  keep(anna, 'soup', { name: 'Leek soup', ingredients: [{ name: 'crème fraîche' }] });
  keep(bert, 'secret', { name: 'Secret soup', creator_id: 'chef' });
  keep(bert, 'open', { name: 'Open soup', creator_id: 'chef', visibility: 'public' });
  keep(bert, 'gone', { name: 'Gone soup', visibility: 'public', dmca_taken_down: true });
  store.set('creators/chef', { name: 'Chef Ada', status: 'active' });
  store.set('creators/paused', { name: 'Chef Bo', status: 'inactive' });
  for (const uid of [anna, bert]) {
    const folder = { name: 'Soups', owner_uid: uid, collaborators: [uid], recipes: ['soup'] };
    store.set(`folders/${uid}`, { ...folder, updated_at: new Date() });
  }
  await people.signIn('anna');
});
afterAll(() => people.backend.close());

test.each([
  ['names before ingredients, whatever the accents', 'CREME', ['brulee', 'soup']],
  ['inside a long word', 'kuchen', ['cake']],
  ['every word, in any order', 'fraiche lee', ['soup']],
  ['only in one’s own kitchen', 'soup', ['soup']],
  ['nothing for signs alone', '?!', []],
])('a search finds %s', async (_, q, expected) => {
  const { hits } = await searchKitchen({ q });
  expect(hits.map(kitchenHitToRecipe)).toMatchObject(
    expected.map((uid) => ({ uid, kitchenEntryUid: `entry-${uid}` })),
  );
});

test('a search finds the folders that one belongs to', async () => {
  const { hits } = await searchFolders({ q: 'sou' });
  expect(hits.map(folderHitToFolder)).toMatchObject([
    { uid: people.uidOf('anna'), recipes: [expect.any(String)] },
  ]);
});

test.each([
  ['of a creator', { creator_id: 'chef' }, ['open']],
  [
    'among those named',
    { recipe_ids: ['soup', 'secret', 'gone', 'none', 'open'] },
    ['soup', 'open'],
  ],
  ['among none', { recipe_ids: [] }, []],
])('the recipes %s are those that one may read', async (_, filters, expected) => {
  const { hits } = await searchRecipes({ filters });
  expect(hits.map((hit) => recipeHitToRecipe(hit).uid)).toEqual(expected);
});

test('a page counts the matches of all pages', async () => {
  const filters = { recipe_ids: ['brulee', 'cake', 'soup'] };
  expect(await searchRecipes({ filters, limit: 1, offset: 1 })).toMatchObject({
    hits: [{ recipe_id: 'cake' }],
    nb_hits: 3,
  });
});

test('another person’s kitchen opens to friends only, and private things to nobody', async () => {
  const [anna, bert] = [people.uidOf('anna'), people.uidOf('bert')];
  const kitchenOfBert = async () => (await searchKitchen({ filters: { user_id: bert } })).hits;
  expect(await kitchenOfBert()).toEqual([]);
  people.backend.services.store.set(`users/${bert}/friends/${anna}`, { status: 'accepted' });
  expect(await kitchenOfBert()).toMatchObject([{ name: 'Open soup' }]);
  expect((await searchFolders({ filters: { collaborator_uid: bert } })).hits).toEqual([]);
});

test('creators are found by their status', async () => {
  const { hits } = await searchCreators({ q: 'chef', filters: { status: 'active' } });
  expect(hits.map(creatorHitToCreator)).toMatchObject([{ uid: 'chef', name: 'Chef Ada' }]);
});

test.each([{ offset: -1 }, { filters: { user_id: 'a/plates/b' } }])('%j is refused', (request) =>
  expect(searchKitchen(request)).rejects.toMatchObject({ status: 400 }),
);

test('only a super administrator finds users', async () => {
  const { accounts } = people.backend.services;
  for (const adminRole of ['none', 'team', 'super_admin']) {
    await expect(searchUsers({ q: 'bert' })).rejects.toMatchObject({ status: 403 });
    accounts.setClaims(people.uidOf('anna'), { adminRole });
    await people.signIn('anna');
  }
  const uid = people.uidOf('bert');
  for (const q of ['bert', uid, accounts.get(uid)?.email]) {
    expect((await searchUsers({ q })).hits).toMatchObject([{ uid, username: 'bert' }]);
  }
});

test('a search ends whose answer breaks off after its head', async () => {
  jest.useFakeTimers();
  const never = () => new Promise<never>(() => {});
  const head = { status: 200, ok: true, json: never, text: never };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(head as unknown as Response);
  const ended = expect(searchKitchen({ q: 'soup' })).rejects.toThrow('Request timed out');
  await jest.advanceTimersByTimeAsync(45_000);
  jest.useRealTimers();
  await ended;
});
