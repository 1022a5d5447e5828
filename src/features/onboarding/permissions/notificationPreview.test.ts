/*
 * Pins the height of the preview on both sides of the compact limit, and where the width decides.
 */
import { getNotificationPreviewImageHeight } from './notificationPreview';

// 736 * 0.24 = 176.64, 737 * 0.32 = 235.84, and (320 - 48) / (19 / 15) = 214.74, which is less
// than 900 * 0.32 = 288.
test.each([
  ['a small phone', { width: 360, height: 736 }, 176.64],
  ['one a little higher', { width: 360, height: 737 }, 235.84],
  ['a narrow window, where the width decides', { width: 320, height: 900 }, 214.74],
])('%s', (_, window, height) => {
  expect(getNotificationPreviewImageHeight(window)).toBeCloseTo(height, 2);
});
