import { SHORT_TIMEOUT_MS, TimeLimitError, withTimeLimit } from '#/core/async/timeLimit';
import { reachServer } from './reachServer';

/**
 * A time limit for a change. While the server can be reached, the change is under way and gets more
 * time: over a slow line it would else be told as a failure, and happen all the same.
 */
export async function withPatience<Result>(work: Promise<Result>, ms?: number): Promise<Result> {
  let hasFailed = false;
  work.catch(() => {
    hasFailed = true;
  });
  try {
    return await withTimeLimit(work, ms);
  } catch (error) {
    if (hasFailed || !(error instanceof TimeLimitError)) throw error;
    await reachServer().catch(() => {
      throw error;
    });
    return withTimeLimit(work, SHORT_TIMEOUT_MS);
  }
}
