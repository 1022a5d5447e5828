import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { useKitchenPicker } from '#/features/kitchen';
import { type TextKey, useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import { ListCell } from '#/ui/layout/ListCell';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle3, Title4 } from '#/ui/text';

import { AddRecipeListItem } from './AddRecipeListItem';

type Props = {
  query: string;
  excludeRecipeIds: readonly string[];
  selectedRecipes: readonly Recipe[];
  onToggleRecipe: (recipe: Recipe) => void;
};

/** The own recipes that fit the query, or all of them, each with a check box. */
export function RecipeSearchListSelect({
  query,
  excludeRecipeIds,
  selectedRecipes,
  onToggleRecipe,
}: Props) {
  const { t } = useTranslation();
  const source = useKitchenPicker({ query, excludedIds: excludeRecipeIds, searchLimit: 50 });
  const notice = (text: TextKey) => <Subtitle3 style={styles.notice}>{t(text)}</Subtitle3>;
  const dots = <LoadingDots loading />;
  const retry = (
    <TextButton title={t('ErrorMessages.Buttons.tryAgain')} onPress={source.loadMore} />
  );

  function nothing() {
    if (source.isUnavailable) return notice('HomeSearch.SearchResults.Unavailable');
    if (source.hasFailed) return retry;
    if (!source.isSearching) {
      return source.isLoading ? dots : notice('AddRecipeToGroceryList.emptyState.title');
    }
    if (!source.isLoading) return notice('FolderPresenter.AddRecipeToFolder.NoResultsFound');
    return (
      <>
        {dots}
        {notice('FolderPresenter.AddRecipeToFolder.LookingForMatches')}
      </>
    );
  }

  if (source.isUnavailable || source.recipes.length === 0) {
    return <View style={styles.middle}>{nothing()}</View>;
  }
  return (
    <FlashList
      // Results start at the top, wherever the kitchen was scrolled to.
      key={query.trim()}
      data={source.recipes}
      CellRendererComponent={ListCell}
      keyExtractor={({ uid }) => uid ?? ''}
      renderItem={({ item }) => (
        <AddRecipeListItem
          recipe={item}
          isSelected={selectedRecipes.some(({ uid }) => uid === item.uid)}
          onToggle={() => onToggleRecipe(item)}
        />
      )}
      ListHeaderComponent={<Title4 style={styles.title}>{t('YourKitchen.Sort.Recent')}</Title4>}
      ListFooterComponent={
        <View style={styles.end}>{source.hasFailed ? retry : source.isLoadingMore && dots}</View>
      }
      onEndReached={source.loadMore}
      onEndReachedThreshold={0.5}
      contentContainerStyle={styles.list}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 18 },
  title: { paddingVertical: 8 },
  end: { height: 50, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  notice: { textAlign: 'center' },
});
