import type { MeasurementSystem } from '#/core/recipes/records';
import type {
  UserPreferenceAgeRange,
  UserPreferenceDiet,
  UserPreferenceGoal,
  UserPreferenceHeardAboutUsFrom,
  UserPreferenceSaveRecipesFrom,
  UserPreferenceShareRecipesWith,
  UserPreferenceTimesCookPerWeek,
} from '#/features/accounts';
import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { isOnboardingPage, type OnboardingPage } from './pages';

export const ONBOARDING_PROGRESS_STORAGE_KEY = 'ONBOARDING_CURRENT_PAGE';
/** Older versions asked for the language on a page of its own. */
export const LEGACY_ONBOARDING_LANGUAGE_SELECT_PAGE = 'LanguageSelect';

export interface OnboardingAnswers {
  saveRecipesFrom?: UserPreferenceSaveRecipesFrom;
  /** No document of the account keeps this one. */
  shareRecipesWith?: UserPreferenceShareRecipesWith;
  /** In the order chosen. */
  goals: UserPreferenceGoal[];
  ageRange?: UserPreferenceAgeRange;
  // No page asks for these: they are only carried along.
  diet?: UserPreferenceDiet;
  preferredUnits?: MeasurementSystem;
  timeCookPerWeek?: UserPreferenceTimesCookPerWeek;
  heardAboutUsFrom?: UserPreferenceHeardAboutUsFrom;
}

/** A recipe that waits for an account whose kitchen it can go into. */
export interface PendingImport {
  pendingRecipeId?: string;
  pendingFallbackUrl?: string;
  pendingKitchenRecipeUid?: string;
}

export interface OnboardingSelections extends Partial<OnboardingAnswers>, PendingImport {
  didTriggerDemoImport?: true;
}

export interface OnboardingProgress {
  page: OnboardingPage;
  selections?: OnboardingSelections;
}

// Without storage the pages start afresh.

export const saveOnboardingProgress = (
  page: OnboardingPage,
  selections: OnboardingSelections,
): Promise<void> =>
  setItem(ONBOARDING_PROGRESS_STORAGE_KEY, JSON.stringify({ page, selections })).catch(() => {});

export const clearOnboardingProgress = (): Promise<void> =>
  removeItem(ONBOARDING_PROGRESS_STORAGE_KEY).catch(() => {});

export async function getOnboardingProgress(): Promise<OnboardingProgress | null> {
  try {
    return parseProgress(await getItem(ONBOARDING_PROGRESS_STORAGE_KEY));
  } catch {
    return null;
  }
}

function parseProgress(text: string | null): OnboardingProgress | null {
  if (text === null) return null;
  // Older versions stored the page's name alone.
  const bare = knownPage(text);
  if (bare) return { page: bare };
  const stored: { page?: unknown; selections?: OnboardingSelections } | null = JSON.parse(text);
  const page = knownPage(stored?.page);
  return page ? { page, selections: stored?.selections } : null;
}

function knownPage(name: unknown): OnboardingPage | undefined {
  if (name === LEGACY_ONBOARDING_LANGUAGE_SELECT_PAGE) return 'Testimonial';
  return isOnboardingPage(name) ? name : undefined;
}
