import { type HttpApiResult, LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { post } from '#/core/http/post';

export interface ImpersonationStartRequest {
  /** E-mail address, username or id of the user to act as. */
  target: string;
  platform: 'mobile';
  reason?: string;
}

export interface ImpersonationStartResponse {
  /** Signs in as the target. */
  token: string;
  /** Signs the administrator back in. */
  adminRestoreToken: string;
  sessionId: string;
}

export const requestImpersonationToken = async (
  request: ImpersonationStartRequest,
): Promise<ImpersonationStartResponse> =>
  (await post('impersonation/start', request, LONG_TIMEOUT_MS)) as HttpApiResult &
    ImpersonationStartResponse;

export async function stopImpersonation(sessionId: string): Promise<void> {
  await post('impersonation/stop', { sessionId }, LONG_TIMEOUT_MS);
}
