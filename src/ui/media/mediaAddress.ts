import { getPublicStorageUrl, toReachableAddress } from '#/core/environment';
import type { MediaItem, ThumbnailSize } from '#/core/recipes/records';

// No screen calls hasValidLocalUri and hasPendingVideoUpload yet.

export type { ThumbnailSize };

type Media = MediaItem | string | null | undefined;

const SMALLEST_FIRST: ThumbnailSize[] = ['300x300', '720x720', '1080x1080'];
const FALLBACK_ORDER: ThumbnailSize[] = ['720x720', '300x300', '1080x1080'];

/** Of a path in the file storage, or of an address that a record keeps. */
export function toPublicAddress(address: string) {
  return isFullAddress(address) ? toReachableAddress(address) : getPublicStorageUrl(address);
}

// A browser hands over picked photos as data addresses.
const isFullAddress = (address: string) =>
  /^(https?:\/\/|file:\/\/|content:\/\/|data:)/.test(address);

// Such an address dies with the page that made it.
const isLasting = (localUri: string | null | undefined) =>
  Boolean(localUri) && !localUri?.startsWith('blob:');

/** What to show as a picture: a storage path or a full address. A video gives its thumbnail. */
export function getMediaItemImageUrl(item: Media): string | null {
  if (!item) return null;
  if (typeof item === 'string') return item;
  if (item.type !== 'video') {
    if (item.storage_path) return item.storage_path;
    return isLasting(item.local_uri) ? (item.local_uri ?? null) : null;
  }
  const thumbnail = SMALLEST_FIRST.map((size) => item.thumbnails?.[size]).find(Boolean);
  return thumbnail ?? ((item.stream_uid && item.download_url) || null);
}

/** What to play as a video. */
export function getPlayableVideoUri(item: MediaItem | null | undefined): string | null {
  if (!item) return null;
  const stored = item.storage_path && getPublicStorageUrl(item.storage_path);
  return (item.hls_url && toPublicAddress(item.hls_url)) || item.local_uri || stored || null;
}

export const isDisplayableRecipeMedia = (item: Media) => getMediaItemImageUrl(item) !== null;

export const getDisplayableRecipeMedia = (items: MediaItem[] | null | undefined) =>
  (items ?? []).filter(isDisplayableRecipeMedia);

/** A picked file that can be shown before it is stored. */
export const hasValidLocalUri = (item: Media) =>
  Boolean(item) && typeof item === 'object' && !item?.storage_path && isLasting(item?.local_uri);

export const hasPendingVideoUpload = (items: MediaItem[]) =>
  items.some((item) => item.type === 'video' && item.local_uri && !item.storage_path);

export function thumbnailFor(displaySize: number): ThumbnailSize {
  if (displaySize <= 400) return '300x300';
  return displaySize <= 600 ? '720x720' : '1080x1080';
}

/** The addresses to try in turn, without repeats: the thumbnail that fits, the others, the rest. */
export function imageSources(
  address: string,
  thumbnails: MediaItem['thumbnails'],
  preferred: ThumbnailSize,
): string[] {
  const stored = [preferred, ...FALLBACK_ORDER].flatMap((size) => thumbnails?.[size] || []);
  const inOrder = isFullAddress(address) ? [address, ...stored] : [...stored, address];
  return [...new Set(inOrder.map(toPublicAddress))];
}
