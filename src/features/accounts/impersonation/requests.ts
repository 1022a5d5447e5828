import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { post } from '#/core/http/post';

export interface ImpersonationStartRequest {
  /** E-mail address, username or id of the user to act as. */
  target: string;
  platform: 'mobile';
  reason?: string;
}

export interface ImpersonationStartResponse {
  success: boolean;
  /** Signs in as the target. */
  token: string;
  /** Signs the administrator back in. */
  adminRestoreToken: string;
  sessionId: string;
  error?: string;
}

export async function requestImpersonationToken(
  request: ImpersonationStartRequest,
): Promise<ImpersonationStartResponse> {
  const result = await post('impersonation/start', request, LONG_TIMEOUT_MS);
  if (result.ok) return result as unknown as ImpersonationStartResponse;
  const error = result.error || 'Failed to request impersonation token';
  return { success: false, token: '', adminRestoreToken: '', sessionId: '', error };
}

export async function stopImpersonation(
  sessionId: string,
): Promise<{ success: boolean; error?: string }> {
  const result = await post('impersonation/stop', { sessionId }, LONG_TIMEOUT_MS);
  if (result.ok) return { success: result.success === true, error: result.error };
  return { success: false, error: result.error || 'Failed to stop impersonation session' };
}
