/*
 * Maps the page being left to what it adds to the exit event (fields) and to the person's
 * properties (properties). It is a pure function: onboardingTracking does the sending.
 */
import type { UserPreferenceAgeRange } from '#/features/accounts';
import type { OnboardingPage } from '../pages';
import type { OnboardingPageState } from './onboardingTracking';

type Report = { fields: Record<string, unknown>; properties: Record<string, unknown> };

/**
 * One shared object for all pages without an answer, so callers must not change it.
 */
const NOTHING: Report = { fields: {}, properties: {} };

/** As the reports write it: the name with a small first letter. */
const bracketOf = (range: UserPreferenceAgeRange) => range.charAt(0).toLowerCase() + range.slice(1);

/** What leaving a page tells: with the event, and about the person. */
export function answersOfPage(page: OnboardingPage, state: Partial<OnboardingPageState>): Report {
  // The state may be partial, as when only an age range is known. Missing goals count as none.
  const { recipeSource, selectedGoals = [], ageRange, notificationGranted } = state;
  switch (page) {
    case 'WhereDoYouSaveRecipes':
      if (!recipeSource) return NOTHING;
      return {
        fields: { recipe_source: recipeSource },
        properties: { OnboardingRecipeSource: recipeSource },
      };
    case 'WhatAreYourGoals':
      // Reported even when no goal was chosen, as an empty list with a count of 0. The list is
      // copied, so the reports do not share the array of the state.
      return {
        fields: { selected_goals: [...selectedGoals], goals_count: selectedGoals.length },
        properties: { OnboardingGoals: [...selectedGoals] },
      };
    case 'HowOldAreYou': {
      if (!ageRange) return NOTHING;
      // Only the first character changes: 'AbcDef' would become 'abcDef'.
      const bracket = bracketOf(ageRange);
      return {
        fields: { age_range: bracket },
        properties: { OnboardingAgeRange: bracket, age_range: bracket },
      };
    }
    case 'ReferralCode':
      // A missing flag counts as skipped. Skipping sets no property, so it does not overwrite one
      // that was set before.
      return state.isReferralSubmitted
        ? {
            fields: { referral_outcome: 'success' },
            properties: { OnboardingHadReferralCode: true },
          }
        : { fields: { referral_outcome: 'skipped' }, properties: {} };
    case 'NotificationsPermission':
      // Compared with undefined, because false is an answer too and has to be reported.
      if (notificationGranted === undefined) return NOTHING;
      return {
        fields: { notification_granted: notificationGranted },
        properties: { OnboardingNotificationsGranted: notificationGranted },
      };
    default:
      return NOTHING;
  }
}
