import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ResolvedCreator } from '#/core/creators/creators';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { LoadingDots } from '#/ui/loading/LoadingDots';

import type { KitchenListItem } from '../body/kitchenOrder';
import { FoldersList } from '../lists/FoldersList';
import { RecipesList } from '../lists/RecipesList';
import { RecipesListLoadMoreSkeleton } from '../skeletons/RecipesListLoadMoreSkeleton';
import { GridViewSwitch } from './GridViewSwitch';
import { StyledTabs } from './StyledTabs';

/** The two tabs of a search, as routes name them too. */
export const SearchFilter = { Recipes: 'Recipes', Folders: 'Folders' } as const;
export type SearchFilter = keyof typeof SearchFilter;

/** How long a list stays empty before it says so: results may be on their way. */
const EMPTY_AFTER_MS = 120;

type Props = {
  activeTab: SearchFilter;
  onTabPress: (tab: SearchFilter) => void;
  recipes: readonly KitchenListItem[];
  folders: readonly RecipeFolder[];
  creators?: Record<string, ResolvedCreator>;
  isLoadingMoreRecipes?: boolean;
  isLoadingMoreFolders?: boolean;
  isSearchingRecipes?: boolean;
  isSearchingFolders?: boolean;
  onRecipesEndReached?: () => void;
  onFoldersEndReached?: () => void;
  onCreateRecipePress?: () => void;
  onCreateFolderPress?: () => void;
  renderEmptyViewComponent?: () => ReactNode;
};

/** Shows what a search has found: recipes under one tab, folders under the other. */
export function RecipesAndFoldersSearch({
  activeTab,
  onTabPress,
  recipes,
  folders,
  creators,
  isLoadingMoreRecipes = false,
  isLoadingMoreFolders = false,
  isSearchingRecipes = false,
  isSearchingFolders = false,
  onRecipesEndReached,
  onFoldersEndReached,
  onCreateRecipePress,
  onCreateFolderPress,
  renderEmptyViewComponent,
}: Props) {
  const { t } = useTranslation();
  const [isGridView, setIsGridView] = useState(false);
  const isRecipes = activeTab === SearchFilter.Recipes;
  const hasResults = (isRecipes ? recipes : folders).length > 0;
  const isLoadingMore = isRecipes ? isLoadingMoreRecipes : isLoadingMoreFolders;
  const isBusy = isLoadingMore || (isRecipes ? isSearchingRecipes : isSearchingFolders);
  const isEmpty = useSettled(!hasResults && !isBusy, activeTab);
  const list = {
    isGridView,
    contentContainerBottomPadding: 50,
    ListFooterComponent: isLoadingMore ? RecipesListLoadMoreSkeleton : undefined,
  };

  function content() {
    if (!hasResults && isBusy) {
      return (
        <View style={styles.busy}>
          <LoadingDots loading />
        </View>
      );
    }
    if (isEmpty && renderEmptyViewComponent) return renderEmptyViewComponent();
    return isRecipes ? (
      <RecipesList
        {...list}
        data={recipes}
        creators={creators}
        onCreateRecipePress={onCreateRecipePress}
        onEndReached={onRecipesEndReached}
      />
    ) : (
      <FoldersList
        {...list}
        data={folders}
        onCreateFolderPress={onCreateFolderPress}
        onEndReached={onFoldersEndReached}
      />
    );
  }

  return (
    <View style={styles.search}>
      <View style={styles.controls}>
        <StyledTabs
          activeTab={activeTab}
          onPress={onTabPress}
          tabs={{
            Recipes: t('HomeSearch.SearchFilters.Recipes'),
            Folders: t('HomeSearch.SearchFilters.Folders'),
          }}
        />
        <GridViewSwitch isGridView={isGridView} onSwitch={setIsGridView} />
      </View>
      {content()}
    </View>
  );
}

/** True once the condition has held for a moment under the same tab. */
function useSettled(condition: boolean, tab: SearchFilter): boolean {
  const [settledTab, setSettledTab] = useState<SearchFilter>();
  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setSettledTab(tab), EMPTY_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setSettledTab(undefined);
    };
  }, [condition, tab]);
  return condition && settledTab === tab;
}

const styles = StyleSheet.create({
  search: { flex: 1 },
  controls: { gap: 12, paddingHorizontal: 18 },
  busy: { alignItems: 'center', marginTop: 56 },
});
