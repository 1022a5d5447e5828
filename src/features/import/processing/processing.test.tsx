/*
 * Renders the import card under fake timers and checks what a person would see as time passes: the
 * percentage, the queued look, the deletion of a stuck import and the legibility of the words.
 * Clock and chance are fixed before each test, so the percentages can be worked out by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AutoLoadingMediaGridItem } from './AutoLoadingMediaGridItem';
import { LoadingMediaGridItem } from './LoadingMediaGridItem';
import { sway } from './simulatedProgress';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-01T12:00:00Z') });
  // Makes each second of an active import add 0.99 * 7.5 = 7.425 percent.
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
});
afterEach(() => jest.useRealTimers());

const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
/** The cross, and the button of the question that it brings up. */
const deleteButtons = () => screen.queryAllByRole('button', { name: 'Delete' });
/**
 * Takes the last match because, with the question open, the cross and the dialogue's button have
 * the same name and the dialogue's comes later. The async act lets the promise of the removal
 * settle before the test goes on.
 */
const pressDelete = () => act(async () => fireEvent.press(deleteButtons().at(-1) as never));

// Four seconds of age give 4 * 7.5 = 30. Eight ticks add 59.4, which makes 89.4 and reads 89%.
// That is still below the cap of 90, so one more tick is added, to 96.825, and there the progress
// stays.
test('the progress goes by the age of the import and never ends before it', () => {
  render(<AutoLoadingMediaGridItem size={160} createdAt={ago(4)} />);
  screen.getByText('30%');
  wait(8);
  screen.getByText('89%');
  wait(60);
  screen.getByText('97%');
});

test('an import that waits its turn shows no percentage and sways', () => {
  render(<AutoLoadingMediaGridItem size={160} createdAt={ago(20)} isQueued />);
  expect(screen.queryByText(/%/)).toBeNull();
  let progress = { percent: 0, isFalling: false };
  const seen = Array.from({ length: 17 }, () => {
    progress = sway(progress);
    return progress.percent;
  });
  // Climbs to 8, turns, falls to 0 and turns again.
  expect(seen).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 7, 6, 5, 4, 3, 2, 1, 0, 1]);
});

// At 299 seconds one second is left until the limit of 300, so there is no cross at first. The
// first press then opens the question and the second confirms it. After the failure message is
// closed, the cross still works and asks again.
test('a stuck import can be deleted, and stays when that fails', async () => {
  const onDelete = jest.fn().mockRejectedValue(new Error('offline'));
  render(<AutoLoadingMediaGridItem size={160} createdAt={ago(299)} onDelete={onDelete} />);
  expect(deleteButtons()).toEqual([]);
  wait(1);
  await pressDelete();
  await pressDelete();
  expect(onDelete).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await pressDelete();
  screen.getByText('Delete recipe?');
});

// A first hex digit from 0 to 6 keeps the red part of the colour low, which stands for dark here.
// Opacity applies to everything inside a view, so each ancestor is checked and not just the text.
test('the words on the light card are dark, and do not fade with its pulse', () => {
  render(<LoadingMediaGridItem size={180} progress={39} processingText="Processing..." />);
  for (const words of ['Processing...', '39%']) {
    const text = screen.getByText(words);
    expect(StyleSheet.flatten(text.props.style).color).toMatch(/^#[0-6]/);
    for (let box = text.parent; box; box = box.parent) {
      expect(StyleSheet.flatten(box.props.style)?.opacity ?? 1).toBe(1);
    }
  }
});
