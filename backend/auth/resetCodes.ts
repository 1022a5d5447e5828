/*
 * Issues, checks and deletes password reset codes in one SQLite table. `create` returns the code
 * itself, the only time it is available; `owner` and `use` hash what they are given and look for
 * that digest.
 */
import { createHash, randomBytes } from 'node:crypto';
import type Database from 'better-sqlite3';
import { AuthError } from './accounts';

/**
 * The mail text in `sendOobCode` promises an hour, so change both together.
 */
const LIFETIME_MS = 60 * 60 * 1000;

export type ResetCodes = ReturnType<typeof createResetCodes>;

/** The codes in the links of password mails. Only their digests are kept. */
export function createResetCodes(database: Database, now: () => Date) {
  database.exec(
    'CREATE TABLE IF NOT EXISTS reset_codes (digest TEXT PRIMARY KEY, uid TEXT NOT NULL, expires INTEGER NOT NULL)',
  );
  const digest = (code: string) => createHash('sha256').update(code).digest('hex');

  return {
    create(uid: string): string {
      const code = randomBytes(24).toString('base64url');
      // One code per account: asking again makes the earlier link invalid.
      database.prepare('DELETE FROM reset_codes WHERE uid = ?').run(uid);
      database
        .prepare('INSERT INTO reset_codes (digest, uid, expires) VALUES (?, ?, ?)')
        .run(digest(code), uid, now().getTime() + LIFETIME_MS);
      return code;
    },

    // Does not use the code up, so it can be checked before it is redeemed. A code is refused from
    // the very millisecond it expires.
    owner(code: string): string {
      const row = database
        .prepare<{ uid: string; expires: number }>(
          'SELECT uid, expires FROM reset_codes WHERE digest = ?',
        )
        .get(digest(code));
      if (!row) throw new AuthError('INVALID_OOB_CODE');
      if (row.expires <= now().getTime()) throw new AuthError('EXPIRED_OOB_CODE');
      return row.uid;
    },

    use(code: string) {
      database.prepare('DELETE FROM reset_codes WHERE digest = ?').run(digest(code));
    },
  };
}
