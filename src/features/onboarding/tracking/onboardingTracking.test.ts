/*
 * Checks which events the onboarding tracking sends and in what order, with the two analytics
 * clients mocked. The screen timing and the mapping of answers are the real ones, so the tests
 * cover them as well.
 */
import { setUserProperties } from '#/analytics/productClient';
import { trackEvent } from '#/analytics/track';
import { onOnboardingFinished, onOnboardingPageChange } from './onboardingTracking';

jest.mock('#/analytics/productClient', () => ({ setUserProperties: jest.fn() }));
jest.mock('#/analytics/track', () => ({ trackEvent: jest.fn() }));

const pageState = { selectedGoals: [], isReferralSubmitted: false };
/**
 * The timestamp differs on each run, so it is taken out before comparing. The default covers an
 * event sent without properties.
 */
const reports = () =>
  jest.mocked(trackEvent).mock.calls.map(([name, { timestamp, ...properties } = {}]) => ({
    name,
    ...properties,
  }));

// Clears the recorded calls but keeps implementations that were set with mockImplementation.
beforeEach(() => jest.clearAllMocks());

test('a page that opens first is only entered; later ones tell what was left, and how long it took', () => {
  // The same page on both sides stands for the first report after the start.
  const change = {
    previousPage: 'TasteProfileTeaser',
    currentPage: 'TasteProfileTeaser',
    currentPageIndex: 12,
    previousPageIndex: 11,
    navigationDirection: 'forward',
    pageState,
  } as const;
  onOnboardingPageChange(change);
  // toEqual compares the whole list, so an additional exit event or a previous_screen would fail
  // here.
  expect(reports()).toEqual([
    {
      name: 'onboarding_screen_viewed',
      platform: 'mobile',
      onboarding_variant: 'A',
      screen_phase: 'enter',
      screen_name: 'TasteProfileTeaser',
      page_index: 12,
      screen_number: 13,
      navigation_direction: 'forward',
    },
  ]);

  onOnboardingPageChange({
    ...change,
    currentPage: 'MoneySavingwithTavo',
    currentPageIndex: 15,
    previousPageIndex: 14,
  });
  // The first entry is skipped. The exit has page_index 14, which is the entered index 15 less
  // one, although the page was entered at 12.
  expect(reports().slice(1)).toMatchObject([
    {
      screen_phase: 'exit',
      screen_name: 'TasteProfileTeaser',
      page_index: 14,
      next_screen: 'MoneySavingwithTavo',
      screen_time_seconds: expect.any(Number),
    },
    { screen_phase: 'enter', page_index: 15, previous_screen: 'TasteProfileTeaser' },
  ]);
});

test('the end tells what came of it, also when the person can not be described', () => {
  // A referral page left without a code has no properties to set, so the mock first throws when
  // the completion is written, after both events. The error must not reach the caller.
  jest.mocked(setUserProperties).mockImplementation(() => {
    throw new Error('Not set up');
  });
  onOnboardingFinished({
    currentPage: 'ReferralCode',
    currentPageIndex: 7,
    didImportRecipe: true,
    hadReferralCode: false,
    goalsCount: 2,
    recipeSource: 'Google',
  });
  expect(reports()).toMatchObject([
    { screen_phase: 'exit', referral_outcome: 'skipped', is_final_screen: true },
    {
      name: 'onboarding_finished',
      did_import_recipe: true,
      had_referral_code: false,
      goals_count: 2,
      recipe_source: 'Google',
    },
  ]);
});
