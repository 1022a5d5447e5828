/** Puts the ids that `order` names into that order. All others keep their places. */
export function inOrderOf(ids: readonly string[], order: readonly string[]): string[] {
  const named = new Set(order);
  const present = new Set(ids);
  const queue = [...named].filter((id) => present.has(id));
  return [...present].map((id) => (named.has(id) ? (queue.shift() ?? id) : id));
}

/**
 * Somebody changed a folder's recipes from `before` to `after`, while others made `current` of them.
 * Only what this person did counts: their removals, and their order if they moved anything.
 */
export function applyRecipeEdits(
  before: readonly string[],
  after: readonly string[],
  current: readonly string[],
): string[] {
  const kept = new Set(after);
  const removed = new Set(before.filter((id) => !kept.has(id)));
  const hasMoved = before.filter((id) => kept.has(id)).some((id, place) => id !== after[place]);
  const remaining = current.filter((id) => !removed.has(id));
  return hasMoved ? inOrderOf(remaining, after) : remaining;
}
