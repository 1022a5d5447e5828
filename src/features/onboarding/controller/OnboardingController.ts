import { withTimeLimit } from '#/core/async/timeLimit';
import { resetAppState, store } from '#/core/store/store';
import type { AuthContextValue, UserPreferenceAgeRange } from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { requestReview } from '#/platform/services/storeReview';
import { saveAnswers } from '../finish/accountAnswers';
import { askForPush } from '../finish/askForPush';
import { applyReferralCode, NO_REFERRAL } from '../finish/referral';
import type { OnboardingAnswers, PendingImport } from '../progress';
import {
  OnboardingNavigationDirection,
  onOnboardingFinished,
  setOnboardingTrackingVariant,
  trackOnboardingAgeBracketSaved,
} from '../tracking/onboardingTracking';
import { PageReporter } from '../tracking/PageReporter';
import { AccountFollower } from './AccountFollower';
import { ProgressSaver } from './ProgressSaver';
import { readStart } from './start';
import { hasProgressed, initialState, type OnboardingState, pageOf, selectionsOf } from './state';
import { needsGate, type Place, pageAt, stepBack, stepForward } from './steps';

/** After that, the demo recipe follows into the open kitchen. */
const LONGEST_GOODBYE_MS = 8000;

/** Or the second of two quick taps would open a tab of the app. */
const SHORTEST_GOODBYE_MS = 400;

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/**
 * The road through the first-run pages. It outlives the sign-in in the middle of it. Steps change the
 * place at once, so that the next tap goes on from there even before anything is drawn.
 */
export class OnboardingController {
  private state = initialState;
  private listeners = new Set<() => void>();
  private hasStarted = false;
  private reporter = new PageReporter();
  private account = new AccountFollower(() => this.state);
  private progress = new ProgressSaver(() =>
    this.state.isReady
      ? { page: pageOf(this.state), selections: selectionsOf(this.state) }
      : undefined,
  );

  constructor(private auth: AuthContextValue) {}

  getState = (): OnboardingState => this.state;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  get userId(): string | undefined {
    return this.auth.user?.uid;
  }

  start = async () => {
    if (this.hasStarted) return;
    this.hasStarted = true;
    const start = await readStart(this.userId);
    setOnboardingTrackingVariant(start.variant);
    this.change({ ...start, hasImportedRecipe: start.hasTriggeredImport, isReady: true });
  };

  saveProgress = () => this.progress.saveNow();
  close = () => this.progress.cancel();

  change(changes: Partial<OnboardingState>) {
    const before = this.state;
    this.state = { ...before, ...changes };
    if (this.state.isReady) {
      this.reporter.report(this.state);
      if (hasProgressed(before, this.state)) this.progress.saveSoon();
    }
    for (const listener of this.listeners) listener();
    this.followAuth(this.auth);
  }

  /** Who is signed in decides about the gate, and where answers and recipes go. */
  followAuth(auth: AuthContextValue) {
    this.auth = auth;
    const { isReady, variant, place, hasLeft, isFinishing } = this.state;
    const { user, isAuthenticated, isAuthLoading, isHandlingAuthStateChange } = auth;
    // Whoever has been here before goes home, and the next person on this phone begins afresh.
    if (user && auth.isOnboardingComplete && !isFinishing) void this.progress.clear();
    if (!isReady || hasLeft || isAuthLoading || isHandlingAuthStateChange) return;
    if (!user && !isAuthenticated) {
      if (needsGate(variant, place)) this.change({ place: { ...place, isGateOpen: true } });
      return;
    }
    // An account that has been here before keeps what it has, and its person goes straight home.
    if (!user || !isAuthenticated || auth.isOnboardingComplete || isFinishing) return;
    this.account.introduce(user.uid);
    void this.account.replay(user.uid, 'isAuthenticatedEffect');
  }

  moveForwardOnePage = () => {
    const { variant, place, ...circumstances } = this.state;
    this.reporter.direction = OnboardingNavigationDirection.Forward;
    const isSignedIn = this.auth.isAuthenticated;
    const next = stepForward(variant, place, { ...circumstances, isSignedIn });
    if (pageAt(variant, next) !== 'RateUs') return this.moveTo(next);
    // The page keeps the store's question company, which may be asked once.
    requestReview().catch((error) => logger.warn('Could not ask for a rating', { error }));
    this.moveTo(next, { canRequestReview: false });
  };

  moveBackOnePage = () => {
    const previous = stepBack(this.state.variant, this.state.place);
    if (previous) {
      this.reporter.direction = OnboardingNavigationDirection.Backward;
      this.moveTo(previous);
    } else if (this.auth.isAuthenticated) {
      this.change({ isAskingToStartOver: true });
    } else {
      void this.leave();
    }
  };

  private moveTo(place: Place, changes: Partial<OnboardingState> = {}) {
    const { referral } = this.state;
    // A refused code doesn't greet the person when they come back to its page.
    this.change({ place, referral: { ...referral, errorCode: undefined }, ...changes });
  }

  closeGate = () => this.change({ place: { ...this.state.place, isGateOpen: false } });

  answer(answers: Partial<OnboardingAnswers>) {
    this.change({ answers: { ...this.state.answers, ...answers } });
  }

  /** Into the account, when there is one yet. */
  saveAnswer(name: 'saveRecipesFrom' | 'goals') {
    const { [name]: value } = this.state.answers;
    if (this.userId && value) void saveAnswers(this.userId, { [name]: value });
  }

  noteAgeSaved = (ageRange: UserPreferenceAgeRange) => {
    this.change({ isAgeSaved: true });
    trackOnboardingAgeBracketSaved(ageRange);
  };

  /** A recipe that goes into the kitchen once there is one. */
  keepForLater(pending: PendingImport) {
    const pendingImport = { ...this.state.pendingImport, ...pending };
    this.change({ hasTriggeredImport: true, pendingImport });
    this.saveProgress();
  }

  askForPush = async () => {
    if (this.state.isAskingForPush) return;
    this.change({ isAskingForPush: true, mayAskForPush: false });
    const isPushGranted = await askForPush(this.userId);
    this.change({ isAskingForPush: false, isPushGranted });
    this.moveForwardOnePage();
  };

  submitReferralCode = async (code: string) => {
    if (this.state.referral.isLoading || this.state.isFinishing) return;
    this.change({ referral: { ...NO_REFERRAL, isLoading: true } });
    const referral = await applyReferralCode(code);
    const isLookedAt = pageOf(this.state) === 'ReferralCode';
    this.change({ referral: isLookedAt ? referral : { ...referral, errorCode: undefined } });
  };

  keepGoing = () => this.change({ isAskingToStartOver: false });

  startOver = async () => {
    this.keepGoing();
    if (this.auth.isAuthenticated) {
      void this.progress.clear();
      await this.auth.logout();
      store.dispatch(resetAppState());
    }
    await this.leave();
  };

  private async leave() {
    await Promise.all([this.progress.clear(), this.auth.resetUnauthenticatedOnboarding()]);
    this.change({ hasLeft: true });
  }

  finish = async () => {
    if (this.state.isFinishing || this.state.referral.isLoading) return;
    this.change({ isFinishing: true });
    const { answers, referral, place, hasImportedRecipe } = this.state;
    onOnboardingFinished({
      currentPage: pageOf(this.state),
      currentPageIndex: place.index,
      didImportRecipe: hasImportedRecipe,
      hadReferralCode: referral.isAccepted,
      goalsCount: answers.goals.length,
      recipeSource: answers.saveRecipesFrom,
    });
    const secondTap = new Promise((resolve) => setTimeout(resolve, SHORTEST_GOODBYE_MS));
    if (this.userId) {
      // The answers are forgotten with these pages.
      this.account.introduce(this.userId);
      const replay = this.account.replay(this.userId, 'finishOnboarding');
      await withTimeLimit(replay, LONGEST_GOODBYE_MS).catch(() => {});
    }
    await secondTap;
    this.progress.stop();
    // Until the account knows, a restart may lead back here: then to this page, not to the first.
    this.auth.markOnboardingAsComplete().then((isKnown) => {
      if (isKnown) void this.progress.clear();
    });
    await this.auth.resetUnauthenticatedOnboarding();
  };
}
