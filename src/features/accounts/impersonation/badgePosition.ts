/*
 * Works out where the badge may stand, in window coordinates of its upper left corner. Dragged and
 * default places both go through clampBadge.
 */
import { TAVO_PLATE_SIZE } from '#/ui/plates/TavoPlateIcon';

export const BADGE_SIZE = TAVO_PLATE_SIZE;
const EDGE = 12;

export type Point = { x: number; y: number };
type Window = { width: number; height: number; top: number; bottom: number };

/**
 * Would give max if min were larger, so bounds keeps each max at or above its min, even in a tiny
 * window.
 */
const between = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

function bounds({ width, height, top }: Window) {
  const minY = top + EDGE;
  return {
    minX: EDGE,
    maxX: Math.max(EDGE, width - BADGE_SIZE - EDGE),
    minY,
    maxY: Math.max(minY, height - BADGE_SIZE - EDGE),
  };
}

/** The nearest place at which the whole badge can be reached. */
export function clampBadge({ x, y }: Point, window: Window): Point {
  const { minX, maxX, minY, maxY } = bounds(window);
  return { x: between(x, minX, maxX), y: between(y, minY, maxY) };
}

/** At the lower right, above the tab bar's button. */
export function defaultBadgePosition(window: Window): Point {
  const { width, height, bottom } = window;
  // With a badge of 60, a height of 800 and a bottom inset of 34, y is 800 - 34 - 60 - 70 = 636.
  const y = height - bottom - BADGE_SIZE - (BADGE_SIZE + 10);
  return clampBadge({ x: width - 18 - BADGE_SIZE, y }, window);
}
