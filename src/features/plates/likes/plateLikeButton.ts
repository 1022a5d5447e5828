import { observable } from '#/core/async/observable';
import { toThisPerson } from '#/core/async/toThisPerson';
import { showTryLaterModal } from '#/core/errorModal';
import { likeUserPlate, unlikeUserPlate } from '#/core/plates/plates';
import { createLogger } from '#/platform/logger';

import {
  applyPlateLikeQueueToSnapshot,
  OptimisticPlateLikeTracker,
  type PlateLikeAction,
  type PlateLikeSnapshot,
} from './plateLikeQueue';

export type PlateLikeHost = {
  /** After a tap, and after a refusal has changed what is shown. */
  onChange?: (shown: PlateLikeSnapshot) => void;
  onActionConfirmed?: (action: PlateLikeAction) => void;
};

export type PlateLikeButton = ReturnType<typeof plateLikeButton>;

const logger = createLogger({ hook: 'usePlateLikeMutation' });

/** Buttons that still have something to send, also after their screen has gone. */
const sending = new Map<string, { button: PlateLikeButton; end: Promise<void> }>();

/** One plate is never sent two queues at a time: who comes back to it finds the running one. */
export const openPlateLikeButton = (
  ownerId: string,
  plateId: string,
  start: PlateLikeSnapshot,
): PlateLikeButton =>
  sending.get(`${ownerId}/${plateId}`)?.button ?? plateLikeButton(ownerId, plateId, start);

/** Until then, what the server says of a plate may be a tap behind. */
export async function plateLikesSent(): Promise<void> {
  while (sending.size) await Promise.all([...sending.values()].map(({ end }) => end));
}

/** The like state of one plate: what the server has confirmed, and the waiting taps on top of it. */
function plateLikeButton(ownerId: string, plateId: string, start: PlateLikeSnapshot) {
  const tracker = new OptimisticPlateLikeTracker();
  const state = observable(applyPlateLikeQueueToSnapshot(start.liked, start.count, []));
  let server = start;
  /** The server's count seems to hold the action already whose answer is still to come. */
  let countsHead = false;
  let reported: number | undefined;
  let wasTapped = false;
  let host: PlateLikeHost = {};

  function fold(): PlateLikeSnapshot {
    const [head, ...rest] = tracker.pendingActions();
    if (!head) return applyPlateLikeQueueToSnapshot(server.liked, server.count, []);
    return countsHead
      ? applyPlateLikeQueueToSnapshot(head === 'like', server.count, rest)
      : applyPlateLikeQueueToSnapshot(server.liked, server.count, [head, ...rest]);
  }

  function refresh(isNews: boolean) {
    const shown = fold();
    state.set(shown);
    if (!isNews) return;
    reported = shown.count;
    host.onChange?.(shown);
  }

  async function send() {
    const tell = toThisPerson(showTryLaterModal);
    for (let head = tracker.head(); head; head = tracker.head()) {
      const { id, action } = head;
      let isConfirmed = true;
      try {
        await (action === 'like' ? likeUserPlate : unlikeUserPlate)(ownerId, plateId);
      } catch (error) {
        isConfirmed = false;
        logger.error('Plate like mutation failed', { error, ownerId, plateId, action });
        // Only the last tap is what the person waits for.
        if (tracker.pendingActions().length === 1) tell(error);
      }
      if (isConfirmed) {
        server = countsHead
          ? { ...server, liked: action === 'like' }
          : applyPlateLikeQueueToSnapshot(server.liked, server.count, [action]);
      }
      countsHead = false;
      tracker.settle(id);
      if (isConfirmed) host.onActionConfirmed?.(action);
      refresh(!isConfirmed);
    }
  }

  function toggle() {
    if (!plateId || !tracker.enqueue(state.get().liked ? 'unlike' : 'like')) return;
    wasTapped = true;
    refresh(true);
    const key = `${ownerId}/${plateId}`;
    if (!sending.has(key)) {
      sending.set(key, { button, end: send().finally(() => sending.delete(key)) });
    }
  }

  /** The screen has a count that may be the server's, or the one that it was told from here. */
  function followCount(count: number) {
    if (count === reported) return;
    reported = undefined;
    const head = tracker.head();
    const step = head?.action === 'like' ? 1 : -1;
    const before = countsHead ? server.count - step : server.count;
    const isChange = head && (head.action === 'like') !== server.liked;
    countsHead = Boolean(isChange) && (step > 0 ? count > before : count < before);
    server = { ...server, count };
    refresh(false);
  }

  /** Whether the viewer likes the plate is often known a moment after it shows. */
  function followLiked(liked: boolean) {
    if (wasTapped) return;
    server = { ...server, liked };
    refresh(false);
  }

  const button = {
    state,
    toggle,
    followCount,
    followLiked,
    setHost: (next: PlateLikeHost) => {
      host = next;
    },
  };
  return button;
}
