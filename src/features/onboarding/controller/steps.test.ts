/*
 * Checks the pure moves between onboarding pages: forward past pages with nothing to ask, back
 * over the permission and rating pages, and the sign-in gate. Places are built from page names,
 * while the expected indexes are written out, so a change in page order shows up here.
 */
import { getOnboardingPagesForVariant, type OnboardingPage } from '../pages';
import type { OnboardingVariant } from '../variant';
import { arriveAt, needsGate, pageAt, stepBack, stepForward } from './steps';

/**
 * The page must belong to the variant, or indexOf gives -1.
 */
const at = (variant: OnboardingVariant, page: OnboardingPage) =>
  arriveAt(getOnboardingPagesForVariant(variant).indexOf(page));

const everything = {
  isSignedIn: true,
  canRequestReview: true,
  mayAskForPush: true,
  isAgeSaved: false,
};
/**
 * Still signed in, but each page that can be passed over is.
 */
const nothing = { ...everything, canRequestReview: false, mayAskForPush: false, isAgeSaved: true };
const signedOut = { ...nothing, isSignedIn: false };

// From TasteProfileTeaser at 12, `nothing` passes over 13 and 14 and lands on 15. The previous
// index is then 14, not 12. On the last page the place stays as it was.
test.each([
  ['A', 'TasteProfileTeaser', everything, 'RateUs', 13, 12],
  ['A', 'TasteProfileTeaser', nothing, 'MoneySavingwithTavo', 15, 14],
  ['A', 'MoneySavingwithTavo', nothing, 'CreateUsername', 17, 16],
  ['A', 'ReferralCode', nothing, 'ReferralCode', 18, 17],
  ['B', 'TasteProfileTeaser', nothing, 'RecipesAreMeantToBeShared', 4, 3],
  ['B', 'WhereDoYouSaveRecipes', signedOut, 'HowToImportRecipes', 1, 0],
] as const)('%s: on from %s', (variant, page, circumstances, next, index, previousIndex) => {
  const place = stepForward(variant, at(variant, page), circumstances);
  expect(pageAt(variant, place)).toBe(next);
  expect(place).toEqual({ index, previousIndex, isGateOpen: false });
});

// signedOut has its age saved, yet the gate at 16 opens: it is tested before the question whether
// a page has anything to ask.
test.each([
  ['A', 'MoneySavingwithTavo', 16],
  ['B', 'HowToImportRecipes', 2],
] as const)(
  '%s: after %s somebody without an account is asked to sign in',
  (variant, page, index) => {
    const gate = stepForward(variant, at(variant, page), signedOut);
    expect(gate).toEqual({ index, previousIndex: index - 1, isGateOpen: true });
    expect(pageAt(variant, stepBack(variant, gate) ?? gate)).toBe(page);
  },
);

test.each([
  ['A', 'MoneySavingwithTavo', 'TasteProfileTeaser', 13],
  ['A', 'CreateUsername', 'HowOldAreYou', 17],
  ['A', 'Testimonial', undefined, undefined],
  ['B', 'RecipesAreMeantToBeShared', 'TasteProfileTeaser', 3],
] as const)('%s: back from %s', (variant, page, previous, previousIndex) => {
  // There is no place before the first page, so undefined has to pass through to the comparison.
  const place = stepBack(variant, at(variant, page));
  expect(place && pageAt(variant, place)).toBe(previous);
  expect(place?.previousIndex).toBe(previousIndex);
});

test('somebody signed out who stands far behind the gate meets it, and gets back to before it', () => {
  const place = at('A', 'ReferralCode');
  expect(needsGate('A', place)).toBe(true);
  // The place is at 18 but the gate at 16, and with the gate open stepBack counts from 16 and so
  // reaches 15.
  const before = stepBack('A', { ...place, isGateOpen: true });
  expect(before && pageAt('A', before)).toBe('MoneySavingwithTavo');
  expect(before && needsGate('A', before)).toBe(false);
});
