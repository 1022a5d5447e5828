/*
 * Shows somebody's plates as a grid that loads further pages as it is scrolled, with a viewer on
 * top. The route names the person, `useAllPlatesPaginated` holds the plates, and their IDs lead to
 * the likes that go into the viewer's items. Changes made in the viewer go back to the list: a new
 * like count amends a single plate, any other reported change loads the list anew. Closing the
 * viewer refreshes the likes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PlateViewContext } from '#/analytics/events';
import type { RouteParams } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { ListCell } from '#/ui/layout/ListCell';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { PageFailed } from '#/ui/loading/PageFailed';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Title3 } from '#/ui/text';

import { usePlateViewerOptimisticLikes } from '../likes/usePlateViewerOptimisticLikes';
import { useViewerLikedPlateIds } from '../likes/useViewerLikedPlateIds';
import { PlateImageModal } from '../viewer/PlateImageModal';
import {
  buildSameOwnerPlateViewerItems,
  resolvePlateViewerIndex,
} from '../viewer/plateViewerItems';
import { GRID_COLUMNS, GRID_GAP, getGridCellSize } from './gridSizes';
import { PlatesGridImage } from './PlatesGridImage';
import { PlatesGridSkeleton } from './PlatesGridSkeleton';
import { useAllPlatesPaginated } from './useAllPlatesPaginated';

/**
 * Four full rows of three columns.
 */
const PLACEHOLDERS = 12;

/** All plates of somebody that the viewer may see. */
export function UserPlates() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { userId, displayName, profilePhoto } =
    useRoute<RouteProp<RouteParams, 'UserPlates'>>().params;
  // The same calculation as in the skeleton, so the cells keep their size when the plates replace
  // it.
  const cellSize = getGridCellSize(useWindowDimensions().width);
  const viewerUserId = useAuth().user?.uid;
  const list = useAllPlatesPaginated({ viewerUserId, profileUserId: userId });
  const { plates, error, isLoadingMore } = list;

  // Follows the plates loaded so far, so each further page adds its IDs to those whose likes are
  // read.
  const plateIds = plates.map(({ uid }) => uid);
  const { likedSet, refresh } = useViewerLikedPlateIds(viewerUserId, userId, plateIds);
  const likes = usePlateViewerOptimisticLikes(likedSet);

  // Null while the viewer is closed. A press stores the result of the lookup directly, so a plate
  // that isn't found leaves it closed.
  const [openIndex, setOpenIndex] = useState<number | null>(null);
  const items = buildSameOwnerPlateViewerItems(plates, userId, displayName, profilePhoto, likedSet);

  // Hides the viewer first and lets the refresh of the likes run on without waiting for it.
  function close() {
    setOpenIndex(null);
    void likes.clearAndRefreshLikes(refresh);
  }

  // An absent or empty name would leave a hole in the title, so a general one takes its place.
  const title = displayName
    ? t('UserPlates.Title', { name: displayName })
    : t('Settings.ProfileCard.ProfileTabs.PlatesTab.OtherPlates');
  // True while no plates are held, whichever page was asked for. It decides where a failure shows:
  // with no plates the error stands on the page and retrying starts over, while with some it goes
  // into the footer and retrying asks for the next page, so the loaded plates stay.
  const isFirstPage = plates.length === 0;
  // The threshold is a share of the visible length: in a list 800 points high the next page is
  // asked for about 320 points before the end. Keys are plate IDs rather than positions, so a cell
  // stays with its plate when the list changes.
  return (
    <SafeAreaContainerView>
      <GoBackHeader type="title_left" title={title} />
      <StyledPadding height={8} />
      {isFirstPage && list.isLoading && <PlatesGridSkeleton count={PLACEHOLDERS} />}
      {isFirstPage && !list.isLoading && !error && (
        <Title3 style={styles.empty}>{t('AllPlates.Empty')}</Title3>
      )}
      {isFirstPage && error && <PageFailed onRetry={list.refresh} />}
      {!isFirstPage && (
        <FlashList
          data={plates}
          numColumns={GRID_COLUMNS}
          keyExtractor={({ uid }) => uid}
          CellRendererComponent={ListCell}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReachedThreshold={0.4}
          onEndReached={() => void list.loadMore()}
          renderItem={({ item, index }) => (
            <View style={styles.cell}>
              <PlatesGridImage
                mediaItem={item.media}
                displaySizePt={cellSize}
                accessibilityLabel={photoLabel(t, index + 1, displayName)}
                onPress={() => setOpenIndex(resolvePlateViewerIndex(items, item.uid))}
              />
            </View>
          )}
          ListFooterComponent={
            <>
              {isLoadingMore && (
                <View style={styles.more}>
                  <LoadingWheel />
                </View>
              )}
              {error && <PageFailed onRetry={list.loadMore} />}
            </>
          }
        />
      )}
      {openIndex !== null && (
        <PlateImageModal
          viewerItems={items}
          initialIndex={openIndex}
          viewContext={PlateViewContext.OWN_PLATES_LIST}
          resolveInitialLiked={likes.getIsLiked}
          onOptimisticLikedChange={likes.setOptimisticLiked}
          onOptimisticPlateSnapshotChange={({ plateId, likeCount }) =>
            list.amend(plateId, { like_count: likeCount })
          }
          // Only then: starting anew takes whoever has scrolled far back to the first plates.
          onPlateChanged={list.refresh}
          onClose={close}
        />
      )}
    </SafeAreaContainerView>
  );
}

/**
 * The list gives each column a third of its width: 130 points of 390, one more than the cell of
 * 129, which leaves the gap at the side. The gap between rows has to come from this padding.
 */
const styles = StyleSheet.create({
  empty: { padding: 24, textAlign: 'center' },
  cell: { paddingBottom: GRID_GAP },
  more: { alignItems: 'center', paddingVertical: 24 },
});
