import type { Context } from 'hono';

/** Answers with a file or the part that was asked for; browsers loop and wind videos only so. */
export function sendBytes(
  context: Context,
  size: number,
  read: (start: number, length: number) => Uint8Array | undefined,
): Response {
  context.header('Accept-Ranges', 'bytes');
  const range = readRange(context.req.header('range'), size);
  if (range === 'outside') {
    context.header('Content-Range', `bytes */${size}`);
    return context.body(null, 416);
  }
  const { start, end } = range ?? { start: 0, end: size };
  context.header('Content-Length', String(end - start));
  if (range) context.header('Content-Range', `bytes ${start}-${end - 1}/${size}`);
  return context.body(new Uint8Array(read(start, end - start) ?? []), range ? 206 : 200);
}

/** The bytes from `start` up to but without `end`; undefined when the whole file is wanted. */
function readRange(header: string | undefined, size: number) {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (first === undefined || last === undefined || first + last === '') return undefined;
  const start = first === '' ? Math.max(0, size - Number(last)) : Number(first);
  const end = first === '' || last === '' ? size : Math.min(size, Number(last) + 1);
  return start < end ? { start, end } : 'outside';
}
