import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { recipeHitToRecipe } from '#/core/search/hitMappers';
import { useAppSearchRecipes } from '#/core/search/useAppSearch';
import { useSearchBackendMode } from '#/core/search/useSearchBackendMode';
import { RecipesList, RecipesListLoadMoreSkeleton } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { getSafeAreaBottom } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { PlainSearchListCancel } from '#/ui/search/PlainSearchListCancel';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';
import { Subtitle3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FolderWaiting } from '../stack/FolderWaiting';
import { useFolderContext } from '../stack/folderContext';

const PAGE_SIZE = 40;

/** The open folder's recipes, narrowed down by what is typed. */
export function SearchInFolder() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { folder } = useFolderContext();
  const [query, setQuery] = useState('');
  const mode = useSearchBackendMode({ query, supportsSql: true, sqlIndex: 'recipes' });
  const found = useAppSearchRecipes(query, {
    enabled: folder !== null && !mode.noBackendForQuery,
    limit: PAGE_SIZE,
    filters: { recipe_ids: folder?.recipes ?? [] },
  });
  const { hits, isLoading, isLoadingMore, loadMore } = found;
  const isUnavailable = mode.noBackendForQuery || found.isUnavailable;
  useResultAnnouncement(query, { ...found, isUnavailable });
  const recipes = hits.map(recipeHitToRecipe);
  const creators = useCreatorsOf(recipes);

  if (!folder) return <FolderWaiting />;
  if (mode.isSearchQueryActive && isUnavailable) {
    return (
      <FolderWaiting>
        <Subtitle3 style={styles.quiet}>{t('HomeSearch.SearchResults.Unavailable')}</Subtitle3>
      </FolderWaiting>
    );
  }
  return (
    <PlainSearchListCancel placeholder="Search this folder" onSearch={setQuery}>
      <Title3 accessibilityRole="header" style={styles.heading}>
        {t('HomeSearch.SearchFilters.Recipes')}
      </Title3>
      {isLoading && recipes.length === 0 ? (
        <View style={styles.dots}>
          <LoadingDots loading color={mainTheme.colors.neutral_6} />
        </View>
      ) : (
        <RecipesList
          data={recipes}
          creators={creators}
          isGridView={false}
          onEndReached={loadMore}
          ListFooterComponent={isLoadingMore ? RecipesListLoadMoreSkeleton : undefined}
          contentContainerBottomPadding={getSafeAreaBottom(bottom)}
        />
      )}
    </PlainSearchListCancel>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 18, paddingTop: 20, paddingBottom: 4 },
  dots: { paddingTop: 48 },
  quiet: { color: mainTheme.colors.neutral_7 },
});
