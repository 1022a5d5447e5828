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

/**
 * Threads for work that takes long, and never ends on some damaged files. Each piece has a thread for
 * itself, so nobody waits for somebody else's. What fails or is given up ends together with its
 * thread; a few that are done stay ready for the next piece.
 */
export function createThreads<Thread>(
  start: () => Promise<Thread>,
  end: (thread: Thread) => Promise<unknown>,
) {
  const ready: Promise<Thread>[] = [];
  const drop = (thread: Promise<Thread>) => thread.then(end).catch(() => {});

  return {
    async use<Result>(
      work: (thread: Thread) => Promise<Result>,
      patience: Patience,
    ): Promise<Result> {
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
      }
    },

    close: () => Promise.all(ready.splice(0).map(drop)),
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
