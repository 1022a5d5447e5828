/*
 * Runs the grocery list functions against a back end started for these tests and checks what they
 * return and what its store holds afterwards. All tests share that one store and nothing empties
 * it in between, so each works on a list of its own. Each begins signed in as anna; some switch to
 * another person or cut the connection. Many cases are about changes that meet: from two people,
 * from two phones, or from an attempt that is repeated.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { isConnectionFailure } from '#/core/backend/errors';
import { reachServer } from '#/core/backend/reachServer';
import { convertIngredient } from '#/core/measurement/convertIngredient';
import { until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from './fromIngredients';
import { sendGroceryListInvitationToFriend } from './invitations';
import {
  addProcessedIngredientsToGroceryList,
  checkRecipeExistsInList,
  completeGroceryItem,
  deleteGroceryItems,
  getGroceryItems,
  getItemsAround,
  markAllItemsAsCompleted,
  putItemsOfRecipe,
  rewriteGroceryItem,
  subscribeToGroceryItems,
  updateGroceryItemChecked,
  withItemIds,
} from './items';
import { createGroceryList, getCollaboratingLists, renameGroceryList } from './lists';
import { removeCollaborator, updateCollaboratorRole } from './members';
import type { GroceryItem } from './records';
import { useGroceryItemsSubscription } from './subscriptions';

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'carl'>>>;
/**
 * Filled by `beforeAll`. The empty object only lets the destructuring pass while the file loads,
 * so these can be used inside hooks and tests, not beside them.
 */
let { backend, uidOf, signIn } = {} as People;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben', 'carl'));
});
afterAll(() => backend.close());
// Some tests sign in somebody else and don't switch back, so each one has to start from anna
// again.
beforeEach(() => signIn('anna'));

/**
 * Ticked on purpose: adding has to store items as unchecked, which could not be seen if they came
 * unchecked.
 */
const item = (name: string, recipeId = '') => ({ name, recipeId, checked: true });
const namesOn = async (listId: string) => (await getGroceryItems(listId)).map(({ name }) => name);
/**
 * Looks into the store itself, so that the fields are seen as they were written and not as the app
 * reads them.
 */
const stored = (listId: string) => backend.services.store.get(`groceryList/${listId}`)?.fields;

async function listWith(...items: ReturnType<typeof item>[]) {
  const { newListId } = await createGroceryList({ listName: 'Week', userId: uidOf('anna') });
  await addProcessedIngredientsToGroceryList(newListId, items, uidOf('anna'));
  return newListId;
}

test('items are stored unchecked, in their order, and once however often it is tried', async () => {
  const listId = await listWith();
  // The names run backwards through the alphabet, so an order by name would fail the test.
  const names = [...'zyxwvutsrq'];
  // The ids are given before the first attempt, so that the second one names the same ten items
  // instead of ten new ones.
  const items = withItemIds(names.map((name) => item(name)));
  await addProcessedIngredientsToGroceryList(listId, items);
  await addProcessedIngredientsToGroceryList(listId, items);

  const lists = await getCollaboratingLists(uidOf('anna'));
  expect(lists.find(({ uid }) => uid === listId)?.items).toEqual(
    names.map((name) => ({ uid: expect.any(String), name, recipeId: '', checked: false })),
  );
});

test('a recipe leaves a taste signal, and takes only its own items off the list', async () => {
  const listId = await listWith(item('milk'), item('leek', 'soup'), item('stock', 'soup'));
  const from = `users/${uidOf('anna')}/taste_profile_signals`;
  // The signal may arrive later than the items, so the test waits until the store counts one.
  await until(() => backend.services.store.count({ from }));
  expect(backend.services.store.query({ from })[0]?.fields).toMatchObject({
    type: 'added_to_grocery_list',
    signal_key: `grocery_${listId}_recipe_soup`,
  });

  expect(await checkRecipeExistsInList(listId, 'soup')).toBe(true);
  // All three items are handed over, but 'soup' limits the deletion to leek and stock; milk has to
  // stay.
  await deleteGroceryItems(listId, await getGroceryItems(listId), 'soup');
  expect(await namesOn(listId)).toEqual(['milk']);
});

test('a recipe that two people add at once is there once, beside a line that was made of it before', async () => {
  const listId = await listWith();
  const add = async (names: string[], factor = 1) => {
    const ingredients = names.map((name) => ({ name, amount: name ? [{ quantity: 1 }] : [] }));
    const items = toItems(ingredients, factor, 'soup', uidOf('anna'));
    // Read anew for each call. When two calls run at once, neither can count on seeing the other's
    // items here.
    const around = await getItemsAround(listId, 'soup');
    await putItemsOfRecipe(listId, { uid: 'soup' }, items, uidOf('anna'), around);
  };
  // Some older recipes have a line that says nothing.
  await add(['leek', '', 'salt']);
  const [leek] = await getGroceryItems(listId);
  // Without its `recipeId` the line no longer belongs to the soup, so adding the soup again must
  // neither overwrite nor remove it.
  await rewriteGroceryItem(listId, { ...(leek as GroceryItem), name: 'onions', recipeId: '' });

  // For both calls `toItems` makes the ids `soup-000` for leek and `soup-001` for salt, whatever
  // the factor. That lets two adds at once name the same items, so leek and salt may each be there
  // only once.
  await Promise.all([add(['leek', 'salt'], 2), add(['leek', 'salt'])]);
  expect((await namesOn(listId)).sort()).toEqual(['leek', 'onions', 'salt']);
  // The recipe now consists of salt alone, so the leek from the earlier adds has to go, while the
  // onions stay.
  await add(['salt'], 3);
  expect((await namesOn(listId)).sort()).toEqual(['onions', 'salt']);
});

test('a recipe that another person puts on the list again stays lent by its owner', async () => {
  const listId = await listWith();
  const [anna, ben] = [uidOf('anna'), uidOf('ben')];
  // Written straight into the store, which makes ben an editor without the detour of an
  // invitation.
  backend.services.store.update(`groceryList/${listId}`, {
    collaborators: [anna, ben],
    permissions: { [anna]: 'admin', [ben]: 'editor' },
  });
  const add = async (names: string[], userId: string) =>
    putItemsOfRecipe(
      listId,
      { uid: 'soup', owner_uid: anna },
      toItems(
        names.map((name) => ({ name })),
        1,
        'soup',
        userId,
      ),
      userId,
      await getItemsAround(listId, 'soup'),
    );
  await add(['leek', 'salt'], anna);
  await signIn('ben');
  await add(['leek', 'salt', 'thyme'], ben);
  const items = await getGroceryItems(listId);
  // Ben's call passes his own id for all three lines, yet leek and salt must still name anna, who
  // put them there. Only thyme, which is new, is his.
  expect(items.map(({ name, userId }) => [name, userId]).sort()).toEqual([
    ['leek', anna],
    ['salt', anna],
    ['thyme', ben],
  ]);
});

test('a line that is changed from two phones is one line, and keeps a tick that came between', async () => {
  const leeks = { ...item('leeks', 'soup'), amount: [{ quantity: 2 }], sentence: '2 leeks (1 kg)' };
  const listId = await listWith(leeks);
  let items: GroceryItem[] = [];
  // Each update replaces `items`, so the checks at the end see what a phone with the list open
  // would show.
  const stop = subscribeToGroceryItems(listId, (all) => (items = all), jest.fn());
  await until(() => items.length);
  const { uid } = items[0] as GroceryItem;
  const typed = (name: string) => ({ uid, name, user_input: name, recipeId: '', checked: false });
  // Three changes start without waiting for each other. The tick has to survive both new texts,
  // although `typed` itself says `checked: false`.
  await Promise.all([
    rewriteGroceryItem(listId, typed('3 carrots')),
    updateGroceryItemChecked(listId, uid, true),
    rewriteGroceryItem(listId, typed('onions')),
  ]);
  // Read of the first text, too late.
  await completeGroceryItem(listId, typed('3 carrots'), typed('carrots'));
  stop();
  // By the time the reading of '3 carrots' arrives, the line says 'onions', so 'carrots' must not
  // replace it.
  expect(items).toMatchObject([{ uid, name: 'onions', recipeId: '', checked: true }]);
  // The quantity and the sentence of the leeks must be gone as well; otherwise the onions would
  // still show an amount.
  expect(convertIngredient(items[0] as GroceryItem, 1, 'Metric')).toBe('');
});

test('a list of 600 is ticked off and cleared at once', async () => {
  const listId = await listWith();
  const { store } = backend.services;
  const from = `groceryList/${listId}/items`;
  const ids = Array.from({ length: 600 }, (_, index) => `item-${index}`);
  // Filled through the store, so that only the ticking and the clearing go through the app's own
  // functions.
  for (const id of ids) store.set(`${from}/${id}`, { name: id, checked: false });
  await markAllItemsAsCompleted(listId, ids);
  expect(store.count({ from, where: [['checked', '==', true]] })).toBe(600);
  await deleteGroceryItems(listId, await getGroceryItems(listId));
  expect(store.count({ from })).toBe(0);
});

test('what the back end refuses is reported as failed', async () => {
  const listId = await listWith(item('milk'));
  const items = await getGroceryItems(listId);
  await expect(renameGroceryList(listId, '  ')).rejects.toThrow();
  await expect(
    sendGroceryListInvitationToFriend(listId, uidOf('anna'), 'Week', 'no'),
  ).rejects.toThrow();

  // Carl was never added to this list, so adding, deleting and removing a member must all be
  // refused. The items were read as anna beforehand, which gives the deletion real items to try.
  await signIn('carl');
  await expect(addProcessedIngredientsToGroceryList(listId, [item('beer')])).rejects.toThrow();
  await expect(deleteGroceryItems(listId, items)).rejects.toThrow();
  await expect(removeCollaborator(listId, uidOf('anna'))).rejects.toThrow();
});

test('changes to the members at the same moment all hold, on a list of the old layout too', async () => {
  const [anna, ben, carl] = [uidOf('anna'), uidOf('ben'), uidOf('carl')];
  // In the old layout each collaborator is an object with its own role, and there is no map of
  // permissions. Both changes have to arrive at plain ids and a map without undoing each other:
  // ben is gone from both, and carl is a viewer.
  backend.services.store.set('groceryList/old', {
    owner_uid: anna,
    collaborators: [anna, ben, carl].map((uid) => ({ uid, permissions: 'admin' })),
  });
  await Promise.all([
    removeCollaborator('old', ben),
    updateCollaboratorRole({ listId: 'old', collaboratorId: carl, newRole: 'viewer' }),
  ]);
  expect(stored('old')?.collaborators).toEqual([anna, carl]);
  expect(stored('old')?.permissions).toEqual({ [anna]: 'admin', [carl]: 'viewer' });
});

test('a member who could not be removed without a connection is not removed later', async () => {
  const [anna, ben] = [uidOf('anna'), uidOf('ben')];
  backend.services.store.set('groceryList/ours', { owner_uid: anna, collaborators: [anna, ben] });
  await backend.line.cut();
  const error = await removeCollaborator('ours', ben).catch((thrown) => thrown);
  expect(isConnectionFailure(error)).toBe(true);
  backend.line.mend();
  await reachServer();
  // Removing somebody who is not a member alters nobody's membership, but it is one more change
  // sent after the connection is back. Had ben's removal been kept for later, it would have had
  // its chance to show by now.
  await removeCollaborator('ours', 'nobody');
  expect(stored('ours')?.collaborators).toEqual([anna, ben]);
});

test('live items: a tick leaves the others untouched, and a list seen before is back at once', async () => {
  const [week, party] = [await listWith(item('milk'), item('eggs')), await listWith(item('ice'))];
  const { result, rerender, unmount } = await renderHook(useGroceryItemsSubscription, {
    initialProps: week,
  });
  await waitFor(() => expect(result.current.items).toHaveLength(2));
  const [milk, eggs] = result.current.items;
  await act(() => updateGroceryItemChecked(week, milk?.uid ?? '', true));
  expect(result.current.items[0]?.checked).toBe(true);
  // `toBe` asks for the same object, not an equal one: ticking milk must not rebuild eggs.
  expect(result.current.items[1]).toBe(eggs);

  await rerender(party);
  // Checked before waiting, because the items of the former list must not show under the new one
  // even while it loads.
  expect(result.current.items).not.toContain(eggs);
  await waitFor(() => expect(result.current.items).toMatchObject([{ name: 'ice' }]));
  await rerender(week);
  // No `waitFor` here: on the way back the items have to be there at once, with the tick made
  // earlier.
  expect(result.current).toMatchObject({ loading: false, items: [{ checked: true }, {}] });
  await unmount();
});
