import { isConnectionFailure } from '../backend/errors';
import { withPatience } from '../backend/withPatience';

/**
 * For many requests at once: so many are under way, the others wait. Over a slow line each has its
 * own time that way, where all together would run out of it. After a lost connection no more are sent.
 */
export function inTurns(places: number) {
  const waiting: (() => void)[] = [];
  let free = places;
  let lost: unknown;

  return async <Result>(ask: () => Promise<Result>): Promise<Result> => {
    if (free > 0) free--;
    else await new Promise<void>((resolve) => waiting.push(resolve));
    try {
      if (lost) throw lost;
      return await withPatience(ask());
    } catch (error) {
      if (isConnectionFailure(error)) lost = error;
      throw error;
    } finally {
      const next = waiting.shift();
      if (next) next();
      else free++;
    }
  };
}
