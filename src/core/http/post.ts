import { withTimeLimit } from '#/core/async/timeLimit';
import { askAgain } from './askAgain';
import { type HttpApiResult, httpApi } from './httpApi';
import { granted } from './requestFailure';

/** Always ends: the token that a request needs can hang too. */
const ask = (path: string, body: object, timeoutMs?: number): Promise<HttpApiResult> =>
  withTimeLimit(httpApi.post(path, body, {}, timeoutMs), timeoutMs);

/** Asks the back end; rejects with a `RequestFailure` when it says no or can't be reached. */
export const post = async (path: string, body: object, timeoutMs?: number) =>
  granted(await ask(path, body, timeoutMs));

/** The same for a change that may come twice: it isn't told as a failure while it may be stored. */
export const postChange = async (path: string, body: object, otherwise?: string) =>
  granted(await askAgain((timeoutMs) => ask(path, body, timeoutMs)), otherwise);
