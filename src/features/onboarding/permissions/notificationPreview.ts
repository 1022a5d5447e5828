/** Of the picture behind the sample notification: its width to its height. */
const PICTURE_RATIO = 19 / 15;
const SIDE_INSETS = 48;

type Size = { width: number; height: number };

/** On a small phone the page draws closer together. */
export const isCompactWindow = ({ height }: Size) => height <= 736;

export function getNotificationPreviewImageHeight(window: Size) {
  const share = isCompactWindow(window) ? 0.24 : 0.32;
  return Math.min((window.width - SIDE_INSETS) / PICTURE_RATIO, window.height * share);
}
