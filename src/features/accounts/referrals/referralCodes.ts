import { getDocument } from '#/core/backend/documents';
import { httpApi } from '#/core/http/httpApi';
import { createLogger } from '#/platform/logger';

// No screen calls getReferralStats and getReferredUsers yet.

/** Kept by the back end; everyone has a code of their own. */
interface ReferralStats {
  referral_code?: string;
  referrals_completed?: number;
  referred_by_uid?: string;
  referred_by_code?: string;
  referred_by_username?: string;
}

export const ReferralErrorCode = {
  INVALID_FORMAT: 'INVALID_FORMAT',
  CODE_NOT_FOUND: 'CODE_NOT_FOUND',
  INVALID_CODE: 'INVALID_CODE',
  ALREADY_USED: 'ALREADY_USED',
  SELF_REFERRAL: 'SELF_REFERRAL',
  UNKNOWN: 'UNKNOWN',
} as const;
export type ReferralErrorCode = keyof typeof ReferralErrorCode;

export interface ReferralCodeValidation {
  valid: boolean;
  message?: string;
  referrer_name?: string;
  referrer_photo?: string;
}

export type ReferralCodeSubmission =
  | { success: true; message: string }
  | { success: false; error: string; errorCode: ReferralErrorCode };

export interface ReferrerInfo {
  referred_by_uid: string | null;
  referred_by_code: string | null;
  referred_by_username: string | null;
}

const logger = createLogger({ api: 'referral.api' });

/** What the back end's refusals say, the first that fits. */
const ERROR_TEXTS: readonly (readonly [text: string, code: ReferralErrorCode])[] = [
  ['invalid code format', 'INVALID_FORMAT'],
  ['invalid format', 'INVALID_FORMAT'],
  ['code not found', 'CODE_NOT_FOUND'],
  ['invalid referral code', 'INVALID_CODE'],
  ['already used', 'ALREADY_USED'],
  ['own referral', 'SELF_REFERRAL'],
  ['your own', 'SELF_REFERRAL'],
];

export function mapErrorMessageToCode(message: string): ReferralErrorCode {
  const text = message.toLowerCase();
  return ERROR_TEXTS.find(([part]) => text.includes(part))?.[1] ?? 'UNKNOWN';
}

const messageOf = (error: unknown) =>
  (error instanceof Error && error.message) || 'Unknown error occurred';

const textOr = (value: unknown, otherwise: string) =>
  typeof value === 'string' && value ? value : otherwise;

export async function validateReferralCode(code: string): Promise<ReferralCodeValidation> {
  try {
    const result = await httpApi.post('/validate_referral_code', { referral_code: code });
    if (!result.ok) {
      return { valid: false, message: textOr(result.error, 'Failed to validate referral code') };
    }
    const { valid, message, referrer_name, referrer_photo } =
      result as unknown as Partial<ReferralCodeValidation>;
    return { valid: valid ?? false, message, referrer_name, referrer_photo };
  } catch (error) {
    logger.error('Could not check a code', { error, function: 'validateReferralCode' });
    return { valid: false, message: messageOf(error) };
  }
}

export async function submitReferralCode(code: string): Promise<ReferralCodeSubmission> {
  try {
    const result = await httpApi.post('/submit_referral_code', { referral_code: code });
    if (!result.ok) return refused(textOr(result.error, 'Failed to submit referral code'));
    if (result.success === false) return refused(textOr(result.message, 'Unknown error occurred'));
    return { success: true, message: textOr(result.message, 'Referral code applied successfully') };
  } catch (error) {
    logger.error('Could not apply a code', { error, function: 'submitReferralCode' });
    return refused(messageOf(error));
  }
}

const refused = (error: string): ReferralCodeSubmission => ({
  success: false,
  error,
  errorCode: mapErrorMessageToCode(error),
});

/** Whose code this person has used; null when that isn't known. */
export async function getUserReferralDataForOnboarding(uid: string): Promise<ReferrerInfo | null> {
  const stats = await readStats(uid, 'getReferralDataForOnboarding');
  return (
    stats && {
      referred_by_uid: stats.referred_by_uid || null,
      referred_by_code: stats.referred_by_code || null,
      referred_by_username: stats.referred_by_username || null,
    }
  );
}

export async function getUserReferralStatsFromFirestore(uid: string) {
  const stats = await readStats(uid, 'getReferralStatsFromFirestore');
  return (
    stats && {
      referral_code: stats.referral_code || '',
      referrals_completed: stats.referrals_completed || 0,
      referred_by_uid: stats.referred_by_uid || null,
    }
  );
}

async function readStats(uid: string, name: string) {
  try {
    return await getDocument<ReferralStats>(`users/${uid}/referrals`, 'stats');
  } catch (error) {
    logger.error('Could not read referral statistics', { error, function: name });
    return null;
  }
}

export const getReferralStats = () => readData('/get_referral_stats', 'referral stats');
export const getReferredUsers = () => readData('/get_referred_users', 'referred users');

async function readData(path: string, subject: string): Promise<unknown> {
  try {
    const { ok, success, data, error } = await httpApi.get(path);
    if (ok && success === true) return data ?? null;
    const reason = ok ? 'Backend returned success=false' : error;
    logger.error(`Failed to get ${subject}`, { error: reason });
  } catch (error) {
    logger.error(`Failed to get ${subject}`, { error });
  }
  return null;
}
