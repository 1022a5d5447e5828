// No screen calls markEntityAsSaved, clearAllCacheBusters and hasCacheBuster yet.

const LIFETIME_MS = 30_000;

type Mark = { timestamp: number; expiry: ReturnType<typeof setTimeout> };

/** What was saved a moment ago, by the id of the recipe or the picture. */
const marks = new Map<string, Mark>();

/** Pictures of the entity are mounted afresh from now on. */
export function markEntityAsSaved(id: string, lifetimeMs = LIFETIME_MS): number {
  clearCacheBuster(id);
  const timestamp = Date.now();
  marks.set(id, { timestamp, expiry: setTimeout(() => marks.delete(id), lifetimeMs) });
  return timestamp;
}

/** Goes into the identity of a picture, never into its address. */
export const getCacheBuster = (
  id: string,
  fallback?: string | number | null,
): string | number | null => marks.get(id)?.timestamp ?? fallback ?? null;

export function clearCacheBuster(id: string): void {
  clearTimeout(marks.get(id)?.expiry);
  marks.delete(id);
}

export function clearAllCacheBusters(): void {
  for (const id of marks.keys()) clearCacheBuster(id);
}

export const hasCacheBuster = (id: string) => marks.has(id);
