/*
 * Shows a grid of the person's own plates, from which one is picked as a favourite. Pages of
 * plates are filtered by eligiblePlates, and the screen goes on loading by itself until something
 * is left to show, the pages run out or one fails. A press goes to useFavoriteChoice, which sends
 * the plate, or for a private one first opens the dialogue at the bottom. Once the choice has gone
 * through, the screen goes back.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RouteParams } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import {
  GRID_COLUMNS,
  GRID_GAP,
  getGridCellSize,
  PlatesGridImage,
  PlatesGridSkeleton,
  useAllPlatesPaginated,
} from '#/features/plates';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { ListCell } from '#/ui/layout/ListCell';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { PageFailed } from '#/ui/loading/PageFailed';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { eligiblePlates } from './eligiblePlates';
import { NoEligiblePlates } from './NoEligiblePlates';
import { useDishNames } from './useDishNames';
import { useFavoriteChoice } from './useFavoriteChoice';

const FIRST_CELLS = 12;

/** The own plates that can still become favourites. */
export function ChooseFavoritePlateScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'ChooseFavoritePlate'>>();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const cellSize = getGridCellSize(useWindowDimensions().width);
  const userId = useAuth().user?.uid;
  const list = useAllPlatesPaginated({ viewerUserId: userId, profileUserId: userId });
  const { isLoading, isLoadingMore, hasMore, error, loadMore } = list;
  const plates = eligiblePlates(list.plates, params.currentFavoritePlateIds);
  // The filter above makes a new array, so the effect in useDishNames can run again without new
  // plates; the ids it remembers keep it from fetching the same names twice.
  const dishes = useDishNames(plates);
  const { press, sentId, ...choice } = useFavoriteChoice({ onDone: goBack });

  // A page may hold nothing to choose from; a page that failed waits for the person.
  const isSearching = !plates.length && hasMore && !error;
  // An effect event sees the latest loadMore without being a dependency, so a new function
  // identity alone doesn't start another load.
  const searchOn = useEffectEvent(() => void loadMore());
  useEffect(() => {
    // Waiting for both flags keeps the search to one load at a time. When a flag falls back to
    // false and there is still nothing to choose, the effect runs again and asks for the next
    // page.
    if (isSearching && !isLoading && !isLoadingMore) searchOn();
  }, [isSearching, isLoading, isLoadingMore]);

  const note = (
    <View style={styles.note}>
      <Subtitle4 style={styles.noteText}>{t('ChooseFavoritePlate.EligibilityNote')}</Subtitle4>
    </View>
  );
  // While more is loading the wheel is shown, even if an error is still set.
  const end = (isLoadingMore && <LoadingWheel />) || (error && <PageFailed onRetry={loadMore} />);

  // The order matters: the skeleton before the first plates, then the grid, then searching or
  // failure, and only last the empty state, which would otherwise appear between two pages.
  function content() {
    if (isLoading && !list.plates.length) return <PlatesGridSkeleton count={FIRST_CELLS} />;
    // Cells depend on sentId and dishes as well as on the plates, so both go into extraData;
    // without it FlashList could keep showing cells without their names. After an error
    // onEndReached is off, so scrolling doesn't repeat the failed load and the retry in the footer
    // does.
    if (plates.length) {
      return (
        <FlashList
          data={plates}
          numColumns={GRID_COLUMNS}
          CellRendererComponent={ListCell}
          keyExtractor={({ uid }) => uid}
          extraData={{ sentId, dishes }}
          renderItem={({ item, index }) => (
            <View style={styles.cell}>
              <PlatesGridImage
                mediaItem={item.media}
                displaySizePt={cellSize}
                isLoading={item.uid === sentId}
                accessibilityLabel={photoLabel(t, index + 1, dishes[item.recipe_id ?? ''])}
                onPress={() => press(item)}
              />
            </View>
          )}
          ListHeaderComponent={note}
          ListFooterComponent={<View style={styles.end}>{end}</View>}
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReached={error ? undefined : loadMore}
          onEndReachedThreshold={0.4}
          showsVerticalScrollIndicator={false}
        />
      );
    }
    if (isSearching || error) {
      return (
        <View style={styles.middle}>
          {error ? <PageFailed onRetry={loadMore} /> : <LoadingWheel />}
        </View>
      );
    }
    return (
      <>
        {note}
        <NoEligiblePlates />
      </>
    );
  }

  return (
    <SafeAreaContainerView>
      <GoBackHeader type="title_left" title={t('ChooseFavoritePlate.Title')} />
      {content()}
      <DialogueModal
        visible={choice.isAskingToPublish}
        title={t('ChooseFavoritePlate.MakePublicTitle')}
        body={t('ChooseFavoritePlate.MakePublicBody')}
        primaryButtonText={t('ChooseFavoritePlate.MakePublicConfirm')}
        primaryButtonAction={choice.publish}
        secondaryButtonText={t('ChooseFavoritePlate.MakePublicCancel')}
        secondaryButtonAction={choice.keepPrivate}
      />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  note: {
    margin: 18,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: mainTheme.colors.neutral_1,
  },
  noteText: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
  cell: { paddingBottom: GRID_GAP },
  end: { alignItems: 'center', padding: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
