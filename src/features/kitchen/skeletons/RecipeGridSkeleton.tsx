import { TileSkeleton, type TileSkeletonProps } from './TileSkeleton';

/** In place of a recipe card. */
export const RecipeGridSkeleton = (tile: TileSkeletonProps) => (
  <TileSkeleton {...tile} gap={4} name={{ width: '90%', height: 14 }} />
);
