export type StarFill = 'full' | 'half' | 'empty';

export const STARS = [1, 2, 3, 4, 5] as const;

/** What lies between two steps shows as the half step below it. */
export function starFill(star: number, rating: number): StarFill {
  if (star <= rating) return 'full';
  return star - 0.5 <= rating ? 'half' : 'empty';
}
