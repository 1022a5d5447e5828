import {
  getAuthGatePageForVariant,
  getOnboardingPagesForVariant,
  type OnboardingPage,
} from '../pages';
import type { OnboardingVariant } from '../variant';

/** Where somebody is among the first-run pages. */
export interface Place {
  index: number;
  /** The progress bar slides on from here. */
  previousIndex: number;
  /** The page at `index` waits until somebody has signed in. */
  isGateOpen: boolean;
}

/** What decides whether a page has anything to ask. */
export interface Circumstances {
  isSignedIn: boolean;
  canRequestReview: boolean;
  mayAskForPush: boolean;
  isAgeSaved: boolean;
}

export const FIRST_PLACE: Place = { index: 0, previousIndex: 0, isGateOpen: false };

export const pageAt = (variant: OnboardingVariant, { index }: Place): OnboardingPage =>
  getOnboardingPagesForVariant(variant)[index] ?? 'ReferralCode';

export const gateIndexOf = (variant: OnboardingVariant): number =>
  getOnboardingPagesForVariant(variant).indexOf(getAuthGatePageForVariant(variant));

export const arriveAt = (index: number): Place => ({
  index,
  previousIndex: index - 1,
  isGateOpen: false,
});

function hasNothingToAsk(page: OnboardingPage, circumstances: Circumstances): boolean {
  if (page === 'RateUs') return !circumstances.canRequestReview;
  if (page === 'NotificationsPermission') return !circumstances.mayAskForPush;
  return page === 'HowOldAreYou' && circumstances.isAgeSaved;
}

/** The next page that has something to say or to ask; the last one is never passed over. */
export function stepForward(
  variant: OnboardingVariant,
  place: Place,
  circumstances: Circumstances,
): Place {
  const pages = getOnboardingPagesForVariant(variant);
  let index = place.index;
  while (index < pages.length - 1) {
    index++;
    if (index === gateIndexOf(variant) && !circumstances.isSignedIn) return openGate(variant);
    const page = pages[index];
    if (!page || index === pages.length - 1 || !hasNothingToAsk(page, circumstances)) {
      return arriveAt(index);
    }
  }
  return place;
}

/** The page before; nothing on the first one, from which the way leads out. */
export function stepBack(variant: OnboardingVariant, place: Place): Place | undefined {
  const pages = getOnboardingPagesForVariant(variant);
  // Somebody who came back signed out may stand far behind the gate.
  let index = place.isGateOpen ? gateIndexOf(variant) : place.index;
  if (index === 0) return undefined;
  do index--;
  while (index > 0 && ['RateUs', 'NotificationsPermission'].includes(pages[index] ?? ''));
  return { index, previousIndex: index + 1, isGateOpen: false };
}

function openGate(variant: OnboardingVariant): Place {
  return { ...arriveAt(gateIndexOf(variant)), isGateOpen: true };
}

/** Nobody stays behind the gate signed out, however they came there. */
export const needsGate = (variant: OnboardingVariant, place: Place): boolean =>
  !place.isGateOpen && place.index >= gateIndexOf(variant);
