/*
 * Builds the grid's items and card size from the creators, the loading flags and the window width.
 * Placeholders are plain strings that serve as their own keys, which is how the type guard tells
 * them from creators.
 */
import { useWindowDimensions } from 'react-native';

import type { Creator } from '#/core/creators/records';

const SKELETON_KEY_PREFIX = 'creator-skeleton';
const FIRST_PAGE = [0, 1, 2, 3, 4, 5].map((place) => `${SKELETON_KEY_PREFIX}-${place}`);
const NEXT_PAGE = [0, 1].map((place) => `${SKELETON_KEY_PREFIX}-load-more-${place}`);

/** Free at both sides of the grid. */
export const GRID_SIDE = 18;
export const GRID_GAP = 16;

/** A creator, or the key of a card that stands in for one while they load. */
export type CreatorGridItem = Creator | string;

type Props = { creators: readonly Creator[]; isLoading?: boolean; isLoadingMore?: boolean };

export const isSkeletonItem = (item: CreatorGridItem): item is string => typeof item === 'string';

export const keyExtractor = (item: CreatorGridItem) => (isSkeletonItem(item) ? item : item.uid);

export function creatorGridItems({ creators, isLoading, isLoadingMore }: Props): CreatorGridItem[] {
  // With no creators, isLoadingMore has no effect; with some, isLoading has none, so a reload
  // keeps the cards in place.
  if (!creators.length) return isLoading ? FIRST_PAGE : [];
  return isLoadingMore ? [...creators, ...NEXT_PAGE] : [...creators];
}

export function useCreatorGridListData(props: Props) {
  const { width } = useWindowDimensions();
  // Two sides and one gap come off the width: at 390 that is (390 - 36 - 16) / 2 = 169.
  const itemSize = (width - 2 * GRID_SIDE - GRID_GAP) / 2;
  return { data: creatorGridItems(props), itemSize, keyExtractor, isSkeletonItem };
}
