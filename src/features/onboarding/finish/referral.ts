/*
 * Turns a friend's code into the state its page shows, either by submitting a new code or by
 * reading the one the account has used. A new code is submitted only after it has been found
 * valid. Refusals and thrown errors both become an errorCode, so applying a code doesn't reject,
 * whereas reading one passes its errors on.
 */
import {
  getUserReferralDataForOnboarding,
  mapErrorMessageToCode,
  type ReferralErrorCode,
  submitReferralCode,
  validateReferralCode,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

/** What the page for a friend's code shows. */
export interface Referral {
  isAccepted: boolean;
  isLoading: boolean;
  errorCode?: ReferralErrorCode;
  referrerName?: string;
  code?: string;
}

export const NO_REFERRAL: Referral = { isAccepted: false, isLoading: false };

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

const refused = (errorCode: ReferralErrorCode): Referral => ({ ...NO_REFERRAL, errorCode });

export async function applyReferralCode(code: string): Promise<Referral> {
  try {
    const { valid, message, referrer_name } = await validateReferralCode(code);
    if (!valid) return refused(mapErrorMessageToCode(message ?? ''));
    const submission = await submitReferralCode(code);
    // A valid code can still be refused here; without a reason it counts as 'UNKNOWN'.
    if (!submission.success) return refused(submission.errorCode ?? 'UNKNOWN');
    return { isAccepted: true, isLoading: false, referrerName: referrer_name, code };
  } catch (error) {
    logger.error('Error during referral code submission', { error });
    return refused('UNKNOWN');
  }
}

/** A code that the account has used before. */
export async function readReferral(userId: string): Promise<Referral> {
  const known = await getUserReferralDataForOnboarding(userId);
  // The referrer's uid alone decides. A missing name or code leaves the referral accepted, with
  // null turned into undefined for the optional fields.
  if (!known?.referred_by_uid) return NO_REFERRAL;
  return {
    isAccepted: true,
    isLoading: false,
    referrerName: known.referred_by_username ?? undefined,
    code: known.referred_by_code ?? undefined,
  };
}
