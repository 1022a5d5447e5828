import { randomBytes } from 'node:crypto';
import type Database from 'better-sqlite3';

/** What this installation remembers about itself. */
export function createInstallation(database: Database) {
  database.exec(
    'CREATE TABLE IF NOT EXISTS installation (name TEXT PRIMARY KEY, value TEXT NOT NULL)',
  );
  const read = database.prepare<string>('SELECT value FROM installation WHERE name = ?').pluck();
  const write = database.prepare('REPLACE INTO installation (name, value) VALUES (?, ?)');

  function signingKey(): Buffer {
    const known = read.get('signing key');
    if (known) return Buffer.from(known, 'base64');
    write.run('signing key', randomBytes(32).toString('base64'));
    return signingKey();
  }

  return {
    /** Tokens that another installation signed are worth nothing here. */
    signingKey,
    isNew: () => read.get('signing key') === undefined,
    isFilled: () => read.get('filled') !== undefined,
    markFilled: () => void write.run('filled', 'yes'),
  };
}
