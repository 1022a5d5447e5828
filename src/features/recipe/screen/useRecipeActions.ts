import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { getDocument } from '#/core/backend/documents';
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

/** Fails without a connection, where a write would keep the person waiting without end. */
const reachServer = (userId: string) =>
  getDocument(`users/${userId}/recipes`, 'any', { fromServer: true });

/** Saving somebody's recipe to one's own kitchen; the screen then gives way to the kitchen. */
export function useSaveRecipe(recipe: Recipe) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid;
  const [isSaving, setIsSaving] = useState(false);

  async function handleSaveRecipe() {
    if (isSaving || !userId) return;
    setIsSaving(true);
    if (recipe.creator_id) {
      trackFeature(FeatureName.RECIPE_ADD_CREATOR, 'save', {
        feature_group: FeatureGroup.RECIPE_MANAGEMENT,
        creator_id: recipe.creator_id,
      });
    }
    dispatch(fetchRecipeById(recipe.uid));
    try {
      await reachServer(userId);
      await AddToKitchen(userId, recipe.uid, recipe.name ?? '');
    } catch (error) {
      setIsSaving(false);
      reportFailure('AddToKitchen', error);
      return;
    }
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

  return async () => {
    if (!userId) return;
    eventBus.publishEventLoadingScreenShown({ title: t('RecipeActionsMenu.Deleting') });
    try {
      await reachServer(userId);
      await removeRecipe(userId, recipe);
    } catch (error) {
      eventBus.publishEventLoadingScreenDismissed();
      reportFailure('removeRecipe', error);
      return;
    }
    dispatch(removeRecipeFromState(recipe.uid));
    eventBus.publishEventRecipeDeleted({ recipeId: recipe.uid });
    await new Promise((resolve) => setTimeout(resolve, DELETED_PAUSE_MS));
    eventBus.publishEventLoadingScreenDismissed();
    leave();
  };
}
