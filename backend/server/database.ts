import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';

/** A database of the back end's own beside the documents; in memory without a folder. */
export function openDatabase(dataFolder: string | undefined, name: string): Database {
  if (!dataFolder) return new Database(':memory:');
  mkdirSync(dataFolder, { recursive: true });
  const database = new Database(join(dataFolder, name));
  database.pragma('journal_mode = WAL');
  return database;
}
