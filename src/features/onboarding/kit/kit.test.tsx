/*
 * Tests the kit's arithmetic, its main action, its page header and its answers. The components are
 * rendered with their real children and found by accessibility role, so a lost role or label fails
 * here too. Only the haptics are mocked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { triggerHaptic } from '#/platform/device/haptics';

import { BasePage } from './BasePage';
import { BottomButton } from './BottomButton';
import { CustomButton } from './CustomButton';
import { progressFill } from './progressFill';

jest.mock('#/platform/device/haptics', () => ({ triggerHaptic: jest.fn() }));

// Each row is a step, a count and the expected fill. No steps at all gives 0 without dividing,
// step -1 gives 0 / 19, and step 9 of 4 gives 10 / 4 = 2.5, cut to 1.
test.each([
  [0, 0, 0],
  [-1, 19, 0],
  [0, 4, 0.25],
  [3, 4, 1],
  [9, 4, 1],
])('step %i of %i fills %d of the bar', (step, count, fill) => {
  expect(progressFill(step, count)).toBe(fill);
});

// Both looks are tried because each leaves the blocking of presses to a different component.
test.each([
  ['solid', { isGradientButton: false }],
  ['gradient', { isGradientButton: true }],
])('a %s main action that is off or busy neither acts nor shakes the phone', (_, look) => {
  const onPress = jest.fn();
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  const { rerender } = render(
    <BottomButton {...look} text="Go" isEnabled={false} onPress={onPress} />,
  );
  press();
  // `isEnabled` falls back to true here, so only `isLoading` stands in the way of the press.
  rerender(<BottomButton {...look} text="Go" isLoading onPress={onPress} />);
  press();
  expect(onPress).not.toHaveBeenCalled();
  expect(triggerHaptic).not.toHaveBeenCalled();

  // Neither off nor busy now. One call of each shows that the same press does get through when
  // nothing holds it back.
  rerender(<BottomButton {...look} text="Go" onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(triggerHaptic).toHaveBeenCalledTimes(1);
  // Both rows share this mock. Unless Jest is set to clear mocks itself, the second row would find
  // the first row's call and fail.
  jest.mocked(triggerHaptic).mockClear();
});

test('a page has either the bar or a header of its own, and a way back when there is one', () => {
  const frame = { currentPageIndex: 1, pagesCount: 4 };
  const { rerender } = render(<BasePage {...frame} />);
  // Index 1 of 4 pages is (1 + 1) / 4, or 50%.
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(50);
  expect(screen.queryByRole('button')).toBeNull();

  const onBackPress = jest.fn();
  // `isProgressBarVisible` is still true here, so the header's own content alone takes the bar
  // away.
  rerender(<BasePage {...frame} headerRightContent="Example" onBackPress={onBackPress} />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

test('an answer says whether it is chosen, and passes every tap on', () => {
  const onPress = jest.fn();
  // Without `isOnlyChoice` the role is a checkbox. The answer is chosen already, and the tap must
  // still reach the page.
  render(<CustomButton text="Friends" textIcon="🎉" isSelected onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Friends', checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
