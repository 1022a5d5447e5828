/*
 * Tests the welcome card with fake timers: what it shows at first, which rows are left after the
 * fades, and that its going is reported once. The helpers build the card, read the labels of the
 * rows still on screen, and move the clock on between checks.
 */
import { act, render, screen } from '@testing-library/react-native';

import { setLanguage } from '#/i18n';

import { FTUWelcomeBanner } from './FTUWelcomeBanner';

jest.useFakeTimers();

const onBannerDismissed = jest.fn();
beforeEach(() => onBannerDismissed.mockClear());

const banner = (recipeSaveCount: number, isFollowStepCompleted: boolean) => (
  <FTUWelcomeBanner
    {...{ recipeSaveCount, isFollowStepCompleted, onBannerDismissed }}
    onSaveRecipePress={jest.fn()}
    onFollowFriendPress={jest.fn()}
  />
);
/**
 * The rows are the card's only buttons, so their labels tell which steps are left.
 */
const steps = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);
/** In small steps: what one fade brings about begins in the next. */
async function pass(ms: number) {
  // pass(1500) takes 15 steps; a time that is no multiple of 100 is rounded up.
  for (let passed = 0; passed < ms; passed += 100) {
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}

const SAVE_FIVE = 'Save 5 recipes, Unlock your taste profile';
const FOLLOW = "Follow a friend, See what they're cooking";

// After the name come the saves, whether the follow step is done, the title, the count shown if
// there is one, and the rows left after the fades.
test.each([
  ['nothing done', 0, false, 'Save your next recipe!', null, ['Save a recipe', FOLLOW]],
  ['three saves', 3, false, 'Keep that momentum going!', '3 / 5', [SAVE_FIVE, FOLLOW]],
  ['followed only', 0, true, 'Keep that momentum going!', null, ['Save a recipe']],
  ['five saves', 5, false, 'Keep that momentum going!', null, [FOLLOW]],
])('%s: what is done goes, what is left stays', async (_, saves, follows, title, count, left) => {
  render(banner(saves, follows));
  expect(screen.getAllByText(title).length).toBeGreaterThan(0);
  expect(screen.queryByText(/\/ 5/)?.props.children ?? null).toBe(count);
  // Even a step that is done from the start has its row at first, as the fade has yet to run.
  expect(steps()).toHaveLength(2);
  await pass(1500);
  expect(steps()).toEqual(left);
  expect(onBannerDismissed).not.toHaveBeenCalled();
});

test('the card goes after both steps, and says so once', async () => {
  const { rerender } = render(banner(5, false));
  await pass(1500);
  rerender(banner(5, true));
  // This ends within the follow row's fade, which runs from 600 to 900 ms. The card's own fade
  // comes after that, so nothing may be reported yet.
  await pass(700);
  expect(onBannerDismissed).not.toHaveBeenCalled();
  await pass(1500);
  expect(onBannerDismissed).toHaveBeenCalledTimes(1);
  // One more save after the card has gone must neither bring it back nor report again.
  rerender(banner(6, true));
  await pass(1500);
  expect(onBannerDismissed).toHaveBeenCalledTimes(1);
  expect(steps()).toEqual([]);
});

test('on Android a long German word may be parted where it says so', async () => {
  await setLanguage('de');
  render(banner(3, false));
  const hint = screen.getByText(/Geschmacks\u00ADprofil/);
  expect(hint).toHaveProp('android_hyphenationFrequency', 'normal');
  // Back to English, in which the other tests look for their texts.
  await setLanguage('en');
});
