/*
 * Turns the onboarding state into page change reports, and drops repeated calls for the page it
 * reported last.
 */
import { type OnboardingState, pageOf } from '../controller/state';
import type { OnboardingPage } from '../pages';
import { OnboardingNavigationDirection, onOnboardingPageChange } from './onboardingTracking';

/** Tells of each page once, when it shows. */
export class PageReporter {
  /**
   * Set from outside. It is read at the moment of reporting, so it has to be right before report
   * runs.
   */
  direction: OnboardingNavigationDirection = OnboardingNavigationDirection.Forward;
  private reported: OnboardingPage | undefined;

  /**
   * Can be called on every state change: changed answers alone send nothing, but they are in the
   * state when the page is next left.
   */
  report(state: OnboardingState) {
    const currentPage = pageOf(state);
    if (currentPage === this.reported) return;
    // On the first report both pages are the same, which onOnboardingPageChange takes as an entry
    // with nothing left behind.
    const previousPage = this.reported ?? currentPage;
    this.reported = currentPage;
    const { answers, place, referral, isPushGranted } = state;
    onOnboardingPageChange({
      previousPage,
      currentPage,
      currentPageIndex: place.index,
      previousPageIndex: place.index - 1,
      navigationDirection: this.direction,
      pageState: {
        recipeSource: answers.saveRecipesFrom,
        selectedGoals: answers.goals,
        ageRange: answers.ageRange,
        isReferralSubmitted: referral.isAccepted,
        notificationGranted: isPushGranted,
      },
    });
  }
}
