import { withTimeLimit } from '#/core/async/timeLimit';
import { callFunction } from '#/core/backend/services';
import type { CheckEmailExistsResult } from '../emailCode/emailCodeService';
import { clearLastSignedIn, getLastSignedIn, type LastSignedInRecord } from './lastSignedIn';

const PATIENCE_MS = 2000;

/** Who was signed in on this device last, unless the account has been deleted since, from another one. */
export async function getAccountToGreet(): Promise<LastSignedInRecord | undefined> {
  const stored = await getLastSignedIn();
  if (!stored) return undefined;
  const { email } = stored;
  const answer = await withTimeLimit(
    callFunction<CheckEmailExistsResult>('checkEmailExists', { email }),
    PATIENCE_MS,
  ).catch(() => null);
  if (answer?.exists !== false) return stored;
  await clearLastSignedIn();
  return undefined;
}
