/*
 * Lists the signed-in person's own reviews page by page, and lets them open the recipe, view the
 * photo, edit or delete. useLoadMore owns the loaded rows; the list, edit and the deletion
 * callback all work on them. Pressing for more on a row puts the review's id into the store's
 * active sheet, and ReviewActionsMenu hands an id back to edit or deletion.ask. A finished
 * deletion takes the row out in place instead of loading the pages again.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useLoadMore } from '#/core/async/useLoadMore';
import { fetchUserReviews } from '#/core/reviews/reading';
import type { Review } from '#/core/reviews/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { ListCell } from '#/ui/layout/ListCell';
import { useOnReturn } from '#/ui/layout/useOnReturn';
import { PageFailed } from '#/ui/loading/PageFailed';
import { Subtitle3, Title3 } from '#/ui/text';
import { ReviewActionsMenu } from '../actions/ReviewActionsMenu';
import { useReviewDeletion } from '../actions/useReviewDeletion';
import { usePhotoViewer } from '../photo/usePhotoViewer';
import { UserYourReviewListRow } from '../row/UserYourReviewListRow';
import { useOpenReviewedRecipe } from '../row/useOpenReviewedRecipe';

const PAGE_SIZE = 20;

/** All that the person has written, newest first. */
export function YourReviews() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const openRecipe = useOpenReviewedRecipe();
  const photos = usePhotoViewer();
  // The list belongs to this user id, which is null while nobody is signed in.
  const { datas, isLoading, error, loadMore, refresh, change } = useLoadMore<string, Review>(
    userId ?? null,
    async (id, after) => {
      const { docs, lastDoc } = await fetchUserReviews(id, PAGE_SIZE, after);
      // A full page is taken to mean that there may be more: 20 documents allow another page, 19
      // end the list. With exactly 40 reviews a third, empty page is fetched before hasMore turns
      // false.
      return { datas: docs, cursor: lastDoc, hasMore: docs.length >= PAGE_SIZE };
    },
  );
  // Coming back, for instance from editing a review, loads the list again so that changes show.
  useOnReturn(refresh);
  const deletion = useReviewDeletion({
    failure: t('Reviews.YourReviews.DeleteError'),
    onDeleted(reviewId) {
      trackEvent('review_deleted', { review_id: reviewId });
      change((all) => all.filter(({ uid }) => uid !== reviewId));
    },
  });

  // The menu gives only an id, so the review is looked up among the loaded rows; if it is no
  // longer there, nothing opens. The whole review goes along as existingReview, so that the draft
  // can be compared with it when it is saved.
  function edit(reviewId: string) {
    const review = datas.find(({ uid }) => uid === reviewId);
    if (!review) return;
    navigation.navigate(SCREENS.REVIEW.WRITE_REVIEW, {
      recipeId: review.recipe_id,
      existingReview: review,
      recipeName: review.recipe_name,
      recipeImage: review.recipe_image ?? null,
    });
  }

  function offerActions({ uid }: Review) {
    const props = { reviewId: uid, isOwnReview: true };
    dispatch(setActiveSheet({ sheet: 'REVIEW_ACTIONS', props }));
  }

  // Without rows there is nothing to see while loading or without a user; after that comes the
  // failure page with a retry, or the note that there are no reviews. An error that comes while
  // rows are loaded leaves the list in place.
  return (
    <SafeAreaContainerView>
      <GoBackHeader
        type="title_left"
        isTitleLarge
        title={t('Settings.Account.YourReviews.title')}
      />
      {datas.length > 0 ? (
        <FlashList
          data={datas}
          keyExtractor={({ uid }) => uid}
          CellRendererComponent={ListCell}
          ItemSeparatorComponent={Gap}
          contentContainerStyle={styles.list}
          onEndReachedThreshold={0.5}
          onEndReached={loadMore}
          renderItem={({ item }) => (
            <UserYourReviewListRow
              item={item}
              onPressRow={openRecipe}
              onPressReviewPhoto={({ photo_url }) => photo_url && photos.open([photo_url])}
              onPressMore={offerActions}
            />
          )}
        />
      ) : (
        !isLoading &&
        userId &&
        (error ? <PageFailed onRetry={() => void refresh()} /> : <NoReviewsYet />)
      )}
      <ReviewActionsMenu onEdit={edit} onDelete={deletion.ask} />
      {deletion.question}
      {photos.viewer}
    </SafeAreaContainerView>
  );
}

/**
 * Defined outside the component, so it stays the same function between renders and the separators
 * are not mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

function NoReviewsYet() {
  const { t } = useTranslation();
  return (
    <View style={styles.empty}>
      <Title3>{t('Reviews.YourReviews.EmptyTitle')}</Title3>
      <Subtitle3 style={styles.centred}>{t('Reviews.YourReviews.EmptySubtitle')}</Subtitle3>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 18, paddingTop: 24, paddingBottom: 40 },
  gap: { height: 12 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 36 },
  centred: { textAlign: 'center' },
});
