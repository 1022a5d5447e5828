import { malformedFields } from '#/core/backend/malformed';
import { ApiError } from '../types';

/** The id of a document, from a request's body or path. It becomes part of a path in the store. */
export function idIn(fields: Record<string, unknown>, name: string): string {
  const id = fields[name];
  if (typeof id === 'string' && id && !id.includes('/')) return id;
  throw new ApiError(400, `The request needs "${name}".`);
}

/** An optional text; anything else counts as empty. */
export function textIn(fields: Record<string, unknown>, name: string): string {
  const text = fields[name];
  return typeof text === 'string' ? text.trim() : '';
}

/** A name or a path, which other documents copy: what is longer than this is none. */
export const LONGEST_NAME = 1024;
export const nameIn = (fields: Record<string, unknown>, name: string) =>
  textIn(fields, name).slice(0, LONGEST_NAME);

/** For fields that are stored as they come, in a document of this collection. */
export function checkShapes(collection: string, fields: Record<string, unknown>): void {
  const [misfit] = malformedFields(collection, fields);
  if (misfit) throw new ApiError(400, `"${misfit}" holds something that can't be shown.`);
}
