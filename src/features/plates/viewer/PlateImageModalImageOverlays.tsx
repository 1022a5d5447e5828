import { StyleSheet, View } from 'react-native';

import type { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import type { UserPlate } from '#/core/plates/plates';
import { useAuth } from '#/features/accounts';

import { type PlateLikeCallbacks, usePlateLikeMutation } from '../likes/usePlateLikeMutation';
import { PlateLikePill } from './PlateLikePill';
import { PlateOwnerChip } from './PlateOwnerChip';
import { plateEventProperties } from './plateEvents';
import type { PlateViewerItem } from './plateViewerItems';

export type PlateLikeProps = PlateLikeCallbacks & {
  /** What is known by now, before what the item says. */
  resolveInitialLiked?: (plateId: string) => boolean | undefined;
};

type Props = PlateLikeProps & {
  item: PlateViewerItem;
  displayPlate: UserPlate;
  viewContext: PlateViewContext;
  onClose: () => void;
};

/** Whose plate it is, and the heart. */
export function PlateImageModalImageOverlays({
  item,
  displayPlate,
  viewContext,
  onClose,
  resolveInitialLiked,
  ...callbacks
}: Props) {
  const viewerId = useAuth().user?.uid;
  const { plateOwnerId, adminLikeBase, displayLikeCount } = item;
  const realCount = displayPlate.like_count ?? 0;

  const like = usePlateLikeMutation({
    ...callbacks,
    plateOwnerId,
    plateId: displayPlate.uid,
    initialLiked: resolveInitialLiked?.(displayPlate.uid) ?? item.isLikedInitial,
    initialLikeCount: adminLikeBase === undefined ? (displayLikeCount ?? realCount) : realCount,
    adminLikeBase,
    onActionConfirmed: (action) =>
      trackEvent(
        action === 'like' ? 'plate_liked' : 'plate_unliked',
        plateEventProperties({ plate: displayPlate, plateOwnerId, viewerId, viewContext }),
      ),
  });

  function openOwner() {
    onClose();
    navigate(SCREENS.APP.USER_PROFILE, { userId: plateOwnerId });
  }

  return (
    <View style={styles.row}>
      <PlateOwnerChip
        ownerId={plateOwnerId}
        name={item.plateOwnerDisplayName}
        photo={item.plateOwnerProfilePhoto}
        onPress={viewerId === plateOwnerId ? undefined : openOwner}
      />
      <PlateLikePill isLiked={like.isLiked} likeCount={like.likeCount} onPress={like.toggle} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 18,
  },
});
