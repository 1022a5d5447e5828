import type { Fields, Value } from '../types';
import { pathPattern } from './paths';

type Stamp = {
  fits: ReturnType<typeof pathPattern>;
  fields: string[];
  type: 'timestamp' | 'text';
  /** `updated_at` also moves with each write that doesn't set it itself. */
  touched?: boolean;
};

const stamp = (
  path: string,
  type: Stamp['type'],
  fields = ['created_at', 'updated_at'],
): Stamp => ({
  fits: pathPattern(path),
  fields,
  type,
});

/**
 * Collections that are listed by time. A new document without the time would be missing there, and
 * one with a time of another type would be out of order, so both are put right on every write.
 */
const stamps: Stamp[] = [
  stamp('users/{uid}', 'timestamp', ['created_at']),
  stamp('public/{uid}', 'timestamp', ['created_at']),
  stamp('users/{uid}/notifications/{id}', 'timestamp', ['created_at']),
  stamp('folders/{id}', 'timestamp'),
  stamp('reviews/{id}', 'timestamp', ['created_at']),
  stamp('review_reports/{id}', 'timestamp', ['created_at']),
  stamp('feedback/{id}', 'timestamp', ['created_at']),
  stamp('creators/{id}', 'timestamp', ['created_at']),
  { ...stamp('recipes/{id}', 'text'), touched: true },
  stamp('groceryList/{id}', 'text'),
  stamp('creator_applications/{id}', 'text'),
  stamp('creator_sync_jobs/{id}', 'text'),
];

export function stampTimes(
  path: string,
  before: Fields | undefined,
  fields: Fields,
  now: Date,
): Fields {
  const found = stamps.find(({ fits }) => fits(path));
  if (!found) return fields;
  const stamped = { ...fields };
  for (const field of found.fields) {
    const touch = found.touched && field === 'updated_at' && stamped[field] === before?.[field];
    const missing = !before && !stamped[field];
    const value = missing || (before && touch) ? now : stamped[field];
    if (value !== undefined) stamped[field] = ofType(found.type, value);
  }
  return stamped;
}

function ofType(type: Stamp['type'], value: Value): Value {
  if (type === 'text') return value instanceof Date ? value.toISOString() : value;
  const time = typeof value === 'string' ? new Date(value) : undefined;
  return time && !Number.isNaN(time.getTime()) ? time : value;
}
