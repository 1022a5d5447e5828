import { randomUUID } from 'node:crypto';
import { ApiError, type Caller } from '../types';
import type { Details } from './files';

export type Unfinished = {
  path: string;
  details: Details;
  caller: Caller;
  chunks: Buffer[];
  size: number;
};

const DAY_MS = 24 * 60 * 60 * 1000;
const MOST_UPLOADS = 100;

/**
 * Uploads that come in pieces, in memory until they are whole. Each person has room for `mostBytes`:
 * when it is full, what they haven't continued for longest is given up.
 */
export function createUnfinished(mostBytes: number) {
  /** Those continued last stand at the end. */
  const uploads = new Map<string, Unfinished>();

  function makeRoom(uid: string) {
    const own = [...uploads].filter(([, { caller }]) => caller.uid === uid);
    let [count, bytes] = [own.length, own.reduce((sum, [, { size }]) => sum + size, 0)];
    for (const [id, { size }] of own) {
      if (count <= MOST_UPLOADS && bytes <= mostBytes) return;
      uploads.delete(id);
      [count, bytes] = [count - 1, bytes - size];
    }
  }

  return {
    get(id: string): Unfinished {
      const upload = uploads.get(id);
      if (!upload) throw new ApiError(404, 'This upload is over.');
      return upload;
    },

    end: (id: string) => void uploads.delete(id),

    start(path: string, details: Details, caller: Caller): string {
      const id = randomUUID();
      uploads.set(id, { path, details, caller, chunks: [], size: 0 });
      setTimeout(() => uploads.delete(id), DAY_MS).unref();
      makeRoom(caller.uid);
      return id;
    },

    add(id: string, upload: Unfinished, chunk: Buffer): void {
      upload.chunks.push(chunk);
      upload.size += chunk.length;
      uploads.delete(id);
      uploads.set(id, upload);
      makeRoom(upload.caller.uid);
    },
  };
}
