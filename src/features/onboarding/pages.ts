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

export type OnboardingPage = (typeof ONBOARDING_PAGES)[number];
