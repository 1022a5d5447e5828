/*
 * Reads two totals for a profile, plates and reviews, through separate reads, and gives 0 for
 * either as long as it has no data.
 */
import { useRead } from '#/core/async/useRead';
import { fetchUserPlateCount } from '#/core/plates/plates';
import { fetchUserReviewCount } from '#/core/reviews/reading';

type Visit = { viewerId: string; userId: string };

const countPlates = ({ viewerId, userId }: Visit) =>
  fetchUserPlateCount({ viewerUserId: viewerId, profileUserId: userId });

/** How much of somebody's the viewer may see; null counts nothing. */
export function useVisitorCounts(visit: Visit | null) {
  const { data: platesCount = 0 } = useRead(visit, countPlates);
  // Keyed by the user id alone, so another viewer doesn't change this read.
  const { data: reviewsCount = 0 } = useRead(visit?.userId ?? null, fetchUserReviewCount);
  return { platesCount, reviewsCount };
}
