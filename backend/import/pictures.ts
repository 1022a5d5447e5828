import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { MediaItem, ThumbnailSize } from '#/core/recipes/records';
import type { Files } from '../types';
import { toPng } from './reader';

const SIZES = { '300x300': 300, '720x720': 720 } satisfies { [size in ThumbnailSize]?: number };
/** What the resizer would need gigabytes for. */
const MAX_PIXELS = 40_000_000;

/** Stores a recipe's picture with its reduced copies; undefined when it is no picture. */
export async function storePicture(
  files: Files,
  folder: string,
  id: string,
  bytes: Uint8Array,
): Promise<MediaItem | undefined> {
  const picture = Buffer.from(bytes);
  if (pixelsOf(picture) > MAX_PIXELS) return undefined;
  const isWebp = picture.toString('latin1', 8, 12) === 'WEBP';
  const { size, files: made } = await resize(isWebp ? await toPng(picture) : picture);
  const [original, ...reduced] = made ?? [];
  if (!original) return undefined;
  const path = `${folder}/media/${id}.jpg`;
  files.write(path, original, 'image/jpeg');
  const thumbnails: MediaItem['thumbnails'] = {};
  for (const [i, name] of (Object.keys(SIZES) as ThumbnailSize[]).entries()) {
    const thumbnail = `${folder}/media/thumbs/${id}_${name}.jpg`;
    files.write(thumbnail, reduced[i] ?? original, 'image/jpeg');
    thumbnails[name] = thumbnail;
  }
  return {
    id,
    type: 'photo',
    local_uri: null,
    extension: 'jpg',
    storage_path: path,
    download_url: null,
    thumbnails,
    size,
    duration: null,
    source: 'import',
    saved: true,
  };
}

/** The size that a JPEG or PNG announces; 0 for other formats. */
function pixelsOf(bytes: Buffer): number {
  if (bytes.length < 24) return 0;
  if (bytes.toString('latin1', 1, 4) === 'PNG') {
    return bytes.readUInt32BE(16) * bytes.readUInt32BE(20);
  }
  if (bytes.readUInt16BE(0) !== 0xffd8) return 0;
  let at = 2;
  while (at + 9 < bytes.length) {
    const marker = bytes[at + 1] ?? 0;
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return bytes.readUInt16BE(at + 5) * bytes.readUInt16BE(at + 7);
    at += 2 + bytes.readUInt16BE(at + 2);
  }
  return 0;
}

type Resized = { size?: { width: number; height: number }; files?: Uint8Array[] };

let worker: Worker | undefined;
let lastId = 0;
const waiting = new Map<number, (result: Resized) => void>();

function resize(bytes: Buffer): Promise<Resized> {
  worker ??= new Worker(join(__dirname, 'resizer.cjs')).on('message', ({ id, ...result }) => {
    waiting.get(id)?.(result);
    waiting.delete(id);
  });
  const id = ++lastId;
  worker.postMessage({ id, bytes, sizes: Object.values(SIZES) });
  return new Promise((resolve) => waiting.set(id, resolve));
}

export async function closeResizer(): Promise<void> {
  const open = worker;
  worker = undefined;
  await open?.terminate();
}
