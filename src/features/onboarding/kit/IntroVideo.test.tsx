/*
 * Checks that `IntroVideo` plays while its page has focus, starts again when the app comes back,
 * and stays paused under another page. The player, the focus hook and the `AppState` subscription
 * are mocked, so the test decides when each of them changes.
 */
import { render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { IntroVideo } from './IntroVideo';

/**
 * Jest lets a hoisted mock factory refer to outer variables only if their names begin with `mock`.
 * The hook reads this on each render.
 */
let mockIsFocused = true;
const mockPlayer = {
  isPlaying: false,
  play() {
    this.isPlaying = true;
  },
  pause() {
    this.isPlaying = false;
  },
};
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

/**
 * Holds the handlers now subscribed. `remove` takes one out, so a handler whose effect was cleaned
 * up is not called again.
 */
const listeners = new Set<(state: AppStateStatus) => void>();
jest.mocked(AppState.addEventListener).mockImplementation((_, hear) => {
  listeners.add(hear);
  return { remove: () => listeners.delete(hear) } as never;
});

/** `VideoManager.swift` pauses what plays when the app leaves, and starts nothing again. */
function lookAtAnotherApp() {
  for (const hear of listeners) hear('background');
  // The pause falls between the two events, so only a handler that hears 'active' can set the film
  // going again.
  mockPlayer.pause();
  for (const hear of listeners) hear('active');
}

test('the film goes on after a look at another app, unless another page covers it', () => {
  const { rerender } = render(<IntroVideo source={1} />);
  expect(mockPlayer.isPlaying).toBe(true);
  lookAtAnotherApp();
  expect(mockPlayer.isPlaying).toBe(true);

  // Changing a plain variable renders nothing, so the rerender is what lets the component see the
  // lost focus.
  mockIsFocused = false;
  rerender(<IntroVideo source={1} />);
  lookAtAnotherApp();
  expect(mockPlayer.isPlaying).toBe(false);
});
