import type { MediaItem } from '#/core/recipes/records';
import type { Files } from '../types';
import { toPng } from './reader';

const SIZES = ['300x300', '720x720'] as const;
const LARGEST = 1440;
/** What the resizer would need gigabytes for. */
const MAX_PIXELS = 40_000_000;

/** Stores a recipe's picture with its reduced copies; undefined when it is no picture. */
export async function storePicture(
  files: Files,
  folder: string,
  id: string,
  bytes: Uint8Array,
): Promise<MediaItem | undefined> {
  const picture = await open(bytes);
  if (!picture) return undefined;
  const { width, height } = picture.bitmap;
  const path = `${folder}/media/${id}.jpg`;
  const scale = Math.min(1, LARGEST / Math.max(width, height));
  files.write(path, await reduce(picture, scale), 'image/jpeg');
  const thumbnails: MediaItem['thumbnails'] = {};
  for (const size of SIZES) {
    const thumbnail = `${folder}/media/thumbs/${id}_${size}.jpg`;
    // The shorter side fills the box, so that a square cut from the middle stays sharp.
    const share = Math.min(1, Number.parseInt(size, 10) / Math.min(width, height));
    files.write(thumbnail, await reduce(picture, share), 'image/jpeg');
    thumbnails[size] = thumbnail;
  }
  return {
    id,
    type: 'photo',
    local_uri: null,
    extension: 'jpg',
    storage_path: path,
    download_url: null,
    thumbnails,
    size: { width: Math.round(width * scale), height: Math.round(height * scale) },
    duration: null,
    source: 'import',
    saved: true,
  };
}

async function open(bytes: Uint8Array) {
  // It takes a while to load, and most days nobody imports a picture.
  const { default: Jimp } = await import('jimp-compact');
  try {
    const buffer = Buffer.from(bytes);
    if (pixelsOf(buffer) > MAX_PIXELS) return undefined;
    const isWebp = buffer.toString('latin1', 8, 12) === 'WEBP';
    return (await Jimp.read(isWebp ? await toPng(buffer) : buffer)).background(0xffffffff);
  } catch {
    return undefined;
  }
}

/** The size that a JPEG or PNG announces; 0 for other formats. */
function pixelsOf(bytes: Buffer): number {
  if (bytes.toString('latin1', 1, 4) === 'PNG')
    return bytes.readUInt32BE(16) * bytes.readUInt32BE(20);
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

async function reduce(picture: Awaited<ReturnType<typeof open>>, scale: number): Promise<Buffer> {
  const { default: Jimp } = await import('jimp-compact');
  if (!picture) throw new Error('There is no picture to reduce.');
  const copy = picture.clone();
  if (scale < 1)
    copy.resize(Math.round(picture.bitmap.width * scale), Jimp.AUTO, Jimp.RESIZE_BILINEAR);
  return copy.quality(82).getBufferAsync('image/jpeg');
}
