import { isDeepStrictEqual } from 'node:util';
import { Change, type Fields, Reference, type Value } from '../types';

export const same = (a: unknown, b: unknown) => isDeepStrictEqual(a, b);

export function isRecord(value: Value | undefined): value is Fields {
  return (
    typeof value === 'object' &&
    value !== null &&
    !Array.isArray(value) &&
    !(value instanceof Date) &&
    !(value instanceof Uint8Array) &&
    !(value instanceof Reference) &&
    !(value instanceof Change)
  );
}

/** A copy that shares nothing that can be changed; entries without a value are left out. */
export function copyValue<T extends Value>(value: T): T;
export function copyValue(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((item) => copyValue(item));
  if (value instanceof Date) return new Date(value);
  if (!isRecord(value)) return value;
  const copy: Fields = {};
  for (const key in value) {
    const item = value[key];
    if (item !== undefined) copy[key] = copyValue(item);
  }
  return copy;
}

/** Values of different types are ordered by type: null, booleans, numbers, times, texts, … */
export function typeOrder(value: Value): number {
  if (value === null) return 0;
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'number') return 2;
  if (value instanceof Date) return 3;
  if (typeof value === 'string') return 4;
  if (value instanceof Uint8Array) return 5;
  if (value instanceof Reference) return 6;
  return Array.isArray(value) ? 7 : 8;
}

export function compareValues(a: Value, b: Value): number {
  if (typeof a === 'string' && typeof b === 'string') return compareTexts(a, b);
  if (typeof a === 'number' && typeof b === 'number') return compareNumbers(a, b);
  if (a instanceof Date && b instanceof Date) return a.getTime() - b.getTime();
  if (typeof a === 'boolean' && typeof b === 'boolean') return Number(a) - Number(b);
  if (a instanceof Reference && b instanceof Reference) return comparePaths(a.path, b.path);
  if (a instanceof Uint8Array && b instanceof Uint8Array) return Buffer.compare(a, b);
  if (Array.isArray(a) && Array.isArray(b)) return compareLists(a, b);
  if (isRecord(a) && isRecord(b)) return compareRecords(a, b);
  return typeOrder(a) - typeOrder(b);
}

/** Not-a-number comes before every number and equals itself. */
function compareNumbers(a: number, b: number): number {
  if (a < b) return -1;
  if (a > b) return 1;
  if (a === b) return 0;
  return Number(Number.isNaN(b)) - Number(Number.isNaN(a));
}

/** By code points, as UTF-8 bytes would: plain JavaScript puts emoji before "ﬁ". */
export function compareTexts(a: string, b: string, rank = codePointRank): number {
  if (a === b) return 0;
  const length = Math.min(a.length, b.length);
  for (let i = 0; i < length; i++) {
    const x = a.charCodeAt(i);
    const y = b.charCodeAt(i);
    if (x !== y) return rank(x) - rank(y);
  }
  return a.length - b.length;
}

const codePointRank = (unit: number) => (unit >= 0xd800 && unit <= 0xdfff ? unit + 0x10000 : unit);

const slash = 47;
const pathRank = (unit: number) => (unit === slash ? -1 : codePointRank(unit));

/** Segment by segment. */
export const comparePaths = (a: string, b: string) => compareTexts(a, b, pathRank);

function compareLists(a: Value[], b: Value[]): number {
  for (const [i, item] of a.entries()) {
    const other = b[i];
    if (other === undefined) return 1;
    const order = compareValues(item, other);
    if (order) return order;
  }
  return a.length - b.length;
}

/** A query holds the same record against thousands of documents. */
const sortedRecords = new WeakMap<Fields, Value[]>();

function sorted(record: Fields): Value[] {
  const known = sortedRecords.get(record);
  if (known) return known;
  const entries = Object.entries(record)
    .sort(([x], [y]) => compareTexts(x, y))
    .flatMap(([key, value]) => [key, value ?? null]);
  sortedRecords.set(record, entries);
  return entries;
}

const compareRecords = (a: Fields, b: Fields) => compareLists(sorted(a), sorted(b));
