/*
 * Draws placeholders in the shape of the grocery list: the recipe title, a row of four cards and
 * three sections with lines of varying width. Card size and row height come from the real
 * components, so changes there carry over. The whole cover is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';

import { ESTIMATED_CARD_HEIGHT } from '../recipes/GroceryRecipeSelectionCarousel';
import { CARD_SIZE } from '../recipes/RecipeCard';
import { RecipesTitle } from '../recipes/RecipesTitle';
import { GrocerySectionCardSkeleton } from './GrocerySectionCardSkeleton';

/** Lies over the list while it loads. */
export const GroceryListSkeleton = () => (
  <View aria-hidden style={styles.cover}>
    <RecipesTitle />
    <View style={styles.recipes}>
      {[1, 2, 3, 4].map((place) => (
        <View key={place} style={styles.recipe}>
          <Skeleton height={CARD_SIZE} radius={10} />
          <Skeleton width="80%" height={13} radius={6} />
          <Skeleton width="55%" height={13} radius={6} />
        </View>
      ))}
    </View>
    <GrocerySectionCardSkeleton titleWidth={110} lines={[48, 62, 28, 55]} />
    <GrocerySectionCardSkeleton titleWidth={80} lines={[54, 66, 42]} />
    <GrocerySectionCardSkeleton titleWidth={130} lines={[58, 72]} />
  </View>
);

/**
 * Four cards take 18 + 4 × 106 + 3 × 16 = 490 in width, so on a narrower screen the last is cut
 * off by the cover's hidden overflow.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    backgroundColor: mainTheme.colors.shade_1,
  },
  recipes: { height: ESTIMATED_CARD_HEIGHT + 8, flexDirection: 'row', gap: 16, paddingStart: 18 },
  recipe: { width: CARD_SIZE, gap: 8 },
});
