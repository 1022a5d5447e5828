/*
 * Decides what the recipes tab says: a notice for those who may not look, a notice for an empty
 * profile, or the folders and recipes themselves. It loads nothing and takes all data through
 * props. It is memoised, so it renders anew only when a prop changes or something its hooks depend
 * on does.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RecipeFolder } from '#/core/folders/records';
import type { KitchenRecipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { FoldersRow } from './FoldersRow';
import { ProfileRecipesTabPlaceholder } from './ProfileRecipesTabPlaceholder';
import { UserProfileRecipes } from './UserProfileRecipes';

type Props = {
  folders?: readonly RecipeFolder[];
  recipes?: readonly KitchenRecipe[];
  isLoadingMore?: boolean;
  /** The headings lead to all recipes and to all folders. */
  onRecipePress?: () => void;
  onFolderPress?: () => void;
  canViewRecipes?: boolean;
  /** The own profile, as visitors see it. */
  isViewProfile?: boolean;
};

/** What somebody has saved: a row of folders above the recipes. */
export const ProfileRecipesTab = memo(function ProfileRecipesTab({
  folders,
  recipes,
  isLoadingMore,
  onRecipePress,
  onFolderPress,
  canViewRecipes = true,
  isViewProfile = false,
}: Props) {
  const { t } = useTranslation();
  // Access is checked before emptiness, so that somebody without access reads that this is for
  // friends and not that nothing has been saved. Any data passed along stays hidden as well.
  if (!canViewRecipes) {
    return (
      <ProfileRecipesTabPlaceholder
        title={t('Settings.ProfileCard.ProfileTabs.RecipesTabContent.FriendsOnlyTitle')}
        subtitle={t('Settings.ProfileCard.ProfileTabs.RecipesTabContent.FriendsOnlySubtitle')}
      />
    );
  }
  // Both have to be missing or empty. With folders but no recipes, or the other way round, the tab
  // shows the part that exists.
  if (!folders?.length && !recipes?.length) {
    return (
      <ProfileRecipesTabPlaceholder
        title={t('Settings.ProfileCard.ProfileTabs.RecipesTabContent.ViewProfileEmptyTitle')}
        subtitle={
          isViewProfile
            ? undefined
            : t('Settings.ProfileCard.ProfileTabs.RecipesTabContent.ViewProfileEmptySubtitle')
        }
      />
    );
  }
  // FoldersRow draws nothing without folders, so the spacer has the same condition; otherwise 24
  // points of empty space would stand above the recipes.
  return (
    <View style={styles.tab}>
      <FoldersRow folders={folders} onPress={onFolderPress} />
      {!!folders?.length && <StyledPadding height={24} />}
      <UserProfileRecipes recipes={recipes} isLoadingMore={isLoadingMore} onPress={onRecipePress} />
    </View>
  );
});

const styles = StyleSheet.create({ tab: { paddingTop: 20, paddingBottom: 40 } });
