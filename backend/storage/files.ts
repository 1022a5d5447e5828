/*
 * Keeps stored files in SQLite, with a JSON record in one table and the bytes in another, so that
 * describing or listing files doesn't load their contents. Saving and removing touch both tables
 * in one transaction, which keeps a record and its bytes together. Folders aren't stored: `list`
 * derives them from the paths. The `service` part offers the same data in the simpler form of
 * `Files`.
 */
import { createHash, randomUUID } from 'node:crypto';
import type Database from 'better-sqlite3';
import type { Files } from '../types';

export type FileRecord = {
  path: string;
  size: number;
  contentType: string;
  cacheControl?: string;
  contentDisposition?: string;
  customMetadata?: Record<string, string>;
  /** Opens the file's download address; it changes with each upload, so that caches see the new one. */
  token: string;
  etag: string;
  created: number;
  updated: number;
};

export type Details = Partial<
  Pick<FileRecord, 'cacheControl' | 'contentDisposition' | 'customMetadata'>
> & { contentType?: string };

/**
 * `next` is the first path that didn't fit. Handed back as `from`, it is included in the next
 * page.
 */
export type Listing = { files: string[]; folders: string[]; next: string | undefined };

export type FileStore = ReturnType<typeof createFileStore>;

export function createFileStore(database: Database, now: () => Date) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS files (path TEXT PRIMARY KEY, record TEXT NOT NULL) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS contents (path TEXT PRIMARY KEY, bytes BLOB NOT NULL);
  `);
  const record = database.prepare<string>('SELECT record FROM files WHERE path = ?').pluck();
  const saveRecord = database.prepare('REPLACE INTO files (path, record) VALUES (?, ?)');
  const saveBytes = database.prepare('REPLACE INTO contents (path, bytes) VALUES (?, ?)');
  const bytes = database
    .prepare<Uint8Array>('SELECT substr(bytes, ?, ?) FROM contents WHERE path = ?')
    .pluck();
  const below = database
    .prepare<string>('SELECT path FROM files WHERE path >= ? AND path < ? ORDER BY path')
    .pluck();

  function info(path: string): FileRecord | undefined {
    const text = record.get(path);
    return text === undefined ? undefined : (JSON.parse(text) as FileRecord);
  }

  // The upper bound ends in the highest code point, so the primary key's order yields all paths
  // that begin with the prefix. This is a match of text, not of folders: `users/a` also finds
  // `users/ab`. A later `from` moves the start but not the end.
  const pathsBelow = (prefix: string, from = prefix) => below.all(from, `${prefix}\u{10ffff}`);

  // Replacing a file keeps its `created` time, which must be read before the record is
  // overwritten. Other details of the old file are dropped unless they are given again. The
  // computed fields come after the spread, so details can't override them.
  const save = database.transaction((path: string, content: Uint8Array, details: Details) => {
    const time = now().getTime();
    const file: FileRecord = {
      ...details,
      path,
      size: content.length,
      contentType: details.contentType || 'application/octet-stream',
      token: randomUUID(),
      etag: createHash('sha256').update(content).digest('base64url').slice(0, 22),
      created: info(path)?.created ?? time,
      updated: time,
    };
    saveRecord.run(path, JSON.stringify(file));
    saveBytes.run(path, content);
    return file;
  });

  // The result tells whether there was a record to delete.
  const remove = database.transaction((path: string) => {
    database.prepare('DELETE FROM contents WHERE path = ?').run(path);
    return database.prepare('DELETE FROM files WHERE path = ?').run(path).changes > 0;
  });

  return {
    info,
    save: (path: string, content: Uint8Array, details: Details): FileRecord =>
      save(path, content, details),
    remove: (path: string): boolean => remove(path),

    describe(path: string, details: Details): FileRecord | undefined {
      const file = info(path);
      if (!file) return undefined;
      // Token and etag stay, since the bytes do. The merge is shallow: new `customMetadata`
      // replaces the old as a whole.
      const next = { ...file, ...details, updated: now().getTime() };
      saveRecord.run(path, JSON.stringify(next));
      return next;
    },

    // SQLite's `substr` counts from 1: start 10 with length 10 asks for 11 and gives the bytes at
    // offsets 10 to 19.
    content: (path: string, start: number, length: number) => bytes.get(start + 1, length, path),

    /** The files right below a folder, and the folders; without a delimiter everything below it. */
    list(prefix: string, delimiter: string, limit: number, from?: string): Listing {
      const files: string[] = [];
      const folders = new Set<string>();
      for (const path of pathsBelow(prefix, from && from > prefix ? from : prefix)) {
        // With prefix `users/a/` and delimiter `/`, the path `users/a/plates/1.jpg` has its next
        // slash at 14, which gives the folder `users/a/plates/`. A path without a further
        // delimiter is a file of this level.
        const end = delimiter ? path.indexOf(delimiter, prefix.length) : -1;
        const folder = end < 0 ? undefined : path.slice(0, end + 1);
        if (folder !== undefined && folders.has(folder)) continue;
        // Files and folders share the limit. The check follows the skipping of known folders, so
        // `next` is a path that brings a new entry, and a folder isn't repeated on the next page.
        if (files.length + folders.size === limit)
          return { files, folders: [...folders], next: path };
        if (folder === undefined) files.push(path);
        else folders.add(folder);
      }
      return { files, folders: [...folders], next: undefined };
    },

    clear: () => void database.exec('DELETE FROM files; DELETE FROM contents;'),

    /** The same files as the rest of the back end sees them. */
    service: {
      read(path) {
        const file = info(path);
        const content = file && bytes.get(1, file.size, path);
        return file && content && { bytes: content, contentType: file.contentType };
      },
      write: (path, content, contentType) => void save(path, content, { contentType }),
      list: (prefix) => pathsBelow(prefix),
      delete: (path) => void remove(path),
    } satisfies Files,
  };
}
