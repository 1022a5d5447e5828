/*
 * Decides in steps whether an address may be used, the cheap ones first: its form, then the
 * configuration's exceptions, and only then the back end. Whoever calls validateEmail gets the
 * verdict as its result, while isValidating is up only during the back end's part.
 */
import { useState } from 'react';
import type { EmailValidationConfig } from '#/core/store/remoteConfigSlice';
import { isValidEmail, isWhitelistedTestEmail, normalizeEmail } from './emailAddress';
import { checkEmailExists, validateEmailAddress } from './emailCodeService';

type EmailValidationResult = { isValid: true } | { isValid: false; error: string };

/** Looks at an address before a code is asked for, as far as the configuration wants it. */
export function useEmailValidation({
  shouldValidateDomain,
  whitelistedDomains,
  whitelistedPrefixes,
}: EmailValidationConfig) {
  const [isValidating, setIsValidating] = useState(false);

  async function validateEmail(typed: string): Promise<EmailValidationResult> {
    const email = normalizeEmail(typed);
    if (!isValidEmail(email)) {
      return { isValid: false, error: 'Please enter a valid email address.' };
    }
    const isKnownGood =
      !shouldValidateDomain ||
      isWhitelistedTestEmail(email, whitelistedDomains, whitelistedPrefixes);
    if (isKnownGood) return { isValid: true };

    setIsValidating(true);
    // No try is needed around this: mayReceiveMail turns a failure into true, so the flag comes
    // down again either way.
    const receivesMail = await mayReceiveMail(email);
    setIsValidating(false);
    return receivesMail
      ? { isValid: true }
      : { isValid: false, error: 'Unable to verify email domain. Please try again.' };
  }
  return { isValidating, validateEmail };
}

/** A check that fails itself keeps nobody out. */
async function mayReceiveMail(email: string) {
  try {
    // An address with an account is let in without the second request.
    return (await checkEmailExists(email)).exists || (await validateEmailAddress(email));
  } catch {
    return true;
  }
}
