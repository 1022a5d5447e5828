import { useNavigation } from '@react-navigation/native';

import { FeatureName } from '#/analytics/events';
import { SCREENS } from '#/app/routes';
import type { GroceryList } from '#/core/grocery/records';

import { type ItemOrigin, recipeIdsOf } from '../items/grouping';
import { handleRecipeDelete } from '../items/itemActions';
import { openSheet } from '../openSheet';
import { trackGroceryFeature } from '../tracking';
import { GroceryRecipeSelectionCarousel } from './GroceryRecipeSelectionCarousel';
import type { GroceryListRecipe } from './useListRecipes';

type Props = {
  list: GroceryList | null;
  origins: ItemOrigin[];
  recipes: GroceryListRecipe[];
  isEditMode: boolean;
  isExpanded: boolean;
  onExpandedChange: (isExpanded: boolean) => void;
};

/** The carousel with what its cards do. */
export function ListRecipes({
  list,
  origins,
  recipes,
  isEditMode,
  isExpanded,
  onExpandedChange,
}: Props) {
  const navigation = useNavigation();

  function handleRecipeAdd() {
    trackGroceryFeature(FeatureName.GROCERY_LIST_ADD_RECIPE);
    if (!list) return openSheet('ADD_NEW_SHAREABLE_ITEM');
    navigation.navigate(SCREENS.GROCERIES.ADD_RECIPE_TO_GROCERY_LIST, {
      groceryListId: list.uid,
      existingRecipeIds: recipeIdsOf(origins),
    });
  }

  const openRecipe = ({ addedByUserId, addedByUserProfile, ...recipe }: GroceryListRecipe) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId: recipe.uid, recipe },
    });

  return (
    <GroceryRecipeSelectionCarousel
      recipes={recipes}
      isExpanded={isExpanded}
      isEditMode={isEditMode}
      hasCollaborators={(list?.collaborators.length ?? 0) > 1}
      onExpandCollapseButtonPress={() => onExpandedChange(!isExpanded)}
      onRecipePress={openRecipe}
      onAddRecipePress={handleRecipeAdd}
      onDeleteRecipePress={({ uid }) => list && handleRecipeDelete(list.uid, origins, uid)}
    />
  );
}
