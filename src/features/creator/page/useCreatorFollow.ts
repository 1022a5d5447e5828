import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { useOptimisticSwitch } from '#/core/async/useOptimisticSwitch';
import { useLiveCollection } from '#/core/backend/live';
import type { Creator } from '#/core/creators/records';
import { showTryLaterModal } from '#/core/errorModal';
import { followCreator, followedCreatorsPath, unfollowCreator, useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'CreatorProfile' });

/** Whether the signed-in person follows the creator, and the way to change that. */
export function useCreatorFollow(creatorId: string, creator: Creator | null | undefined) {
  const userId = useAuth().user?.uid;
  const { data } = useLiveCollection(userId && creatorId ? followedCreatorsPath(userId) : null, {
    whereClauses: [['creator_id', '==', creatorId]],
  });
  const { isOn, toggle } = useOptimisticSwitch(creatorId, data.length > 0, {
    send: async (isFollowed) => {
      if (userId) await (isFollowed ? followCreator : unfollowCreator)(userId, creatorId);
    },
    onFailure(error) {
      logger.error('Error following/unfollowing creator:', { error });
      showTryLaterModal(error);
    },
  });

  function toggleFollow() {
    if (!userId || !creatorId) return;
    trackEvent('feature_used', {
      feature_name: isOn ? FeatureName.UNFOLLOW_CREATOR : FeatureName.FOLLOW_CREATOR,
      feature_group: FeatureGroup.CREATORS,
      creator_id: creatorId,
      creator_username: creator?.username,
    });
    toggle();
  }
  return { isFollowing: isOn, toggleFollow };
}
