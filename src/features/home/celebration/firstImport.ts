import { observable } from '#/core/async/observable';
import { isRecipeCelebrationReady } from '#/features/import';
import type { KitchenListItem } from '#/features/kitchen';

type Items = readonly KitchenListItem[];

/**
 * The import that may bring a person's first recipe. Most imports end by opening the tabs anew, so
 * the home screen can't keep this.
 */
export const firstImport = observable<{
  /** A link was handed over, and nobody has looked yet at what the kitchen holds. */
  hasBegun: boolean;
  awaited: { userId: string; uidsBefore: ReadonlySet<string> } | null;
}>({ hasBegun: false, awaited: null });

/** What a kitchen held before its first good import; null when it has recipes already. */
export function uidsBeforeFirstImport(
  recipes: Items,
  hasDemoRecipe: boolean,
): ReadonlySet<string> | null {
  // The import may have shown up before the rest of the kitchen was known.
  const before = recipes.filter(isRecipeCelebrationReady);
  return before.length <= Number(hasDemoRecipe) ? new Set(before.map(({ uid }) => uid)) : null;
}
