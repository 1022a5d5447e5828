/*
 * Checks the frame's size when width, height or the minimum sets the limit.
 */
import { editorFrame } from './plateFrame';

// Low window: 353 are taken, 600 - 353 leaves 247, and three quarters of that is 185.25.
test.each([
  ['a phone', { width: 390, height: 844 }, { top: 47, bottom: 34 }, [314, 418.67]],
  ['a low window', { width: 390, height: 600 }, { top: 24, bottom: 0 }, [185.25, 247]],
  ['hardly any room', { width: 390, height: 300 }, { top: 0, bottom: 0 }, [90, 120]],
])('the photo in the editor on %s', (_, window, insets, [width, height]) => {
  const frame = editorFrame(window, insets);
  expect(frame.width).toBeCloseTo(width ?? 0);
  expect(frame.height).toBeCloseTo(height ?? 0);
});
