import { each, mapOf, record, type Shape, text } from '#/core/backend/shapes';
import { KIB } from '../server/bodies';
import { parseRecord } from '../server/routes';
import { ApiError } from '../types';
import type { Details } from './files';

/** Addresses of such names would lead to other files, or to none. */
export const isFileName = (path: string) =>
  Buffer.byteLength(path) <= 1024 && !/\p{Cc}|(^|\/)\.{0,2}(\/|$)/u.test(path);

/** These come back as headers with the file. */
const header: Shape = (value) => typeof value === 'string' && /^[ -~]{0,1024}$/.test(value);
const fitsDetails = record({
  ...each('contentType cacheControl contentDisposition', header),
  metadata: mapOf(text),
});

/** The record that the SDK sends with an upload, or by itself to change it. */
export function readDetails(json: string): Details {
  const details = json.length <= 64 * KIB && parseRecord(json);
  if (!details || !fitsDetails(details)) throw new ApiError(400, 'These are no details of a file.');
  const { contentType, cacheControl, contentDisposition, metadata } = details;
  const given = { contentType, cacheControl, contentDisposition, customMetadata: metadata };
  return Object.fromEntries(Object.entries(given).filter(([, value]) => value != null));
}

/** An upload in one request: a record, then the bytes, between lines with the boundary. */
export function readMultipart(body: Buffer, contentType: string) {
  const boundary = /boundary=("?)([^";]+)\1/.exec(contentType)?.[2];
  const parts = boundary ? splitParts(body, `--${boundary}`) : [];
  const [first, file] = parts;
  if (!first || !file) throw new ApiError(400, 'The upload has no two parts.');
  const details = readDetails(first.content.toString());
  const ownType = /^content-type:\s*([ -~]+)$/im.exec(file.head)?.[1]?.trim();
  return { details: { contentType: ownType, ...details }, content: file.content };
}

function splitParts(body: Buffer, delimiter: string) {
  const parts: { head: string; content: Buffer }[] = [];
  let start = body.indexOf(delimiter);
  while (start >= 0) {
    const end = body.indexOf(`\r\n${delimiter}`, start + delimiter.length);
    if (end < 0) break;
    const part = body.subarray(start + delimiter.length + 2, end);
    const headEnd = part.indexOf('\r\n\r\n');
    parts.push({ head: part.toString('latin1', 0, headEnd), content: part.subarray(headEnd + 4) });
    start = end + 2;
  }
  return parts;
}
