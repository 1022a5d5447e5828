/*
 * Subscribes to the creators a user follows and renames the outcome for its callers.
 */
import { useLive } from '#/core/backend/live';
import type { Creator } from '#/core/creators/records';
import { subscribeToFollowedCreators } from '#/features/accounts';

const NOBODY: Creator[] = [];

export function useFollowedCreatorsSubscription(userId: string | undefined) {
  // A missing and an empty id both become null.
  const { data, isUnknown, error } = useLive(userId || null, subscribeToFollowedCreators, NOBODY);
  return { followedCreators: data, isLoading: isUnknown, error };
}
