import type { MeasurementSystem } from '#/core/recipes/records';

/** Each value of these equals its name; the document holds other texts, which the codec knows. */
function names<const Name extends string>(...list: Name[]) {
  return Object.fromEntries(list.map((name) => [name, name])) as { readonly [N in Name]: N };
}

export const UserPreferenceTimesCookPerWeek = names('ZeroToTwo', 'ThreeToFive', 'SixOrMore');
export type UserPreferenceTimesCookPerWeek = keyof typeof UserPreferenceTimesCookPerWeek;

export const UserPreferenceHeardAboutUsFrom = names(
  'Instagram',
  'Tiktok',
  'Google',
  'Appstore',
  'Facebook',
  'FriendOrFamily',
  'X',
  'TV',
  'Youtube',
  'Email',
  'Other',
);
export type UserPreferenceHeardAboutUsFrom = keyof typeof UserPreferenceHeardAboutUsFrom;

export const UserPreferenceSaveRecipesFrom = names('Instagram', 'Tiktok', 'Google', 'Other');
export type UserPreferenceSaveRecipesFrom = keyof typeof UserPreferenceSaveRecipesFrom;

export const UserPreferenceAgeRange = names(
  'TwentyFourOrLess',
  'TwentyFiveToThirtyFour',
  'ThirtyFiveToFortyFour',
  'FortyFiveToFiftyFour',
  'FiftyFiveOrMore',
);
export type UserPreferenceAgeRange = keyof typeof UserPreferenceAgeRange;

export const UserPreferenceGoal = names(
  'TrackRecipes',
  'DiscoverRecipes',
  'CreateSharedGroceryLists',
  'CreateSharedMealPlans',
  'SaveTimeAndMoney',
);
export type UserPreferenceGoal = keyof typeof UserPreferenceGoal;

export const UserPreferenceDiet = names(
  'Classic',
  'Vegan',
  'Vegetarian',
  'Mediterranean',
  'Keto',
  'Pescatarian',
  'Other',
);
export type UserPreferenceDiet = keyof typeof UserPreferenceDiet;

/** An answer of the first-run pages that no document keeps. */
export const UserPreferenceShareRecipesWith = names(
  'PartnerOrSpouse',
  'Friends',
  'MyKids',
  'Siblings',
  'Other',
);
export type UserPreferenceShareRecipesWith = keyof typeof UserPreferenceShareRecipesWith;

/** What is optional here is absent when it was never set, or isn't known yet. */
export interface UserPreferences {
  timesCookPerWeek?: UserPreferenceTimesCookPerWeek;
  heardAboutUsFrom?: UserPreferenceHeardAboutUsFrom[];
  saveRecipesFrom?: UserPreferenceSaveRecipesFrom;
  ageRange?: UserPreferenceAgeRange;
  goals?: UserPreferenceGoal[];
  diets: UserPreferenceDiet[];
  nutritionGoals: { calories: number };
  preferredUnits?: MeasurementSystem;
  preferredRecipeCostCountryAlpha2?: string;

  // Cards, questions and hints that the person has closed or seen.
  hideScanInfoPopup: boolean;
  hideUploadImageInfoPopup: boolean;
  hideRecipePromoCard: boolean;
  hideTavoEducationCard: boolean;
  ftuWelcomeBannerFollowStepCompleted: boolean;
  hideFolderShareModal: boolean;
  hideGroceryListShareModal: boolean;
  hidePlatesEducationModal: boolean;
  hideProfilePlatesEducationModal: boolean;
  hideReduceRecipeCostEducationModal: boolean;
  tasteProfileCelebrationShown?: boolean;
  hasSeenWhatsNewV1?: boolean;
  whatsNewButtonSessionCount?: number;
}
