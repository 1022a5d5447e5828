/** Says whether a stored value is of the kind that the screens can draw. */
export type Shape = (value: unknown) => boolean;
export type FieldShapes = Record<string, Shape>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const text: Shape = (value) => typeof value === 'string';
export const flag: Shape = (value) => typeof value === 'boolean';
/** Older documents hold some numbers as texts. */
export const number: Shape = (value) => typeof value === 'number' || text(value);

/** A text, or a timestamp as the app or the back end holds it. */
export const time: Shape = (value) =>
  (typeof value === 'string' && (value === '' || !Number.isNaN(Date.parse(value)))) ||
  value instanceof Date ||
  (isRecord(value) && typeof value.toDate === 'function');

const MOST_BYTES_IN_ID = 1500;

/** What the store takes for a document's id. Whoever asks for another one gets no more answers at all. */
export const isDocumentId: Shape = (value) =>
  typeof value === 'string' &&
  !/^\.{0,2}$|^__.*__$|\//s.test(value) &&
  new TextEncoder().encode(value).length <= MOST_BYTES_IN_ID;

/** The store's own kind of value, which no record with a `path` can pass for. */
export const reference: Shape = (value) =>
  isRecord(value) && text(value.path) && Object.getPrototypeOf(value) !== Object.prototype;

export const either =
  (...shapes: Shape[]): Shape =>
  (value) =>
    shapes.some((fits) => fits(value));

export const listOf =
  (fits: Shape): Shape =>
  (value) =>
    Array.isArray(value) && value.every((item) => fits(item));

export const mapOf =
  (fits: Shape): Shape =>
  (value) =>
    isRecord(value) && Object.values(value).every((item) => item == null || fits(item));

/** The fields that hold something of another kind. Any may be missing or null. */
export const misfits = (fields: Record<string, unknown>, shapes: FieldShapes): string[] =>
  Object.keys(shapes).filter((name) => fields[name] != null && !shapes[name]?.(fields[name]));

export const record =
  (shapes: FieldShapes): Shape =>
  (value) =>
    isRecord(value) && misfits(value, shapes).length === 0;

/** Several fields of one kind, named with blanks between them. */
export const each = (names: string, shape: Shape): FieldShapes =>
  Object.fromEntries(names.split(' ').map((name) => [name, shape]));
