import { useEffect, useEffectEvent } from 'react';

import { useRead } from '#/core/async/useRead';
import { getQueryCount } from '#/core/backend/documents';
import { fetchUserPlateCount } from '#/core/plates/plates';
import { fetchUserReviewCount } from '#/core/reviews/reading';

const countRecipes = (userId: string) =>
  getQueryCount({ collectionPath: `users/${userId}/recipes` });
const countPlates = (userId: string) =>
  fetchUserPlateCount({ viewerUserId: userId, profileUserId: userId });

/**
 * The numbers on the own profile card, counted anew whenever the person comes back to it. What is
 * known shows meanwhile; a number that couldn't be read is null.
 */
export function useProfileCounts(userId: string, isFocused: boolean) {
  const source = userId || null;
  const recipes = useRead(source, countRecipes);
  const plates = useRead(source, countPlates);
  const reviews = useRead(source, fetchUserReviewCount);
  const all = [recipes, plates, reviews];

  const countAgain = useEffectEvent(() => {
    for (const { refresh } of all) void refresh();
  });
  useEffect(() => {
    if (isFocused) countAgain();
  }, [isFocused]);

  const countIn = ({ data }: { data: number | undefined }) => (userId ? (data ?? null) : 0);
  return {
    recipesCount: countIn(recipes),
    platesCount: countIn(plates),
    reviewsCount: countIn(reviews),
    isLoading: all.some(({ data, isLoading }) => isLoading && data === undefined),
    /** For plates that come and go while the profile stays open. */
    recountPlates: () => void plates.refresh(),
  };
}
