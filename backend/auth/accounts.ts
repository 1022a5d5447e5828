import { randomBytes } from 'node:crypto';
import type Database from 'better-sqlite3';
import { guarded } from '../server/guarded';
import { type Accounts, ApiError, type UserRecord } from '../types';
import { hashSecret, matchesSecret } from './secrets';
import type { Sessions } from './sessions';

/** An account at Google or Apple with which a user signs in. */
export type Identity = {
  providerId: string;
  rawId: string;
  email?: string;
  displayName?: string;
  photoUrl?: string;
};

export type Account = {
  uid: string;
  email?: string;
  emailVerified: boolean;
  displayName?: string;
  photoUrl?: string;
  disabled: boolean;
  passwordHash?: string;
  identities: Identity[];
  claims: Record<string, unknown>;
  createdAt: number;
  lastLoginAt: number;
  /** Sessions that began before are over: the password changed since. */
  validSince: number;
  /** Whether the rest of the back end has heard of the account. */
  announced: boolean;
};

type NewAccount = Parameters<Accounts['create']>[0] & Partial<Pick<Account, 'emailVerified'>>;

/** A refusal by its code in the authentication protocol, from which the SDK makes its own codes. */
export class AuthError extends ApiError {
  constructor(code: string) {
    super(400, code);
  }
}

/** The documents of a new account follow the sign-up a moment later, as they do in the hosted service. */
const ANNOUNCE_DELAY_MS = 150;

export type AccountStore = ReturnType<typeof createAccountStore>;

export function createAccountStore(database: Database, now: () => Date) {
  database.exec(
    'CREATE TABLE IF NOT EXISTS accounts (uid TEXT PRIMARY KEY, email TEXT UNIQUE, record TEXT NOT NULL)',
  );
  const byUid = database.prepare<string>('SELECT record FROM accounts WHERE uid = ?').pluck();
  const byEmail = database.prepare<string>('SELECT record FROM accounts WHERE email = ?').pluck();
  const records = database.prepare<string>('SELECT record FROM accounts ORDER BY rowid').pluck();
  const insert = database.prepare('INSERT INTO accounts (uid, email, record) VALUES (?, ?, ?)');
  const update = database.prepare('UPDATE accounts SET email = ?, record = ? WHERE uid = ?');
  const remove = database.prepare('DELETE FROM accounts WHERE uid = ?');

  const createHandlers: ((user: UserRecord) => void)[] = [];
  const deleteHandlers: ((user: UserRecord) => void)[] = [];
  const timers = new Set<NodeJS.Timeout>();

  const parse = (record: string | undefined) =>
    record === undefined ? undefined : (JSON.parse(record) as Account);
  const find = (uid: string) => parse(byUid.get(uid));
  const all = () => records.all().map((record) => JSON.parse(record) as Account);
  const findByEmail = (email: string) => parse(byEmail.get(normalizeEmail(email)));

  function change(uid: string, changes: Partial<Account>): Account {
    const account = find(uid);
    if (!account) throw new AuthError('USER_NOT_FOUND');
    const next = { ...account, ...changes };
    if (next.email !== account.email && next.email && findByEmail(next.email)) {
      throw new AuthError('EMAIL_EXISTS');
    }
    update.run(next.email ?? null, JSON.stringify(next), uid);
    return next;
  }

  /**
   * The owner of the address has shown up. Whoever used it before without ever proving it may be
   * somebody else: no way in of theirs stays open.
   */
  function confirmEmail(uid: string): Account {
    const account = change(uid, {});
    if (account.emailVerified) return account;
    return change(uid, {
      emailVerified: true,
      passwordHash: undefined,
      identities: [],
      validSince: now().getTime(),
    });
  }

  function add({ uid = makeUid(), password, claims = {}, ...account }: NewAccount): Account {
    const email = account.email === undefined ? undefined : checkEmail(account.email);
    if (email && findByEmail(email)) throw new AuthError('EMAIL_EXISTS');
    if (find(uid)) throw new AuthError('DUPLICATE_LOCAL_ID');
    const time = now().getTime();
    const record: Account = {
      ...account,
      uid,
      email,
      emailVerified: account.emailVerified ?? false,
      disabled: false,
      passwordHash: password === undefined ? undefined : hashPassword(password),
      identities: [],
      claims,
      createdAt: time,
      lastLoginAt: time,
      validSince: time,
      announced: false,
    };
    insert.run(uid, email ?? null, JSON.stringify(record));
    return record;
  }

  function announce(uid: string) {
    const account = find(uid);
    if (!account || account.announced) return;
    tell(createHandlers, account);
    change(uid, { announced: true });
  }

  return {
    /** Oldest first. */
    all,
    find,
    findByEmail,
    change,

    findByIdentity(providerId: string, rawId: string): Account | undefined {
      return all().find(({ identities }) =>
        identities.some((known) => known.providerId === providerId && known.rawId === rawId),
      );
    },

    /** What a person does in the app; the back end's own code uses `accounts.create`. */
    signUp(account: NewAccount): Account {
      const record = add(account);
      const timer = setTimeout(() => {
        timers.delete(timer);
        announce(record.uid);
      }, ANNOUNCE_DELAY_MS);
      timers.add(timer);
      return record;
    },

    confirmEmail,

    /** From now on the person can also sign in with this account at Google or Apple. */
    link({ uid }: Account, identity: Identity, emailVerified: boolean) {
      const { identities, displayName, photoUrl } = emailVerified
        ? confirmEmail(uid)
        : change(uid, {});
      change(uid, {
        identities: [...identities, identity],
        displayName: displayName ?? identity.displayName,
        photoUrl: photoUrl ?? identity.photoUrl,
      });
    },

    setPassword(uid: string, password: string): Account {
      return change(uid, {
        passwordHash: hashPassword(password),
        validSince: now().getTime(),
      });
    },

    hasPassword(account: Account, password: string): boolean {
      return account.passwordHash !== undefined && matchesSecret(password, account.passwordHash);
    },

    /** Tells of accounts whose sign-up the last run of the back end did not finish. */
    catchUp() {
      for (const { uid } of all()) announce(uid);
    },

    clear() {
      stopTimers();
      database.exec('DELETE FROM accounts');
    },

    close: stopTimers,

    /** The same accounts as the rest of the back end sees them. */
    service(sessions: Sessions): Accounts {
      return {
        get: (uid) => optionalUser(find(uid)),
        byEmail: (email) => optionalUser(findByEmail(email)),
        create(account) {
          const { uid } = add(account);
          announce(uid);
          return userRecord(change(uid, {}));
        },
        list: () => all().map(userRecord),
        delete(uid) {
          const account = find(uid);
          if (!account) return;
          remove.run(uid);
          tell(deleteHandlers, account);
        },
        setClaims: (uid, claims) => void change(uid, { claims }),
        confirmEmail: (uid) => void confirmEmail(uid),
        setDisabled: (uid, disabled) => void change(uid, { disabled }),
        customToken: sessions.customToken,
        verify: sessions.verify,
        onCreate: (handler) => void createHandlers.push(handler),
        onDelete: (handler) => void deleteHandlers.push(handler),
      };
    },
  };

  function stopTimers() {
    for (const timer of timers) clearTimeout(timer);
    timers.clear();
  }
}

function tell(handlers: ((user: UserRecord) => void)[], account: Account): void {
  for (const handler of handlers) {
    guarded(`A change of the account ${account.uid}`, () => handler(userRecord(account)));
  }
}

/** The ids of the ways in which a person can sign in to the account. */
export const providersOf = ({ identities, passwordHash }: Account) => [
  ...identities.map(({ providerId }) => providerId),
  ...(passwordHash ? ['password'] : []),
];

const optionalUser = (account: Account | undefined) => account && userRecord(account);

function userRecord(account: Account): UserRecord {
  const { uid, email, displayName, photoUrl, disabled, claims } = account;
  const createdAt = new Date(account.createdAt);
  return {
    uid,
    email,
    displayName,
    photoUrl,
    disabled,
    claims,
    createdAt,
    providers: providersOf(account),
  };
}

export const normalizeEmail = (email: string) => email.trim().toLowerCase();

export const isEmail = (email: string) =>
  email.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

function checkEmail(text: string): string {
  const email = normalizeEmail(text);
  if (!isEmail(email)) throw new AuthError('INVALID_EMAIL');
  return email;
}

function hashPassword(password: string): string {
  if (password.length < 6) {
    throw new AuthError('WEAK_PASSWORD : Password should be at least 6 characters');
  }
  return hashSecret(password);
}

/** 28 letters and digits. */
function makeUid(): string {
  const text = randomBytes(42).toString('base64').replace(/[+/=]/g, '');
  return text.length >= 28 ? text.slice(0, 28) : makeUid();
}
