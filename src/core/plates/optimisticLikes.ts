/** What the signed-in person pressed and the back end has yet to confirm, by plate. */
const liked = new Map<string, boolean>();
const listeners = new Set<() => void>();

function notify(): void {
  for (const listener of [...listeners]) listener();
}

export const getGlobalOptimisticPlateLiked = (plateId: string) => liked.get(plateId);

export function setGlobalOptimisticPlateLiked(plateId: string, isLiked: boolean): void {
  if (!plateId) return;
  liked.set(plateId, isLiked);
  notify();
}

export function removeGlobalOptimisticPlateLiked(plateId: string): void {
  if (liked.delete(plateId)) notify();
}

/** Forgets every state that the server agrees with by now. */
export function reconcileGlobalOptimisticPlateLikes(likedPlateIds: ReadonlySet<string>): void {
  const agreed = [...liked].filter(([id, isLiked]) => likedPlateIds.has(id) === isLiked);
  for (const [id] of agreed) liked.delete(id);
  if (agreed.length) notify();
}

export function clearGlobalOptimisticPlateLikes(): void {
  if (!liked.size) return;
  liked.clear();
  notify();
}

export function subscribeGlobalOptimisticPlateLikes(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
