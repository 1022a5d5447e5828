/*
 * Exercises useRecipeLoading inside the real context provider and store, while loadRecipe and the
 * modules for creators, kitchen and translation are mocked. Each test opens the same recipe with a
 * prepared view, then lets something happen afterwards, such as a late answer, an update event or
 * a sign-out, and looks at what the context shows. Mocking loadRecipe lets a test state directly
 * that a part came too late, without waiting for a time limit.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { getCreatorByCreatorId } from '#/core/creators/creators';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import type { RecipeTranslation } from '#/core/recipes/records';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';
import { store } from '#/core/store/store';

import { heldAnswers } from '#/testing/answers';

import { rememberTranslation } from '../translation/sessionTranslations';
import { loadRecipe } from './loadRecipe';
import { RecipeContextProvider, useRecipeContext } from './RecipeContext';
import { EMPTY_VIEW, type RecipeView } from './recipeView';
import { useRecipeLoading } from './useRecipeLoading';

/**
 * Jest lifts jest.mock calls above the other code and lets their factories refer to outside
 * variables only if the name starts with "mock".
 */
const mockLeave = jest.fn();
// useLeaveRecipe calls CommonActions.reset as soon as it is imported, so the mock needs it. With
// canGoBack true, leaving ends in goBack, which makes mockLeave the sign that the screen was left.
jest.mock('@react-navigation/native', () => ({
  CommonActions: { reset: () => ({}) },
  useNavigation: () => ({ canGoBack: () => true, goBack: mockLeave }),
}));
/**
 * The mocked useAuth returns this same object each time, so a test signs out by changing `user`
 * and rendering again.
 */
const mockAuth: { user: { uid: string } | null } = { user: null };
jest.mock('#/features/accounts', () => ({
  useAuth: () => mockAuth,
  usePreferences: () => ({ userPreferences: {} }),
}));
jest.mock('#/core/taste/signals', () => ({ trackTasteProfileSignal: async () => '' }));
jest.mock('#/core/creators/creators');
// Only the reading of a recipe is replaced; the module's other exports stay real.
jest.mock('#/core/recipes/documents', () => ({
  ...jest.requireActual('#/core/recipes/documents'),
  fetchFullRecipe: jest.fn(),
}));
jest.mock('#/core/recipes/kitchen');
jest.mock('#/core/recipes/translation');
jest.mock('./loadRecipe', () => ({
  ...jest.requireActual('./loadRecipe'),
  loadRecipe: jest.fn(),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <RecipeContextProvider>{children}</RecipeContextProvider>
  </Provider>
);

const recipe = { uid: 'soup', creator_id: 'cook' };

// The sign-out test leaves no user behind, so the user is set anew before each test.
beforeEach(() => {
  mockAuth.user = { uid: 'anna' };
});

function open(view: Partial<RecipeView>) {
  // The given view is spread last, so a test names only what differs from a fully loaded recipe in
  // POSTED mode.
  jest.mocked(loadRecipe).mockResolvedValue({ ...EMPTY_VIEW, recipe, isLoading: false, ...view });
  return renderHook(
    () => {
      useRecipeLoading({ recipeId: 'soup' });
      return useRecipeContext();
    },
    { wrapper },
  );
}

test.each([
  [false, 'display'],
  [true, 'posted'],
])('the kitchen says late that it holds the recipe: %s', async (isSaved, mode) => {
  // Keeps the question open until the test answers it, so the guessed mode can be seen first.
  const kitchen = heldAnswers<boolean>();
  jest.mocked(checkIfRecipeInKitchen).mockImplementation(kitchen.ask);
  // POSTED is only a guess here, so the hook has to ask the kitchen again. The answer false
  // corrects it to 'display'; true leaves it at 'posted'.
  const { result: shown } = open({ isModeGuessed: true });
  await waitFor(() => expect(shown.current).toMatchObject({ recipe, mode: 'posted' }));
  await waitFor(() => expect(checkIfRecipeInKitchen).toHaveBeenCalledWith('anna', 'soup'));
  await kitchen.answer(0, isSaved);
  expect(shown.current.mode).toBe(mode);
});

test('a creator who comes late is named all the same', async () => {
  const creator = { uid: 'cook', name: 'Nora' };
  jest.mocked(getCreatorByCreatorId).mockResolvedValue(creator);
  // Undefined means that the creator didn't come in time, which makes the hook ask again; null
  // would mean that there is none.
  const { result: shown } = open({ creator: undefined });
  await waitFor(() => expect(shown.current).toMatchObject({ recipe, creator }));
  expect(getCreatorByCreatorId).toHaveBeenCalledWith('cook');
});

test('a recipe that is changed while it is open shows the change, in the servings and the language that were chosen', async () => {
  const { result } = open({ translation: { description: 'Alte Suppe' } });
  // The recipe itself has no description, so this text can only come from the translation laid
  // over it.
  await waitFor(() => expect(result.current.recipe?.description).toBe('Alte Suppe'));
  act(() => result.current.setScale(2));
  const changed = { ...recipe, description: 'New soup' };
  // The remembered language is what calls for a new translation after the change.
  rememberTranslation('soup', 'de');
  const translator = heldAnswers<RecipeTranslation | null>();
  jest.mocked(fetchRecipeContentByLanguage).mockImplementation(translator.ask);
  jest.mocked(fetchFullRecipe).mockResolvedValue(changed);
  act(() => eventBus.publishEventRecipeUpdated({ recipeId: 'soup' }));
  // The changed original shows first, because the old translation would hide the change. The
  // German text follows once the translator answers.
  await waitFor(() => expect(result.current.recipe).toEqual(changed));
  expect(result.current.scale).toBe(2);
  await translator.answer(0, { description: 'Neue Suppe' });
  expect(result.current.recipe?.description).toBe('Neue Suppe');

  // What can't be read anew stays.
  jest.mocked(fetchFullRecipe).mockRejectedValue(new Error('lost'));
  // The async act lets the rejected read run its course before the checks, which would otherwise
  // pass too early.
  await act(async () => eventBus.publishEventRecipeUpdated({ recipeId: 'soup' }));
  expect(result.current.recipe?.description).toBe('Neue Suppe');
  expect(mockLeave).not.toHaveBeenCalled();
});

test('who signs out over an open recipe hears of no failure', async () => {
  const { result, rerender } = open({});
  await waitFor(() => expect(result.current.recipe).toEqual(recipe));
  mockAuth.user = null;
  rerender({});
  await waitFor(() => expect(mockLeave).toHaveBeenCalled());
  // Leaving is awaited first, so this looks at the error modal's state after the hook has reacted
  // to the sign-out.
  expect(store.getState().error.visible).toBe(false);
});
