import type { KitchenRecipe, Recipe } from '#/core/recipes/records';
import { pinRecipeToTop } from '#/features/import';

/** The kitchen lists imports beside recipes; a creator's page lists recipes only. */
export type KitchenListItem = Recipe & Partial<KitchenRecipe>;

export const entryKey = ({ kitchenEntryUid, uid }: KitchenListItem) => kitchenEntryUid || uid;

/** Newest first, after the recipe that has just arrived. */
export function inKitchenOrder(
  recipes: readonly KitchenListItem[],
  pinnedUid: string | null | undefined,
): readonly KitchenListItem[] {
  const newestFirst = [...recipes].sort((a, b) => {
    const [timeA, timeB] = [a.created_at ?? '', b.created_at ?? ''];
    // Comparing texts by the rules of a language is slow, and times don't need it.
    if (timeA !== timeB) return timeA < timeB ? 1 : -1;
    return entryKey(a).localeCompare(entryKey(b));
  });
  return pinRecipeToTop(newestFirst, pinnedUid);
}

/** Several imports wait for each other; only one of them moves on. */
export type ImportQueue = { length: number; activeUid?: string };

export function importQueue(recipes: readonly KitchenListItem[]): ImportQueue {
  const running = recipes.filter((item) => item.processing_status === 'processing');
  const [first] = running.sort((a, b) => {
    const [placeA = Infinity, placeB = Infinity] = [a.queue_position, b.queue_position];
    if (placeA !== placeB) return placeA - placeB;
    return (a.created_at ?? '') < (b.created_at ?? '') ? -1 : 1;
  });
  return { length: running.length, activeUid: running.length > 1 ? first?.uid : undefined };
}
