/*
 * Carries onboarding answers into the account's preferences. The variant is stored first, then the
 * account's own preferences are read, and only answers missing there are written, without waiting
 * for that write. Saving translates the answers into the account's fields, and when its attempts
 * are used up it logs the error and completes normally.
 */
import { saveOnboardingVariant } from '#/core/profile/profileDocuments';
import {
  fetchUserPreferences,
  saveUserPreferences,
  type UserPreferences,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import type { OnboardingAnswers } from '../progress';
import type { OnboardingVariant } from '../variant';

type KeptAnswers = Partial<Omit<OnboardingAnswers, 'shareRecipesWith'>>;

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** Writes these answers and leaves the account's others alone; nobody waits for it. */
export async function saveAnswers(userUid: string, answers: KeptAnswers, retries = 2) {
  try {
    await saveUserPreferences({ userUid, userPreferences: toPreferences(answers) });
  } catch (error) {
    const message = `Failed to save user preferences. Will retry ${retries} more times.`;
    logger.error(message, { error });
    // The default of 2 allows three attempts in all, with retries at 2, 1 and 0, one straight
    // after the other.
    if (retries > 0) await saveAnswers(userUid, answers, retries - 1);
    else logger.error('Failed to save user preferences. Will not retry.', { error });
  }
}

function toPreferences(answers: KeptAnswers): Partial<UserPreferences> {
  // These three differ in the account: the first two become lists of one, and the third has
  // another key. Without an answer the key is left out altogether.
  const { diet, heardAboutUsFrom, timeCookPerWeek, ...alike } = answers;
  return {
    ...alike,
    ...(diet && { diets: [diet] }),
    ...(heardAboutUsFrom && { heardAboutUsFrom: [heardAboutUsFrom] }),
    ...(timeCookPerWeek && { timesCookPerWeek: timeCookPerWeek }),
  };
}

/** The answers given before signing in that the account doesn't have yet. */
export function answersToAdd(
  { saveRecipesFrom, goals }: OnboardingAnswers,
  stored: Pick<UserPreferences, 'saveRecipesFrom' | 'goals'>,
): KeptAnswers {
  // A stored answer wins: with goals ['a'] given and ['b'] stored, goals is left out. An empty
  // stored list counts as unanswered.
  return {
    ...(saveRecipesFrom && !stored.saveRecipesFrom && { saveRecipesFrom }),
    ...(goals.length > 0 && !stored.goals?.length && { goals }),
  };
}

/** Tells the account which road its person walks, and what they have answered on it. */
export async function introduceToAccount(
  userUid: string,
  variant: OnboardingVariant,
  answers: () => OnboardingAnswers,
): Promise<void> {
  await saveOnboardingVariant({ userUid, variant });
  // The answers are asked for only now, so those given while the variant was being saved are
  // included.
  const missing = answersToAdd(answers(), await fetchUserPreferences({ userUid }));
  if (Object.keys(missing).length) void saveAnswers(userUid, missing);
}
