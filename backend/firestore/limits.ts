import { isDocumentId } from '#/core/backend/shapes';
import { MIB } from '../server/bodies';
import { type Fields, type Filter, Reference, type Value } from '../types';
import { invalid } from './errors';
import { isRecord } from './values';

// The limits of the hosted store, so that what works here works there.

export const DEEPEST = 20;
/** In one batch or transaction. */
export const MOST_WRITES = 500;
/** Of one document in a batch. */
export const MOST_TRANSFORMS = 500;
/** Of one query. */
export const MOST_TOTALS = 5;
const MOST_SEARCHES = 30;
const MOST_EXCLUDED = 10;
const MOST_CONDITIONS = 100;

export function isDocumentPath(path: string): boolean {
  const ids = path.split('/');
  return ids.length % 2 === 0 && ids.every(isDocumentId);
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

type Extent = { searches: number; filters: number; lists: number };
const NO_FILTER: Extent = { searches: 1, filters: 0, lists: 0 };

/**
 * The store makes a search for each side of an "or" and each value of an "in", and a few dozen short
 * filters can come to billions.
 */
export function checkQuery(filter: Filter | undefined, orders: number): void {
  const { searches, filters, lists } = filter ? extentOf(filter) : NO_FILTER;
  if (searches > MOST_SEARCHES) {
    throw invalid(`A query may come to ${MOST_SEARCHES} alternatives at most.`);
  }
  if (filters + orders > MOST_CONDITIONS) {
    throw invalid(`A query may have ${MOST_CONDITIONS} filters and orders at most.`);
  }
  if (lists > 1) throw invalid('A query may ask for the contents of one list only.');
}

function extentOf(filter: Filter): Extent {
  if (!('join' in filter)) return extentOfOne(filter);
  const parts = filter.filters.map(extentOf);
  const sum = (name: keyof Extent) => parts.reduce((all, part) => all + part[name], 0);
  const isOr = filter.join === 'OR';
  return {
    searches: isOr ? sum('searches') : parts.reduce((all, { searches }) => all * searches, 1),
    filters: sum('filters'),
    lists: isOr ? Math.max(0, ...parts.map(({ lists }) => lists)) : sum('lists'),
  };
}

function extentOfOne({ operator, operand }: Exclude<Filter, { join: unknown }>): Extent {
  const lists = operator.startsWith('ARRAY') ? 1 : 0;
  if (!/(?:IN|ANY)$/.test(operator)) return { searches: 1, filters: 1, lists };
  const most = operator === 'NOT_IN' ? MOST_EXCLUDED : MOST_SEARCHES;
  if (!Array.isArray(operand) || !operand.length || operand.length > most) {
    throw invalid(`"${operator}" needs a list of 1 to ${most} values.`);
  }
  return { searches: operator === 'NOT_IN' ? 1 : operand.length, filters: 1, lists };
}
