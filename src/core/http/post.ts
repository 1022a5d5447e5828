import { withTimeLimit } from '#/core/async/timeLimit';
import { toError } from '#/core/async/toError';
import { type HttpApiResult, httpApi } from '#/core/http/httpApi';

/** Never rejects and always ends: the token that a request needs can fail or hang too. */
export const post = (path: string, body: object, timeoutMs?: number): Promise<HttpApiResult> =>
  withTimeLimit(httpApi.post(path, body, {}, timeoutMs), timeoutMs).catch((error) => ({
    ok: false,
    error: toError(error).message,
  }));
