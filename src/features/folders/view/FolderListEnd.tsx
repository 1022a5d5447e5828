/*
 * Picks the one thing that follows the recipes from the display mode, the state of the page reads
 * and the right to edit. The first check that holds wins, so their order is the rule.
 */
import { StyleSheet, View } from 'react-native';

import type { RecipeFolder } from '#/core/folders/records';
import { RecipeListItemSkeleton } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { PageFailed } from '#/ui/loading/PageFailed';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { FolderShareCard } from '../members/FolderShareCard';
import { useFolderContext } from '../stack/folderContext';
import { FolderDisplayMode } from './displayMode';
import { PrivateFolderCard } from './PrivateFolderCard';

const { LOADING, DISPLAY, FRIEND_ACCESS_REQUIRED } = FolderDisplayMode;

type Props = { folder: RecipeFolder; mode: FolderDisplayMode; mayEdit: boolean };

/** What stands after the folder's recipes, or in their place. */
export function FolderListEnd({ folder, mode, mayEdit }: Props) {
  const { t } = useTranslation();
  const { isRecipesLoading, hasRecipesError, refetchRecipes } = useFolderContext();

  if (mode === FRIEND_ACCESS_REQUIRED) return <PrivateFolderCard />;
  // Must come before the skeletons. A stranger whose first page failed is still in LOADING mode,
  // and would otherwise see skeletons with no way to try again.
  if (hasRecipesError) return <PageFailed onRetry={refetchRecipes} />;
  // An empty folder is in NO_RECIPE_ITEMS mode and so gets no skeletons here, even while the first
  // read is running.
  if (mode === LOADING || (mode === DISPLAY && isRecipesLoading)) {
    return (
      <View style={styles.skeletons}>
        {[1, 2, 3, 4, 5].map((row) => (
          <RecipeListItemSkeleton key={row} />
        ))}
      </View>
    );
  }
  // In an empty folder the card takes the place of the text below, which is left to those who may
  // not edit.
  if (mayEdit) return <FolderShareCard folder={folder} />;
  if (mode === DISPLAY) return null;
  return <Subtitle3 style={styles.empty}>{t('FolderPresenter.Recipes.NoRecipes')}</Subtitle3>;
}

const styles = StyleSheet.create({
  skeletons: { paddingHorizontal: 16, gap: 12 },
  empty: { padding: 32, textAlign: 'center', color: mainTheme.colors.neutral_7 },
});
