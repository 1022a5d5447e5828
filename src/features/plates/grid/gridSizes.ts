import { PixelRatio } from 'react-native';

import type { ThumbnailSize } from '#/core/recipes/records';

export const GRID_COLUMNS = 3;
export const GRID_GAP = 1;

export const getGridCellSize = (width: number) =>
  Math.floor((width - (GRID_COLUMNS - 1) * GRID_GAP) / GRID_COLUMNS);

/** The smallest stored size that fills a square of so many points on this screen. */
export function getPlateThumbnailLoadProps(points: number): {
  size: number;
  thumbnailSize: ThumbnailSize;
} {
  const size = Math.ceil(Math.max(0, points) * PixelRatio.get());
  return { size, thumbnailSize: size > 300 ? '720x720' : '300x300' };
}
