/*
 * Draws the recipes that `useKitchenPicker` holds as rows to pick from, under a heading. The
 * caller owns the source and passes it in; the list reads its flags and asks it for more pages as
 * the end comes near. A tap goes through `picking` to the row, which calls the caller's `onPick`.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { useTranslation } from '#/i18n';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { PageFailed } from '#/ui/loading/PageFailed';
import { Title4 } from '#/ui/text';

import type { useKitchenPicker } from '../paging/useKitchenPicker';
import { NothingToPick } from './NothingToPick';
import { type Picking, RecipeAddListItem } from './RecipeAddListItem';

export type PickerListProps = Picking & {
  /** The recipe that was chosen before. */
  draftLinkedRecipeId?: string;
};

/**
 * The type follows whatever the hook returns, so a change to that hook shows up here when types
 * are checked.
 */
type Props = PickerListProps & { source: ReturnType<typeof useKitchenPicker> };

/** Recipes to pick from. Its rows fold away, so it is not a list that hands its cells on. */
export function AddRecipeToFolders({ source, draftLinkedRecipeId, ...picking }: Props) {
  const { t } = useTranslation();
  const { recipes, isLoadingMore, hasFailed, isKitchenEmpty, loadMore } = source;
  useCreatorsOf(recipes);

  // After a failure, scrolling stops asking for pages and the footer offers a retry through the
  // same `loadMore`. The empty notice is held back too, as a failed read doesn't tell that there
  // is nothing to pick. `handled` lets a row take its tap while the keyboard is open.
  return (
    <FlatList
      data={recipes}
      keyExtractor={({ uid }) => uid}
      renderItem={({ item }) => (
        <RecipeAddListItem
          {...picking}
          recipe={item}
          isDraftLinkedRecipe={item.uid === draftLinkedRecipeId}
        />
      )}
      ListHeaderComponent={
        recipes.length ? (
          <Title4 style={styles.heading}>
            {t('FolderPresenter.AddRecipesToFolderItems.YourRecipes')}
          </Title4>
        ) : null
      }
      ListEmptyComponent={hasFailed ? null : <NothingToPick isKitchenEmpty={isKitchenEmpty} />}
      ListFooterComponent={
        hasFailed ? (
          <PageFailed onRetry={loadMore} />
        ) : (
          <View style={styles.footer}>{isLoadingMore && <LoadingDots loading />}</View>
        )
      }
      onEndReached={hasFailed ? undefined : loadMore}
      onEndReachedThreshold={0.1}
      initialNumToRender={20}
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * The footer keeps its 50 points with or without the dots, so the end of the list doesn't jump
 * when loading starts or stops.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 18, paddingTop: 18, paddingBottom: 8 },
  footer: { height: 50, justifyContent: 'center' },
});
