/** Points that a finger travels before its move can count as sideways. */
export const PLATE_VIEWER_SWIPE_ACTIVATION_DISTANCE = 16;
/** By how much the sideways part of the move must outdo the other. */
export const PLATE_VIEWER_SWIPE_DOMINANCE_RATIO = 1.25;
/** Points, and points per millisecond, above which a released swipe is meant. */
export const PLATE_VIEWER_SWIPE_DISTANCE = 48;
export const PLATE_VIEWER_SWIPE_VELOCITY = 0.35;

export const isHorizontalDominantSwipe = (dx: number, dy: number) =>
  Math.abs(dx) > PLATE_VIEWER_SWIPE_ACTIVATION_DISTANCE &&
  Math.abs(dx) > PLATE_VIEWER_SWIPE_DOMINANCE_RATIO * Math.abs(dy);

export const isIntentionalHorizontalSwipe = (dx: number, vx: number) =>
  Math.abs(dx) > PLATE_VIEWER_SWIPE_DISTANCE || Math.abs(vx) > PLATE_VIEWER_SWIPE_VELOCITY;

/** Where a released swipe leads: another page, the same one, or out of the viewer. */
export function pageAfterSwipe(
  { dx, vx }: { dx: number; vx: number },
  { index, count }: { index: number; count: number },
): number | 'out' {
  const isFlick = Math.abs(vx) > PLATE_VIEWER_SWIPE_VELOCITY;
  // Who pulls a page aside and pushes it back has thought better of it.
  const isTakenBack = isFlick && Math.sign(vx) !== Math.sign(dx);
  if (!isIntentionalHorizontalSwipe(dx, vx) || isTakenBack) return index;
  const next = index - Math.sign(dx);
  return next >= 0 && next < count ? next : 'out';
}
