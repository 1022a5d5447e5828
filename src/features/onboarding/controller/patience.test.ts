/*
 * Runs a real OnboardingController against services that hang or fail, and checks that the pages
 * still open and that finishing still completes. Fake timers stand in for the waiting, so the time
 * limits run out without real delay.
 */
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { type AuthContextValue, fetchUserPreferences } from '#/features/accounts';
import { setItem } from '#/platform/device/keyValue';
import { ONBOARDING_PROGRESS_STORAGE_KEY } from '../progress';
import { OnboardingController } from './OnboardingController';
import { pageOf } from './state';

/**
 * The name has to begin with `mock`: jest lifts the jest.mock calls to the top and lets their
 * factories use outer variables only with that prefix.
 */
const mockNever = () => new Promise<never>(() => {});

// This one fails at once instead of hanging, so both kinds of trouble occur.
jest.mock('#/platform/device/push', () => ({
  pushPermission: () => Promise.reject(new Error('No push here')),
}));
jest.mock('#/platform/services/storeReview', () => ({ canRequestReview: () => mockNever() }));
jest.mock('#/core/recipes/processing', () => ({
  importRecipeFromLinkAsync: jest.fn(() => mockNever()),
}));
jest.mock('#/core/profile/profileDocuments', () => ({
  saveOnboardingVariant: () => mockNever(),
}));
jest.mock('#/features/accounts', () => ({
  fetchUserPreferences: jest.fn(() => mockNever()),
  getUserReferralDataForOnboarding: () => mockNever(),
  getOnboardingDemoRecipeSaved: async () => false,
}));

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test('nobody is kept from the pages, or from the app, by what never answers', async () => {
  // Progress on a later page makes the start a return, and the pending link gives finish an import
  // to make.
  const selections = { goals: [], didTriggerDemoImport: true, pendingFallbackUrl: 'https://soup' };
  const progress = JSON.stringify({ page: 'ReferralCode', selections });
  await setItem(ONBOARDING_PROGRESS_STORAGE_KEY, progress);
  const markOnboardingAsComplete = jest.fn(async () => false);
  const controller = new OnboardingController({
    user: { uid: 'ann' },
    isAuthenticated: true,
    markOnboardingAsComplete,
    resetUnauthenticatedOnboarding: async () => {},
  } as unknown as AuthContextValue);

  void controller.start();
  // Longer than the 4000 ms that start.ts grants a read.
  await jest.advanceTimersByTimeAsync(5000);
  expect(fetchUserPreferences).toHaveBeenCalled();
  expect(controller.getState().isReady).toBe(true);
  expect(pageOf(controller.getState())).toBe('ReferralCode');

  void controller.finish();
  await jest.advanceTimersByTimeAsync(1000);
  // After one second finish is still waiting; within ten it has given up waiting and completed
  // exactly once.
  expect(markOnboardingAsComplete).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(9000);
  expect(markOnboardingAsComplete).toHaveBeenCalledTimes(1);
  expect(importRecipeFromLinkAsync).toHaveBeenCalledTimes(1);
});
