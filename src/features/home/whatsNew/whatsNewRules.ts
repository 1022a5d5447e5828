import { WHATS_NEW_EDUCATION_MAX_SESSIONS_WITHOUT_TAP } from '#/features/accounts';

export const WHATS_NEW_EDUCATION_MIN_SAVED_RECIPES = 3;

type Launch = {
  isLoadingPreferences: boolean;
  isLoadingRecipes: boolean;
  /** Without the recipe that everybody is given. */
  userImportedRecipeCount: number;
  hasSeenWhatsNewV1: boolean;
};

/** A launch counts once there is something to show, whether or not the button has risen yet. */
export const shouldRecordWhatsNewButtonSession = (launch: Launch): boolean =>
  !launch.isLoadingPreferences &&
  !launch.isLoadingRecipes &&
  !launch.hasSeenWhatsNewV1 &&
  launch.userImportedRecipeCount >= WHATS_NEW_EDUCATION_MIN_SAVED_RECIPES;

export const shouldShowWhatsNewEducationHomeButton = ({
  whatsNewButtonSessionCountAtSessionStart: count,
  ...launch
}: Launch & { whatsNewButtonSessionCountAtSessionStart: number }): boolean =>
  shouldRecordWhatsNewButtonSession(launch) && count < WHATS_NEW_EDUCATION_MAX_SESSIONS_WITHOUT_TAP;
