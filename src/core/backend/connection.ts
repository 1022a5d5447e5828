import { onReconnect } from '#/platform/device/reconnect';

type Handler = () => void;

const handlers = new Set<Handler>();
/** Undefined until the server has answered for the first time. */
let isConnected: boolean | undefined;

/** Whether the server has answered what was asked last. */
export const hasConnection = () => isConnected === true;

/**
 * Runs whenever the server can be reached again, or may be. The live lists tell of the first, but
 * don't notice a short loss; the device tells of the second. Whoever reads from the back end takes
 * this one.
 */
export function onConnected(handler: Handler): () => void {
  const stopListening = onReconnect(handler);
  handlers.add(handler);
  return () => {
    stopListening();
    handlers.delete(handler);
  };
}

/** For one listener: takes whether each of its answers came from memory. */
export function connectionWatch() {
  let hasSpoken = false;
  return (fromMemory: boolean) => {
    // What a new listener finds in memory tells nothing yet.
    if (fromMemory && !hasSpoken) return;
    hasSpoken = true;
    if (isConnected === !fromMemory) return;
    isConnected = !fromMemory;
    if (isConnected) for (const handler of [...handlers]) handler();
  };
}
