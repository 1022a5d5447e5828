/*
 * Walks through the import guide as a user would, by pressing what is on the screen and moving
 * fake time on. The tests rely on the picture changing at once while the words follow later, and
 * therefore wait before they read an instruction.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import { PageHowToImportRecipes } from './PageHowToImportRecipes';

const onBackPress = jest.fn();
const onNextPress = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  onBackPress.mockClear();
  onNextPress.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Takes a plain string, so that a test can pass a source that the type does not allow.
 */
const open = (source?: string) =>
  render(
    <PageHowToImportRecipes
      selectedOption={source as UserPreferenceSaveRecipesFrom | undefined}
      pageIndex={0}
      previousPageIndex={0}
      onBackPress={onBackPress}
      onNextPress={onNextPress}
    />,
  );
/**
 * Wrapped in act, so that state set by a timer is rendered before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Finds the button by its accessible name and throws if there is none, so a tap also proves that
 * the step is showing.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const back = () => fireEvent.press(screen.getByTestId('header-round-icon-button-ChevronLeft'));
/**
 * The header above the picture has the header role too. The instruction comes after it, so it is
 * the last one.
 */
const instruction = () => screen.getAllByRole('header').at(-1)?.props.children;

const [SHARE, SHARE_TO, TAVO, SAVED] = [
  'Tap the “Share” button',
  'Tap “Share-to...”',
  'Tap the “Tavo” Button',
  'Saved to your Tavo!',
];

test('is tapped through to the end, which only the last button leaves', () => {
  open('Instagram');
  // The hotspot of each step is labelled with that step's instruction, so the four names also
  // prove the order.
  for (const button of [SHARE, SHARE_TO, TAVO, SAVED]) {
    expect(screen.queryByRole('button', { name: 'Next!' })).toBeNull();
    tap(button);
    wait(500);
  }
  expect(instruction()).toBe('Recipe imported!');
  expect(onNextPress).not.toHaveBeenCalled();
  tap('Next!');
  expect(onNextPress).toHaveBeenCalledTimes(1);
});

test('back goes one step back, and from the first step out', () => {
  open('Instagram');
  tap(SHARE);
  tap(SHARE_TO);
  // Two taps lead to the third step, so this goes back to the second.
  back();
  wait(500);
  expect(instruction()).toBe(SHARE_TO);
  // No wait is needed between these: the step changes at once and only the words lag. The first
  // press reaches the first step, and the second one leaves.
  back();
  expect(onBackPress).not.toHaveBeenCalled();
  back();
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

test('quick steps leave the words of the newest one', () => {
  open('Instagram');
  tap(SHARE);
  wait(120);
  tap(SHARE_TO);
  wait(120);
  // 240 ms have passed since the first tap, but only 120 since the second, and the oldest words
  // are still there. The middle instruction is never shown.
  expect(instruction()).toBe(SHARE);
  wait(500);
  expect(instruction()).toBe(TAVO);

  // There and back again before the words have changed.
  tap(TAVO);
  wait(120);
  back();
  wait(500);
  // The step went forward and back within 120 ms, so the words must end where they started.
  expect(instruction()).toBe(TAVO);
});

// 'constructor' is a name that plain objects inherit, so a bare lookup would find something under
// it. It must end up with the same tutorial as 'Other' and as no source at all.
test.each([
  ['Tiktok', 'Tiktok Example', 'Find a recipe to save'],
  ['Other', 'Google Example', 'Just like that,'],
  [undefined, 'Google Example', 'Just like that,'],
  ['constructor', 'Google Example', 'Just like that,'],
])('from %s: %s', (source, header, first) => {
  open(source);
  expect(screen.getByText(header)).toBeTruthy();
  expect(instruction()).toBe(first);
});

test('the hint waits until the picture area has its size', () => {
  open('Instagram');
  expect(screen.queryByText('Tap the button')).toBeNull();
  // Nothing is laid out in the test, so the size has to be sent by hand. At 700 high the area may
  // be up to 455 wide, so the full 393 is used.
  const layout = { x: 0, y: 0, width: 393, height: 700 };
  fireEvent(screen.getByTestId('picture-area'), 'layout', { nativeEvent: { layout } });
  fireEvent.press(screen.getByText('Tap the button'));
  wait(500);
  expect(instruction()).toBe(SHARE_TO);
});
