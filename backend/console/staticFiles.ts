import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import type { Context } from 'hono';
import { sendBytes } from '../server/bytes';

const TYPES: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  css: 'text/css; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  json: 'application/json',
  map: 'application/json',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  webp: 'image/webp',
  gif: 'image/gif',
  ico: 'image/x-icon',
  ttf: 'font/ttf',
  otf: 'font/otf',
  woff: 'font/woff',
  woff2: 'font/woff2',
  mp4: 'video/mp4',
  wasm: 'application/wasm',
  txt: 'text/plain; charset=utf-8',
};

/** A file of the folder, or undefined when it has none under this path. */
export function sendFile(context: Context, folder: string, path: string): Response | undefined {
  const file = join(folder, normalize(`/${path}`));
  if (!existsSync(file) || !statSync(file).isFile()) return undefined;
  context.header('Content-Type', TYPES[extname(file).slice(1)] ?? 'application/octet-stream');
  // Names of built files change with their contents.
  const lasting = path.startsWith('_expo/') || path.startsWith('assets/');
  context.header('Cache-Control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  const bytes = readFileSync(file);
  return sendBytes(context, bytes.length, (start, length) => bytes.subarray(start, start + length));
}
