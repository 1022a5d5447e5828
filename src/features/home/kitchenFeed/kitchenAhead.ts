import { type FollowedKitchen, followKitchen } from './followKitchen';
import type { KitchenState } from './kitchenHolder';

type OnChange = (state: KitchenState) => void;

/** The kitchen that is followed already, until Home takes it over. */
let ahead: ReturnType<typeof start> | undefined;

function start(userId: string, onArrival?: () => void) {
  let state: KitchenState | undefined;
  let tell: OnChange = ({ isLoading }) => !isLoading && onArrival?.();
  const followed = followKitchen(userId, (next) => {
    state = next;
    tell(next);
  });
  return {
    userId,
    followed,
    state: () => state,
    handOver(onChange: OnChange): FollowedKitchen {
      tell = onChange;
      if (state) onChange(state);
      return followed;
    },
  };
}

function forget(kitchen: typeof ahead) {
  if (!kitchen || ahead !== kitchen) return;
  ahead = undefined;
  kitchen.followed.stop();
}

/**
 * Asks for the kitchen while the splash still shows, and says when it can be drawn. The returned
 * function ends what nobody took.
 */
export function followKitchenAhead(userId: string, onArrival: () => void): () => void {
  forget(ahead);
  const started = start(userId, onArrival);
  ahead = started;
  return () => forget(started);
}

export const kitchenAhead = (userId: string | undefined): KitchenState | undefined =>
  ahead?.userId === userId ? ahead?.state() : undefined;

/** Keeps a person's kitchen current until it is stopped. */
export function takeKitchen(userId: string, onChange: OnChange): FollowedKitchen {
  if (ahead?.userId !== userId) forget(ahead);
  const kitchen = ahead ?? start(userId);
  ahead = undefined;
  return kitchen.handOver(onChange);
}
