import { render, screen } from '@testing-library/react-native';

import { readIngredient } from '../../../../backend/recipes/ingredientLine';
import { RecipeContextProvider } from '../screen/RecipeContext';
import { IngredientListItem } from './IngredientListItem';

jest.mock('#/features/accounts', () => ({ usePreferences: () => ({ userPreferences: {} }) }));

test('a row to choose says all that the list will get', () => {
  const ingredient = readIngredient('2 tbsp sugar, 1 pinch salt');
  render(<IngredientListItem ingredient={ingredient} isChecked onToggle={() => {}} />, {
    wrapper: RecipeContextProvider,
  });
  screen.getByRole('checkbox', { name: '2 tbsp sugar, 1 pinch salt' });
});
