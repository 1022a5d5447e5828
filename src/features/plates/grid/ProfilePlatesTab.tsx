/*
 * Shows a preview of a profile's plates as a grid, with actions below it and a viewer that opens
 * on a press. Plates come from `useProfilePlatesPreview`; their IDs go to the parent and, unless
 * the parent shares its own likes, to the hook that reads which of them the viewer likes. Plates
 * and likes together become the viewer's items. Closing the viewer refreshes the likes, from
 * whichever source is in use.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PlateViewContext } from '#/analytics/events';
import { isConnectionFailure } from '#/core/backend/errors';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Subtitle3 } from '#/ui/text';
import { colors } from '#/ui/theme';

import type { OptimisticPlateSnapshot } from '../likes/usePlateLikeMutation';
import { usePlateViewerOptimisticLikes } from '../likes/usePlateViewerOptimisticLikes';
import type { SharedPlateViewerLikes } from '../likes/useSharedProfilePlateViewerLikes';
import { useViewerLikedPlateIds } from '../likes/useViewerLikedPlateIds';
import { PlateImageModal } from '../viewer/PlateImageModal';
import {
  buildSameOwnerPlateViewerItems,
  resolvePlateViewerIndex,
} from '../viewer/plateViewerItems';
import { GRID_GAP, getGridCellSize } from './gridSizes';
import { NoPlates } from './NoPlates';
import { PlatesGridImage } from './PlatesGridImage';
import { PlatesGridSkeleton } from './PlatesGridSkeleton';
import { ProfilePlatesActionsRow } from './ProfilePlatesActionsRow';
import { PROFILE_PLATES_PREVIEW_LIMIT, useProfilePlatesPreview } from './useProfilePlatesPreview';

type Props = {
  userId: string;
  isOwnProfile: boolean;
  profileDisplayName: string;
  profilePhoto: string | null | undefined;
  onAddPlate?: () => void;
  onSeeAllPlates: () => void;
  showSeeAllPlates?: boolean;
  /**
   * Told true on opening and false on closing, but not when a pressed plate can't be found.
   */
  onPlateViewerVisibilityChange?: (isVisible: boolean) => void;
  onOptimisticPlateSnapshotChange?: (snapshot: OptimisticPlateSnapshot) => void;
  /** The profile's own state of likes, in place of one that the tab reads itself. */
  sharedPlateViewerLikes?: SharedPlateViewerLikes;
  onPreviewPlateIdsChange?: (plateIds: string[]) => void;
};

/**
 * One constant array, so the hook that gets it sees the same reference on each render.
 */
const NO_IDS: string[] = [];

/** The newest plates of a profile. */
export function ProfilePlatesTab({
  userId,
  isOwnProfile,
  profileDisplayName,
  profilePhoto,
  onAddPlate,
  onSeeAllPlates,
  showSeeAllPlates = true,
  onPlateViewerVisibilityChange,
  onOptimisticPlateSnapshotChange,
  sharedPlateViewerLikes: shared,
  onPreviewPlateIdsChange,
}: Props) {
  const { t } = useTranslation();
  // Measured from the window, so the tab counts on spanning its full width. At 390 points a cell
  // is (390 − 2) / 3, rounded down to 129; three cells and two gaps take 389, and the third
  // doesn't wrap.
  const cellSize = getGridCellSize(useWindowDimensions().width);
  const viewerUserId = useAuth().user?.uid;
  const { plates, isLoading, error } = useProfilePlatesPreview({
    viewerUserId,
    profileUserId: userId,
  });
  // Plates with an empty ID are left out of what the parent and the likes are told.
  const plateIds = plates.map(({ uid }) => uid).filter(Boolean);

  const tellPlateIds = useEffectEvent(() => onPreviewPlateIdsChange?.(plateIds));
  // `plateIds` is a new array on each render and would run the effect each time; the joined string
  // changes only when an ID or the order does. The effect also runs after the first render, so the
  // parent may first be told an empty list.
  const idsInOrder = plateIds.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: told anew when other plates show.
  useEffect(() => tellPlateIds(), [idsInOrder]);

  // Hooks can't be skipped, so with shared likes this one still runs, but with no IDs to ask
  // about.
  const own = useViewerLikedPlateIds(viewerUserId, userId, shared ? NO_IDS : plateIds);
  const ownLikes = usePlateViewerOptimisticLikes(own.likedSet);
  // Shared likes replace the tab's own entirely. Otherwise the two hooks' results are merged, and
  // `own` wins where both have the same key, being spread last.
  const { likedSet, getIsLiked, setOptimisticLiked } = shared ?? { ...ownLikes, ...own };

  // A position in `items`, or null while the viewer is closed. As 0 is the first plate, it must be
  // compared with null and not tested for truth.
  const [openIndex, setOpenIndex] = useState<number | null>(null);
  const items = buildSameOwnerPlateViewerItems(
    plates,
    userId,
    profileDisplayName,
    profilePhoto,
    likedSet,
  );

  // Looks the plate up by ID because a position in the grid need not be its position in `items`.
  // Without a match nothing opens.
  function open(plateId: string) {
    const index = resolvePlateViewerIndex(items, plateId);
    if (index === null) return;
    setOpenIndex(index);
    onPlateViewerVisibilityChange?.(true);
  }

  // The viewer closes at once; the refresh runs after that and nobody waits for it. Only the
  // source of likes in use is refreshed.
  function close() {
    setOpenIndex(null);
    onPlateViewerVisibilityChange?.(false);
    if (shared) shared.refreshLikedSet();
    else void ownLikes.clearAndRefreshLikes(own.refresh);
  }

  function add() {
    triggerHaptic('medium');
    onAddPlate?.();
  }

  function seeAll() {
    triggerHaptic('medium');
    onSeeAllPlates();
  }

  // These returns must stay below all the hooks, whose number may not vary between renders. The
  // order counts too: loading is checked before the error, and a lost connection replaces the tab
  // only when there are no plates, so those already loaded stay in view.
  if (isLoading) return <PlatesGridSkeleton count={PROFILE_PLATES_PREVIEW_LIMIT} />;
  // They come by themselves once the connection is back. Whoever may not see them sees none.
  if (isConnectionFailure(error) && !plates.length) {
    return (
      <Subtitle3 style={styles.unreachable}>
        {t('ErrorMessages.RecipeImport.networkError')}
      </Subtitle3>
    );
  }
  // Labels count from 1, so the plate at place 0 is announced as the first. The viewer is mounted
  // anew for each opening and so starts from the current `openIndex`.
  return (
    <View style={styles.tab}>
      {plates.length ? (
        <>
          <View style={styles.grid}>
            {plates.map(({ uid, media }, place) => (
              <PlatesGridImage
                key={uid}
                mediaItem={media}
                displaySizePt={cellSize}
                accessibilityLabel={photoLabel(t, place + 1, profileDisplayName)}
                onPress={() => open(uid)}
              />
            ))}
          </View>
          <ProfilePlatesActionsRow
            isOwnProfile={isOwnProfile}
            onAddPlate={add}
            onSeeAllPlates={seeAll}
            showSeeAllPlates={showSeeAllPlates}
          />
        </>
      ) : (
        <NoPlates isOwnProfile={isOwnProfile} onAddPlate={onAddPlate && add} />
      )}
      {openIndex !== null && (
        <PlateImageModal
          viewerItems={items}
          initialIndex={openIndex}
          viewContext={
            isOwnProfile ? PlateViewContext.OWN_PROFILE : PlateViewContext.FRIEND_PROFILE
          }
          resolveInitialLiked={getIsLiked}
          onOptimisticLikedChange={setOptimisticLiked}
          onOptimisticPlateSnapshotChange={onOptimisticPlateSnapshotChange}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { paddingBottom: 40 },
  unreachable: { padding: 32, textAlign: 'center', color: colors.neutral_7 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GRID_GAP, marginBottom: 16 },
});
