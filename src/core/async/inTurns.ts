import { isConnectionFailure } from '../backend/errors';
import { withPatience } from '../backend/withPatience';
import { TimeLimitError, withTimeLimit } from './timeLimit';

/**
 * For many requests at once: so many are under way, the others wait. Over a slow line each has its
 * own time that way, where all together would run out of it. After a lost connection no more are sent.
 */
export function inTurns(places: number) {
  const waiting: (() => void)[] = [];
  let free = places;
  let answers = 0;
  let lost: unknown;

  /** As long as others are answered, the line is only slow. */
  async function whileAnswersCome<Result>(work: Promise<Result>): Promise<Result> {
    const before = answers;
    try {
      return await withTimeLimit(work);
    } catch (error) {
      if (!(error instanceof TimeLimitError)) throw error;
      return answers > before ? whileAnswersCome(work) : withPatience(work);
    }
  }

  return async <Result>(ask: () => Promise<Result>): Promise<Result> => {
    if (free > 0) free--;
    else await new Promise<void>((resolve) => waiting.push(resolve));
    try {
      if (lost) throw lost;
      const answer = await whileAnswersCome(ask());
      answers++;
      return answer;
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
