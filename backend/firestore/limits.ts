import { MIB } from '../server/bodies';
import { type Fields, Reference, type Value } from '../types';
import { invalid } from './errors';
import { isRecord } from './values';

// The limits of the hosted store, so that what works here works there.

export const DEEPEST = 20;
/** In one batch or transaction. */
export const MOST_WRITES = 500;
const LONGEST_ID = 1500;

export const isId = (id: unknown) =>
  typeof id === 'string' && !/^\.{0,2}$|\//.test(id) && Buffer.byteLength(id) <= LONGEST_ID;

export function isDocumentPath(path: string): boolean {
  const ids = path.split('/');
  return ids.length % 2 === 0 && ids.every(isId);
}

export function documentPath(path: string): string {
  if (isDocumentPath(path)) return path;
  throw invalid(`Not the path of a document: ${path.slice(0, 200)}`);
}

/** The SDK of whoever reads any other time gives up. */
export const isStorableTime = (time: Date) =>
  time.getUTCFullYear() >= 1 && time.getUTCFullYear() <= 9999;

/** "__proto__" is such a name: it would slip fields past the rules. */
export function fieldName(name: string): string {
  if (/^__.*__$/.test(name)) throw invalid('Field names between two underscores are reserved.');
  return name;
}

export function checkDocument(path: string, fields: Fields): void {
  if (documentPath(path).length + sizeOf(fields, 0) > MIB) {
    throw invalid('A document may not be larger than 1 MiB.');
  }
}

function sizeOf(value: Value | undefined, depth: number): number {
  if (depth > DEEPEST) throw invalid(`Fields may be nested ${DEEPEST} levels deep at most.`);
  if (typeof value === 'string') return Buffer.byteLength(value) + 1;
  if (value instanceof Uint8Array) return value.length;
  if (value instanceof Reference) return value.path.length;
  if (Array.isArray(value)) {
    return value.reduce<number>((sum, item) => sum + sizeOf(item, depth + 1), 1);
  }
  if (value instanceof Date && !isStorableTime(value)) throw invalid('This time cannot be stored.');
  if (!isRecord(value)) return 8;
  return Object.entries(value).reduce(
    (sum, [name, item]) => sum + sizeOf(fieldName(name), 0) + sizeOf(item, depth + 1),
    1,
  );
}
