/*
 * Gathers what is known when onboarding opens and turns it into the starting state. readStart does
 * the reading, with orElse putting a fallback in place of reads that fail or take too long.
 * startWith then decides without any waiting: first the place, then whether that page is already
 * settled, and finally the merged answers.
 */
import { getPushPermissionStatus } from '#/analytics/marketing';
import { withTimeLimit } from '#/core/async/timeLimit';
import { fetchUserPreferences, type UserPreferences } from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { canRequestReview } from '#/platform/services/storeReview';
import { NO_REFERRAL, type Referral, readReferral } from '../finish/referral';
import { getOnboardingPagesForVariant } from '../pages';
import {
  getOnboardingProgress,
  type OnboardingAnswers,
  type OnboardingProgress,
  type OnboardingSelections,
  type PendingImport,
} from '../progress';
import { getOrAssignOnboardingVariant, type OnboardingVariant } from '../variant';
import { arriveAt, FIRST_PLACE, type Place, pageAt } from './steps';

/** The person looks at an empty screen meanwhile. */
const LONGEST_READ_MS = 4000;

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** What is known when the first-run pages open. */
export interface StartFacts {
  variant: OnboardingVariant;
  progress: OnboardingProgress | null;
  canRequestReview: boolean;
  /**
   * True only while the system reports 'notDetermined'; a failed read gives 'unknown' and so
   * false.
   */
  mayAskForPush: boolean;
  isSignedIn: boolean;
  /** Missing when the account can't be read. */
  preferences?: UserPreferences;
  referral: Referral;
}

export interface Start {
  variant: OnboardingVariant;
  place: Place;
  answers: OnboardingAnswers;
  /**
   * Comes from the account alone; an age kept only on the phone doesn't count as saved.
   */
  isAgeSaved: boolean;
  canRequestReview: boolean;
  mayAskForPush: boolean;
  hasTriggeredImport: boolean;
  pendingImport: PendingImport;
  referral: Referral;
}

/** Where the road begins or goes on, and with which answers. */
export function startWith(facts: StartFacts): Start {
  const { variant, progress, isSignedIn, preferences } = facts;
  const pages = getOnboardingPagesForVariant(variant);
  // Gives -1 when this variant doesn't have the saved page, and the road then begins anew.
  const savedIndex = progress ? pages.indexOf(progress.page) : -1;
  // Progress on the first page, index 0, isn't a return either, so its saved selections are
  // dropped with it.
  const isResuming = savedIndex > 0;
  const saved = (isResuming && progress?.selections) || {};
  const isAgeSaved = !!preferences?.ageRange;

  let place = isResuming ? arriveAt(savedIndex) : FIRST_PLACE;
  // Whoever has an account already isn't asked where recipes come from.
  if (variant === 'B' && isSignedIn && !isResuming) {
    // Index 2 in variant B, so the bar slides on from 1.
    place = arriveAt(pages.indexOf('TasteProfileTeaser'));
  }
  // Looked up after the place is final, since the shortcut above may have changed it.
  const page = pageAt(variant, place);
  const isSettled =
    (page === 'NotificationsPermission' && !facts.mayAskForPush) ||
    (page === 'HowOldAreYou' && isAgeSaved);
  // Goes one page on, without testing the next. In variant A, NotificationsPermission at 14 leads
  // to 15 and HowOldAreYou at 16 to 17.
  if (isSettled) place = arriveAt(place.index + 1);

  return {
    variant,
    place,
    answers: mergeAnswers(saved, preferences),
    isAgeSaved,
    canRequestReview: facts.canRequestReview,
    mayAskForPush: facts.mayAskForPush,
    hasTriggeredImport: saved.didTriggerDemoImport === true,
    pendingImport: {
      pendingRecipeId: saved.pendingRecipeId,
      pendingFallbackUrl: saved.pendingFallbackUrl,
      pendingKitchenRecipeUid: saved.pendingKitchenRecipeUid,
    },
    referral: facts.referral,
  };
}

/** The account knows best, except for what it may not have been told yet. */
function mergeAnswers(
  saved: OnboardingSelections,
  account: UserPreferences | undefined,
): OnboardingAnswers {
  // `goals` must be a list in the answers, so a missing one becomes empty.
  const { saveRecipesFrom, shareRecipesWith, goals = [] } = saved;
  // Signed out and unreadable account look the same here: the phone's answers are all there is.
  if (!account) {
    const { ageRange, diet, preferredUnits, timeCookPerWeek, heardAboutUsFrom } = saved;
    const carried = { ageRange, diet, preferredUnits, timeCookPerWeek, heardAboutUsFrom };
    return { saveRecipesFrom, shareRecipesWith, goals, ...carried };
  }
  // With an account, only three answers may still come from the phone: the source, where the phone
  // goes first; whom recipes are shared with; and the goals if the account has none. The rest is
  // the account's, even when undefined.
  return {
    saveRecipesFrom: saveRecipesFrom ?? account.saveRecipesFrom,
    shareRecipesWith,
    goals: account.goals?.length ? account.goals : goals,
    ageRange: account.ageRange,
    diet: account.diets[0],
    preferredUnits: account.preferredUnits,
    timeCookPerWeek: account.timesCookPerWeek,
    heardAboutUsFrom: account.heardAboutUsFrom?.[0],
  };
}

/** What can't be found out in time counts as not there: the pages must open. */
async function orElse<Value>(read: () => Promise<Value>, otherwise: Value): Promise<Value> {
  try {
    // The read starts inside the try, so an error thrown before any promise exists also ends in
    // the fallback.
    return await withTimeLimit(read(), LONGEST_READ_MS);
  } catch (error) {
    logger.error('initialize() threw an error', { error });
    return otherwise;
  }
}

export async function readStart(userUid: string | undefined): Promise<Start> {
  // The reads run side by side, so slow ones under orElse cost about 4000 ms together, not each.
  // The names on the left must keep the order of the list.
  const [variant, progress, canReview, push, preferences, referral] = await Promise.all([
    orElse<OnboardingVariant>(getOrAssignOnboardingVariant, 'A'),
    getOnboardingProgress(),
    orElse(canRequestReview, false),
    orElse<string>(getPushPermissionStatus, 'unknown'),
    userUid ? orElse(() => fetchUserPreferences({ userUid }), undefined) : undefined,
    userUid ? orElse(() => readReferral(userUid), NO_REFERRAL) : NO_REFERRAL,
  ]);
  return startWith({
    variant,
    progress,
    canRequestReview: canReview,
    mayAskForPush: push === 'notDetermined',
    isSignedIn: !!userUid,
    preferences,
    referral,
  });
}
