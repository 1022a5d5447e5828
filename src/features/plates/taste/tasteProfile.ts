/** In the order in which they show. */
export const TASTE_DIMENSION_KEYS = [
  'umami',
  'sweetness',
  'aromatic',
  'spice',
  'acidity',
  'richness',
] as const;

export type TasteDimensionKey = (typeof TASTE_DIMENSION_KEYS)[number];

/** What the back end makes of the recipes that a person saves: `users/{uid}/taste_profile/latest`. */
export interface TasteProfile {
  /** From 0 to 10. */
  display?: Partial<Record<TasteDimensionKey, number | null>> | null;
  meta?: { total_saves?: number | null; confidence?: string | null } | null;
  version?: number;
  generatedAt?: string;
}

/** The score as people see it, up from 0; null while the profile has none. */
export function getTasteScore(
  profile: TasteProfile | null | undefined,
  key: TasteDimensionKey,
): number | null {
  const score = profile?.display?.[key];
  return typeof score === 'number' && Number.isFinite(score) ? Math.round(score * 10) : null;
}
