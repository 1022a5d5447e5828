/*
 * Reads up to FAVORITE_SLOTS favourited plates of one user on behalf of a viewer, and lets the
 * caller reread them or change a like count in the list already read.
 */
import { useRead } from '#/core/async/useRead';
import { fetchUserPlates } from '#/core/plates/plates';
import type { UserPlate } from '#/core/plates/records';

import { FAVORITE_SLOTS, withLikeCount } from '../own/favoriteSlots';

type Visit = { viewerId: string; userId: string };
/**
 * Shared by all renders: an array literal as the default would be a new one each time.
 */
const NONE: readonly UserPlate[] = [];

const readFavorites = async ({ viewerId, userId }: Visit): Promise<readonly UserPlate[]> => {
  const { docs } = await fetchUserPlates({
    viewerUserId: viewerId,
    profileUserId: userId,
    favorited: true,
    limit: FAVORITE_SLOTS,
  });
  return docs;
};

/** Somebody's favourite plates; null reads none. */
export function useVisitorFavorites(visit: Visit | null) {
  const { data = NONE, isLoading, refresh, amend } = useRead(visit, readFavorites);
  return {
    favorites: data,
    // Does nothing while a read is under way.
    refresh: () => void (isLoading || refresh()),
    setLikeCount: (plateId: string, likes: number) =>
      amend((plates) => withLikeCount(plates, plateId, likes)),
  };
}
