export type PlateLikeAction = 'like' | 'unlike';

/** A plate as the viewer sees it. */
export type PlateLikeSnapshot = { liked: boolean; count: number };

type QueuedLike = { id: number; action: PlateLikeAction };

const MAX_PENDING = 50;

/** What was tapped and the server has yet to answer, oldest first. */
export class OptimisticPlateLikeTracker {
  private queue: QueuedLike[] = [];
  private taken = 0;

  /** False when too much is waiting already. */
  enqueue(action: PlateLikeAction): boolean {
    if (this.queue.length >= MAX_PENDING) return false;
    this.queue.push({ id: ++this.taken, action });
    return true;
  }

  head = (): QueuedLike | undefined => this.queue[0];

  /** Only its own answer takes an action out. */
  settle(id: number): void {
    this.queue = this.queue.filter((queued) => queued.id !== id);
  }

  pendingActions = (): PlateLikeAction[] => this.queue.map(({ action }) => action);
}

export function applyPlateLikeQueueToSnapshot(
  liked: boolean,
  count: number,
  actions: readonly PlateLikeAction[],
): PlateLikeSnapshot {
  for (const action of actions) {
    const isLike = action === 'like';
    if (isLike === liked) continue;
    liked = isLike;
    count = Math.max(0, count + (isLike ? 1 : -1));
  }
  return { liked, count: Math.max(0, count) };
}
