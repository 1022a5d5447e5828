/*
 * Draws recipes as a wrapping grid below a heading, with skeletons at the end while another page
 * loads. It is a plain view and not a list, because the page around it does the scrolling; every
 * recipe passed in is therefore mounted at once. Creators are looked up for all recipes together
 * and then handed to each tile by creator id.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { useCreatorsOf } from '#/core/creators/useCreatorsOf';
import { getOriginalCreatorId } from '#/core/recipes/helpers';
import type { KitchenRecipe } from '#/core/recipes/records';
import { RecipeGridItemNew } from '#/features/kitchen';
import { useTranslation } from '#/i18n';

import { RecipePaginationSkeletonCell } from './RecipePaginationSkeletonCell';
import { getRecipeWidth, RECIPE_GAP, RECIPES_SIDE } from './recipeSizes';
import { SectionHeading } from './SectionHeading';

type Props = {
  recipes?: readonly KitchenRecipe[];
  onPress?: () => void;
  isLoadingMore?: boolean;
};

/** Recipes two by two. The page around them scrolls. */
export function UserProfileRecipes({ recipes = [], onPress, isLoadingMore = false }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // A window 390 wide gives (390 - 36 - 20) / 2 = 167, so two tiles and the gap fill the row
  // exactly. The skeletons get the same width.
  const width = getRecipeWidth(useWindowDimensions().width);
  const creators = useCreatorsOf(recipes);
  // Without recipes the heading goes too, and so do the skeletons, even if isLoadingMore is set.
  if (!recipes.length) return null;
  // The key is the uid of the kitchen entry, while the preview opens by the uid of the recipe. The
  // two are separate fields and can't stand in for each other.
  return (
    <View style={styles.section}>
      <SectionHeading title={t('UserProfile.Recipes')} onPress={onPress} />
      <View style={styles.grid}>
        {recipes.map((recipe) => (
          <RecipeGridItemNew
            key={recipe.kitchenEntryUid}
            recipe={recipe}
            creator={creators[getOriginalCreatorId(recipe) ?? '']}
            isCreatorPillButtonVisible={false}
            viewerPlatePhoto={recipe.viewer_plate_photo}
            width={width}
            onPress={() =>
              navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
                screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
                params: { recipeId: recipe.uid },
              })
            }
          />
        ))}
        {isLoadingMore && (
          <View style={styles.more}>
            <RecipePaginationSkeletonCell width={width} />
            <RecipePaginationSkeletonCell width={width} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The full width of the skeleton pair forces it onto a row of its own. After three recipes, a lone
 * skeleton would otherwise slip in beside the third.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: RECIPE_GAP,
    paddingHorizontal: RECIPES_SIDE,
    paddingBottom: 100,
  },
  more: { width: '100%', flexDirection: 'row', gap: RECIPE_GAP },
});
