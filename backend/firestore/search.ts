import { type Filter, type OperatorName, Reference, type Value } from '../types';
import type { Doc, Documents } from './documents';
import { fieldAt } from './fields';
import { idOf, parentOf } from './paths';
import type { Lookup } from './valueIndex';
import { compareValues, typeOrder } from './values';

/** The operators by the names that the SDK sends. */
const operators: Record<OperatorName, (value: Value, operand: Value) => boolean> = {
  EQUAL: (value, operand) => compareValues(value, operand) === 0,
  NOT_EQUAL: (value, operand) => value !== null && compareValues(value, operand) !== 0,
  LESS_THAN: (value, operand) => alike(value, operand) && compareValues(value, operand) < 0,
  LESS_THAN_OR_EQUAL: (value, operand) =>
    alike(value, operand) && compareValues(value, operand) <= 0,
  GREATER_THAN: (value, operand) => alike(value, operand) && compareValues(value, operand) > 0,
  GREATER_THAN_OR_EQUAL: (value, operand) =>
    alike(value, operand) && compareValues(value, operand) >= 0,
  IN: (value, operand) => contains(operand, value),
  NOT_IN: (value, operand) =>
    value !== null && !contains(operand, null) && !contains(operand, value),
  ARRAY_CONTAINS: (value, operand) => contains(value, operand),
  ARRAY_CONTAINS_ANY: (value, operand) =>
    Array.isArray(value) && value.some((item) => contains(operand, item)),
};

export const isOperatorName = (name: unknown) =>
  typeof name === 'string' && Object.hasOwn(operators, name);

const alike = (a: Value, b: Value) => typeOrder(a) === typeOrder(b);
const contains = (list: Value, value: Value) =>
  Array.isArray(list) && list.some((item) => compareValues(item, value) === 0);

export type Order = { field: string[]; descending: boolean };
/** A place in the order; `before` means just before the documents with these values. */
export type Cursor = { values: Value[]; before: boolean };

export type Search = {
  /** The document under which the collection lies; empty at the top. */
  parent: string;
  collection: string;
  /** Collections of this name at any depth. */
  group: boolean;
  filter?: Filter;
  /** Always ends with the document's name, so that no two documents share a place. */
  order: Order[];
  start?: Cursor;
  end?: Cursor;
  limit?: number;
  /** Documents that it doesn't let through don't exist for this search. */
  sieve?: (doc: Doc) => boolean;
};

export const nameField = '__name__';

const isName = (field: string[]) => field[0] === nameField;

function valueIn(doc: Doc, field: string[]): Value | undefined {
  return isName(field) ? new Reference(doc.path) : fieldAt(doc.fields, field);
}

function passes(doc: Doc, filter: Filter | undefined): boolean {
  if (!filter) return true;
  if ('join' in filter) {
    return filter.join === 'OR'
      ? filter.filters.some((part) => passes(doc, part))
      : filter.filters.every((part) => passes(doc, part));
  }
  const value = valueIn(doc, filter.field);
  return value !== undefined && operators[filter.operator](value, filter.operand);
}

function compareToCursor(doc: Doc, order: Order[], cursor: Cursor): number {
  for (const [i, value] of cursor.values.entries()) {
    const by = order[i];
    if (!by) break;
    const difference = compareValues(valueIn(doc, by.field) ?? null, value);
    if (difference) return by.descending ? -difference : difference;
  }
  return 0;
}

/** The path of the one collection that a search goes through, unless it is for a group. */
export const collectionOf = ({ parent, collection }: Search) =>
  parent ? `${parent}/${collection}` : collection;

export function inScope(search: Search, path: string): boolean {
  const { parent, collection, group } = search;
  const home = parentOf(path);
  if (!group) return home === collectionOf(search);
  return idOf(home) === collection && (!parent || home.startsWith(`${parent}/`));
}

/** Whether a document of the collection belongs to the result, the limit aside. */
export function matches(search: Search, doc: Doc): boolean {
  const { filter, order, start, end } = search;
  if (!passes(doc, filter)) return false;
  if (order.some(({ field }) => !isName(field) && valueIn(doc, field) === undefined)) return false;
  if (start) {
    const place = compareToCursor(doc, order, start);
    if (place < 0 || (place === 0 && !start.before)) return false;
  }
  if (end) {
    const place = compareToCursor(doc, order, end);
    if (place > 0 || (place === 0 && end.before)) return false;
  }
  return search.sieve?.(doc) ?? true;
}

export function compareDocs(order: Order[], a: Doc, b: Doc): number {
  for (const { field, descending } of order) {
    const difference = compareValues(valueIn(a, field) ?? null, valueIn(b, field) ?? null);
    if (difference) return descending ? -difference : difference;
  }
  return 0;
}

export function runSearch(documents: Documents, search: Search): Doc[] {
  const found = candidates(documents, search).filter((doc) => matches(search, doc));
  const { order, limit = found.length } = search;
  return firstOf(found, limit, (a, b) => compareDocs(order, a, b));
}

/** What may be in the result: few where a filter asks for one text or reference. */
function candidates(documents: Documents, search: Search): Doc[] {
  const { parent, collection, group, filter } = search;
  // One collection below a document is soon looked through.
  const [fewest] = (group || !parent ? lookupsOf(filter) : [])
    .flatMap((lookup) => documents.holding({ ...lookup, collection }) ?? [])
    .sort((a, b) => a.size - b.size);
  return fewest
    ? [...fewest.values()].filter(({ path }) => inScope(search, path))
    : collectionsOf(documents, search).flatMap((path) => [...documents.collection(path)]);
}

/** The filters that each document of the result passes, and that ask for one value. */
function lookupsOf(filter: Filter | undefined): Omit<Lookup, 'collection'>[] {
  if (!filter) return [];
  if ('join' in filter) return filter.join === 'AND' ? filter.filters.flatMap(lookupsOf) : [];
  const { field, operator, operand: value } = filter;
  const inList = operator === 'ARRAY_CONTAINS';
  return (inList || operator === 'EQUAL') && !isName(field) ? [{ field, value, inList }] : [];
}

function collectionsOf(documents: Documents, search: Search): string[] {
  const { parent, collection, group } = search;
  if (!group) return [collectionOf(search)];
  return documents.collectionsBelow(parent).filter((path) => idOf(path) === collection);
}

/** The first few in order, without sorting the many that follow them. */
function firstOf<T>(items: T[], limit: number, compare: (a: T, b: T) => number): T[] {
  if (limit * 10 > items.length) return items.sort(compare).slice(0, limit);
  const first: T[] = [];
  for (const item of items) {
    const last = first[limit - 1];
    if (last !== undefined && compare(item, last) >= 0) continue;
    let low = 0;
    for (let high = first.length; low < high; ) {
      const middle = (low + high) >> 1;
      if (compare(first[middle] as T, item) <= 0) low = middle + 1;
      else high = middle;
    }
    first.splice(low, 0, item);
    if (first.length > limit) first.pop();
  }
  return first;
}
