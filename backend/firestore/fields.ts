import { Change, type Fields, type Value } from '../types';
import { invalid } from './errors';
import { copyValue, isRecord, same } from './values';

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

/** The fields with another value at `path`; undefined removes it. */
export function withField(fields: Fields, path: string[], value: Value | undefined): Fields {
  const [key, ...rest] = path;
  if (key === undefined) return fields;
  const { [key]: current, ...others } = fields;
  if (rest.length) {
    const inner = Object.hasOwn(fields, key) && isRecord(current) ? current : undefined;
    if (!inner && value === undefined) return fields;
    return { ...fields, [key]: withField(inner ?? {}, rest, value) };
  }
  return value === undefined ? others : { ...fields, [key]: value };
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
    case 'arrayUnion':
      for (const item of operands) {
        if (!items.some((other) => same(other, item))) items.push(copyValue(item));
      }
      return items;
    case 'arrayRemove':
      return items.filter((item) => !operands.some((other) => same(other, item)));
  }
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
  return Object.entries(given).reduce((fields, [key, value]) => {
    if (value === undefined) return fields;
    const path = parseFieldPath(key);
    const old = value instanceof Change ? fieldAt(fields, path) : undefined;
    return withField(fields, path, settleValue(value, old, now));
  }, current);
}
