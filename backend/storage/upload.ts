import { ApiError } from '../types';
import type { Details } from './files';

/** The record that the SDK sends with an upload, or by itself to change it. */
export function readDetails(json: string): Details {
  const record: unknown = json.trim() ? JSON.parse(json) : {};
  if (typeof record !== 'object' || record === null) throw new ApiError(400, 'Not a record.');
  const { contentType, cacheControl, contentDisposition, metadata } = record as Record<
    string,
    never
  >;
  const given = { contentType, cacheControl, contentDisposition, customMetadata: metadata };
  return Object.fromEntries(Object.entries(given).filter(([, value]) => value !== undefined));
}

/** An upload in one request: a record, then the bytes, between lines with the boundary. */
export function readMultipart(body: Buffer, contentType: string) {
  const boundary = /boundary=("?)([^";]+)\1/.exec(contentType)?.[2];
  const parts = boundary ? splitParts(body, `--${boundary}`) : [];
  const [record, file] = parts;
  if (!record || !file) throw new ApiError(400, 'The upload has no two parts.');
  const details = readDetails(record.content.toString());
  const ownType = /^content-type:\s*(.+)$/im.exec(file.head)?.[1]?.trim();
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
