import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { addRecipeToKitchen, checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { store } from '#/core/store/store';

import type { KitchenListItem } from '../body/kitchenOrder';
import { RecipeListItem } from './RecipeListItem';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/core/recipes/kitchen', () => ({
  ...jest.requireActual('#/core/recipes/kitchen'),
  checkIfRecipeInKitchen: jest.fn(async () => false),
  addRecipeToKitchen: jest.fn(async () => 'entry'),
}));
afterEach(() => jest.clearAllMocks());

const soupOf = (kitchenOwnerUid: string) => ({
  uid: 'soup',
  kitchenEntryUid: 'e',
  kitchenOwnerUid,
});
const row = (recipe: KitchenListItem) => (
  <Provider store={store}>
    <RecipeListItem recipe={recipe} />
  </Provider>
);
const SAVE = { name: /Save/ };

async function pressSave() {
  const save = await screen.findByRole('button', SAVE);
  await act(async () => fireEvent.press(save));
}

test('an entry of the own kitchen offers no saving, and asks nobody', () => {
  render(row(soupOf('anna')));
  expect(screen.queryByRole('button', SAVE)).toBeNull();
  expect(checkIfRecipeInKitchen).not.toHaveBeenCalled();
});

test('an entry of a friend’s kitchen is saved, at the second try too, and the next one can be', async () => {
  jest.mocked(addRecipeToKitchen).mockRejectedValueOnce(new Error('refused'));
  render(row(soupOf('bert')));
  await pressSave();
  expect(store.getState().error.visible).toBe(true);
  await pressSave();
  expect(screen.queryByRole('button', SAVE)).toBeNull();

  screen.rerender(row({ ...soupOf('bert'), uid: 'stew' }));
  expect(await screen.findByRole('button', SAVE)).toBeEnabled();
});
