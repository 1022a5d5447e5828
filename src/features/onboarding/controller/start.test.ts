/*
 * Checks startWith as a pure function: the table covers which page opens for given facts, and the
 * last test covers how answers from phone and account are merged. Each case lays its few
 * differences over the shared `facts`.
 */
import type { UserPreferences } from '#/features/accounts';
import { NO_REFERRAL } from '../finish/referral';
import type { OnboardingSelections } from '../progress';
import { type StartFacts, startWith } from './start';
import { pageAt } from './steps';

/**
 * A signed-out first visit on which nothing is passed over.
 */
const facts: StartFacts = {
  variant: 'A',
  progress: null,
  canRequestReview: true,
  mayAskForPush: true,
  isSignedIn: false,
  referral: NO_REFERRAL,
};
/**
 * `diets` must be there, since mergeAnswers reads its first entry without a check.
 */
const account = (fields: Partial<UserPreferences>) =>
  ({ diets: [], ...fields }) as unknown as UserPreferences;
const grown = account({ ageRange: 'FiftyFiveOrMore' });

// The last column is previousIndex, one less than the index except at the very first place.
// NotificationsPermission, for example, stands at 14; once answered, the start moves to 15 and
// reports 14.
test.each<[string, Partial<StartFacts>, string, number]>([
  ['a first visit', {}, 'Testimonial', 0],
  ['a first visit on the short road', { variant: 'B' }, 'WhereDoYouSaveRecipes', 0],
  ['the short road with an account', { variant: 'B', isSignedIn: true }, 'TasteProfileTeaser', 1],
  ['a return', { progress: { page: 'WhatAreYourGoals' } }, 'WhatAreYourGoals', 9],
  [
    'a page that the other road has',
    { variant: 'B', progress: { page: 'WhatAreYourGoals' } },
    'WhereDoYouSaveRecipes',
    0,
  ],
  [
    'a question that the phone has answered',
    { progress: { page: 'NotificationsPermission' }, mayAskForPush: false },
    'MoneySavingwithTavo',
    14,
  ],
  [
    'an age that the account knows',
    { progress: { page: 'HowOldAreYou' }, isSignedIn: true, preferences: grown },
    'CreateUsername',
    16,
  ],
  ['a rating page once seen', { progress: { page: 'RateUs' } }, 'RateUs', 12],
])('%s', (_, known, page, previousIndex) => {
  const { variant, place } = startWith({ ...facts, ...known });
  expect(pageAt(variant, place)).toBe(page);
  expect(place.previousIndex).toBe(previousIndex);
});

test('the account knows best, except for what it may not have been told', () => {
  const saved: OnboardingSelections = {
    saveRecipesFrom: 'Tiktok',
    shareRecipesWith: 'Siblings',
    goals: ['TrackRecipes'],
    ageRange: 'TwentyFourOrLess',
    didTriggerDemoImport: true,
    pendingRecipeId: 'soup',
  };
  const progress = { page: 'RateUs', selections: saved } as const;
  const answersWith = (preferences?: UserPreferences) =>
    startWith({ ...facts, progress, preferences });

  // Without an account everything comes from the phone.
  expect(answersWith()).toMatchObject({
    answers: { goals: saved.goals, ageRange: saved.ageRange },
    hasTriggeredImport: true,
    pendingImport: { pendingRecipeId: 'soup' },
  });
  const known = account({ saveRecipesFrom: 'Google', goals: ['SaveTimeAndMoney'] });
  const { saveRecipesFrom, shareRecipesWith } = saved;
  // The phone's age is dropped as soon as an account is read, even though the account has none.
  // The source stays the phone's 'Tiktok', not 'Google'.
  expect(answersWith(known).answers).toMatchObject({
    saveRecipesFrom,
    shareRecipesWith,
    goals: ['SaveTimeAndMoney'],
    ageRange: undefined,
  });
  // An empty list in the account counts as not told yet.
  expect(answersWith(account({ goals: [] })).answers.goals).toEqual(saved.goals);
});
