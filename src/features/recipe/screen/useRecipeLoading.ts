import { useEffect, useEffectEvent, useRef } from 'react';
import { trackEvent } from '#/analytics/track';
import type { RecipePreviewNestedParams } from '#/app/routes';
import { showSimpleErrorModal } from '#/core/errorModal';
import { fetchRecipe } from '#/core/recipes/documents';
import { isDmcaTakenDownRecipe, withDmcaTakenDownContent } from '#/core/recipes/helpers';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { onForeground } from '#/platform/appState';
import { createLogger } from '#/platform/logger';

import { isFailedImport, loadFailedImport, loadRecipe, viewOfHeldRecipe } from './loadRecipe';
import { useRecipeContext } from './RecipeContext';
import type { RecipeView } from './recipeView';
import { useLeaveRecipe } from './useLeaveRecipe';

const logger = createLogger({ screen: 'RecipePreviewNested' });

/** Puts the recipe of the route into the recipe context and keeps an eye on it. */
export function useRecipeLoading({ recipeId, recipe: held }: RecipePreviewNestedParams): void {
  const { t } = useTranslation();
  const { setView } = useRecipeContext();
  const leave = useLeaveRecipe();
  const userId = useAuth().user?.uid;
  const viewedId = useRef<string>(undefined);
  const id = recipeId ?? held?.uid;
  const hasFailed = isFailedImport(held);

  const read = useEffectEvent((user: string) => {
    if (held && hasFailed) return loadFailedImport(user, held);
    if (!id) throw new Error('Neither the recipe UID nor a recipe object was provided.');
    return loadRecipe(user, id);
  });

  const show = useEffectEvent((view: RecipeView) => {
    setView(view);
    if (hasFailed || !userId || viewedId.current === id) return;
    viewedId.current = id;
    trackView(userId, view);
  });

  const giveUp = useEffectEvent((error: unknown) => {
    logger.error('Recipe not loaded', { action: 'loadRecipe', error });
    showSimpleErrorModal({
      title: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Title'),
      message: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Message'),
    });
    leave();
  });

  useEffect(() => {
    if (!userId) return;
    // A slow answer must not take the place of the recipe that was opened after it.
    let isCurrent = true;
    if (held) setView((view) => (view.recipe?.uid === id ? view : viewOfHeldRecipe(held)));
    read(userId).then(
      (view) => isCurrent && show(view),
      (error) => isCurrent && giveUp(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [userId, id, held, setView]);

  useTakedownCheck(hasFailed ? undefined : id);
}

/** A recipe may be taken down while the app is in the background. */
function useTakedownCheck(id: string | undefined) {
  const { setView } = useRecipeContext();

  useEffect(() => {
    if (!id) return;
    return onForeground(async () => {
      const fresh = await fetchRecipe(id, undefined, { fromServer: true }).catch(() => null);
      if (!fresh || !isDmcaTakenDownRecipe(fresh)) return;
      setView((view) => {
        if (view.recipe?.uid !== id || isDmcaTakenDownRecipe(view.recipe)) return view;
        const recipe = withDmcaTakenDownContent({ ...view.recipe, ...fresh });
        return { ...view, recipe, translation: null };
      });
    });
  }, [id, setView]);
}

function trackView(userId: string, { recipe, creator }: RecipeView) {
  if (!recipe) return;
  trackEvent('recipe_viewed', {
    recipe_id: recipe.uid,
    recipe_name: recipe.name,
    owner_uid: recipe.owner_uid,
    creator_id: recipe.creator_id,
    creator_username: creator?.username,
  });
  trackTasteProfileSignal({
    userId,
    type: 'recipe_viewed',
    recipeId: recipe.uid,
    signalKey: `view_${recipe.uid}`,
    source: 'mobile',
  }).catch((error) => logger.warn('Taste signal not written', { error }));
}
