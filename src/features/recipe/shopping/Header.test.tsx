import { fireEvent, render, screen } from '@testing-library/react-native';

import { RecipeContextProvider } from '../screen/RecipeContext';
import { Header } from './Header';

jest.mock('#/features/accounts', () => ({ usePreferences: () => ({ userPreferences: {} }) }));

test.each([
  ['how many times the recipe is shopped for', undefined, '2x'],
  ['for how many', 4, '8'],
])('it says %s', (_, servings, text) => {
  render(<Header recipe={{ uid: 'pancakes', servings }} />, { wrapper: RecipeContextProvider });
  const slider = screen.getByLabelText('Servings');
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(slider).toHaveAccessibilityValue({ text });
  screen.getByText(text);
});
