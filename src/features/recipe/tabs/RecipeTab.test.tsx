import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Recipe } from '#/core/recipes/records';
import { store } from '#/core/store/store';

import { DirectionsTab } from '../directions/DirectionsTab';
import { IngredientsTab } from '../ingredients/IngredientsTab';
import { RecipeContextProvider } from '../screen/RecipeContext';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts'),
  usePreferences: () => ({ userPreferences: {} }),
}));
jest.mock('../reviews/ReviewsCard', () => ({ ReviewsCard: () => null }));
jest.mock('../cost/RecipeCostCard', () => ({ RecipeCostCard: () => null }));

const steps = { directions: [{ text: 'Boil.' }] };
const food = { ingredients: [{ name: 'leek' }] };

test.each<[string, Partial<Recipe>, string, boolean]>([
  ['steps never written', { medium: 'scratch', ...food }, 'No directions yet', false],
  ['no ingredients', { medium: 'scratch', ...steps }, 'No ingredients yet', false],
  [
    'ingredients that say nothing',
    { medium: 'scratch', ingredients: [{ user_input: '' }], ...steps },
    'No ingredients yet',
    false,
  ],
  ['a post without steps', { medium: 'tiktok', ...food }, 'No directions found in this post', true],
])('%s', (_, fields, text, canBeReported) => {
  const recipe: Recipe = { uid: 'soup', ...fields };
  const tab = { recipe, paddingBottom: 0, checked: new Set<number>(), onToggle: () => {} };
  render(
    <Provider store={store}>
      <RecipeContextProvider initialValue={{ recipe, mode: 'posted' }}>
        <IngredientsTab {...tab} />
        <DirectionsTab {...tab} onTimePress={() => {}} />
      </RecipeContextProvider>
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(Boolean(screen.queryByText('Report Missing Info'))).toBe(canBeReported);
});
