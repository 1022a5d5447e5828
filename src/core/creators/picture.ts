import { toDate } from '#/core/backend/documents';
import { getPublicStorageUrl } from '#/core/environment';
import { getWrapperMediaItem } from '#/core/media/mediaItems';
import type { MediaItem } from '#/core/recipes/records';

import type { Creator, CreatorImageKind } from './records';

type Pictures = Pick<Creator, CreatorImageField | 'display_media' | 'updated_at'>;
type CreatorImageField = Exclude<CreatorImageKind, 'cta'>;

const isWebAddress = (path: string) => /^https?:/.test(path);

/** A new picture takes the place of the old one, and devices keep pictures by their address. */
function withVersion(path: string, { updated_at }: Pictures): string {
  if (isWebAddress(path) || !updated_at) return path;
  const address = getPublicStorageUrl(path);
  const mark = address.includes('?') ? '&' : '?';
  return `${address}${mark}version=${toDate(updated_at).getTime()}`;
}

/** The picture of this kind, from wherever the page holds it. */
export function creatorImage(creator: Pictures, kind: CreatorImageField): MediaItem | null {
  const shown = creator.display_media?.find(({ image_type }) => image_type === kind);
  const path = creator[kind] || shown?.storage_path || shown?.download_url;
  return path ? getWrapperMediaItem(withVersion(path, creator)) : null;
}

/** What stands for the creator in lists. */
export const creatorPicture = (creator: Pictures): MediaItem | null =>
  creatorImage(creator, 'avatar') ?? creatorImage(creator, 'header');
