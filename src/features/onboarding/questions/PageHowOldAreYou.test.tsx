/*
 * Presses through the age page with the real saving hook behind it, while the account and the
 * tracking are mocked. The page's callbacks write to one list, so a test checks which of them ran
 * and in what order. The save stays open until a test answers or refuses it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { trackEvent } from '#/analytics/track';
import { saveUserPreferences, useAuth } from '#/features/accounts';
import { heldAnswers } from '#/testing/answers';

import { PageHowOldAreYou } from './PageHowOldAreYou';

// The rest of the module stays real, because the page builds its options from the age ranges in
// it.
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts'),
  useAuth: jest.fn(),
  saveUserPreferences: jest.fn(),
}));
jest.mock('#/analytics/track', () => ({ trackEvent: jest.fn() }));

const WRONG = 'Something went wrong. Please try again.';

/**
 * Any answer that is not empty selects the range from 25 to 34; an empty one selects nothing. A
 * null uid leaves no user.
 */
function open({ uid = 'anna' as string | null, answer = '25-34' } = {}) {
  jest.mocked(useAuth).mockReturnValue({ user: uid && { uid } } as never);
  const account = heldAnswers<void>();
  jest.mocked(saveUserPreferences).mockImplementation(account.ask);
  const calls: string[] = [];
  const { unmount } = render(
    <PageHowOldAreYou
      pageIndex={5}
      previousPageIndex={4}
      selectedOption={answer ? 'TwentyFiveToThirtyFour' : undefined}
      onOptionPress={(range) => calls.push(`chose ${range}`)}
      onAgeSaved={(range) => calls.push(`saved ${range}`)}
      onComplete={() => calls.push('complete')}
    />,
  );
  const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  return { calls, account, goOn, unmount };
}
// Call counts would otherwise run on into the next test.
afterEach(() => jest.clearAllMocks());

test('the age is in the account before the next page comes', async () => {
  const { calls, account, goOn } = open();
  goOn();
  // The second tap comes while the first save is still open, and must not send another.
  goOn();
  expect(saveUserPreferences).toHaveBeenCalledTimes(1);
  expect(saveUserPreferences).toHaveBeenCalledWith({
    userUid: 'anna',
    userPreferences: { ageRange: 'TwentyFiveToThirtyFour' },
  });
  expect(calls).toEqual([]);
  await account.answer(0, undefined);
  expect(calls).toEqual(['saved TwentyFiveToThirtyFour', 'complete']);
});

test('a failure is said until the next tap, and can be tried again', async () => {
  const { calls, account, goOn } = open();
  goOn();
  // The number picks the call to settle: 0 is the first save, and 1 below is the second try.
  await account.refuse(0);
  expect(screen.getByText(WRONG)).toBeTruthy();
  expect(trackEvent).toHaveBeenCalledWith('error_occurred', {
    screen: 'HowOldAreYou',
    error_type: 'save_age_bracket_failed',
    error_message: 'Refused',
  });

  fireEvent.press(screen.getByRole('radio', { name: '55+' }));
  expect(screen.queryByText(WRONG)).toBeNull();
  goOn();
  await account.answer(1, undefined);
  // The selected option is a fixed prop here, so the press on 55+ is reported but the first range
  // is what gets saved.
  expect(calls).toEqual(['chose FiftyFiveOrMore', 'saved TwentyFiveToThirtyFour', 'complete']);
});

test('without a connection the answer waits, and the person does not', async () => {
  jest.useFakeTimers();
  const { calls, goOn } = open();
  goOn();
  // Goes past the 5000 ms that the hook waits, with the save never answered.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  jest.useRealTimers();
  expect(calls).toEqual(['saved TwentyFiveToThirtyFour', 'complete']);
});

test('somebody who went back meanwhile is not moved on', async () => {
  const { calls, account, goOn, unmount } = open();
  goOn();
  unmount();
  await account.answer(0, undefined);
  // The age is still reported as saved after the page is gone; only the step onwards is left out.
  expect(calls).toEqual(['saved TwentyFiveToThirtyFour']);
});

test.each([
  ['nobody is signed in', { uid: null }],
  ['nothing is chosen', { answer: '' }],
])('nothing happens while %s', (_, state) => {
  const { calls, goOn } = open(state);
  goOn();
  expect(saveUserPreferences).not.toHaveBeenCalled();
  expect(calls).toEqual([]);
});
