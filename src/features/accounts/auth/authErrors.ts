/** The auth service's code of a failure, such as `auth/wrong-password`. */
export function authErrorCode(error: unknown): string | undefined {
  const code = (error as { code?: unknown } | undefined)?.code;
  return typeof code === 'string' ? code : undefined;
}

const ENDED_SESSION = [
  'auth/user-token-expired',
  'auth/user-disabled',
  'auth/user-not-found',
  'auth/invalid-user-token',
  'auth/invalid-refresh-token',
];

/** The account can't be used any more from this session: only a new sign-in helps. */
export const isSessionOver = (error: unknown): boolean =>
  ENDED_SESSION.includes(authErrorCode(error) ?? '');

export const isRefusal = (error: unknown): boolean => authErrorCode(error) === 'permission-denied';

const NO_GOOGLE_TOKEN = 'Google Sign-In failed - no token';

/** What a Google sign-in fails with when the person closes the account chooser. */
export const googleSignInCancelled = (): Error => new Error(NO_GOOGLE_TOKEN);

export const isGoogleCancellation = (error: unknown): boolean =>
  error instanceof Error && error.message === NO_GOOGLE_TOKEN;

/** Tells an Apple sign-in that the person cancelled from one that failed. */
export function handleAppleAuthError(error: unknown): { isCancellation: boolean } {
  const message = error instanceof Error ? error.message : '';
  return {
    isCancellation: ['AuthorizationError error 1001', 'The operation was canceled'].some((text) =>
      message.includes(text),
    ),
  };
}
