/*
 * Gives a person's recipe, folder and review numbers as named pairs in a fixed order. Recipes and
 * reviews are counted together by one read, while folders are the length of the list from
 * useFolders, which isLoading doesn't cover.
 */
import { useRead } from '#/core/async/useRead';
import { getQueryCount } from '#/core/backend/documents';
import { useFolders } from '#/core/folders/useFolders';
import { fetchUserReviewCount } from '#/core/reviews/reading';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'TasteProfileUnlockCelebrationModal' });

/**
 * Turns a failed count into a logged 0, so that it can't reject the Promise.all and take the other
 * count with it.
 */
const orNone = (count: Promise<number>, message: string) =>
  count.catch((error) => {
    logger.error(message, { error });
    return 0;
  });

const readCounts = (userId: string) =>
  Promise.all([
    orNone(
      getQueryCount({ collectionPath: `users/${userId}/recipes` }),
      'Failed recipes count for celebration',
    ),
    orNone(fetchUserReviewCount(userId), 'Failed reviews count for celebration'),
  ]);

/** How much a person has collected and written; null reads nothing. */
export function useSavedCounts(userId: string | null) {
  const { data: [recipes, reviews] = [0, 0], isLoading } = useRead(userId, readCounts);
  const { folders } = useFolders(userId ?? undefined);
  const counts = [
    ['Recipes', recipes],
    ['Folders', folders.length],
    ['Reviews', reviews],
  ] as const;
  return { counts, isLoading };
}
