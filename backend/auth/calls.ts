/*
 * Turns the JSON bodies the SDK posts into account changes and answers. Each call checks its own
 * fields and throws an `AuthError` whose code the SDK translates for the app. Sign-ins and
 * password changes end in `sessions.start`, which supplies the tokens spread into the answer,
 * while calls made for a signed-in user begin with `sessions.current`. A password reset spans two
 * calls: `sendOobCode` mails a code and `resetPassword` redeems it.
 */
import { ownUrl } from '../server/thisMachine';
import type { BackendSettings, Caller, Mailbox } from '../types';
import { type Account, type AccountStore, AuthError, providersOf } from './accounts';
import { identityOf } from './identity';
import type { ResetCodes } from './resetCodes';
import { isImpersonated, type Sessions } from './sessions';

/**
 * Values come straight from the request and may be of any type, so text is read through `textOf`
 * or `optionalText`.
 */
export type Body = Record<string, unknown>;
type Call = (body: Body) => object;

export type AuthOptions = {
  accounts: AccountStore;
  sessions: Sessions;
  resetCodes: ResetCodes;
  mail: Mailbox;
  remove: (uid: string) => void;
  settings: BackendSettings;
};

/** What the SDK asks under `accounts:NAME`. */
export function createCalls(options: AuthOptions): Map<string, Call> {
  const { accounts, sessions, resetCodes, mail, remove, settings } = options;

  const calls: Record<string, Call> = {
    signUp(body) {
      // The SDK's anonymous sign-in posts here without an address. This code tells it that such
      // accounts are not allowed.
      const email = textOf(body, 'email', 'ADMIN_ONLY_OPERATION');
      const password = textOf(body, 'password', 'MISSING_PASSWORD');
      const account = accounts.signUp({ email, password });
      const kind = 'identitytoolkit#SignupNewUserResponse';
      return {
        kind,
        localId: account.uid,
        email: account.email,
        ...sessions.start(account, 'password'),
      };
    },

    signInWithPassword(body) {
      const account = accounts.findByEmail(textOf(body, 'email', 'INVALID_EMAIL'));
      if (!account) throw new AuthError('EMAIL_NOT_FOUND');
      if (!accounts.hasPassword(account, textOf(body, 'password', 'MISSING_PASSWORD'))) {
        throw new AuthError('INVALID_PASSWORD');
      }
      const { uid, email, displayName } = account;
      return {
        localId: uid,
        email,
        displayName,
        registered: true,
        ...sessions.start(account, 'password'),
      };
    },

    signInWithCustomToken(body) {
      // The token names an account that has to exist already; an unknown uid throws
      // `USER_NOT_FOUND`, so nobody is new here.
      return {
        isNewUser: false,
        ...sessions.signInWithCustomToken(textOf(body, 'token', 'MISSING_CUSTOM_TOKEN')),
      };
    },

    // Looks for the identity first and for the address only if that fails. Say a Google `sub` is
    // unknown but its address belongs to a password account: if Google has verified the address,
    // the identity is linked to that account and `isNewUser` is false; if not, the answer is
    // `needConfirmation` without tokens. With neither match, an account is created and the
    // identity linked to it.
    signInWithIdp(body) {
      const identity = identityOf(textOf(body, 'postBody', 'INVALID_CREDENTIAL_OR_PROVIDER_ID'));
      // `stored` is what gets linked to the account; the verified flag and the raw claims are left
      // out of it.
      const { emailVerified, rawUserInfo, ...stored } = identity;
      const { providerId, rawId, email, displayName, photoUrl } = stored;
      const known = accounts.findByIdentity(providerId, rawId);
      const sameEmail = known || !email ? undefined : accounts.findByEmail(email);
      if (sameEmail && !emailVerified) {
        return { needConfirmation: true, email, verifiedProvider: providersOf(sameEmail) };
      }
      const found = known ?? sameEmail;
      const account = found ?? accounts.signUp({ email, displayName, photoUrl, emailVerified });
      if (!known) accounts.link(account, stored, emailVerified);
      return {
        providerId,
        federatedId: rawId,
        localId: account.uid,
        email,
        emailVerified,
        displayName,
        fullName: displayName,
        photoUrl,
        rawUserInfo,
        isNewUser: !found,
        ...sessions.start(account, providerId),
      };
    },

    lookup(body) {
      const { account } = sessions.current(textOf(body, 'idToken', 'INVALID_ID_TOKEN'));
      return { users: [accountInfo(account)] };
    },

    update(body) {
      const { account, caller } = sessions.current(textOf(body, 'idToken', 'INVALID_ID_TOKEN'));
      refuseImpersonated(caller);
      // An empty text counts as not sent, so a name or photo is cleared only by listing it in
      // `deleteAttribute`. A body with just `displayName` keeps the photo as it is, and a removal
      // wins over a new value.
      const removed = Array.isArray(body.deleteAttribute) ? body.deleteAttribute : [];
      const next = accounts.change(account.uid, {
        displayName: removed.includes('DISPLAY_NAME')
          ? undefined
          : (optionalText(body.displayName) ?? account.displayName),
        photoUrl: removed.includes('PHOTO_URL')
          ? undefined
          : (optionalText(body.photoUrl) ?? account.photoUrl),
      });
      const password = optionalText(body.password);
      if (password === undefined) return accountInfo(next);
      // Setting a password ends earlier sessions, the caller's included, so the answer has to
      // carry the tokens of a new one.
      return {
        ...accountInfo(next),
        ...sessions.start(accounts.setPassword(next.uid, password), 'password'),
      };
    },

    delete(body) {
      const { account, caller } = sessions.current(textOf(body, 'idToken', 'INVALID_ID_TOKEN'));
      refuseImpersonated(caller);
      remove(account.uid);
      return {};
    },

    createAuthUri(body) {
      const account = accounts.findByEmail(textOf(body, 'identifier', 'INVALID_IDENTIFIER'));
      const providers = account ? providersOf(account) : [];
      return { registered: Boolean(account), allProviders: providers, signinMethods: providers };
    },

    sendOobCode(body) {
      if (body.requestType !== 'PASSWORD_RESET') throw new AuthError('OPERATION_NOT_ALLOWED');
      const account = accounts.findByEmail(textOf(body, 'email', 'MISSING_EMAIL'));
      if (!account?.email) throw new AuthError('EMAIL_NOT_FOUND');
      // Creating a code deletes the earlier ones of this account, so only the link in the newest
      // mail works.
      const code = resetCodes.create(account.uid);
      // Not where it was asked: with the code in it, the link must not lead to another machine.
      const page = new URL('/emulator/action', ownUrl(settings, settings.ports.auth));
      page.search = new URLSearchParams({ mode: 'resetPassword', oobCode: code }).toString();
      mail.send({
        to: account.email,
        subject: 'Reset your password',
        text: `Choose a new password here:\n\n${page}\n\nThe link works for an hour. If you did not ask for it, ignore this mail.`,
        code,
      });
      return { email: account.email };
    },

    // The action page calls this twice with the same code. Without `newPassword` it only checks
    // the code and tells whose it is; with one it changes the password and uses the code up.
    resetPassword(body) {
      const code = textOf(body, 'oobCode', 'INVALID_OOB_CODE');
      const account = accounts.find(resetCodes.owner(code));
      if (!account) throw new AuthError('USER_NOT_FOUND');
      const password = optionalText(body.newPassword);
      if (password !== undefined) {
        // Whoever holds the code can read the mailbox, which proves the address. This comes before
        // `setPassword` because confirming can discard what was set up while the address was
        // unproven.
        accounts.confirmEmail(account.uid);
        accounts.setPassword(account.uid, password);
        // Last on purpose: if `setPassword` throws, the link still works for another try.
        resetCodes.use(code);
      }
      return { email: account.email, requestType: 'PASSWORD_RESET' };
    },
  };
  // Names come from the URL. A Map finds only the entries put into it, while a plain object would
  // also answer to inherited names such as `constructor`.
  return new Map(Object.entries(calls));
}

function refuseImpersonated(caller: Caller) {
  if (isImpersonated(caller)) throw new AuthError('OPERATION_NOT_ALLOWED');
}

const optionalText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/**
 * Absent, empty and non-text values all throw `missingCode`, which the caller picks so that the
 * SDK reports the right field.
 */
export function textOf(body: Body, name: string, missingCode: string): string {
  const value = optionalText(body[name]);
  if (value === undefined) throw new AuthError(missingCode);
  return value;
}

function accountInfo(account: Account) {
  const { uid, email, emailVerified, displayName, photoUrl, disabled } = account;
  // Listed as a provider only when the account has a password, with the address serving as its
  // identifier.
  const password = {
    providerId: 'password',
    rawId: email,
    federatedId: email,
    email,
    displayName,
    photoUrl,
  };
  // Times are sent as text. The first two stay in milliseconds, but `validSince` is in whole
  // seconds, rounded down: 1700000000999 becomes '1700000000'.
  return {
    localId: uid,
    email,
    emailVerified,
    displayName,
    photoUrl,
    disabled,
    createdAt: String(account.createdAt),
    lastLoginAt: String(account.lastLoginAt),
    validSince: String(Math.floor(account.validSince / 1000)),
    providerUserInfo: [
      ...account.identities.map((identity) => ({ ...identity, federatedId: identity.rawId })),
      ...(account.passwordHash ? [password] : []),
    ],
  };
}
