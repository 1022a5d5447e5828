import { join } from 'node:path';
import type { MediaItem, ThumbnailSize } from '#/core/recipes/records';
import type { Files } from '../types';
import { toPng } from './photo/reader';
import { pointsOf } from './pictureSize';
import { createWorkers, type Patience } from './threads';

const SIZES = { '300x300': 300, '720x720': 720 } satisfies { [size in ThumbnailSize]?: number };
/** What the resizer would need gigabytes for. */
const MOST_POINTS = 40_000_000;

type Resized = { size?: { width: number; height: number }; files?: Uint8Array[] };
const resizers = createWorkers<{ bytes: Buffer; sizes: number[] }, Resized>(
  join(__dirname, 'resizer.cjs'),
);
export const closeResizers = resizers.close;

/** Stores a recipe's picture with its reduced copies; undefined when it is no picture. */
export async function storePicture(
  files: Files,
  folder: string,
  id: string,
  bytes: Uint8Array,
  patience: Patience,
): Promise<MediaItem | undefined> {
  const given = Buffer.from(bytes);
  const points = pointsOf(given);
  if (!points || points > MOST_POINTS) return undefined;
  const isWebp = given.toString('latin1', 8, 12) === 'WEBP';
  const picture = isWebp ? await toPng(given, patience) : given;
  const question = { bytes: picture, sizes: Object.values(SIZES) };
  const { size, files: made } = await resizers.ask(question, patience);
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
