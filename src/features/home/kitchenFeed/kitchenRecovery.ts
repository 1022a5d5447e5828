/*
 * Sets how long a search for a fresh kitchen entry goes on: one table gives both the number of
 * attempts and the pause before each. A key in the ignored set counts as absent, although a card
 * for it is in the list.
 */
import { entryKey, type KitchenListItem } from '#/features/kitchen';

/** Pauses before each look for a kitchen entry that an import has just created. */
export const KITCHEN_RECOVERY_BACKOFF_MS: readonly number[] = [0, 500, 1000, 2000, 4000];

type Options = { ignorePlaceholderKeys?: ReadonlySet<string> };

export const hasKitchenEntry = (
  list: readonly KitchenListItem[],
  key: string,
  { ignorePlaceholderKeys }: Options = {},
): boolean =>
  Boolean(key) && !ignorePlaceholderKeys?.has(key) && list.some((item) => entryKey(item) === key);

export const shouldContinueRecovery = (
  attempt: number,
  list: readonly KitchenListItem[],
  key: string,
  options?: Options,
): boolean => attempt < KITCHEN_RECOVERY_BACKOFF_MS.length && !hasKitchenEntry(list, key, options);

/**
 * Attempts beyond the table are clamped to its ends: -1 gives 0 ms, 7 gives 4000 ms.
 */
export function getKitchenRecoveryDelayMs(attempt: number): number {
  const last = KITCHEN_RECOVERY_BACKOFF_MS.length - 1;
  return KITCHEN_RECOVERY_BACKOFF_MS[Math.min(Math.max(attempt, 0), last)] ?? 0;
}
