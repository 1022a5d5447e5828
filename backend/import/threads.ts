import { once } from 'node:events';
import { Worker } from 'node:worker_threads';

/** How long somebody waits for one piece of work, and what makes them give up before. */
export type Patience = { limitMs: number; signal?: AbortSignal };

export class GivenUp extends Error {
  constructor() {
    super('This takes too long.');
  }
}

const MOST_READY = 3;
/** More would only slow each other down, and take the machine's memory. */
const MOST_AT_WORK = 8;

/**
 * Threads for work that takes long, and never ends on some damaged files. Each piece has a thread for
 * itself, and its time begins when one is free. What fails or is given up ends together with its
 * thread; a few that are done stay ready for the next piece.
 */
export function createThreads<Thread>(
  start: () => Promise<Thread>,
  end: (thread: Thread) => Promise<unknown>,
) {
  const ready: Promise<Thread>[] = [];
  const places = createPlaces(MOST_AT_WORK);
  const drop = (thread: Promise<Thread>) => thread.then(end).catch(() => {});

  return {
    async use<Result>(
      work: (thread: Thread) => Promise<Result>,
      patience: Patience,
    ): Promise<Result> {
      await places.take(patience.signal);
      const thread = ready.pop() ?? start();
      let isGivenUp = false;
      // Work that begins while its thread ends is never answered.
      const begin = (started: Thread) => {
        if (isGivenUp || patience.signal?.aborted) throw new GivenUp();
        return work(started);
      };
      try {
        const result = await within(patience, thread.then(begin));
        if (ready.length < MOST_READY) ready.push(thread);
        else void drop(thread);
        return result;
      } catch (error) {
        isGivenUp = true;
        void drop(thread);
        throw error;
      } finally {
        places.leave();
      }
    },

    close: () => Promise.all(ready.splice(0).map(drop)),
  };
}

/** Who finds none free waits, and the first in the queue gets the next. */
function createPlaces(count: number) {
  let free = count;
  const queue = new Set<() => void>();
  return {
    async take(signal: AbortSignal | undefined): Promise<void> {
      if (free > 0) {
        free--;
        return;
      }
      await new Promise<void>((resolve, reject) => {
        const giveUp = () => {
          if (queue.delete(enter)) reject(new GivenUp());
        };
        const enter = () => {
          signal?.removeEventListener('abort', giveUp);
          resolve();
        };
        queue.add(enter);
        signal?.addEventListener('abort', giveUp);
        if (signal?.aborted) giveUp();
      });
    },
    leave(): void {
      const [next] = queue;
      if (!next) free++;
      else {
        queue.delete(next);
        next();
      }
    },
  };
}

function within<Result>({ limitMs, signal }: Patience, work: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new GivenUp());
    const timer = setTimeout(giveUp, limitMs);
    signal?.addEventListener('abort', giveUp);
    if (signal?.aborted) giveUp();
    const settled = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', giveUp);
    };
    work.finally(settled).then(resolve, reject);
  });
}

/** Threads that run a file of ours, which answers each message with one. */
export function createWorkers<Question, Answer>(file: string) {
  const { use, close } = createThreads(
    // Whoever asked is told of a failure; without a handler, a later one would end the process.
    async () => new Worker(file).on('error', () => {}),
    (worker) => worker.terminate(),
  );
  const ask = async (worker: Worker, question: Question) => {
    worker.postMessage(question);
    const [answer] = await once(worker, 'message');
    return answer as Answer;
  };
  return {
    ask: (question: Question, patience: Patience) =>
      use((worker) => ask(worker, question), patience),
    close,
  };
}
