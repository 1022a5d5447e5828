/*
 * Connects the recipe carousel to navigation, tracking and deletion. Pressing a card opens that
 * recipe's preview, and pressing add leads to the screen for adding recipes. Pressing delete only
 * stores the recipe in local state, which brings up a dialogue; the delete call runs once that is
 * confirmed. Whether the row is expanded belongs to the parent, so a press just reports the
 * opposite value upwards.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FeatureName } from '#/analytics/events';
import { SCREENS } from '#/app/routes';
import type { GroceryList } from '#/core/grocery/records';

import { DeleteItemsDialogue } from '../items/DeleteItemsDialogue';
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
  // The recipe that waits for a confirmation. Undefined means that no dialogue is shown.
  const [deleting, setDeleting] = useState<GroceryListRecipe>();

  function handleRecipeAdd() {
    trackGroceryFeature(FeatureName.GROCERY_LIST_ADD_RECIPE);
    // Without a list there is no id to add recipes to, so a sheet opens and the navigation below
    // is skipped.
    if (!list) return openSheet('ADD_NEW_SHAREABLE_ITEM');
    navigation.navigate(SCREENS.GROCERIES.ADD_RECIPE_TO_GROCERY_LIST, {
      groceryListId: list.uid,
      existingRecipeIds: recipeIdsOf(origins),
    });
  }

  // The two fields about the adder are taken off here, so the preview receives the recipe without
  // them.
  const openRecipe = ({ addedByUserId, addedByUserProfile, ...recipe }: GroceryListRecipe) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId: recipe.uid, recipe },
    });

  function deleteRecipe(recipe: GroceryListRecipe) {
    // Cleared before the delete starts, so the dialogue closes without waiting for the result.
    setDeleting(undefined);
    if (list) void handleRecipeDelete(list.uid, origins, recipe.uid);
  }

  return (
    <>
      <GroceryRecipeSelectionCarousel
        recipes={recipes}
        isExpanded={isExpanded}
        isEditMode={isEditMode}
        hasCollaborators={(list?.collaborators.length ?? 0) > 1}
        onExpandCollapseButtonPress={() => onExpandedChange(!isExpanded)}
        onRecipePress={openRecipe}
        onAddRecipePress={handleRecipeAdd}
        onDeleteRecipePress={setDeleting}
      />
      {deleting && (
        <DeleteItemsDialogue
          recipeName={deleting.name ?? ''}
          onCancel={() => setDeleting(undefined)}
          onConfirm={() => deleteRecipe(deleting)}
        />
      )}
    </>
  );
}
