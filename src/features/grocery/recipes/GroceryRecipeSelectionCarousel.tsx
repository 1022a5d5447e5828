/*
 * Shows the recipes of a grocery list as a sideways row of cards under a title that folds it. The
 * parent owns the expanded and edit states and gets every press through a callback; only the
 * folding animation is kept here. The card for adding a recipe is the list's footer, so it is
 * there even without recipes.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { outOfReach } from '#/platform/screen/outOfReach';

import { useProgress } from '../useProgress';
import { CardAddNew } from './CardAddNew';
import { RecipeCard } from './RecipeCard';
import { RecipesTitle } from './RecipesTitle';
import type { GroceryListRecipe } from './useListRecipes';

/**
 * The animation needs a number to grow to, so the height is fixed and not measured; taller cards
 * would be cut off.
 */
export const ESTIMATED_CARD_HEIGHT = 164;

type Props = {
  recipes: GroceryListRecipe[];
  isExpanded: boolean;
  isEditMode: boolean;
  /**
   * With collaborators, each card is told to show who added it.
   */
  hasCollaborators: boolean;
  onExpandCollapseButtonPress: () => void;
  onRecipePress: (recipe: GroceryListRecipe) => void;
  onAddRecipePress: () => void;
  onDeleteRecipePress: (recipe: GroceryListRecipe) => void;
};

/** The recipes whose ingredients are on the list, and the way to add more. */
export function GroceryRecipeSelectionCarousel({
  recipes,
  isExpanded,
  isEditMode,
  hasCollaborators,
  onExpandCollapseButtonPress,
  onRecipePress,
  onAddRecipePress,
  onDeleteRecipePress,
}: Props) {
  // Height and opacity follow the same progress: at 0.5 the window is 82 high and half
  // transparent.
  const open = useProgress(isExpanded);
  const folding = useAnimatedStyle(() => ({
    height: ESTIMATED_CARD_HEIGHT * open.get(),
    opacity: open.get(),
  }));
  return (
    <View style={styles.carousel}>
      <RecipesTitle isExpanded={isExpanded} onPress={onExpandCollapseButtonPress} />
      <Animated.View {...outOfReach(!isExpanded)} style={[styles.window, folding]}>
        <FlatList
          horizontal
          data={recipes}
          keyExtractor={({ uid }) => uid ?? ''}
          renderItem={({ item: recipe }) => (
            <RecipeCard
              recipe={recipe}
              isEditMode={isEditMode}
              showsAdder={hasCollaborators}
              onPress={() => onRecipePress(recipe)}
              onDeletePress={() => onDeleteRecipePress(recipe)}
            />
          )}
          ListFooterComponent={<CardAddNew onPress={onAddRecipePress} />}
          contentContainerStyle={styles.cards}
          showsHorizontalScrollIndicator={false}
        />
      </Animated.View>
    </View>
  );
}

/**
 * Without the hidden overflow the cards would stick out of the window while it folds. The row has
 * padding only at its start, since the last card brings its own margin for the end.
 */
const styles = StyleSheet.create({
  carousel: { paddingBottom: 8 },
  window: { overflow: 'hidden' },
  cards: { gap: 16, paddingStart: 18 },
});
