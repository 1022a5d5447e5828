/*
 * Provides the hooks for saving a recipe to the signed-in person's kitchen and for deleting one.
 * Both do nothing without a user, and both hold back what follows, such as events and navigation,
 * until the server's part has succeeded. A save reports its failure through reportFailure, while a
 * deletion runs behind the overlay helper.
 */
import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { resetRoutesToHome } from '#/app/navigationRef';
import { useSending } from '#/core/async/useSending';
import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { AddToKitchen } from '#/core/recipes/kitchen';
import { type Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { pushRecipes } from '#/core/store/recipesSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { behindOverlay, RecipeActionsService } from '#/features/folders';
import { useTranslation } from '#/i18n';

import { useRecipeContext } from './RecipeContext';
import { reportFailure } from './reportFailure';

const DELETED_PAUSE_MS = 500;

/** Saving somebody's recipe to one's own kitchen; the screen then gives way to the kitchen. */
export function useSaveRecipe(recipe: Recipe) {
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const { setMode } = useRecipeContext();
  const { send, isSending: isSaving } = useSending({
    // Without a connection it fails sooner; over a slow line it takes several questions.
    timeLimitMs: LONG_TIMEOUT_MS,
    onFailure: (error) => reportFailure('AddToKitchen', error),
  });

  async function handleSaveRecipe() {
    // A second press during a save must not send the recipe twice.
    if (isSaving || !userId) return;
    if (recipe.creator_id) {
      trackFeature(FeatureName.RECIPE_ADD_CREATOR, 'save', {
        feature_group: FeatureGroup.RECIPE_MANAGEMENT,
        creator_id: recipe.creator_id,
      });
    }
    // The store gets the recipe before the request, so it is already there when RECIPE_ADDED goes
    // out.
    dispatch(pushRecipes([recipe]));
    const isSaved = await send(() => AddToKitchen(userId, recipe.uid, recipe.name ?? ''));
    // After a failure there is no event, no change of mode and no navigation; onFailure above
    // deals with the message.
    if (!isSaved) return;
    // This path saves without asking for folders, so the list is empty.
    eventBus.publish('RECIPE_ADDED', { recipeId: recipe.uid, folderIds: [] });
    // Whoever cooks may stay.
    setMode(RecipePreviewMode.POSTED);
    resetRoutesToHome({ asksFirst: true });
  }
  return { isSaving, handleSaveRecipe };
}

export function useDeleteRecipe(recipe: Recipe, leave: () => void): () => Promise<void> {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;

  return async () => {
    if (!userId) return;
    const isDeleted = await behindOverlay(t('RecipeActionsMenu.Deleting'), async () => {
      await RecipeActionsService.deleteRecipe(recipe, userId);
      // The pause is part of the work behind the overlay, so the overlay stays for another half
      // second after the deletion and the screen is left only after that.
      await new Promise((resolve) => setTimeout(resolve, DELETED_PAUSE_MS));
    });
    if (isDeleted) leave();
  };
}
