import { act, renderHook } from '@testing-library/react-native';

import type { RecipeTranslation } from '#/core/recipes/records';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';

import { RecipeContextProvider, useRecipeContext } from './RecipeContext';
import { EMPTY_VIEW } from './recipeView';

jest.mock('#/core/recipes/translation');
jest.mock('#/features/accounts', () => ({
  usePreferences: () => ({ userPreferences: { preferredUnits: 'US' } }),
}));

function open(isLoading = false) {
  const { result } = renderHook(useRecipeContext, { wrapper: RecipeContextProvider });
  const show = (uid: string, isLoading = false) =>
    act(() => {
      const recipe = { uid, description: uid };
      result.current.setAllRecipeContextData({ ...EMPTY_VIEW, recipe, isLoading });
    });
  show('soup', isLoading);
  return { result, show };
}

test.each([
  ['stay when the rest of the recipe arrives', 'soup', { scale: 2, system: 'Metric' }],
  ['go when another recipe is opened', 'cake', { scale: 1, system: 'US' }],
])('servings and units that were chosen early %s', (_, next, expected) => {
  const { result, show } = open(true);
  act(() => {
    result.current.setScale(2);
    result.current.setSystem('Metric');
  });
  show(next);
  expect(result.current).toMatchObject(expected);
});

test('a recipe that came translated can be turned back to its original', () => {
  const { result } = open();
  act(() => result.current.setRecipeWithTranslation({ description: 'Suppe' }));
  expect(result.current).toMatchObject({ isTranslated: true, recipe: { description: 'soup' } });
  act(() => result.current.restoreOriginal());
  expect(result.current).toMatchObject({ isTranslated: false, recipe: { description: 'Suppe' } });
});

type Screen = ReturnType<typeof open>;
const change = (changes: object) => (screen: Screen) =>
  act(() => screen.result.current.setRecipe('soup', changes));

test.each<[string, (screen: Screen) => void, object]>([
  [
    'is laid over what changed meanwhile',
    change({ visibility: 'public' }),
    { description: 'Suppe', visibility: 'public' },
  ],
  ['never shows in another recipe', ({ show }) => show('cake'), { description: 'cake' }],
  [
    'does not bring back what was taken down',
    change({ dmca_taken_down: true }),
    { description: 'soup' },
  ],
])('a slow translation %s', async (_, meanwhile, expected) => {
  let arrive: (translation: RecipeTranslation) => void = () => {};
  jest.mocked(fetchRecipeContentByLanguage).mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const screen = open();
  let translating: Promise<boolean>;
  await act(async () => {
    translating = screen.result.current.translateRecipe('de');
    expect(await screen.result.current.translateRecipe('de')).toBe(false);
  });
  expect(screen.result.current.isTranslating).toBe(true);
  meanwhile(screen);
  await act(() => {
    arrive({ description: 'Suppe' });
    return translating;
  });
  expect(screen.result.current.recipe).toMatchObject(expected);
});
