import { useEffect, useEffectEvent, useState } from 'react';

import { useRead } from '#/core/async/useRead';
import { getQueryCount } from '#/core/backend/documents';
import { fetchUserPlateCount } from '#/core/plates/plates';
import { fetchUserReviewCount } from '#/core/reviews/reading';

const countRecipes = (userId: string) =>
  getQueryCount({ collectionPath: `users/${userId}/recipes` });
const countPlates = (userId: string) =>
  fetchUserPlateCount({ viewerUserId: userId, profileUserId: userId });

/** The numbers on the own profile card, counted anew whenever the person comes back to it. */
export function useProfileCounts(userId: string, isFocused: boolean) {
  const source = userId || null;
  const recipes = useRead(source, countRecipes);
  const plates = useRead(source, countPlates);
  const reviews = useRead(source, fetchUserReviewCount);
  const [isQuiet, setIsQuiet] = useState(false);

  const countAgain = useEffectEvent(() => {
    setIsQuiet(false);
    for (const { refresh } of [recipes, plates, reviews]) void refresh();
  });
  useEffect(() => {
    if (isFocused) countAgain();
  }, [isFocused]);

  return {
    recipesCount: recipes.data ?? 0,
    platesCount: plates.data ?? 0,
    reviewsCount: reviews.data ?? 0,
    isLoading: recipes.isLoading || reviews.isLoading || (plates.isLoading && !isQuiet),
    /** For plates that come and go while the profile stays open. */
    recountPlates() {
      setIsQuiet(true);
      void plates.refresh();
    },
  };
}
