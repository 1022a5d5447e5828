/*
 * Renders the row against the real store, with the viewer fixed as `anna` and the two kitchen
 * calls replaced. Who owns the kitchen entry decides whether a save button shows up; the tests
 * press it and watch the button, the calls and the store's error. The last test compares the texts
 * of a row with those of a card for the same recipe.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { addRecipeToKitchen, checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';

import type { KitchenListItem } from '../body/kitchenOrder';
import { RecipeGridItemNew } from '../recipeCard/RecipeGridItemNew';
import { RecipeListItem } from './RecipeListItem';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Enough for rendering, since `navigate` is only looked up on a press of the row, and no test
  // here presses it.
  useNavigation: () => ({}),
}));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
// The rest of the module stays real, because `useInKitchen` also needs its `isImport`. By default
// the kitchen lacks the recipe and saving succeeds.
jest.mock('#/core/recipes/kitchen', () => ({
  ...jest.requireActual('#/core/recipes/kitchen'),
  checkIfRecipeInKitchen: jest.fn(async () => false),
  addRecipeToKitchen: jest.fn(async () => 'entry'),
}));
// Forgets the calls but keeps the implementations above, so the defaults hold for each test.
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
  // The button appears only after the kitchen check has answered, so it has to be waited for.
  const save = await screen.findByRole('button', SAVE);
  await act(async () => fireEvent.press(save));
}

// The entry's owner is the viewer, so the question is settled without a request and `canAdd` stays
// false.
test('an entry of the own kitchen offers no saving, and asks nobody', () => {
  render(row(soupOf('anna')));
  expect(screen.queryByRole('button', SAVE)).toBeNull();
  expect(checkIfRecipeInKitchen).not.toHaveBeenCalled();
});

test('an entry of a friend’s kitchen is saved, at the second try too, and the next one can be', async () => {
  // Only the first call is refused; the second falls back to the default that succeeds.
  jest.mocked(addRecipeToKitchen).mockRejectedValueOnce(new Error('refused'));
  render(row(soupOf('bert')));
  await pressSave();
  expect(store.getState().error.visible).toBe(true);
  await pressSave();
  expect(screen.queryByRole('button', SAVE)).toBeNull();

  // The same mounted row gets another recipe, as happens in a recycling list. Only `soup` was
  // noted as added, so `stew` must offer its own button, and an enabled one.
  screen.rerender(row({ ...soupOf('bert'), uid: 'stew' }));
  expect(await screen.findByRole('button', SAVE)).toBeEnabled();
});

test.each<[string, Partial<KitchenListItem>, string[]]>([
  [
    'an own recipe',
    { name: 'Soup', creator_id: 'anna', creator_name: 'annacooks' },
    ['Soup', 'annacooks'],
  ],
  [
    'a failed import',
    { name: 'failed import', processing_status: 'failed', url: 'https://a.example' },
    ['Website Import', 'Tavo'],
  ],
  [
    'a running import',
    { name: 'recipe import', processing_status: 'processing' },
    ['Processing...', 'Tavo'],
  ],
  ['a recipe that was named in jest', { name: 'Failed recipe' }, ['Failed recipe', 'Unknown']],
])('%s is called the same in a row and on a card', (_, fields, names) => {
  const profile = { uid: 'anna', username: 'annacooks', name: 'Anna Berg' };
  // Puts the profile where `useCreatorIdentity` looks people up. It prefers a username to a name,
  // so `Anna Berg` must not appear.
  store.dispatch(
    fetchCurrentUserById.fulfilled({ userId: 'anna', profile }, '', { userId: 'anna' }),
  );
  const recipe = { ...soupOf('anna'), ...fields };
  // The texts in order of rendering, so the name has to come before the author. An additional text
  // would fail the comparison, too.
  const shown = () => screen.getAllByText(/./).map((text) => text.props.children);
  render(row(recipe));
  expect(shown()).toEqual(names);
  // `screen` now looks at this latest render, so the row's texts don't mix with the card's.
  render(<RecipeGridItemNew recipe={recipe} width={180} onPress={() => {}} />);
  expect(shown()).toEqual(names);
});
