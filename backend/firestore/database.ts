import Database, { type Statement } from 'better-sqlite3';
import type { Doc, DocChange } from './documents';
import { decodeFields, encodeFields } from './wire';

type Row = { path: string; fields: string; created: number; updated: number };

/** The file that outlives the process. It is read once, at the start, and then only written. */
export class DocumentFile {
  private readonly database: Database;
  private readonly insert: Statement;
  private readonly remove: Statement;

  constructor(file = ':memory:') {
    this.database = open(file);
    this.insert = this.database.prepare('REPLACE INTO documents VALUES (?, ?, ?, ?, ?)');
    this.remove = this.database.prepare('DELETE FROM documents WHERE project = ? AND path = ?');
  }

  *read(project: string): Iterable<Doc> {
    const rows = this.database.prepare<Row>(
      'SELECT path, fields, created, updated FROM documents WHERE project = ?',
    );
    for (const row of rows.iterate(project)) {
      yield { ...row, fields: decodeFields(JSON.parse(row.fields)) };
    }
  }

  write(project: string, changes: DocChange[]): void {
    this.database.transaction(() => {
      for (const { path, after } of changes) {
        if (after) {
          const fields = JSON.stringify(encodeFields(after.fields, ''));
          this.insert.run(project, path, fields, after.created, after.updated);
        } else {
          this.remove.run(project, path);
        }
      }
    })();
  }

  close(): void {
    this.database.close();
  }
}

function open(file: string): Database {
  const database = new Database(file);
  database.pragma('busy_timeout = 1000');
  // One process at a time: a second one would not see what the first holds in memory.
  database.pragma('locking_mode = EXCLUSIVE');
  try {
    database.pragma('journal_mode = WAL');
  } catch (error) {
    if (!Object(error).code?.startsWith('SQLITE_BUSY')) throw error;
    throw new Error(`${file} cannot be opened. Is the local back end already running?`, {
      cause: error,
    });
  }
  database.pragma('synchronous = FULL');
  database.exec(
    `CREATE TABLE IF NOT EXISTS documents (
      project TEXT, path TEXT, fields TEXT, created INTEGER, updated INTEGER,
      PRIMARY KEY (project, path)
    ) WITHOUT ROWID`,
  );
  return database;
}
