import type { Filter } from '../types';
import { nameField, type Search } from './search';

// The hosted store answers every query from indexes. It makes some by itself; the others stand in
// `firestore.indexes.json`, in the form that its tools deploy.

type Scope = 'COLLECTION' | 'COLLECTION_GROUP';
/** Sorted by a value, or holding each value of a list. */
type Mode = { order?: string; arrayConfig?: string };
type IndexField = Mode & { fieldPath: string };
type Index = { collectionGroup: string; queryScope: string; fields: IndexField[] };
/** Takes the place of all that the store would make for this field by itself. */
type Override = {
  collectionGroup: string;
  fieldPath: string;
  indexes: (Mode & { queryScope: string })[];
};
export type IndexFile = { indexes: Index[]; fieldOverrides: Override[] };

const ASCENDING = { order: 'ASCENDING' };
const DESCENDING = { order: 'DESCENDING' };
const CONTAINS = { arrayConfig: 'CONTAINS' };

/** Says what the file lacks for a query, if anything. `totalled` are the fields of sums and means. */
export function missingIndex(
  file: IndexFile,
  search: Search,
  totalled: string[][] = [],
): string | undefined {
  for (const filters of alternatives(search.filter)) {
    const need = needOf(search, filters, totalled);
    if (isServed(need, indexesFor(file, search, need))) continue;
    const [list, entry] = missingEntry(file, search, need);
    const text = JSON.stringify(entry);
    return `The query requires an index. Add to "${list}" in firestore.indexes.json:\n${text}`;
  }
  return undefined;
}

// What a query needs

type FieldFilter = Exclude<Filter, { join: unknown }>;
type Need = {
  /** Fields that are asked for one value, and lists that are asked for one. They come first. */
  equal: string[];
  contained: string[];
  /** What follows them, in this order; the document's name is the last. */
  sorted: IndexField[];
  /** Asks every field for exactly one value. */
  isPlain: boolean;
};

/** The store looks for each side of an "or" by itself. */
function alternatives(filter: Filter | undefined): FieldFilter[][] {
  if (!filter) return [[]];
  if (!('join' in filter)) return [[filter]];
  const parts = filter.filters.map(alternatives);
  if (filter.join === 'OR') return parts.flat();
  return parts.reduce(
    (all, part) => all.flatMap((one) => part.map((other) => [...one, ...other])),
    [[]],
  );
}

const nameOf = (path: string[]) =>
  path.map((part) => (/^[a-z_]\w*$/i.test(part) ? part : `\`${part}\``)).join('.');

function needOf({ order }: Search, filters: FieldFilter[], totalled: string[][]): Need {
  const fieldsOf = (wanted: FieldFilter[]) =>
    [...new Set(wanted.map(({ field }) => nameOf(field)))].filter((name) => name !== nameField);
  const equal = fieldsOf(filters.filter(({ operator }) => /^(EQUAL|IN)$/.test(operator)));
  const contained = fieldsOf(filters.filter(({ operator }) => operator.startsWith('ARRAY')));
  const ranges = fieldsOf(filters.filter(({ operator }) => /THAN|NOT/.test(operator))).sort();

  // All documents that are found have the same value there.
  const isFree = (name: string) => name !== nameField && !equal.includes(name);
  const sorted = order
    .map(({ field, descending }) => ({
      fieldPath: nameOf(field),
      ...(descending ? DESCENDING : ASCENDING),
    }))
    .filter(({ fieldPath }) => isFree(fieldPath));
  // A count names no order, and still goes through an index that has one.
  for (const fieldPath of [...ranges, ...totalled.map(nameOf).filter(isFree)]) {
    const isKnown = sorted.some((field) => field.fieldPath === fieldPath);
    if (!isKnown) sorted.push({ fieldPath, ...ASCENDING });
  }
  const end = order.at(-1)?.descending ? DESCENDING : ASCENDING;
  return {
    equal,
    contained,
    sorted: [...sorted, { fieldPath: nameField, ...end }],
    isPlain: filters.every(({ operator }) => operator === 'EQUAL'),
  };
}

// What there is

const scopeOf = ({ group }: Search): Scope => (group ? 'COLLECTION_GROUP' : 'COLLECTION');

/** An index ends with the document's name, sorted like the field before it. */
const withName = (fields: IndexField[]) =>
  fields.at(-1)?.fieldPath === nameField
    ? fields
    : [...fields, { fieldPath: nameField, order: fields.at(-1)?.order ?? 'ASCENDING' }];

/** The store makes these by itself, though not for groups of collections. */
function singleIndexes(file: IndexFile, collection: string, fieldPath: string) {
  const override = file.fieldOverrides.find(
    (entry) => entry.collectionGroup === collection && entry.fieldPath === fieldPath,
  );
  const own = [ASCENDING, DESCENDING, CONTAINS].map((mode) => ({
    ...mode,
    queryScope: 'COLLECTION',
  }));
  return override?.indexes ?? own;
}

function indexesFor(file: IndexFile, search: Search, need: Need): IndexField[][] {
  const { collection } = search;
  const names = [...need.equal, ...need.contained, ...need.sorted.map((field) => field.fieldPath)];
  const single = names
    .filter((name) => name !== nameField)
    .flatMap((fieldPath) =>
      singleIndexes(file, collection, fieldPath).map(({ queryScope, ...mode }) => ({
        collectionGroup: collection,
        queryScope,
        fields: [{ fieldPath, ...mode }],
      })),
    );
  return [...single, ...file.indexes]
    .filter((index) => index.collectionGroup === collection && index.queryScope === scopeOf(search))
    .map(({ fields }) => withName(fields));
}

const isSame = (one: IndexField, other: IndexField | undefined) =>
  one.fieldPath === other?.fieldPath &&
  one.order === other.order &&
  one.arrayConfig === other.arrayConfig;

function isServed({ equal, contained, sorted, isPlain }: Need, indexes: IndexField[][]): boolean {
  const asked = [...equal, ...contained];
  const isByName = sorted.length === 1 && sorted[0]?.order === 'ASCENDING';
  if (!asked.length && isByName) return true;
  const fitting = indexes
    .filter((fields) => sorted.every((field, i) => isSame(field, fields.at(i - sorted.length))))
    .map((fields) => fields.slice(0, -sorted.length))
    .filter((fields) =>
      fields.every(({ fieldPath, arrayConfig }) =>
        (arrayConfig ? contained : equal).includes(fieldPath),
      ),
    );
  if (fitting.some((fields) => fields.length === asked.length)) return true;
  // The fields may lie in several indexes that end alike, where nothing but equal values is asked.
  const canMerge = equal.length > 0 && !contained.length && (sorted.length === 1 || isPlain);
  const found = new Set(fitting.flat().map(({ fieldPath }) => fieldPath));
  return canMerge && equal.every((name) => found.has(name));
}

/** The entry with which the query would be answered, and the list of the file where it belongs. */
function missingEntry(
  file: IndexFile,
  search: Search,
  { equal, contained, sorted }: Need,
): [keyof IndexFile, Index | Override] {
  const { collection: collectionGroup } = search;
  const queryScope = scopeOf(search);
  const named = [
    ...contained.map((fieldPath) => ({ fieldPath, ...CONTAINS })),
    ...equal.map((fieldPath) => ({ fieldPath, ...ASCENDING })),
    ...sorted,
  ];
  const short = named.slice(0, -1);
  const fields = isSame(withName(short).at(-1) as IndexField, named.at(-1)) ? short : named;
  const { fieldPath, ...mode } = fields[0] as IndexField;
  if (fields.length > 1 || fieldPath === nameField) {
    return ['indexes', { collectionGroup, queryScope, fields }];
  }
  // An entry for a single field has to name what the store would make by itself, too.
  const indexes = [...singleIndexes(file, collectionGroup, fieldPath), { ...mode, queryScope }];
  return ['fieldOverrides', { collectionGroup, fieldPath, indexes }];
}
