import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MediaItem } from '#/core/recipes/records';
import type { Files, Services } from '../types';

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

/** Stores a portrait and gives the address under which everybody sees it. */
export function storePortrait({ files, settings }: Services, name: string, path: string): string {
  files.write(path, readFileSync(join(folder, `person-${name}_300x300.webp`)), type);
  const { host, ports, bucket } = settings;
  const machine = host === '0.0.0.0' || host === '::' ? '127.0.0.1' : host;
  const encoded = encodeURIComponent(path);
  return `http://${machine}:${ports.storage}/v0/b/${bucket}/o/${encoded}?alt=media`;
}
