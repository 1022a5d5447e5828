/*
 * Walks a controller to the sign-in, signs in an account and looks at what then stands in the test
 * backend and in the progress saved on the device. walkToGate leaves answers and a recipe waiting,
 * signIn feeds the auth states in through followAuth, and the tests differ mainly in what the
 * account already holds. followAuth starts its writes without waiting for them, so the tests poll,
 * pause or finish before they look.
 */
import { unreachable } from '#/core/backend/errors';
import * as profile from '#/core/profile/profileDocuments';
import type { AuthContextValue } from '#/features/accounts';
import { getItem, setItem } from '#/platform/device/keyValue';
import { backend, signInAs, until, withBackend } from '#/testing/backend';
import { autoImportDemoRecipeInBackground } from '../demoImport/importRoads';
import { getOnboardingProgress } from '../progress';
import { ONBOARDING_VARIANT_STORAGE_KEY } from '../variant';
import { OnboardingController } from './OnboardingController';
import { pageOf } from './state';

jest.mock('#/platform/device/push', () => ({ pushPermission: async () => 'denied' }));
jest.mock('#/platform/services/storeReview', () => ({ canRequestReview: async () => false }));

withBackend();

/**
 * Nobody is signed in here; signIn spreads its own values over this. The cast is needed because
 * only some members are given. As markOnboardingAsComplete resolves to true, finish goes on to
 * clear the saved progress.
 */
const auth = {
  user: null,
  isAuthenticated: false,
  isAuthLoading: false,
  isHandlingAuthStateChange: false,
  isOnboardingComplete: false,
  markOnboardingAsComplete: jest.fn(async () => true),
  resetUnauthenticatedOnboarding: jest.fn(async () => {}),
} as unknown as AuthContextValue;

/**
 * Gives undefined while there is no such document, so until can poll a path before it is written.
 */
const fieldsOf = (path: string) => backend.services.store.get(path)?.fields;
const kitchenOf = (uid: string) =>
  backend.services.store.query({ from: `users/${uid}/recipes` }).map(({ path }) => path);

/** Has come to the sign-in, with a source and a recipe chosen on the way. */
async function walkToGate() {
  backend.services.store.set('recipes/demo-recipe', {
    name: 'Soup',
    owner_uid: 'somebody',
    visibility: 'public',
  });
  // Has to be stored before start, so that the controller takes up variant 'B', which the first
  // test expects to find on the account.
  await setItem(ONBOARDING_VARIANT_STORAGE_KEY, 'B');
  const controller = new OnboardingController(auth);
  await controller.start();
  controller.answer({ saveRecipesFrom: 'Tiktok', goals: ['TrackRecipes'] });
  controller.moveForwardOnePage();
  autoImportDemoRecipeInBackground(controller, 'Tiktok');
  // No call opens the gate directly: each change ends in followAuth, which finds nobody signed in
  // at a step that needs an account.
  expect(controller.getState().place.isGateOpen).toBe(true);
  // Known at once: the app may be closed before the recipe has answered.
  expect(controller.getState().pendingImport.pendingRecipeId).toBe('demo-recipe');
  return controller;
}

async function signIn(controller: OnboardingController, uid: string, isOnboardingComplete = false) {
  const { user } = await signInAs(uid);
  // The state of a sign-in arrives in several steps.
  for (const isHandlingAuthStateChange of [true, false, false]) {
    // The first state makes followAuth return early, the second lets it introduce the account and
    // replay the recipe, and the third repeats the second, after which the recipe must still be
    // there only once.
    const isAuthenticated = !isHandlingAuthStateChange;
    controller.followAuth({
      ...auth,
      user,
      isAuthenticated,
      isHandlingAuthStateChange,
      isOnboardingComplete,
    });
  }
}

test('what was chosen before signing up reaches the new account, the recipe once', async () => {
  const controller = await walkToGate();
  const { uid } = backend.createAccount({ onboarded: false });
  await signIn(controller, uid);
  controller.closeGate();
  expect(pageOf(controller.getState())).toBe('TasteProfileTeaser');

  await until(() => fieldsOf(`users/${uid}/profile/preferences`)?.goals);
  // The account has its own spelling: 'Tiktok' is stored as 'tiktok' in a list, and 'TrackRecipes'
  // as 'trackRecipes'.
  expect(fieldsOf(`users/${uid}/profile/preferences`)).toMatchObject({
    save_recipes_from: ['tiktok'],
    goals: ['trackRecipes'],
  });
  expect(fieldsOf(`users/${uid}`)).toMatchObject({ onboarding_variant: 'B' });

  // Stands for two quick taps. The first call sets isFinishing before it waits for anything, so
  // the second returns at once and the account is marked only one time.
  await Promise.all([controller.finish(), controller.finish()]);
  expect(kitchenOf(uid)).toEqual([`users/${uid}/recipes/demo-recipe`]);
  expect(await getItem(`ONBOARDING_DEMO_RECIPE_SAVED_${uid}`)).toBe('true');
  expect(auth.markOnboardingAsComplete).toHaveBeenCalledTimes(1);
  // The saver was stopped by finish, so a late request like this one must leave nothing on the
  // device.
  controller.saveProgress();
  expect(await getOnboardingProgress()).toBeNull();
});

test('answers outlast a connection that is lost right after signing up', async () => {
  const controller = await walkToGate();
  const { uid } = backend.createAccount({ onboarded: false });
  // Only the first call fails; after it the spy calls the real function, so another try by
  // withRetry can succeed.
  jest.spyOn(profile, 'saveOnboardingVariant').mockRejectedValueOnce(unreachable());
  await signIn(controller, uid);
  await until(() => fieldsOf(`users/${uid}/profile/preferences`)?.goals);
});

test('an account that has been here before stays as it was', async () => {
  const controller = await walkToGate();
  const { uid } = backend.createAccount({ onboarded: true });
  const before = fieldsOf(`users/${uid}`);
  await signIn(controller, uid, true);
  controller.closeGate();
  // Nothing is supposed to happen, so there is no result to poll for; the pause gives an unwanted
  // write time to show up.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(fieldsOf(`users/${uid}`)).toEqual(before);
  expect(kitchenOf(uid)).toEqual([]);
  // Or the answers would go to whoever signs up next on this phone.
  controller.saveProgress();
  expect(await getOnboardingProgress()).toBeNull();
});

test('an account that had stopped halfway keeps the answers that it has', async () => {
  const controller = await walkToGate();
  const { uid } = backend.createAccount({ onboarded: false });
  const preferences = `users/${uid}/profile/preferences`;
  // This account has a source and a diet but no goals. Answers are merged field by field: 'google'
  // stays although 'Tiktok' was chosen on the way, and only the missing goals are filled in.
  backend.services.store.set(preferences, { save_recipes_from: ['google'], diets: ['vegan'] });
  await signIn(controller, uid);
  await until(() => fieldsOf(preferences)?.goals);
  expect(fieldsOf(preferences)).toMatchObject({
    save_recipes_from: ['google'],
    diets: ['vegan'],
    goals: ['trackRecipes'],
  });
  // This test never finishes the pages, so a save that is still waiting is cancelled here.
  controller.close();
});
