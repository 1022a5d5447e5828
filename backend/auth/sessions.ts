import { randomUUID } from 'node:crypto';
import type { Caller } from '../types';
import { type Account, AuthError } from './accounts';
import { ExpiredToken, type Payload, type TokenSigner } from './tokens';

const SECOND_MS = 1000;
const HOUR = 3600;
const REFRESH_LIFETIME = 10 * 365 * 24 * HOUR;

/** What every ID token says by itself; all other claims are the account's or the session's own. */
const STANDARD_CLAIMS = new Set(
  'jti iss aud sub iat exp auth_time user_id firebase email email_verified name picture'.split(' '),
);

export type Sessions = ReturnType<typeof createSessions>;

export function createSessions(
  signer: TokenSigner,
  accounts: {
    find: (uid: string) => Account | undefined;
    change: (uid: string, changes: Partial<Account>) => Account;
  },
  projectId: string,
  now: () => Date,
  /** Whether the session with these claims of its own is over. */
  hasEnded: (claims: Claims) => boolean,
) {
  function tokens(
    account: Account,
    session: { provider: string; started: number; claims: Claims },
  ) {
    if (hasEnded(session.claims)) throw new AuthError('TOKEN_EXPIRED');
    const idToken = signer.sign('id', HOUR, {
      ...account.claims,
      ...session.claims,
      // The SDK keeps its old refresh token when the ID token looks the same as before.
      jti: randomUUID(),
      iss: `https://securetoken.google.com/${projectId}`,
      aud: projectId,
      sub: account.uid,
      user_id: account.uid,
      auth_time: session.started / SECOND_MS,
      email: account.email,
      email_verified: account.email ? account.emailVerified : undefined,
      name: account.displayName,
      picture: account.photoUrl,
      firebase: { identities: {}, sign_in_provider: session.provider },
    });
    const refreshToken = signer.sign('refresh', REFRESH_LIFETIME, { sub: account.uid, ...session });
    return { idToken, refreshToken, expiresIn: String(HOUR) };
  }

  /** The account of a valid token; the codes are those from which the SDK learns what went wrong. */
  function owner({ sub }: Payload): Account {
    const account = accounts.find(String(sub));
    if (!account) throw new AuthError('USER_NOT_FOUND');
    if (account.disabled) throw new AuthError('USER_DISABLED');
    return account;
  }

  function read(purpose: 'id' | 'refresh' | 'custom', token: string, invalidCode: string): Payload {
    try {
      return signer.read(purpose, token);
    } catch (error) {
      throw new AuthError(error instanceof ExpiredToken ? 'TOKEN_EXPIRED' : invalidCode);
    }
  }

  /** The account and session claims behind an ID token, as long as its session lasts. */
  function current(idToken: string): { account: Account; caller: Caller } {
    const payload = read('id', idToken, 'INVALID_ID_TOKEN');
    const account = owner(payload);
    const caller = callerOf(payload);
    // To the millisecond: somebody may sign in just before their session is ended.
    const isOver = Math.round(Number(payload.auth_time) * SECOND_MS) < account.validSince;
    if (isOver || hasEnded(caller.claims)) throw new AuthError('TOKEN_EXPIRED');
    return { account, caller };
  }

  return {
    start(account: Account, provider: string, claims: Claims = {}) {
      if (account.disabled) throw new AuthError('USER_DISABLED');
      const time = now().getTime();
      const current = accounts.change(account.uid, { lastLoginAt: time });
      return tokens(current, { provider, started: time, claims });
    },

    refresh(refreshToken: string) {
      const payload = read('refresh', refreshToken, 'INVALID_REFRESH_TOKEN');
      const account = owner(payload);
      const { provider, started, claims } = payload as Payload & Parameters<typeof tokens>[1];
      if (started < account.validSince) throw new AuthError('TOKEN_EXPIRED');
      return { uid: account.uid, ...tokens(account, { provider, started, claims }) };
    },

    current,
    verify: (idToken: string): Caller => current(idToken).caller,

    customToken: (uid: string, claims: Claims = {}) =>
      signer.sign('custom', HOUR, { sub: uid, claims }),

    signInWithCustomToken(token: string) {
      const payload = read('custom', token, 'INVALID_CUSTOM_TOKEN');
      return this.start(owner(payload), 'custom', payload.claims as Claims);
    },
  };
}

type Claims = Record<string, unknown>;

function callerOf(payload: Payload): Caller {
  const claims = Object.entries(payload).filter(([name]) => !STANDARD_CLAIMS.has(name));
  return {
    uid: String(payload.sub),
    email: typeof payload.email === 'string' ? payload.email : undefined,
    claims: Object.fromEntries(claims),
  };
}

/** A super administrator who acts as another user may look at everything and change nothing. */
export const isImpersonated = (caller: Caller | undefined) =>
  caller?.claims.is_impersonation === true;
