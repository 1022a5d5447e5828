type Handler = () => void;

const handlers = new Set<Handler>();
let isConnected = false;

/** Whether the server has answered what was asked last. */
export const hasConnection = () => isConnected;

/**
 * Runs each time that the server can be reached again. The live lists tell: a phone says nothing of
 * its connection without more rights.
 */
export function onConnected(handler: Handler): () => void {
  handlers.add(handler);
  return () => void handlers.delete(handler);
}

/** For one listener: takes whether each of its answers came from memory. */
export function connectionWatch() {
  let hasSpoken = false;
  return (fromMemory: boolean) => {
    // What a new listener finds in memory tells nothing yet.
    if (fromMemory && !hasSpoken) return;
    hasSpoken = true;
    if (isConnected !== fromMemory) return;
    isConnected = !fromMemory;
    if (isConnected) for (const handler of [...handlers]) handler();
  };
}
