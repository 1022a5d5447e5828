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

/** Puts another value at `path`; undefined removes it. Takes a copy that is the caller's own. */
export function setField(fields: Fields, path: string[], value: Value | undefined): void {
  const names = path.map(fieldName);
  const last = names.pop();
  if (last === undefined) return;
  let record = fields;
  for (const name of names) {
    let inner = fieldAt(record, [name]);
    if (!isRecord(inner)) {
      if (value === undefined) return;
      inner = {};
      record[name] = inner;
    }
    record = inner;
  }
  if (value === undefined) delete record[last];
  else record[last] = value;
}

export function applyChange(
  current: Value | undefined,
  { kind, operand }: Change,
  now: Date,
): Value | undefined {
  const items = Array.isArray(current) ? [...current] : [];
  const operands = Array.isArray(operand) ? operand : [];
  switch (kind) {
    case 'delete':
      return undefined;
    case 'serverTime':
      return now;
    case 'increment':
      return (typeof current === 'number' ? current : 0) + Number(operand);
    case 'arrayUnion': {
      const known = new Set(items.map(keyOf));
      for (const item of operands) {
        const key = keyOf(item);
        if (!known.has(key)) items.push(copyValue(item));
        known.add(key);
      }
      return items;
    }
    case 'arrayRemove': {
      const removed = new Set(operands.map(keyOf));
      return items.filter((item) => !removed.has(keyOf(item)));
    }
  }
}

/** The same for equal values. To hold each of a long list against all of another takes minutes. */
function keyOf(value: Value): Value {
  if (typeof value === 'string') return `"${value}`;
  return typeof value === 'object' || Object.is(value, -0) ? textOf(value) : value;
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
  const fields = copyValue(current);
  for (const [key, value] of Object.entries(given)) {
    if (value === undefined) continue;
    const path = parseFieldPath(key);
    const old = value instanceof Change ? fieldAt(fields, path) : undefined;
    setField(fields, path, settleValue(value, old, now));
  }
  return fields;
}
