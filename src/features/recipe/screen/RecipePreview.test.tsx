import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { setAskKiroMode } from '#/core/store/askKiroSlice';
import { store } from '#/core/store/store';

import { RecipeContextProvider } from './RecipeContext';
import { RecipePreview } from './RecipePreview';

jest.mock('../media/VideoModalWithControls', () => ({ VideoModalWithControls: () => null }));
jest.mock('./RecipeSheets', () => ({ RecipeSheets: () => null }));
jest.mock('../reviews/RatingPill', () => ({ RatingPill: () => null }));
jest.mock('../reviews/ReviewsCard', () => ({ ReviewsCard: () => null }));
jest.mock('../cost/RecipeCostCard', () => ({ RecipeCostCard: () => null }));
jest.mock('#/features/folders', () => ({}));
jest.mock('#/features/kitchen', () => ({}));
jest.mock('#/features/plates', () => ({
  useViewerLikedPlateIds: () => ({ likedSet: new Set() }),
  usePlateViewerOptimisticLikes: () => ({}),
}));
jest.mock('../plate/useOwnPlate', () => ({ useOwnPlate: () => ({ plate: null, photo: null }) }));
jest.mock('#/features/import', () => ({ useImportOutcomeContext: () => ({}) }));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' } }),
  usePreferences: () => ({ userPreferences: {} }),
}));

const recipe: Recipe = {
  uid: 'soup',
  description: 'Warm.',
  servings: 4,
  media: ['a', 'b'].map((id) => ({
    id,
    type: 'photo',
    storage_path: `${id}.jpg`,
  })),
  ingredients: [{ name: 'leek' }],
  directions: [{ text: 'Boil.' }],
  nutrition: {},
};
const Stack = createStackNavigator();

const show = (mode: RecipePreviewMode) =>
  render(
    <Provider store={store}>
      <RecipeContextProvider initialValue={{ recipe, mode }}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Recipe">{() => <RecipePreview recipe={recipe} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </RecipeContextProvider>
    </Provider>,
  );
const find = (name: string | RegExp) => screen.queryByRole('button', { name, disabled: false });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const reading = ['Back', '1 / 2', 'About', '4 servings', /^Nutrition/];
const controls = [...reading, 'Add plate', 'More', 'Recipe assistant', 'Save this Recipe'];

test.each<[RecipePreviewMode, typeof controls]>([
  ['posted', [...reading, 'Add plate', 'More', 'Recipe assistant']],
  ['display', [...reading, 'Save this Recipe']],
  ['Preview', [...reading, 'Save this Recipe']],
  ['onboarding', []],
])('what can be pressed in the mode %s', (mode, expected) => {
  show(mode);
  expect(controls.filter((name) => find(name))).toEqual(expected);
});

test('a preview is saved by way of the folders', () => {
  show('Preview');
  press('Save this Recipe');
  expect(store.getState().bottomSheetVisibility.visibility.SAVE_TO_FOLDER).toBe(true);
});

test('the plate opens the cards and closes what they open; cards that fade take no press', () => {
  show('posted');
  press('Recipe assistant');
  press('Close');
  expect(find('Scale and convert')).toBeNull();

  press('Recipe assistant');
  press('Scale and convert');
  press('2x');
  press('Done');
  expect(find('2x')).toBeNull();
  expect(find('8 servings')).not.toBeNull();
});

test('the panel does not wait for the next recipe', () => {
  const { unmount } = show('display');
  act(() => void store.dispatch(setAskKiroMode('CONVERT')));
  expect(find('2x')).not.toBeNull();
  unmount();
  show('posted');
  expect(find('2x')).toBeNull();
});
