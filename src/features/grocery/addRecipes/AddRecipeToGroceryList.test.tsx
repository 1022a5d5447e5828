import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { putItemsOfRecipe } from '#/core/grocery/items';
import { fetchFullRecipe } from '#/core/recipes/documents';
import type { Recipe } from '#/core/recipes/records';
import { heldAnswers } from '#/testing/answers';

import { handleError } from '../handleError';
import { AddRecipeToGroceryList } from './AddRecipeToGroceryList';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
  useRoute: () => ({ params: { groceryListId: 'week', existingRecipeIds: [] } }),
}));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/features/kitchen', () => ({
  useKitchenPicker: ({ excludedIds }: { excludedIds: string[] }) => ({
    recipes: ['soup', 'cake']
      .filter((uid) => !excludedIds.includes(uid))
      .map((uid) => ({ uid, name: uid })),
  }),
}));
jest.mock('#/core/recipes/documents');
jest.mock('#/core/grocery/items', () => ({ putItemsOfRecipe: jest.fn(async () => {}) }));
jest.mock('../handleError');
let mockItems: { recipeId: string }[] = [];
beforeEach(() => {
  mockItems = [];
  jest.clearAllMocks();
});
jest.mock('../activeList/useOpenedList', () => ({ useOpenedList: () => ({ items: mockItems }) }));

async function openWith(...names: string[]) {
  const view = () => <AddRecipeToGroceryList />;
  const { rerender } = render(view());
  for (const name of names) fireEvent.press(await screen.findByRole('checkbox', { name }));
  return () => rerender(view());
}
const offered = () => screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel);

test('when one recipe cannot be read, that is told, and a second "Add" stores only that one', async () => {
  let isCakeReadable = false;
  jest.mocked(fetchFullRecipe).mockImplementation(async (uid) => {
    if (uid === 'cake' && !isCakeReadable) throw new Error('unavailable');
    return { uid, ingredients: [{ name: `for ${uid}` }] };
  });
  await openWith('soup', 'cake');
  const add = () => fireEvent.press(screen.getByRole('button', { name: 'Add' }));

  await act(async () => add());
  expect(offered()).toEqual(['cake']);
  expect(handleError).toHaveBeenCalledWith(
    expect.anything(),
    expect.stringMatching(/selected:\ncake$/),
  );
  expect(mockGoBack).not.toHaveBeenCalled();

  isCakeReadable = true;
  // The button ignores a second tap that comes too soon.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await act(async () => add());
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  const stored = jest.mocked(putItemsOfRecipe).mock.calls;
  expect(stored.map(([, , items]) => items.map(({ name }) => name))).toEqual([
    ['for soup'],
    ['for cake'],
  ]);
});

test('a recipe that somebody else puts on the list while it is read stays as they put it there', async () => {
  const server = heldAnswers<Recipe>();
  jest.mocked(fetchFullRecipe).mockImplementation(server.ask);
  const draw = await openWith('soup', 'cake');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Add' })));
  mockItems = [{ recipeId: 'soup' }];
  draw();
  for (const [place, uid] of ['soup', 'cake'].entries()) {
    await act(async () => server.answer(place, { uid, ingredients: [{ name: uid }] }));
  }
  expect(jest.mocked(putItemsOfRecipe).mock.calls.map(([, recipe]) => recipe.uid)).toEqual([
    'cake',
  ]);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a recipe that somebody else puts on the list meanwhile is no longer on offer', async () => {
  const draw = await openWith('soup');
  mockItems = [{ recipeId: 'soup' }];
  draw();
  expect(offered()).toEqual(['cake']);
  expect(screen.getByRole('button', { name: 'Add' })).toBeDisabled();
});
