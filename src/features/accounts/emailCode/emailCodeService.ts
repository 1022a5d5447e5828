import { callFunction } from '#/core/backend/services';
import { isValidEmail, normalizeEmail } from './emailAddress';

const APP = { browserType: 'native_app' };

export interface CheckEmailExistsResult {
  exists: boolean;
  providers: string[];
}
export interface CreatePasswordlessAccountResult {
  success: boolean;
  isNewAccount?: boolean;
  /** How the account can sign in; "password" is one of them. */
  providers?: string[];
  errorCode?: string;
  error?: string;
}
export interface VerifyEmailCodeResult {
  success: boolean;
  customToken?: string;
  errorCode?: string;
  error?: string;
}
export interface ResendVerificationCodeResult {
  success: boolean;
  error?: string;
}

/** A failed question counts as no account. */
export async function checkEmailExists(email: string): Promise<CheckEmailExistsResult> {
  const unknown = { exists: false, providers: [] };
  try {
    return (await callFunction<CheckEmailExistsResult>('checkEmailExists', { email })) ?? unknown;
  } catch {
    return unknown;
  }
}

/** Whether the address's domain receives mail. */
export async function validateEmailAddress(email: string): Promise<boolean> {
  const reply = await callFunction<{ isValid?: boolean }>('validateEmailAddress', { email });
  if (!reply) throw new Error('validateEmailAddress: no response from function');
  return reply.isValid ?? true;
}

/** Mails a code; makes the account when there is none, whatever the person wanted to do. */
export async function createPasswordlessAccount({
  email: typed,
  context,
}: {
  email: string;
  context: { action: 'signup' | 'login' };
}): Promise<CreatePasswordlessAccountResult> {
  const email = normalizeEmail(typed);
  if (!isValidEmail(email)) {
    const error = 'Please enter a valid email address';
    return { success: false, error, errorCode: 'invalid_email' };
  }
  const reply = await callFunction<CreatePasswordlessAccountResult>('createPasswordlessAccount', {
    email,
    context,
    sourceUrl: 'tavo://app',
    ...APP,
  });
  return reply ?? { success: false, error: 'Failed to create account', errorCode: 'unknown' };
}

export async function verifyEmailCode({
  email,
  code,
}: {
  email: string;
  code: string;
}): Promise<VerifyEmailCodeResult> {
  const request = { email: normalizeEmail(email), code };
  const reply = await callFunction<VerifyEmailCodeResult>('verifyEmailCode', request);
  return reply ?? { success: false, error: 'Verification failed', errorCode: 'unknown' };
}

export async function resendVerificationCode(email: string): Promise<ResendVerificationCodeResult> {
  const request = { email: normalizeEmail(email), ...APP };
  const reply = await callFunction<ResendVerificationCodeResult>('resendVerificationCode', request);
  return reply ?? { success: false, error: 'Failed to resend code' };
}
