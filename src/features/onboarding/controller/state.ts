import { NO_REFERRAL } from '../finish/referral';
import type { OnboardingSelections } from '../progress';
import type { Start } from './start';
import { FIRST_PLACE, pageAt } from './steps';

export interface OnboardingState extends Start {
  isReady: boolean;
  /** Somebody got a recipe to try out; only reports need it. */
  hasImportedRecipe: boolean;
  isAskingForPush: boolean;
  isPushGranted?: boolean;
  isAskingToStartOver: boolean;
  isFinishing: boolean;
  /** The way leads out to the welcome screen. */
  hasLeft: boolean;
}

export const initialState: OnboardingState = {
  isReady: false,
  variant: 'A',
  place: FIRST_PLACE,
  answers: { goals: [] },
  isAgeSaved: false,
  canRequestReview: false,
  mayAskForPush: false,
  hasTriggeredImport: false,
  pendingImport: {},
  hasImportedRecipe: false,
  isAskingForPush: false,
  referral: NO_REFERRAL,
  isAskingToStartOver: false,
  isFinishing: false,
  hasLeft: false,
};

export const pageOf = ({ variant, place }: OnboardingState) => pageAt(variant, place);

export const selectionsOf = (state: OnboardingState): OnboardingSelections => ({
  ...state.answers,
  ...(state.hasTriggeredImport && { didTriggerDemoImport: true, ...state.pendingImport }),
});

/** Whether the second state has something that the phone should remember. */
export const hasProgressed = (before: OnboardingState, now: OnboardingState): boolean =>
  !before.isReady ||
  pageOf(before) !== pageOf(now) ||
  before.answers !== now.answers ||
  before.pendingImport !== now.pendingImport;
