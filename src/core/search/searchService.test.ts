import { startWithPeople } from '#/testing/people';
import { type Fields, Reference } from '../../../backend/types';

import { folderHitToFolder, kitchenHitToRecipe } from './hits';
import { searchFolders, searchKitchen } from './searchService';

let people: Awaited<ReturnType<typeof startWithPeople<'anna' | 'bert'>>>;
const page = { limit: 20, offset: 0 };

beforeAll(async () => {
  people = await startWithPeople('anna', 'bert');
  const { store } = people.backend.services;
  const [anna, bert] = [people.uidOf('anna'), people.uidOf('bert')];
  const keep = (uid: string, id: string, recipe: Fields) => {
    store.set(`recipes/${id}`, { owner_uid: uid, visibility: 'private', ...recipe });
    store.set(`users/${uid}/recipes/entry-${id}`, {
      recipeRef: new Reference(`recipes/${id}`),
      updated_at: new Date(),
    });
  };
  keep(anna, 'brulee', { name: 'Crème brûlée' });
  keep(anna, 'cake', { name: 'Zwetschgenkuchen' });
  keep(anna, 'soup', { name: 'Leek soup', ingredients: [{ name: 'crème fraîche' }] });
  keep(bert, 'secret', { name: 'Secret soup' });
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
  const { hits } = await searchKitchen({ q, ...page });
  expect(hits.map(kitchenHitToRecipe)).toMatchObject(
    expected.map((uid) => ({ uid, kitchenEntryUid: `entry-${uid}` })),
  );
});

test('a search finds the folders that one belongs to', async () => {
  const { hits } = await searchFolders({ q: 'sou', ...page });
  expect(hits.map(folderHitToFolder)).toMatchObject([
    { uid: people.uidOf('anna'), recipes: [expect.any(String)] },
  ]);
});
