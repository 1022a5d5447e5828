import { Change, type Fields, type Value } from '../types';
import { invalid } from './errors';
import { fieldName } from './limits';
import { copyValue, isRecord } from './values';
import { encodeValue } from './wire';

/** Splits `a.b` and the quoted form `` a.`b.c` ``. */
export function parseFieldPath(path: string): string[] {
  if (path.length > 1500) throw invalid('The path of a field is too long.');
  const parts = path.match(/`(?:\\.|[^`\\])*`|[^.]+/g) ?? [];
  return parts.map((part) =>
    part.startsWith('`') ? part.slice(1, -1).replace(/\\(.)/g, '$1') : part,
  );
}

export function fieldAt(fields: Fields, path: string[]): Value | undefined {
  return path.reduce<Value | undefined>(
    (value, key) => (isRecord(value) && Object.hasOwn(value, key) ? value[key] : undefined),
    fields,
  );
}

/**
 * A copy in which values can be put at paths; undefined removes one. Each record on the way is copied
 * once. What stays is shared with the original, and so compared in no time, however large it is.
 */
export function changing(fields: Fields) {
  const copy = { ...fields };
  const own = new Set<Fields>([copy]);
  function set(path: string[], value: Value | undefined): void {
    const names = path.map(fieldName);
    const last = names.pop();
    if (last === undefined) return;
    let record = copy;
    for (const name of names) {
      const known = fieldAt(record, [name]);
      if (!isRecord(known) && value === undefined) return;
      const inner = isRecord(known) ? known : {};
      record[name] = own.has(inner) ? inner : { ...inner };
      record = record[name] as Fields;
      own.add(record);
    }
    if (value === undefined) delete record[last];
    else record[last] = value;
  }
  return { fields: copy, set };
}

export function applyChange(
  current: Value | undefined,
  { kind, operand }: Change,
  now: Date,
): Value | undefined {
  const items = Array.isArray(current) ? current : [];
  const operands = Array.isArray(operand) ? operand : [];
  switch (kind) {
    case 'delete':
      return undefined;
    case 'serverTime':
      return now;
    case 'increment':
      return (typeof current === 'number' ? current : 0) + Number(operand);
    case 'arrayUnion': {
      const missing = new Map(operands.map((item) => [keyOf(item), item]));
      for (const item of items) missing.delete(keyOfStored(item));
      return [...items, ...[...missing.values()].map((item) => copyValue(item))];
    }
    case 'arrayRemove': {
      const removed = new Set(operands.map(keyOf));
      return items.filter((item) => !removed.has(keyOfStored(item)));
    }
  }
}

/** The same for equal values. To hold each of a long list against all of another takes minutes. */
function keyOf(value: Value): Value {
  if (typeof value === 'string') return `"${value}`;
  return typeof value === 'object' || Object.is(value, -0) ? textOf(value) : value;
}

/** One request may change a long list hundreds of times. What is stored is replaced, never changed. */
const keys = new WeakMap<object, Value>();

function keyOfStored(item: Value): Value {
  if (typeof item !== 'object' || item === null) return keyOf(item);
  const known = keys.get(item);
  if (known !== undefined) return known;
  const key = keyOf(item);
  keys.set(item, key);
  return key;
}

function textOf(value: Value): string {
  if (Array.isArray(value)) return `[${value.map(textOf)}]`;
  if (!isRecord(value)) return JSON.stringify(encodeValue(value, ''));
  const names = Object.keys(value).sort();
  return `{${names.map((name) => `${JSON.stringify(name)}:${textOf(value[name] ?? null)}`)}}`;
}

/** `given` as it is stored: changes worked out, records merged into those of `current`. */
export function mergeFields(current: Fields, given: Fields, now: Date): Fields {
  const merged: Fields = { ...current };
  for (const [key, value] of Object.entries(given)) {
    if (value === undefined) continue;
    const settled = settleValue(value, fieldAt(current, [key]), now);
    if (settled === undefined) delete merged[key];
    else merged[key] = settled;
  }
  return merged;
}

function settleValue(value: Value, current: Value | undefined, now: Date): Value | undefined {
  if (value instanceof Change) return applyChange(current, value, now);
  if (!isRecord(value) || Object.keys(value).length === 0) return copyValue(value);
  return mergeFields(isRecord(current) ? current : {}, value, now);
}

/** Replaces whole values; dotted keys reach into nested records. */
export function updateFields(current: Fields, given: Fields, now: Date): Fields {
  const { fields, set } = changing(current);
  for (const [key, value] of Object.entries(given)) {
    if (value === undefined) continue;
    const path = parseFieldPath(key);
    const old = value instanceof Change ? fieldAt(fields, path) : undefined;
    set(path, settleValue(value, old, now));
  }
  return fields;
}
