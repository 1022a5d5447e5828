import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DynamicAsyncButton } from './DynamicAsyncButton';
import type { AsyncButtonStatus } from './useOutcomeMark';

beforeEach(() => jest.useFakeTimers());

/** A caller as screens are: it hands over new functions at every draw. */
function caller() {
  const calls: string[] = [];
  const button = (status: AsyncButtonStatus) => (
    <DynamicAsyncButton
      status={status}
      text="Save"
      onPress={() => calls.push('press')}
      onSuccess={() => calls.push('success')}
      onFailure={() => calls.push('failure')}
    />
  );
  const { rerender, unmount } = render(button('idle'));
  const show = (status: AsyncButtonStatus) => rerender(button(status));
  return { calls, show, unmount };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('each arrival at an outcome is reported once, after its mark', () => {
  const { calls, show } = caller();
  show('loading');
  show('succeeded');
  wait(400);
  expect(calls).toEqual([]);
  show('succeeded');
  wait(400);
  show('succeeded');
  wait(2000);
  expect(calls).toEqual(['success']);

  show('idle');
  show('failed');
  wait(2000);
  expect(calls).toEqual(['success', 'failure']);
});

test('an outcome that a new status cuts short is still reported, but not after the button has gone', () => {
  const { calls, show, unmount } = caller();
  show('succeeded');
  wait(400);
  show('idle');
  wait(2000);
  expect(calls).toEqual(['success']);

  show('failed');
  unmount();
  wait(2000);
  expect(calls).toEqual(['success']);
});

test('quick second taps and taps while loading are dropped', () => {
  const { calls, show } = caller();
  const tap = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  tap();
  wait(200);
  tap();
  expect(calls).toEqual(['press']);
  wait(150);
  tap();
  expect(calls).toEqual(['press', 'press']);
  show('loading');
  wait(1000);
  tap();
  expect(calls).toEqual(['press', 'press']);
});
