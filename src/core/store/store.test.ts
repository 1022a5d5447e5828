import type { Recipe } from '#/core/recipes/records';
import { resetAppState } from './actions';
import { setAskKiroMode } from './askKiroSlice';
import { setError, setErrorModalVisible } from './errorModalSlice';
import { pushRecipes, removeRecipeFromState } from './recipesSlice';
import {
  selectEmailValidationConfig,
  selectOnboardingDemoRecipeConfig,
  setRemoteConfigValues,
} from './remoteConfigSlice';
import { mergeRoles, selectAllRoles, setSpecialRoles } from './rolesSlice';
import { createStore } from './store';

const recipes = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ uid: `r${from + index}` }) as Recipe);

test('the recipe cache keeps the 50 that came last', () => {
  const store = createStore();
  store.dispatch(pushRecipes(recipes(1, 50)));
  // A newer copy doesn't make a recipe newer.
  store.dispatch(pushRecipes(recipes(1, 1)));
  store.dispatch(pushRecipes(recipes(51, 60)));
  const { recipesById, recipeIdQueue } = store.getState().recipeNew;
  expect(Object.keys(recipesById)).toEqual(recipes(11, 60).map(({ uid }) => uid));
  expect(recipeIdQueue).toHaveLength(50);
});

test('a removed recipe can come back', () => {
  const store = createStore();
  store.dispatch(pushRecipes(recipes(1, 2)));
  store.dispatch(removeRecipeFromState('r1'));
  expect(Object.keys(store.getState().recipeNew.recipesById)).toEqual(['r2']);
  store.dispatch(pushRecipes(recipes(1, 1)));
  expect(store.getState().recipeNew.recipesById).toHaveProperty('r1');
});

test('the reset after a log-out empties recipes and assistant and leaves the rest', () => {
  const store = createStore();
  const fresh = store.getState();
  store.dispatch(pushRecipes(recipes(1, 3)));
  store.dispatch(setAskKiroMode('CARDS'));
  store.dispatch(setSpecialRoles(['dev']));
  const before = store.getState();
  store.dispatch(resetAppState());
  expect(store.getState()).toEqual({
    ...before,
    recipeNew: fresh.recipeNew,
    askKiroAPI: fresh.askKiroAPI,
  });
});

test('roles are listed once, in the order in which they came', () => {
  const store = createStore();
  store.dispatch(setSpecialRoles(['beta', 'creator', 'beta']));
  expect(selectAllRoles(store.getState())).toEqual(['beta', 'creator']);
  store.dispatch(mergeRoles(['dev', 'beta']));
  expect(store.getState().roleAPI.specialRoles).toEqual(['beta', 'creator', 'dev']);
});

test('an error that is closed leaves no text and no callback to the next', () => {
  const store = createStore();
  const fresh = store.getState().error;
  store.dispatch(setError({ visible: true, texts: { title: 'T' }, onPrimaryAction: () => {} }));
  expect(store.getState().error.texts).toEqual({ title: 'T' });
  store.dispatch(setErrorModalVisible(false));
  store.dispatch(setError({ onPrimaryAction: undefined }));
  expect(store.getState().error).toEqual(fresh);
});

test.each([
  ['nothing fetched', {}, false, expect.any(Array), expect.any(Array)],
  ['switched on', { email_dns_validation: '{"enabled": true}' }, true],
  ['switched on as text', { email_dns_validation: '{"enabled": "true"}' }, false],
  ['broken', { email_dns_validation: '{', email_whitelist: '{' }, false, undefined, undefined],
  [
    'domains that are no list',
    { email_whitelist: '{"domains": "a.test", "prefixes": ["qa"]}' },
    false,
    undefined,
    ['qa'],
  ],
] as [string, Record<string, string>, boolean, unknown?, unknown?][])(
  'the check of e-mail domains: %s',
  (_, values, shouldValidateDomain, ...lists) => {
    const store = createStore();
    store.dispatch(setRemoteConfigValues(values));
    const config = selectEmailValidationConfig(store.getState());
    expect(config.shouldValidateDomain).toBe(shouldValidateDomain);
    if (lists.length)
      expect([config.whitelistedDomains, config.whitelistedPrefixes]).toEqual(lists);
  },
);

test('an empty text switches the demo recipe off, a missing one does not', () => {
  const store = createStore();
  expect(selectOnboardingDemoRecipeConfig(store.getState())).toHaveProperty('recipe_id');
  store.dispatch(setRemoteConfigValues({ onboarding_demo_recipe: '' }));
  expect(selectOnboardingDemoRecipeConfig(store.getState())).toBeUndefined();
});
