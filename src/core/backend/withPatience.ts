import { TimeLimitError, withTimeLimit } from '#/core/async/timeLimit';
import { confirmedWrites } from './atomicWrites';
import { reachServer } from './reachServer';

const REACHED_MS = 45_000;

/**
 * A time limit for a change. While the server can be reached, the change is under way and gets more
 * time: over a slow line it would else be told as a failure, and happen all the same.
 */
export async function withPatience<Result>(work: Promise<Result>, ms?: number): Promise<Result> {
  let isOver = false;
  const end = Promise.allSettled([work]).then(() => {
    isOver = true;
  });
  try {
    return await withTimeLimit(work, ms);
  } catch (error) {
    if (isOver || !(error instanceof TimeLimitError)) throw error;
    const isReached = await Promise.race([
      end.then(() => true),
      reachServer().then(
        () => true,
        () => false,
      ),
    ]);
    if (!isReached) throw error;
    return whileItGetsOn(work);
  }
}

/** Work of several steps may take long over a slow line. */
async function whileItGetsOn<Result>(work: Promise<Result>): Promise<Result> {
  const before = confirmedWrites();
  try {
    return await withTimeLimit(work, REACHED_MS);
  } catch (error) {
    if (!(error instanceof TimeLimitError) || confirmedWrites() === before) throw error;
    return whileItGetsOn(work);
  }
}
