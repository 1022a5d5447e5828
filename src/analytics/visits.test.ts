/*
 * Checks how visits and screen times are measured, on a fake clock. The app state and the tracking
 * functions are mocked, while the session and screen modules are the real ones and work together,
 * as ending a visit also clears the screen being timed. Tests drive them by calling the captured
 * app state handler or a fake navigation's state change, then read what reached the mocks.
 */
import { renderHook } from '@testing-library/react-native';
import { captureScreen } from './productClient';
import {
  cleanupScreenTracking,
  consumeScreenTimeSeconds,
  setupScreenTracking,
  startTrackingScreen,
} from './screens';
import { startSessionTracking, useSessionTracking } from './sessions';
import { trackEvent, trackSessionEnd, trackSessionStart, updateAverageTime } from './track';

type State = 'active' | 'inactive' | 'background';
/**
 * Jest moves the mock factories above the imports and lets them use outer variables only when
 * their names begin with "mock".
 */
let mockState: State = 'active';
let mockOnAppState: (state: State) => void = () => {};

jest.mock('#/platform/device/appState', () => ({
  currentAppState: () => mockState,
  onAppState: (handler: (state: State) => void) => {
    // Keeps the latest handler, so that a test can play the phone and announce a new state.
    mockOnAppState = handler;
    return () => {};
  },
}));
jest.mock('./productClient', () => ({ captureScreen: jest.fn(async () => {}) }));
jest.mock('./track', () => ({
  trackEvent: jest.fn(),
  trackSessionStart: jest.fn(),
  trackSessionEnd: jest.fn(),
  updateAverageTime: jest.fn(),
}));

const second = 1000;
const minute = 60 * second;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The screen module keeps its state between tests, so a screen left over from the one before
  // would otherwise still be timed.
  cleanupScreenTracking();
  mockState = 'active';
});
afterEach(() => jest.useRealTimers());

describe('a visit', () => {
  let user: string | undefined;
  let stop: () => void;
  beforeEach(() => {
    user = undefined;
    // The outer beforeEach has already set the state to active, so the visit begins right here, at
    // time zero.
    stop = startSessionTracking(() => user);
  });
  afterEach(() => stop());

  const lengths = () => jest.mocked(trackSessionEnd).mock.calls.map(([, duration]) => duration);

  // Away from 10 s to 69 s, which is under a minute, then gone for good at 70 s: the visit lasts
  // 70 + 60 = 130 s. The second leaving state, 'background', mustn't move the moment of leaving.
  test('goes on when the person is back within a minute', () => {
    jest.advanceTimersByTime(10 * second);
    mockOnAppState('inactive');
    mockOnAppState('background');
    jest.advanceTimersByTime(59 * second);
    mockOnAppState('active');
    jest.advanceTimersByTime(second);
    mockOnAppState('background');
    jest.advanceTimersByTime(minute);

    expect(trackSessionStart).toHaveBeenCalledTimes(1);
    expect(lengths()).toEqual([130 * second]);
  });

  test('ends a minute after leaving, also when the phone had stopped the app', () => {
    jest.advanceTimersByTime(20 * second);
    mockOnAppState('background');
    // Hours pass without any timer running.
    jest.setSystemTime(Date.now() + 300 * minute);
    mockOnAppState('active');

    expect(lengths()).toEqual([80 * second]);
    expect(trackSessionStart).toHaveBeenCalledTimes(2);
  });

  test('counts for whoever is signed in at its end', () => {
    jest.advanceTimersByTime(20 * second);
    user = 'ann';
    mockOnAppState('background');
    jest.advanceTimersByTime(minute);

    expect(trackSessionStart).toHaveBeenCalledWith(undefined);
    expect(trackSessionEnd).toHaveBeenCalledWith('ann', 80 * second);
    expect(updateAverageTime).toHaveBeenCalledWith('ann', 80 * second);
  });

  test('of a few seconds counts for nothing, and forgets the screens', () => {
    startTrackingScreen('Home');
    jest.advanceTimersByTime(9 * second);
    // Ends the visit at 9 s, below the 10 s that count. The afterEach stops it again, which does
    // nothing as no visit is open.
    stop();
    expect(lengths()).toEqual([]);
    expect(consumeScreenTimeSeconds('Home')).toBeUndefined();
  });
});

test('a visit that begins with the app waits until it is known whose it is', () => {
  const { rerender, unmount } = renderHook(
    ({ user, isKnown }: { user?: string; isKnown: boolean }) => useSessionTracking(user, isKnown),
    { initialProps: { isKnown: false } },
  );
  expect(trackSessionStart).not.toHaveBeenCalled();
  rerender({ user: 'ann', isKnown: true });
  // The user is gone but isKnown stays true, so the visit isn't started a second time.
  rerender({ isKnown: true });
  expect(jest.mocked(trackSessionStart).mock.calls).toEqual([['ann']]);
  unmount();
});

describe('screens', () => {
  let route: { name: string } | undefined;
  let onStateChange: () => void;
  const open = (name: string) => {
    route = { name };
    onStateChange();
  };
  beforeEach(() => {
    route = undefined;
    onStateChange = setupScreenTracking({ getCurrentRoute: () => route });
  });

  // One millisecond decides: 2999 ms report nothing, 3000 ms report 3 seconds. Opening Home again
  // on the way neither restarts its time nor captures it twice, and the first state change,
  // without a route, is ignored.
  test.each([
    [2999, []],
    [3000, [['screen_viewed', { screen_name: 'Home', screen_time_seconds: 3 }]]],
  ])('a screen in front for %i ms reports %j', (time, events) => {
    onStateChange();
    open('Home');
    jest.advanceTimersByTime(time - 1000);
    open('Home');
    jest.advanceTimersByTime(1000);
    open('Profile');
    expect(jest.mocked(trackEvent).mock.calls).toEqual(events);
    expect(jest.mocked(captureScreen).mock.calls).toEqual([['Home'], ['Profile']]);
  });

  test('the screen in front when a visit ends reports nothing; the next one does', () => {
    open('Home');
    jest.advanceTimersByTime(minute);
    // Does what the end of a visit does. Home's minute is dropped, and Social, opened afterwards,
    // is timed afresh and reported after 5 s.
    cleanupScreenTracking();
    open('Social');
    jest.advanceTimersByTime(5 * second);
    open('Home');
    expect(
      jest.mocked(trackEvent).mock.calls.map(([, properties]) => properties?.screen_name),
    ).toEqual(['Social']);
  });

  // Reading the time also uses it up. The 3 s that a reported screen needs don't apply here: 1500
  // ms come back as 1.5.
  test('an onboarding page gives its time once', () => {
    startTrackingScreen('Goals');
    jest.advanceTimersByTime(1500);
    expect(consumeScreenTimeSeconds('Goals')).toBe(1.5);
    expect(consumeScreenTimeSeconds('Goals')).toBeUndefined();
  });
});
