import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, View } from 'react-native';

import { StepTimer, type StepTimerHandle } from './StepTimer';

jest.useFakeTimers();
jest.mock('#/analytics/track', () => ({ trackDirectionStepTimer: jest.fn() }));

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const question = () => screen.queryByText('Timer already running');

test('a running timer goes on unless it is replaced while the question shows', () => {
  const timer = createRef<StepTimerHandle>();
  render(<StepTimer ref={timer} recipeId="soup" steps={[]} topBound={0} />);
  const tap = (time: string, step: number) => act(() => timer.current?.open(time, step, null));

  tap('5 minutes', 2);
  tap('4 minutes', 2);
  // Nothing is lost yet.
  expect(question()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Play' }));

  tap('10 minutes', 3);
  expect(question()).toBeVisible();
  pass(2);
  // Another tap gives the question its full time again.
  tap('20 minutes', 4);
  pass(2);
  expect(question()).toBeVisible();
  pass(1);
  expect(question()).toBeNull();
  screen.getByText('Step 2:');
  screen.getByText('03:55');

  tap('10 minutes', 3);
  fireEvent.press(screen.getByRole('button', { name: 'Replace' }));
  expect(question()).toBeNull();
  screen.getByText('Step 3:');
  pass(5);
  // It waits to be started.
  screen.getByText('10:00');
});

test('a running timer goes along with its step when the recipe is changed', () => {
  const timer = createRef<StepTimerHandle>();
  const show = (...steps: string[]) => (
    <StepTimer ref={timer} recipeId="soup" steps={steps} topBound={0} />
  );
  const { rerender } = render(show('Stir.', 'Bake.', 'Stir.'));
  act(() => timer.current?.open('5 minutes', 3, null));
  rerender(show('Wash.', 'Stir.', 'Bake.', 'Stir.'));
  screen.getByText('Step 4:');

  rerender(show('Chop.', 'Boil.'));
  act(() => timer.current?.open('5 minutes', 2, null));
  fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  rerender(show('Peel.', 'Chop.', 'Boil.'));
  screen.getByText('Step 3:');
  // What it says now may be about the same.
  rerender(show('Chop.', 'Boil well.'));
  screen.getByText('Step 2:');
});

test('a screen reader goes on at the timer, and at the step when that is closed', () => {
  const timer = createRef<StepTimerHandle>();
  const step = createRef<View>();
  render(
    <View ref={step}>
      <StepTimer ref={timer} recipeId="soup" steps={[]} topBound={0} />
    </View>,
  );
  const moveReader = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();

  act(() => timer.current?.open('5 minutes', 2, step.current));
  expect(moveReader).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(moveReader).toHaveBeenCalledTimes(2);
  expect(moveReader).toHaveBeenLastCalledWith(step.current, 'focus');
});
