import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { store } from '#/core/store/store';

import { loadRecipe } from './loadRecipe';
import { RecipeContextProvider, useRecipeContext } from './RecipeContext';
import { EMPTY_VIEW } from './recipeView';
import { useRecipeLoading } from './useRecipeLoading';

jest.mock('@react-navigation/native', () => ({
  CommonActions: { reset: () => ({}) },
  useNavigation: () => ({}),
}));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' } }),
  usePreferences: () => ({ userPreferences: {} }),
}));
jest.mock('#/core/taste/signals', () => ({ trackTasteProfileSignal: async () => '' }));
jest.mock('#/core/recipes/kitchen');
jest.mock('./loadRecipe');

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <RecipeContextProvider>{children}</RecipeContextProvider>
  </Provider>
);

test.each([
  [false, 'display'],
  [true, 'posted'],
])('the kitchen says late that it holds the recipe: %s', async (isSaved, mode) => {
  const recipe = { uid: 'soup' };
  jest
    .mocked(loadRecipe)
    .mockResolvedValue({ ...EMPTY_VIEW, recipe, isModeGuessed: true, isLoading: false });
  let answer: (isSaved: boolean) => void = () => {};
  jest.mocked(checkIfRecipeInKitchen).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { result } = renderHook(
    () => {
      useRecipeLoading({ recipeId: 'soup' });
      return useRecipeContext();
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current).toMatchObject({ recipe, mode: 'posted' }));
  await waitFor(() => expect(checkIfRecipeInKitchen).toHaveBeenCalledWith('anna', 'soup'));
  await act(async () => answer(isSaved));
  expect(result.current.mode).toBe(mode);
});
