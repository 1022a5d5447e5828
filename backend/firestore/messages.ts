import { flag, listOf, mapOf, record, type Shape, text } from '#/core/backend/shapes';
import { MIB } from '../server/bodies';
import { invalid } from './errors';
import { isDocumentPath, isStorableTime } from './limits';
import { isOperatorName } from './search';
import { pathOf } from './wire';

// What the SDK may send, checked once at the door so that the rest can trust its types.

/** Room for a batch of several full documents, which a form inflates. Strangers only ask. */
export const mostBytes = (isSignedIn: boolean) => (isSignedIn ? 16 * MIB : MIB);

/** A record that has all the fields of the first kind. */
const having =
  (needed: Record<string, Shape>, others: Record<string, Shape> = {}): Shape =>
  (value) =>
    record({ ...needed, ...others })(value) &&
    Object.keys(needed).every((name) => Object.hasOwn(value as object, name));

const oneOf =
  (...names: string[]): Shape =>
  (value) =>
    names.includes(value as string);

const count: Shape = (value) => Number.isSafeInteger(value) && (value as number) >= 0;
const numeral: Shape = (value) => typeof value === 'number' || text(value);
const time: Shape = (value) => typeof value === 'string' && isStorableTime(new Date(value));
/** The SDK of whoever reads a reference to anything but a document gives up. */
const reference: Shape = (name) => typeof name === 'string' && isDocumentPath(pathOf(name));

const fields = mapOf((item) => value(item));
const values = record({ values: listOf((item) => value(item)) });
const value: Shape = record({
  booleanValue: flag,
  integerValue: numeral,
  doubleValue: numeral,
  timestampValue: time,
  stringValue: text,
  bytesValue: text,
  referenceValue: reference,
  arrayValue: values,
  mapValue: record({ fields }),
});

const field = having({ fieldPath: text });
const filter: Shape = record({
  compositeFilter: having({ op: oneOf('AND', 'OR'), filters: listOf((part) => filter(part)) }),
  fieldFilter: having({ field, op: isOperatorName, value }),
  unaryFilter: having({ field, op: oneOf('IS_NULL', 'IS_NOT_NULL', 'IS_NAN', 'IS_NOT_NAN') }),
});
const structuredQuery = record({
  from: listOf(having({ collectionId: text })),
  where: filter,
  orderBy: listOf(having({ field })),
  startAt: values,
  endAt: values,
  limit: (limit) => count(limit) || having({ value: count })(limit),
});

const transform = having(
  { fieldPath: text },
  {
    increment: (by) =>
      having({ integerValue: numeral })(by) || having({ doubleValue: numeral })(by),
    appendMissingElements: values,
    removeAllFromArray: values,
  },
);
const writes = listOf(
  record({
    update: having({ name: text }, { fields }),
    updateMask: record({ fieldPaths: listOf(text) }),
    updateTransforms: listOf(transform),
    delete: text,
    verify: text,
    currentDocument: record({ exists: flag, updateTime: time }),
  }),
);

const sum = having({ field });
const target = having(
  { targetId: count },
  {
    documents: having({ documents: listOf(text) }),
    query: having({ parent: text, structuredQuery }),
  },
);

/** By the name of their channel or request. */
const messages: Record<string, Shape> = {
  Listen: record({ addTarget: target, removeTarget: count }),
  Write: record({ writes }),
  commit: record({ writes }),
  batchGet: record({ documents: listOf(text) }),
  runQuery: having({ structuredQuery }),
  runAggregationQuery: having({
    structuredAggregationQuery: having({
      structuredQuery,
      aggregations: listOf(having({ alias: text }, { sum, avg: sum })),
    }),
  }),
};

/** In this protocol a field that is null counts as left out. */
function withoutNulls(this: unknown, key: string, item: unknown) {
  return item === null && key !== 'nullValue' && !Array.isArray(this) ? undefined : item;
}

export function readMessage(kind: string, json: string): object {
  try {
    const message = JSON.parse(json, withoutNulls);
    if (messages[kind]?.(message)) return message;
  } catch {
    throw invalid('The request is not valid JSON, or is nested too deeply.');
  }
  throw invalid(`The request does not have the form of "${kind}".`);
}
