import { withTimeLimit } from '#/core/async/timeLimit';
import { askAgain } from './askAgain';
import { type HttpApiResult, httpApi } from './httpApi';
import { granted } from './requestFailure';

/**
 * Asks the back end; rejects with a `RequestFailure` when it says no or can't be reached. It always
 * ends: the token that a request needs can hang too.
 */
export const post = async (
  path: string,
  body: object,
  timeoutMs?: number,
): Promise<HttpApiResult> =>
  granted(await withTimeLimit(httpApi.post(path, body, {}, timeoutMs), timeoutMs));

/** The same for a change that may come twice: it isn't told as a failure while it may be stored. */
export const postChange = async (
  path: string,
  body: object,
  otherwise?: string,
): Promise<HttpApiResult> =>
  granted(
    await askAgain((timeoutMs) =>
      withTimeLimit(httpApi.post(path, body, {}, timeoutMs), timeoutMs),
    ),
    otherwise,
  );
