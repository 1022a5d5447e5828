import { formatNumberToFraction } from '#/core/measurement/amountText';

/** What the servings of a recipe can be multiplied by. */
export const SCALE_VALUES = [0.5, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
export const AS_WRITTEN = SCALE_VALUES.indexOf(1);

/** "1/2x", "3x" */
export const timesText = (scale: number) => `${formatNumberToFraction(scale)}x`;

/** The place of the nearest value; of two that are equally near, the smaller. */
export function scaleIndex(scale: number): number {
  const distances = SCALE_VALUES.map((value) => Math.abs(value - scale));
  const nearest = distances.indexOf(Math.min(...distances));
  return nearest < 0 ? AS_WRITTEN : nearest;
}
