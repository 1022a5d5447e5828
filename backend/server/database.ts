import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';

/** Whether the stored data is at fault: a file, or a record in it that can't be read any more. */
export const isDamage = (error: unknown): boolean =>
  /^SQLITE_(CORRUPT|NOTADB)/.test(Object(error).code) || Object(error).name === 'SyntaxError';

/** What `isDamage` knows. */
export const damage = (message: string) =>
  Object.assign(new Error(message), { code: 'SQLITE_CORRUPT' });

/** Reads the whole file. */
export function checkWhole(database: Database): void {
  if (database.pragma('quick_check(1)', { simple: true }) !== 'ok') throw damage('A damaged file.');
}

/** A database of the back end's own beside the documents; in memory without a folder. */
export function openDatabase(dataFolder: string | undefined, name: string): Database {
  if (!dataFolder) return new Database(':memory:');
  mkdirSync(dataFolder, { recursive: true });
  const database = new Database(join(dataFolder, name));
  database.pragma('journal_mode = WAL');
  return database;
}
