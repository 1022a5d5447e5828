import { getStorageServiceUrl } from '#/core/environment';
import type { MediaItem } from '#/core/recipes/records';

/** Any field may be missing or of another type. */
export type SearchMediaRecord = Record<string, unknown>;

type Hit = {
  media?: SearchMediaRecord | SearchMediaRecord[] | null;
  thumbnail_url?: string | null;
};

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value.trim() !== '');

/** The one picture of a hit, as a storage path where there is one. */
export function hitThumbnail(recipeId: string, hit: Hit): MediaItem | undefined {
  const record = pickBestMediaRecord(hit.media) ?? {};
  const address = firstText(hit.thumbnail_url, addressOf(record), record.local_uri);
  const isVideo = firstText(record.type)?.toLowerCase() === 'video';
  const path =
    firstThumbnailFromMap(record.thumbnails) ??
    (isVideo ? undefined : picturePathOf(record)) ??
    (address && storagePathOf(address));
  if (!path && !address) return undefined;
  return {
    id: `search-thumb-${recipeId}`,
    type: 'photo',
    source: 'import',
    saved: true,
    storage_path: path ?? null,
    local_uri: path ? null : address,
    download_url: address,
  };
}

function pickBestMediaRecord(media: Hit['media']): SearchMediaRecord | undefined {
  const records = [media].flat().filter((item) => typeof item === 'object' && item !== null);
  const hasPicture = (record: SearchMediaRecord) =>
    firstThumbnailFromMap(record.thumbnails) ?? addressOf(record) ?? picturePathOf(record);
  return records.find(hasPicture) ?? records[0];
}

function firstThumbnailFromMap(thumbnails: unknown): string | undefined {
  const sizes = Object(thumbnails);
  return firstText(sizes['300x300'], sizes['720x720'], sizes['1080x1080']);
}

const addressOf = ({ url, photo, download_url, thumbnail_url }: SearchMediaRecord) =>
  firstText(url, photo, download_url, thumbnail_url);

const isLikelyVideoPath = (path: string) => /\.(mp4|mov|m4v|webm|m3u8)(\?|$)/i.test(path);

function picturePathOf({ storage_path }: SearchMediaRecord): string | undefined {
  const path = firstText(storage_path);
  return path && !isLikelyVideoPath(path) ? path : undefined;
}

const OBJECT_HOST = 'https://storage.googleapis.com';
const DOWNLOAD_HOST = 'https://firebasestorage.googleapis.com';

/** Undefined for a picture that lies elsewhere on the web. */
function storagePathOf(address: string): string | undefined {
  const [, origin, path = ''] = /^(https?:\/\/[^/?#]*)([^?#]*)/.exec(address) ?? [];
  if (!origin) return address.includes('/') ? address : undefined;
  // The local back end serves both forms on one host.
  const isLocal = getStorageServiceUrl().startsWith(`${origin}/`) && origin !== DOWNLOAD_HOST;
  const encoded = firstText(
    (origin === DOWNLOAD_HOST || isLocal) && /^\/v0\/b\/[^/]+\/o\/(.+)/.exec(path)?.[1],
    (origin === OBJECT_HOST || isLocal) && /^\/+[^/]+\/(.+)/.exec(path)?.[1],
  );
  try {
    return encoded && decodeURIComponent(encoded);
  } catch {
    return undefined;
  }
}
