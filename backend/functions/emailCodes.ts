import { createHash, randomInt } from 'node:crypto';
import { resolve4, resolveMx } from 'node:dns/promises';
import { isEmail, normalizeEmail } from '../auth/accounts';
import { hashSecret, matchesSecret } from '../auth/secrets';
import type { CallableFunctions, Services } from '../types';

const MINUTE_MS = 60_000;
const CODE_LIFETIME_MS = 10 * MINUTE_MS;
const MAX_TRIES = 5;
/** Codes for one address within the window. */
const MAX_CODES = 5;
const WINDOW_MS = 15 * MINUTE_MS;

/** What is kept of a code that was mailed. */
type PendingCode = {
  hash: string;
  expires: number;
  tries: number;
  sent: number[];
  /** No code of this account has been used yet. */
  isNew: boolean;
};

const refuse = (errorCode: string, error: string) => ({ success: false, errorCode, error });

/** Sign-up and sign-in with a six-digit code that comes by mail. */
export const emailCodes: CallableFunctions = {
  createPasswordlessAccount({ email: typed }, { services }) {
    const email = readEmail(typed);
    if (!isEmail(email)) return refuse('invalid_email', 'Please enter a valid email address');
    const known = services.accounts.byEmail(email);
    if (known?.disabled) return refuse('account_disabled', 'This account has been disabled.');
    if (!mailCode(email, services)) return refuse('rate_limited', 'Too many codes were sent.');
    if (!known) services.store.update(pathOf(email), { isNew: true });
    const { providers } = known ?? services.accounts.create({ email });
    // Who goes back and asks again is still signing up.
    const isNewAccount = pendingCode(email, services)?.isNew === true && providers.length === 0;
    return { success: true, isNewAccount, providers };
  },

  verifyEmailCode({ email: typed, code }, { services }) {
    const email = readEmail(typed);
    const account = services.accounts.byEmail(email);
    if (!account) return refuse('user_not_found', 'There is no account with this address.');
    if (account.disabled) return refuse('account_disabled', 'This account has been disabled.');
    const path = pathOf(email);
    const pending = pendingCode(email, services);
    if (!pending?.hash || pending.expires <= services.now().getTime()) {
      return refuse('expired_code', 'The code has expired.');
    }
    if (pending.tries >= MAX_TRIES) return refuse('too_many_attempts', 'Too many wrong codes.');
    if (!matchesSecret(String(code), pending.hash)) {
      services.store.update(path, { tries: pending.tries + 1 });
      return refuse('invalid_code', 'The code is wrong.');
    }
    services.store.update(path, { hash: '', isNew: false });
    services.accounts.confirmEmail(account.uid);
    return { success: true, customToken: services.accounts.customToken(account.uid) };
  },

  resendVerificationCode({ email: typed }, { services }) {
    const email = readEmail(typed);
    const account = services.accounts.byEmail(email);
    if (!account) return refuse('user_not_found', 'No account found with this email.');
    if (account.disabled) return refuse('account_disabled', 'This account has been disabled.');
    if (!mailCode(email, services)) return refuse('rate_limited', 'Too many codes were sent.');
    return { success: true };
  },

  checkEmailExists({ email }, { services }) {
    const account = services.accounts.byEmail(readEmail(email));
    return { exists: Boolean(account), providers: account?.providers ?? [] };
  },

  async validateEmailAddress({ email: typed }) {
    const email = readEmail(typed);
    return {
      isValid: isEmail(email) && (await mayReceiveMail(email.slice(email.indexOf('@') + 1))),
    };
  },
};

const readEmail = (typed: unknown) => (typeof typed === 'string' ? normalizeEmail(typed) : '');

/** The address is not part of the path, since it may hold any character. */
const pathOf = (email: string) => `email_codes/${createHash('sha256').update(email).digest('hex')}`;

const pendingCode = (email: string, { store }: Services) =>
  store.get(pathOf(email))?.fields as PendingCode | undefined;

/** Mails a new code, which replaces the last one; false when too many were sent lately. */
function mailCode(email: string, services: Services): boolean {
  const { store, mail, now } = services;
  const time = now().getTime();
  const earlier = pendingCode(email, services);
  const sent = (earlier?.sent ?? []).filter((at) => at > time - WINDOW_MS);
  if (sent.length >= MAX_CODES) return false;
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  store.set(pathOf(email), {
    hash: hashSecret(code),
    expires: time + CODE_LIFETIME_MS,
    tries: 0,
    sent: [...sent, time],
    isNew: earlier?.isNew ?? false,
  });
  mail.send({
    to: email,
    subject: `${code} is your sign-in code`,
    text: `Your code is ${code}.\n\nIt works for ten minutes. If you did not ask for it, ignore this mail.`,
    code,
  });
  return true;
}

/** Only a clear "no such domain" counts against an address; without a connection it passes. */
async function mayReceiveMail(domain: string): Promise<boolean> {
  const answers = await Promise.allSettled([resolveMx(domain), resolve4(domain)]);
  return answers.some(
    (answer) =>
      answer.status === 'fulfilled' || !['ENOTFOUND', 'ENODATA'].includes(answer.reason?.code),
  );
}
