/*
 * Works out whether the welcome card shows and with what progress, from the preferences, the live
 * list of followed users and the user document. While preferences load, or once the card is
 * hidden, no user id is passed on and neither source is asked. Two things are written back: the
 * follow step when it is first seen done, and the completion when the card has gone.
 */
import { useEffect } from 'react';

import { useLiveDocument } from '#/core/backend/live';
import {
  type UserPreferences,
  updateUserPreferences,
  useFollowingUsersSubscription,
  usePreferences,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'Home' });

/** What the welcome card shows; null while it isn't known, and once the card is done with. */
export function useWelcomeBanner(userId: string | undefined, totalSaves: number | null) {
  const { userPreferences, isLoading } = usePreferences();
  const { hideTavoEducationCard: isHidden, ftuWelcomeBannerFollowStepCompleted: hasFollowed } =
    userPreferences;
  const newcomer = isLoading || isHidden ? undefined : userId;
  const { following, isFollowingLoading } = useFollowingUsersSubscription(newcomer);
  const { data: user } = useLiveDocument<{ ftu_recipe_saves_count?: number }>(
    newcomer ? `users/${newcomer}` : null,
  );
  // The user document isn't waited for; until it arrives its count is taken as 0 and totalSaves
  // decides.
  const isReady = newcomer !== undefined && totalSaves !== null && !isFollowingLoading;

  // Whoever unfollows later has taken the step all the same.
  const isStepNew = isReady && following.length > 0 && !hasFollowed;
  // Hangs on the boolean and not on the list, so further follows cause no further writes.
  useEffect(() => {
    if (newcomer && isStepNew) {
      store(newcomer, { ftuWelcomeBannerFollowStepCompleted: true }, 'follow step');
    }
  }, [newcomer, isStepNew]);

  if (!isReady) return null;
  // The larger count wins: with 4 here and 2 in totalSaves the card shows 4. A missing or
  // non-finite value counts as 0.
  const firstSaves = user?.ftu_recipe_saves_count;
  return {
    recipeSaveCount: Math.max(Number.isFinite(firstSaves) ? Number(firstSaves) : 0, totalSaves),
    isFollowStepCompleted: hasFollowed || following.length > 0,
    onBannerDismissed: () =>
      store(
        newcomer,
        { hideTavoEducationCard: true, ftuWelcomeBannerFollowStepCompleted: true },
        'completion',
      ),
  };
}

/**
 * A failed write is logged and goes no further, so callers needn't wait or catch.
 */
const store = (userId: string, done: Partial<UserPreferences>, step: string) =>
  updateUserPreferences(userId, done, { mayWait: true }).catch((error) =>
    logger.error(`Error persisting FTU welcome banner ${step}`, { error }),
  );
