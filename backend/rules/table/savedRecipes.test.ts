/*
 * Follows recipes through sharing, saving and the end of sharing, and checks who can still read
 * them. Mia shares, Jonas saves, Leo has access through Jonas' folder, and a stranger merely knows
 * the ids. The helpers change the store directly to set the scene and go through the app's own
 * functions, signed in as the person concerned, where rules should apply. The backend and its
 * documents are shared by all three tests, so their order matters.
 */
import { updateDocument } from '#/core/backend/documents';
import { fetchRecipe } from '#/core/recipes/documents';
import { AddToKitchen } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { removeRecipe } from '#/core/recipes/removal';
import { startWithPeople } from '#/testing/people';
import { savedRecipes } from '../../triggers/savedRecipes';
import { type DocumentStore, Reference } from '../../types';
import { readableSave } from '../recipes';

let people: Awaited<ReturnType<typeof startWithPeople<'mia' | 'jonas' | 'leo' | 'stranger'>>>;
let store: DocumentStore;
let mia: string;
let jonas: string;
beforeAll(async () => {
  people = await startWithPeople('mia', 'jonas', 'leo', 'stranger');
  ({ store } = people.backend.services);
  [mia, jonas] = [people.uidOf('mia'), people.uidOf('jonas')];
});
afterAll(() => people.backend.close());

const sources = { 'a page': 'web', 'a text': 'notes', 'a photo': 'scan', written: 'scratch' };
/**
 * Four sources, two places and two endings make 16 cases. The id spells out the case, for example
 * 'a photo, a list, deleted', so a failing comparison shows which one broke.
 */
const cases = Object.entries(sources).flatMap(([source, medium]) =>
  ['a folder', 'a list'].flatMap((place) =>
    ['taken out', 'deleted'].map((end) => ({ id: `${source}, ${place}, ${end}`, medium })),
  ),
);
/**
 * Looks for a word inside the id. It also finds the ending, as with 'deleted', so no source may
 * contain one of these words.
 */
const isIn = (place: string, { id }: { id: string }) => id.includes(place);

/** Mia's recipes, in a folder and on a list that she shares with Jonas. */
function share() {
  const shared = { owner_uid: mia, collaborators: [mia, jonas] };
  const recipes = cases.filter((recipe) => isIn('folder', recipe)).map(({ id }) => id);
  store.set('folders/ours', { ...shared, recipes });
  store.set('groceryList/ours', shared);
  for (const recipe of cases) {
    const { id, medium } = recipe;
    // A recipe from the web names its page's author as creator, although Mia owns it; for the
    // others she is both.
    const creator_id = medium === 'web' ? 'author_of_the_page' : mia;
    store.set(`recipes/${id}`, { medium, creator_id, owner_uid: mia, visibility: 'private' });
    store.set(`users/${mia}/recipes/${id}`, { recipeRef: new Reference(`recipes/${id}`) });
    if (isIn('list', recipe)) {
      // Mia is noted as the one who put it on the list, being its owner.
      store.set(`groceryList/ours/items/${id}`, { recipeId: id, userId: mia });
    }
  }
}

async function save() {
  await people.signIn('jonas');
  // Must happen while the sharing lasts, since Jonas reads these private recipes through the
  // folder and the list.
  for (const { id } of cases) await AddToKitchen(jonas, id, id);
}

/** The app saves nothing that can't be read. Whoever writes their own requests can still point at it. */
function pointAtAll() {
  const entries = `users/${people.uidOf('stranger')}/recipes`;
  for (const { id } of cases) {
    store.set(`${entries}/${id}`, { recipeRef: new Reference(`recipes/${id}`) });
  }
}

async function endSharing() {
  await people.signIn('mia');
  // Half of the cases, 8 of 16, are deleted outright. The other recipes remain and merely leave
  // the folder or the list.
  for (const recipe of cases.filter((one) => isIn('deleted', one))) {
    const { id: uid } = recipe;
    // The fields are read from the store just before, because the removal takes a whole recipe and
    // not an id.
    await removeRecipe(mia, { ...store.get(`recipes/${uid}`)?.fields, uid } as unknown as Recipe);
  }
  store.update('folders/ours', { recipes: [] });
  // Goes over all ids, also those that were in the folder and have no item here.
  for (const { id } of cases) store.delete(`groceryList/ours/items/${id}`);
}

async function readBy(name: 'jonas' | 'leo' | 'stranger', ids = cases.map(({ id }) => id)) {
  await people.signIn(name);
  // A refused reading becomes null, so one closed recipe doesn't reject the whole batch.
  const readings = ids.map((id) =>
    fetchRecipe(id, undefined, { fromServer: true }).catch(() => null),
  );
  const found = await Promise.all(readings);
  // Keeps the order of `ids`, which lets the tests compare with plain lists.
  return ids.filter((_, place) => found[place]);
}

/**
 * 12 of the 16: everything but the four that Mia wrote herself.
 */
const imports = cases.filter(({ medium }) => medium !== 'scratch').map(({ id }) => id);

test('whoever saved an import keeps it, and what somebody wrote can be withdrawn', async () => {
  share();
  await save();
  pointAtAll();
  // Before the sharing ends, Jonas reads all 16, including Mia's own.
  expect(await readBy('jonas')).toHaveLength(cases.length);
  await endSharing();
  expect(await readBy('jonas')).toEqual(imports);
  expect(await readBy('stranger')).toEqual([]);
});

test('so does whoever saved it before that was noted', async () => {
  // Sets Mia's side up afresh. The kitchen entries of Jonas and the stranger are still there from
  // the test before, and this one builds on them.
  share();
  // Takes away the notes of Jonas' saves, as if he had saved before such notes existed.
  for (const { id } of cases) store.delete(readableSave(jonas, id));
  // Runs while the recipes are still shared, which is what tells Jonas' entries from the
  // stranger's.
  savedRecipes(people.backend.services);
  await endSharing();
  expect(await readBy('jonas')).toEqual(imports);
  expect(await readBy('stranger')).toEqual([]);
});

test('a text or a photo that was shared by its link stays with whoever has it, and closes for others', async () => {
  // Three media with two endings each, so six public recipes.
  const shared = ['web', 'notes', 'scan'].flatMap((medium) =>
    ['deleted', 'left'].map((end) => ({ id: `${medium}, ${end}`, medium })),
  );
  const ids = shared.map(({ id }) => id);
  for (const { id, medium } of shared) {
    const creator_id = medium === 'web' ? 'author_of_the_page' : mia;
    store.set(`recipes/${id}`, { medium, creator_id, owner_uid: mia, visibility: 'public' });
    store.set(`users/${mia}/recipes/${id}`, { recipeRef: new Reference(`recipes/${id}`) });
  }
  await people.signIn('jonas');
  for (const id of ids) await AddToKitchen(jonas, id, id);
  // Leo has them in Jonas' folder only.
  const collaborators = [jonas, people.uidOf('leo')];
  store.set('folders/jonas', { owner_uid: jonas, collaborators, recipes: ids });
  const readers = async () => [
    await readBy('jonas', ids),
    await readBy('leo', ids),
    await readBy('stranger', ids),
  ];
  expect(await readers()).toEqual([ids, ids, ids]);

  await people.signIn('mia');
  const isDeleted = (id: string) => id.endsWith('deleted');
  // Deletes three of the six; the others stay public.
  for (const uid of ids.filter(isDeleted)) {
    await removeRecipe(mia, { ...store.get(`recipes/${uid}`)?.fields, uid } as unknown as Recipe);
  }
  const isOpen = (id: string) => id.startsWith('web');
  // Jonas and Leo keep all six. The stranger keeps four: both from the web, and the text and the
  // photo that were not deleted.
  const left = [ids, ids, ids.filter((id) => isOpen(id) || !isDeleted(id))];
  expect(await readers()).toEqual(left);

  // Whoever has them passes them on, also where Mia is. Whoever only knows their ids doesn't get in.
  const stranger = people.uidOf('stranger');
  const family = { owner_uid: stranger, collaborators: [stranger, jonas, mia], recipes: [] };
  store.set('folders/family', family);
  const fill = () => updateDocument('folders', 'family', { recipes: ids });
  await people.signIn('stranger');
  // The update carries all six ids, and two of them are closed to the stranger, so it is refused
  // as a whole.
  await expect(fill()).rejects.toMatchObject({ code: 'permission-denied' });
  await people.signIn('jonas');
  await fill();
  // Once Jonas has put them in, the stranger reads all six as a member of that folder.
  expect(await readBy('stranger', ids)).toEqual(ids);
  store.delete('folders/family');
  // With the folder gone, the stranger is back to four.
  expect(await readers()).toEqual(left);

  people.backend.services.accounts.delete(mia);
  // Deleting Mia's account closes the remaining text and photo to the stranger, who is left with
  // the two from the web.
  expect(await readers()).toEqual([ids, ids, ids.filter(isOpen)]);
});
