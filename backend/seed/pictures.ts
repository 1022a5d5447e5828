import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MediaItem } from '#/core/recipes/records';
import type { Files } from '../types';

const folder = join(__dirname, 'pictures');
const type = 'image/webp';

/** Stores a drawn picture in all its sizes below a folder of the file storage. */
export function storeDrawing(files: Files, name: string, target: string): MediaItem {
  const store = (suffix: string, path: string) => {
    files.write(path, readFileSync(join(folder, `${name}${suffix}.webp`)), type);
    return path;
  };
  return {
    id: name,
    type: 'photo',
    local_uri: null,
    extension: 'webp',
    storage_path: store('', `${target}/media/${name}.webp`),
    download_url: null,
    thumbnails: {
      '300x300': store('_300x300', `${target}/media/thumbs/${name}_300x300.webp`),
      '720x720': store('_720x720', `${target}/media/thumbs/${name}_720x720.webp`),
    },
    size: { width: 1080, height: 1080 },
    duration: null,
    source: 'import',
    saved: true,
  };
}

/** Stores the film that goes with a drawing; the drawing is its still. */
export function storeFilm(files: Files, name: string, target: string, still: MediaItem): MediaItem {
  const path = `${target}/media/${name}.mp4`;
  files.write(path, readFileSync(join(folder, `${name}.mp4`)), 'video/mp4');
  return {
    ...still,
    id: `${name}-film`,
    type: 'video',
    extension: 'mp4',
    storage_path: path,
    size: { width: 540, height: 540 },
    duration: 4,
  };
}

export function storePortrait(files: Files, name: string, path: string): string {
  files.write(path, readFileSync(join(folder, `person-${name}_300x300.webp`)), type);
  return path;
}
