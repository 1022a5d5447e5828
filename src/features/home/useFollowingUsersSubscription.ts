/*
 * Subscribes to the users that one user follows and hands the list out with a loading flag. Each
 * answer is stored beside the id it was asked for, so a change of user can't show the former
 * user's list.
 */
import { useEffect, useState } from 'react';

import { type FollowListItem, subscribeUserFollowing } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ hook: 'useFollowingUsersSubscription' });

/**
 * One shared array, so that an empty answer keeps the same identity from render to render.
 */
const NOBODY: FollowListItem[] = [];

/** The people whom the user follows, live. */
export function useFollowingUsersSubscription(userId: string | undefined) {
  const [found, setFound] = useState<{ userId: string; following: FollowListItem[] }>();

  useEffect(() => {
    if (!userId) return;
    return subscribeUserFollowing(
      userId,
      (users) => setFound({ userId, following: users.filter(({ uid }) => uid !== userId) }),
      (error) => {
        logger.error(`Failed to subscribe to following users: ${error}`);
        setFound({ userId, following: NOBODY });
      },
    );
  }, [userId]);

  // After a switch from one id to another the old answer fails this test, and the hook reports
  // loading until the new one arrives.
  const own = found?.userId === userId ? found : undefined;
  return { following: own?.following ?? NOBODY, isFollowingLoading: Boolean(userId) && !own };
}
