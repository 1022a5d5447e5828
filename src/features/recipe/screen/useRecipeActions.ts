import { useNavigation } from '@react-navigation/native';
import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { useSending } from '#/core/async/useSending';
import { reachServer } from '#/core/backend/reachServer';
import { AddToKitchen } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { removeRecipe } from '#/core/recipes/removal';
import { fetchRecipeById, removeRecipeFromState } from '#/core/store/recipesSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';

import { reportFailure } from './reportFailure';
import { resetToMainTabs, useLeaveRecipe } from './useLeaveRecipe';

const DELETED_PAUSE_MS = 500;
/** Deleting takes several requests in a row. */
const DELETE_LIMIT_MS = 20_000;

/** Saving somebody's recipe to one's own kitchen; the screen then gives way to the kitchen. */
export function useSaveRecipe(recipe: Recipe) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid;
  const { send, isSending: isSaving } = useSending({
    onFailure: (error) => reportFailure('AddToKitchen', error),
  });

  async function handleSaveRecipe() {
    if (isSaving || !userId) return;
    if (recipe.creator_id) {
      trackFeature(FeatureName.RECIPE_ADD_CREATOR, 'save', {
        feature_group: FeatureGroup.RECIPE_MANAGEMENT,
        creator_id: recipe.creator_id,
      });
    }
    dispatch(fetchRecipeById(recipe.uid));
    const isSaved = await send(async () => {
      await reachServer();
      await AddToKitchen(userId, recipe.uid, recipe.name ?? '');
    });
    if (!isSaved) return;
    eventBus.publish('RECIPE_ADDED', { recipeId: recipe.uid, folderIds: [] });
    navigation.dispatch(resetToMainTabs);
  }
  return { isSaving, handleSaveRecipe };
}

export function useDeleteRecipe(recipe: Recipe): () => Promise<void> {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeaveRecipe(recipe.uid);
  const userId = useAuth().user?.uid;

  // Goes on when the connection is back, also after the person was told that it failed.
  async function remove(owner: string) {
    await reachServer();
    await removeRecipe(owner, recipe);
    dispatch(removeRecipeFromState(recipe.uid));
    eventBus.publishEventRecipeDeleted({ recipeId: recipe.uid });
  }

  return async () => {
    if (!userId) return;
    eventBus.publishEventLoadingScreenShown({ title: t('RecipeActionsMenu.Deleting') });
    try {
      await withTimeLimit(remove(userId), DELETE_LIMIT_MS);
    } catch (error) {
      eventBus.publishEventLoadingScreenDismissed();
      reportFailure('removeRecipe', error);
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, DELETED_PAUSE_MS));
    eventBus.publishEventLoadingScreenDismissed();
    leave();
  };
}
