import type { TextKey } from '#/i18n';

// No screen calls getCreateAccountErrorMessage yet.

// The back end's refusals in words. Those written out here are English in every app language.

type Refusal = { errorCode?: string; error?: string };

const CREATE_ACCOUNT: Record<string, string> = {
  rate_limited: 'Too many attempts. Please wait a few minutes and try again.',
  invalid_email: 'Please enter a valid email address.',
  account_disabled: 'This account has been disabled. Please contact support.',
};

const VERIFY_CODE: Record<string, string> = {
  invalid_code: 'You entered an incorrect code. Please try again.',
  expired_code: 'This verificaton code has expired. Please request a new one.',
  too_many_attempts: 'Too many failed attempts. Please request a new code.',
  user_not_found: 'No account found. Please create an account first.',
};

const choose = (
  texts: Record<string, string>,
  { errorCode = '', error }: Refusal,
  otherwise: string,
) => (Object.hasOwn(texts, errorCode) && texts[errorCode]) || error || otherwise;

export const getCreateAccountErrorMessage = (refusal: Refusal): string =>
  choose(CREATE_ACCOUNT, refusal, 'Something went wrong. Please try again.');

export const getCreateAccountErrorTranslationKey = (errorCode?: string): TextKey =>
  `PasswordlessAuth.EmailInput.${errorCode === 'invalid_email' ? 'errorInvalidEmail' : 'errorGeneric'}`;

export const getVerifyCodeErrorMessage = (refusal: Refusal): string =>
  choose(VERIFY_CODE, refusal, 'Verification failed. Please try again.');

export function getResendCodeErrorMessage(error = ''): string {
  const text = error.toLowerCase();
  if (text.includes('too many') || text.includes('rate limit')) {
    return 'Too many resend attempts. Please wait a few minutes and try again.';
  }
  if (text.includes('no account')) return 'No account found with this email.';
  return error || 'Failed to resend code. Please try again.';
}
