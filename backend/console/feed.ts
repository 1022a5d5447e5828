import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';

type Listener = (event: string, data: unknown) => void;

export type Feed = ReturnType<typeof createFeed>;

/** Tells open console pages what happens while it happens. */
export function createFeed() {
  const listeners = new Set<Listener>();
  return {
    publish(event: string, data: unknown) {
      for (const listener of listeners) listener(event, data);
    },
    subscribe(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Keeps a server-sent event stream open until the page goes away. */
export function openStream(context: Context, start: (send: Listener) => () => void) {
  return streamSSE(context, async (stream) => {
    const stop = start(
      (event, data) => void stream.writeSSE({ event, data: JSON.stringify(data) }),
    );
    await new Promise<void>((resolve) => {
      // A first line at once, so that the page knows it is connected.
      void stream.write(': connected\n\n');
      const beat = setInterval(() => void stream.write(':\n\n'), 20_000).unref();
      stream.onAbort(() => {
        clearInterval(beat);
        stop();
        resolve();
      });
    });
  });
}
