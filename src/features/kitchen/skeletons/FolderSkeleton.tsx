import { TileSkeleton, type TileSkeletonProps } from './TileSkeleton';

/** In place of a folder's tile. */
export const FolderSkeleton = (tile: TileSkeletonProps) => (
  <TileSkeleton {...tile} gap={8} name={{ width: '80%', height: 16 }} />
);
