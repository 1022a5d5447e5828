import { same } from '../firestore/values';
import type { AccessRequest, Condition, Filter, Value } from '../types';
import { ownsCreatorPage } from './roles';

// A query is judged by what it asks for, never by what it finds: otherwise the refusal of one
// query and the empty answer to the next would spell out a hidden document.

type FieldFilter = Extract<Filter, { field: string[] }>;
type ValueTest = (value: Value, request: AccessRequest) => boolean;

/** Whether every document that passes the filter has passed one of its parts that `tells`. */
function ensures(filter: Filter | undefined, tells: (part: FieldFilter) => boolean): boolean {
  if (!filter) return false;
  if (!('join' in filter)) return tells(filter);
  return filter.join === 'OR'
    ? filter.filters.every((part) => ensures(part, tells))
    : filter.filters.some((part) => ensures(part, tells));
}

const filters =
  (field: string, tells: (part: FieldFilter, request: AccessRequest) => boolean): Condition =>
  (request) =>
    request.caller !== undefined &&
    ensures(
      request.query?.filter,
      (part) => same(part.field, field.split('.')) && tells(part, request),
    );

/** The query names the values of this field that it wants, and each of them passes the test. */
export const asksFor = (field: string, test: ValueTest = () => true): Condition =>
  filters(field, ({ operator, operand }, request) =>
    operator === 'IN' && Array.isArray(operand)
      ? operand.every((value) => test(value, request))
      : operator === 'EQUAL' && test(operand, request),
  );

export const asksForOwn = (field: string) =>
  asksFor(field, (uid, { caller }) => uid === caller?.uid);

export const asksForOwnPage = (field: string) =>
  asksFor(field, (id, { caller, store }) => ownsCreatorPage(store, id, caller?.uid));

export const asksAsMember = filters(
  'collaborators',
  ({ operator, operand }, { caller }) => operator === 'ARRAY_CONTAINS' && operand === caller?.uid,
);
