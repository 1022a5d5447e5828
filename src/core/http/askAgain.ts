import type { HttpApiResult } from './httpApi';
import { isUnanswered } from './requestFailure';

const PATIENCE_MS = 15_000;

/**
 * For a change that may come twice. Over a slow line it is often stored by the time that its answer
 * is given up, so it is asked for once more, with more time, before anybody is told that it failed.
 */
export async function askAgain(
  ask: (timeoutMs?: number) => Promise<HttpApiResult>,
): Promise<HttpApiResult> {
  const answer = await ask();
  return isUnanswered(answer) ? ask(PATIENCE_MS) : answer;
}
