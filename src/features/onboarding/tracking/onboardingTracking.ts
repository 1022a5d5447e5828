/*
 * Sends the analytics of the onboarding: an enter event for a page that opens, an exit event for
 * the one left, and a closing event at the end. A page change runs reportExit before reportEntry.
 * The entry starts the clock of its page, and the exit of the same page reads it. answersOfPage
 * supplies what an exit tells about the answers. The running variant is state of the module and
 * goes into each event.
 */
import { AnalyticsEventName } from '#/analytics/events';
import { setUserProperties } from '#/analytics/productClient';
import { consumeScreenTimeSeconds, startTrackingScreen } from '#/analytics/screens';
import { trackEvent } from '#/analytics/track';
import type {
  UserPreferenceAgeRange,
  UserPreferenceGoal,
  UserPreferenceSaveRecipesFrom,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import type { OnboardingPage } from '../pages';
import type { OnboardingVariant } from '../variant';
import { answersOfPage } from './answersOfPage';

/**
 * The constant and the type share one name, so the same import serves as value and as type.
 */
export const OnboardingNavigationDirection = { Forward: 'forward', Backward: 'backward' } as const;
export type OnboardingNavigationDirection =
  (typeof OnboardingNavigationDirection)[keyof typeof OnboardingNavigationDirection];

/** What the pages have learnt so far. */
export interface OnboardingPageState {
  recipeSource?: UserPreferenceSaveRecipesFrom;
  selectedGoals: readonly UserPreferenceGoal[];
  ageRange?: UserPreferenceAgeRange;
  isReferralSubmitted: boolean;
  /** Missing until the phone has been asked. */
  notificationGranted?: boolean;
}

interface PageChange {
  /**
   * Equal to currentPage when there is no page to leave.
   */
  previousPage: OnboardingPage;
  currentPage: OnboardingPage;
  currentPageIndex: number;
  /** Of the page entered, less one, whichever way it went: reports have always counted so. */
  previousPageIndex: number;
  navigationDirection: OnboardingNavigationDirection;
  pageState: OnboardingPageState;
}

const logger = createLogger({ component: 'onboardingTracking' });

/**
 * Events sent before setOnboardingTrackingVariant is called carry 'A'.
 */
let variant: OnboardingVariant = 'A';

export function setOnboardingTrackingVariant(running: OnboardingVariant): void {
  variant = running;
}

/**
 * A function rather than a constant, so that each event gets its own time and the variant of that
 * moment.
 */
const common = () => ({
  timestamp: new Date().toISOString(),
  platform: 'mobile',
  onboarding_variant: variant,
});

/**
 * A failure to describe the person is logged and goes no further, so the events around it are
 * still sent. It does nothing when there are no properties.
 */
function setProperties(properties: Record<string, unknown>) {
  if (!Object.keys(properties).length) return;
  try {
    setUserProperties(properties);
  } catch (error) {
    logger.error('Failed to set PostHog user properties', { error, properties });
  }
}

/**
 * Without a previous page the previous_screen key is left out altogether, not sent as undefined.
 * screen_number counts from one: index 12 is screen 13.
 */
function reportEntry(
  { currentPage, currentPageIndex, navigationDirection }: PageChange,
  previous?: OnboardingPage,
) {
  trackEvent(AnalyticsEventName.ONBOARDING_SCREEN_VIEWED, {
    ...common(),
    screen_phase: 'enter',
    screen_name: currentPage,
    page_index: currentPageIndex,
    screen_number: currentPageIndex + 1,
    navigation_direction: navigationDirection,
    ...(previous && { previous_screen: previous }),
  });
  // Starts the time under the page's name, which reportExit uses to ask for it.
  startTrackingScreen(currentPage);
}

function reportExit(
  page: OnboardingPage,
  index: number,
  exit: {
    next: OnboardingPage;
    direction: OnboardingNavigationDirection;
    pageState: OnboardingPageState;
    isFinal?: boolean;
  },
) {
  // Can be undefined, and then the event has no screen_time_seconds. A time of 0 is still sent.
  const seconds = consumeScreenTimeSeconds(page);
  const { fields, properties } = answersOfPage(page, exit.pageState);
  setProperties(properties);
  // The answers are spread last, so a field with the name of a common one would replace it.
  trackEvent(AnalyticsEventName.ONBOARDING_SCREEN_VIEWED, {
    ...common(),
    screen_phase: 'exit',
    screen_name: page,
    page_index: index,
    screen_number: index + 1,
    next_screen: exit.next,
    navigation_direction: exit.direction,
    ...(seconds !== undefined && { screen_time_seconds: seconds }),
    ...(exit.isFinal && { is_final_screen: true }),
    ...fields,
  });
}

export function onOnboardingPageChange(change: PageChange): void {
  const { previousPage, currentPage, previousPageIndex, navigationDirection, pageState } = change;
  // The first report after the start.
  if (previousPage === currentPage) {
    reportEntry(change);
    return;
  }
  // Entering index 0 gives a previous index of -1, which is raised to 0. The index follows the
  // page entered and not the one left: going back from 15 to 14 reports the exit with 13.
  reportExit(previousPage, Math.max(0, previousPageIndex), {
    next: currentPage,
    direction: navigationDirection,
    pageState,
  });
  reportEntry(change, previousPage);
}

/**
 * Call it in place of a page change for the last page: it sends that page's exit itself and then
 * the closing event.
 */
export function onOnboardingFinished(end: {
  currentPage: OnboardingPage;
  currentPageIndex: number;
  didImportRecipe: boolean;
  hadReferralCode: boolean;
  goalsCount: number;
  recipeSource?: UserPreferenceSaveRecipesFrom;
}): void {
  const { currentPage, currentPageIndex, recipeSource, hadReferralCode } = end;
  // There is no page after this one, so it names itself as the next. Here the index is the page's
  // own, not one less.
  reportExit(currentPage, currentPageIndex, {
    next: currentPage,
    direction: OnboardingNavigationDirection.Forward,
    pageState: { recipeSource, selectedGoals: [], isReferralSubmitted: hadReferralCode },
    isFinal: true,
  });
  trackEvent(AnalyticsEventName.ONBOARDING_FINISHED, {
    ...common(),
    page_index: currentPageIndex,
    screen_number: currentPageIndex + 1,
    is_final_screen: true,
    did_import_recipe: end.didImportRecipe,
    had_referral_code: hadReferralCode,
    goals_count: end.goalsCount,
    ...(recipeSource && { recipe_source: recipeSource }),
  });
  // Written after the closing event, so that event does not depend on it. A missing recipe source
  // is left out, and an earlier value stays.
  setProperties({
    OnboardingCompleted: true,
    OnboardingCompletedAt: new Date().toISOString(),
    OnboardingImportedRecipe: end.didImportRecipe,
    OnboardingHadReferralCode: hadReferralCode,
    OnboardingGoalsCount: end.goalsCount,
    ...(recipeSource && { OnboardingRecipeSource: recipeSource }),
  });
}

/**
 * Updates the person only and sends no event. Going through answersOfPage keeps the properties the
 * same as those set when the age page is left.
 */
export function trackOnboardingAgeBracketSaved(ageRange: UserPreferenceAgeRange): void {
  setProperties(answersOfPage('HowOldAreYou', { ageRange }).properties);
}
