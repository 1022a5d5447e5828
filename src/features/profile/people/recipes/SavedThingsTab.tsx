/*
 * Stands between the paged data of a profile and the tab that draws it, and settles the waiting
 * and failed states first. Those two show only while there are neither folders nor recipes; once
 * anything is there, it goes on to ProfileRecipesTab.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PageFailed } from '#/ui/loading/PageFailed';

import { useFilledList } from '../useFilledList';
import type { SavedThings } from '../useSavedThings';
import { ProfileRecipesTab } from './ProfileRecipesTab';
import { RecipePaginationSkeletonCell } from './RecipePaginationSkeletonCell';
import { getRecipeWidth, RECIPE_GAP, RECIPES_SIDE } from './recipeSizes';

type Props = Omit<ComponentProps<typeof ProfileRecipesTab>, 'folders' | 'recipes'> & {
  saved: SavedThings;
};

/** The recipes tab, which says that there is nothing only once that is known. */
export function SavedThingsTab({ saved, ...tab }: Props) {
  const width = getRecipeWidth(useWindowDimensions().width);
  const { folders, recipes, isLoading, isLoadingMore, hasMore, hasFailed, refresh } = saved;
  useFilledList(saved, recipes.length);
  if (!folders.length && !recipes.length) {
    // An empty page with more to come still counts as waiting, for those who may view recipes. A
    // failure ends the waiting, or the skeletons would stay for good.
    if (isLoading || (tab.canViewRecipes && hasMore && !hasFailed)) {
      return (
        <View aria-busy style={styles.loading}>
          <RecipePaginationSkeletonCell width={width} />
          <RecipePaginationSkeletonCell width={width} />
        </View>
      );
    }
    // Reached only with nothing to show, so a later page that fails leaves the recipes already
    // loaded in place.
    if (hasFailed) return <PageFailed onRetry={refresh} />;
  }
  return (
    <ProfileRecipesTab {...tab} folders={folders} recipes={recipes} isLoadingMore={isLoadingMore} />
  );
}

const styles = StyleSheet.create({
  loading: {
    flexDirection: 'row',
    gap: RECIPE_GAP,
    paddingTop: 20,
    paddingHorizontal: RECIPES_SIDE,
  },
});
