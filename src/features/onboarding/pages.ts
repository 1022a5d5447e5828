/*
 * Holds the page names, the order of pages for each variant, and the page where an account becomes
 * necessary. The type and the runtime check both derive from `ONBOARDING_PAGES`, so a new page has
 * to be added there before another list can use it.
 */
import type { OnboardingVariant } from './variant';

/** The first-run pages, in the order of the longer road. Their names are stored on phones. */
export const ONBOARDING_PAGES = [
  'Testimonial',
  'WhereDoYouSaveRecipes',
  'ImportRecipesGuideIntro',
  'ImportFromAnywhere',
  'HowToImportRecipes',
  'WhoDoYouShareRecipesWith',
  'RecipesAreMeantToBeShared',
  'HowToShareFolders',
  'HowToCreateGroceryLists',
  'HowToSeeFriendsRecipes',
  'WhatAreYourGoals',
  'YouAreInGoodCompany',
  'TasteProfileTeaser',
  'RateUs',
  'NotificationsPermission',
  'MoneySavingwithTavo',
  'HowOldAreYou',
  'CreateUsername',
  'ReferralCode',
] as const;

/**
 * Works because of `as const`. Without it this would be plain `string`, and a misspelt page in a
 * list would compile.
 */
export type OnboardingPage = (typeof ONBOARDING_PAGES)[number];

/**
 * Takes any value; one that is not in the list, undefined included, gives false. The cast only
 * satisfies the parameter type of `includes`.
 */
export const isOnboardingPage = (name: unknown): name is OnboardingPage =>
  ONBOARDING_PAGES.includes(name as OnboardingPage);

export const VARIANT_A_PAGES: readonly OnboardingPage[] = ONBOARDING_PAGES;

export const ONBOARDING_AGE_AND_USERNAME_PAGES: readonly OnboardingPage[] = [
  'HowOldAreYou',
  'CreateUsername',
];

/**
 * Has an order of its own: sharing comes after notifications here, and before them on the longer
 * road. An index from one variant therefore means nothing in the other.
 */
export const VARIANT_B_PAGES: readonly OnboardingPage[] = [
  'WhereDoYouSaveRecipes',
  'HowToImportRecipes',
  'TasteProfileTeaser',
  'NotificationsPermission',
  'RecipesAreMeantToBeShared',
  ...ONBOARDING_AGE_AND_USERNAME_PAGES,
  'ReferralCode',
];

export const getOnboardingPagesForVariant = (variant: OnboardingVariant) =>
  ensureHowOldAreYouBeforeUsername(variant === 'B' ? VARIANT_B_PAGES : VARIANT_A_PAGES);

/** No road goes without the question for the age. */
export function ensureHowOldAreYouBeforeUsername(
  pages: readonly OnboardingPage[],
): readonly OnboardingPage[] {
  // A list that has the question already comes back as the same array, its order untouched.
  if (pages.includes('HowOldAreYou')) return pages;
  const username = pages.indexOf('CreateUsername');
  // The question goes right before the username, or last when there is none. ['CreateUsername',
  // 'ReferralCode'] gives place 0, so the age comes first. Without the check, the -1 for a missing
  // username would make `slice` cut before the last page.
  const place = username < 0 ? pages.length : username;
  return [...pages.slice(0, place), 'HowOldAreYou', ...pages.slice(place)];
}

/** From this page on, only people with an account go further. */
export const getAuthGatePageForVariant = (variant: OnboardingVariant): OnboardingPage =>
  variant === 'B' ? 'TasteProfileTeaser' : 'HowOldAreYou';
