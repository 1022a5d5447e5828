import type { Filter, OperatorName } from '../types';
import { StoreError } from './errors';
import { parseFieldPath } from './fields';
import { checkQuery } from './limits';
import type { Cursor, Order, Search } from './search';
import { decodeValue, pathOf, type WireValue } from './wire';

type Field = { fieldPath: string };
type WireFilter = {
  compositeFilter?: { op: 'AND' | 'OR'; filters: WireFilter[] };
  fieldFilter?: { field: Field; op: OperatorName; value: WireValue };
  unaryFilter?: { field: Field; op: 'IS_NULL' | 'IS_NOT_NULL' | 'IS_NAN' | 'IS_NOT_NAN' };
};
type WireCursor = { values?: WireValue[]; before?: boolean };
export type StructuredQuery = {
  from?: { collectionId: string; allDescendants?: boolean }[];
  where?: WireFilter;
  orderBy?: { field: Field; direction?: 'ASCENDING' | 'DESCENDING' }[];
  startAt?: WireCursor;
  endAt?: WireCursor;
  limit?: number | { value: number };
};

/** A query as the SDK sends it. */
export function parseQuery(parent: string, query: StructuredQuery): Search {
  const from = query.from?.[0];
  if (!from) throw new StoreError('INVALID_ARGUMENT', 'A query needs a collection.');
  const filter = query.where && parseFilter(query.where);
  checkQuery(filter, query.orderBy?.length ?? 0);
  return {
    parent: pathOf(parent),
    collection: from.collectionId,
    group: from.allDescendants === true,
    filter,
    order: (query.orderBy ?? []).map(
      ({ field, direction }): Order => ({
        field: parseFieldPath(field.fieldPath),
        descending: direction === 'DESCENDING',
      }),
    ),
    start: parseCursor(query.startAt),
    end: parseCursor(query.endAt),
    limit: typeof query.limit === 'object' ? query.limit.value : query.limit,
  };
}

const unary = {
  IS_NULL: ['EQUAL', null],
  IS_NOT_NULL: ['NOT_EQUAL', null],
  IS_NAN: ['EQUAL', Number.NaN],
  IS_NOT_NAN: ['NOT_EQUAL', Number.NaN],
} as const;

function parseFilter({ compositeFilter, fieldFilter, unaryFilter }: WireFilter): Filter {
  if (compositeFilter) {
    return { join: compositeFilter.op, filters: compositeFilter.filters.map(parseFilter) };
  }
  if (fieldFilter) {
    const { field, op, value } = fieldFilter;
    return { field: parseFieldPath(field.fieldPath), operator: op, operand: decodeValue(value) };
  }
  if (!unaryFilter) throw new StoreError('INVALID_ARGUMENT', 'Unknown kind of filter.');
  const [operator, operand] = unary[unaryFilter.op];
  return { field: parseFieldPath(unaryFilter.field.fieldPath), operator, operand };
}

function parseCursor(cursor: WireCursor | undefined): Cursor | undefined {
  if (!cursor) return undefined;
  return { values: (cursor.values ?? []).map(decodeValue), before: cursor.before === true };
}
