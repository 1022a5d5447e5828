import { act, renderHook } from '@testing-library/react-native';

import { navigate } from '#/app/navigationRef';
import * as documents from '#/core/backend/documents';
import {
  addProcessedIngredientsToGroceryList,
  getGroceryItems,
  updateGroceryItemChecked,
} from '#/core/grocery/items';
import { createGroceryList } from '#/core/grocery/lists';
import { convertIngredient } from '#/core/measurement/convertIngredient';
import type { Recipe } from '#/core/recipes/records';
import { setError } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { startWithPeople } from '#/testing/people';

import { useAddToList } from './useAddToList';

jest.mock('#/app/navigationRef', () => ({ navigate: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true, goBack() {} }),
}));

let people: Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
beforeAll(async () => {
  people = await startWithPeople('anna');
  await people.signIn('anna');
});
afterAll(() => people.backend.close());
afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(navigate).mockClear();
  store.dispatch(setError({ visible: false }));
});

const recipe: Recipe = {
  uid: 'dal',
  ingredients: [
    { name: 'lentils', sentence: '1 cup lentils (190 g)', amount: [{ quantity: 1, unit: 'cup' }] },
    { name: 'salt' },
    { id: 'onion', name: 'onions', amount: [{ quantity: 2 }] },
  ],
};
const withoutSalt = new Set(['ingredient-0', 'onion']);

/** A list with milk on it, which the doubled recipe has just been added to. */
async function addedOnce() {
  const userId = people.uidOf('anna');
  const { newListId: uid, groceryListData } = await createGroceryList({ listName: 'Week', userId });
  const milk = { uid: 'zz', name: 'milk', recipeId: '', checked: false };
  await addProcessedIngredientsToGroceryList(uid, [milk]);
  const { result, rerender } = renderHook(
    (choice: { scale: number; selection: Set<string> }) =>
      useAddToList({ recipe, userId, ...choice }),
    { initialProps: { scale: 2, selection: withoutSalt } },
  );
  const choose = () =>
    act(() => result.current.handleGroceryListSelection({ ...groceryListData, uid }));
  await choose();

  async function replaceWith(selection: Set<string>) {
    jest.mocked(navigate).mockClear();
    rerender({ scale: 1, selection });
    await choose();
    expect(result.current.pendingList?.uid).toBe(uid);
    await act(() => result.current.handleReplaceRecipe());
  }
  const lines = async () =>
    (await getGroceryItems(uid)).map((item) =>
      `${item.checked ? '✓' : ''}${convertIngredient(item, 1, 'Metric')} ${item.name}`.trim(),
    );
  return { uid, replaceWith, lines };
}

const doubled = ['380 g lentils', '4 onions', 'milk'];

test('the ticked ingredients go on the list, scaled, and the list opens', async () => {
  const { uid, lines } = await addedOnce();
  expect(await lines()).toEqual(doubled);
  expect(navigate).toHaveBeenCalledWith('MainTabs', {
    screen: 'GroceryList',
    params: { listId: uid },
  });
});

test.each([
  ['other amounts', ['ingredient-0', 'ingredient-1'], ['190 g lentils', 'salt', 'milk'], 1],
  ['nothing', [], ['milk'], 0],
])("the recipe's items are replaced by %s", async (_, keys, expected, openings) => {
  const { uid, replaceWith, lines } = await addedOnce();
  await updateGroceryItemChecked(uid, (await getGroceryItems(uid))[0]?.uid ?? '', true);
  await replaceWith(new Set(keys));
  expect(await lines()).toEqual(expected);
  expect(navigate).toHaveBeenCalledTimes(openings);
});

test.each(['set', 'delete'])(
  'a replace whose %s fails loses nothing, and says so',
  async (kind) => {
    const { replaceWith, lines } = await addedOnce();
    const commit = documents.commitAtomicWrites;
    jest
      .spyOn(documents, 'commitAtomicWrites')
      .mockImplementation((writes) =>
        writes.some(({ type }) => type === kind) ? Promise.reject(new Error('No')) : commit(writes),
      );
    await replaceWith(new Set(['onion']));
    expect(await lines()).toEqual(doubled);
    expect(store.getState().error.visible).toBe(true);
    expect(navigate).not.toHaveBeenCalled();
  },
);
