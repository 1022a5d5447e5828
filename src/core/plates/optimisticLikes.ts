// No screen calls getGlobalOptimisticPlateLiked and removeGlobalOptimisticPlateLiked yet.

/** What the signed-in person pressed and the back end has yet to confirm, by plate. */
let liked: ReadonlyMap<string, boolean> = new Map();
const listeners = new Set<() => void>();

function change(edit: (next: Map<string, boolean>) => void): void {
  const next = new Map(liked);
  edit(next);
  liked = next;
  for (const listener of [...listeners]) listener();
}

/** Another map after every change. */
export const getGlobalOptimisticPlateLikes = () => liked;

export const getGlobalOptimisticPlateLiked = (plateId: string) => liked.get(plateId);

export function setGlobalOptimisticPlateLiked(plateId: string, isLiked: boolean): void {
  if (!plateId) return;
  change((next) => next.set(plateId, isLiked));
}

export function removeGlobalOptimisticPlateLiked(plateId: string): void {
  if (liked.has(plateId)) change((next) => next.delete(plateId));
}

/** Forgets every state that the server agrees with by now. */
export function reconcileGlobalOptimisticPlateLikes(likedPlateIds: ReadonlySet<string>): void {
  const agreed = [...liked].filter(([id, isLiked]) => likedPlateIds.has(id) === isLiked);
  if (!agreed.length) return;
  change((next) => {
    for (const [id] of agreed) next.delete(id);
  });
}

export function clearGlobalOptimisticPlateLikes(): void {
  if (liked.size) change((next) => next.clear());
}

export function subscribeGlobalOptimisticPlateLikes(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
