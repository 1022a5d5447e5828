import { type Fields, Reference, type Value } from '../types';
import type { Doc } from './documents';
import { StoreError } from './errors';
import { fieldName } from './limits';

/** A value as the Firebase SDK sends and reads it, and as the database file holds it. */
export type WireValue = {
  nullValue?: unknown;
  booleanValue?: boolean;
  integerValue?: string | number;
  doubleValue?: string | number;
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  arrayValue?: { values?: WireValue[] };
  mapValue?: { fields?: WireFields };
};
export type WireFields = { [key: string]: WireValue };

export const rootOf = (project: string) => `projects/${project}/databases/(default)/documents/`;

/** The path below the project's documents, for example `recipes/abc`; empty for the root itself. */
export const pathOf = (name: string) =>
  name.replace(/^projects\/[^/]+\/databases\/[^/]+\/documents\/?/, '');

export function decodeValue(wire: WireValue): Value {
  if (wire.stringValue !== undefined) return wire.stringValue;
  if (wire.mapValue) return decodeFields(wire.mapValue.fields);
  const number = wire.integerValue ?? wire.doubleValue;
  if (number !== undefined) return Number(number);
  if (wire.arrayValue) return (wire.arrayValue.values ?? []).map(decodeValue);
  if ('nullValue' in wire) return null;
  if (wire.booleanValue !== undefined) return wire.booleanValue;
  if (wire.timestampValue !== undefined) return new Date(wire.timestampValue);
  if (wire.referenceValue !== undefined) return new Reference(pathOf(wire.referenceValue));
  if (wire.bytesValue !== undefined) return new Uint8Array(Buffer.from(wire.bytesValue, 'base64'));
  throw new StoreError('INVALID_ARGUMENT', `This value cannot be stored: ${Object.keys(wire)}`);
}

export function decodeFields(fields: WireFields = {}): Fields {
  const decoded: Fields = {};
  for (const [key, wire] of Object.entries(fields)) decoded[fieldName(key)] = decodeValue(wire);
  return decoded;
}

export function encodeValue(value: Value, root: string): WireValue {
  if (value === null) return { nullValue: null };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'number') return encodeNumber(value);
  if (typeof value === 'string') return { stringValue: value };
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  if (value instanceof Uint8Array) return { bytesValue: Buffer.from(value).toString('base64') };
  if (value instanceof Reference) return { referenceValue: root + value.path };
  if (Array.isArray(value)) {
    return { arrayValue: { values: value.map((item) => encodeValue(item, root)) } };
  }
  return { mapValue: { fields: encodeFields(value as Fields, root) } };
}

export function encodeFields(fields: Fields, root: string): WireFields {
  const encoded: WireFields = {};
  for (const [key, value] of Object.entries(fields))
    encoded[key] = encodeValue(value ?? null, root);
  return encoded;
}

function encodeNumber(value: number): WireValue {
  if (Object.is(value, -0)) return { doubleValue: '-0' };
  if (Number.isSafeInteger(value)) return { integerValue: String(value) };
  return { doubleValue: Number.isFinite(value) ? value : String(value) };
}

/** Microseconds since 1970 as the SDK reads them; it compares versions to the last digit. */
export function encodeTime(time: number): string {
  const micros = String(time % 1000).padStart(3, '0');
  return new Date(Math.floor(time / 1000)).toISOString().replace('Z', `${micros}Z`);
}

export function decodeTime(text: string): number {
  const fraction = text.match(/\.(\d+)/)?.[1] ?? '';
  return new Date(text).getTime() * 1000 + Number(fraction.padEnd(6, '0').slice(3, 6));
}

export const encodeDoc = ({ path, fields, created, updated }: Doc, project: string) => ({
  name: rootOf(project) + path,
  fields: encodeFields(fields, rootOf(project)),
  createTime: encodeTime(created),
  updateTime: encodeTime(updated),
});
