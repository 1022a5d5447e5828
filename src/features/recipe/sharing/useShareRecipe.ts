import { useRef } from 'react';

import { ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { getDeeplinkDomain } from '#/core/environment';
import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { ContentVisibility, type Recipe } from '#/core/recipes/records';
import { updateRecipeVisibility } from '#/core/recipes/removal';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { incrementUserRecipeShareCount, useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { shareText } from '#/platform/share';

import { useRecipeContext } from '../screen/RecipeContext';
import { reportFailure } from '../screen/reportFailure';

const logger = createLogger({ component: 'Header' });
const LOCK_MS = 2000;

export const getRecipeShareLink = (recipeId: string) =>
  `${getDeeplinkDomain()}/s/recipes/${recipeId}`;

/**
 * Offers the recipe's link to other apps. A private recipe of one's own has to be public for that; when
 * the share sheet is dismissed, it is private again.
 */
export function useShareRecipe(recipe: Recipe): () => Promise<void> {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;
  const { setView } = useRecipeContext();
  const lastPress = useRef(0);
  const isOwnPrivate =
    recipe.owner_uid === userId &&
    (recipe.visibility ?? ContentVisibility.PRIVATE) === ContentVisibility.PRIVATE;

  async function changeVisibility(visibility: ContentVisibility): Promise<boolean> {
    const { success } = await updateRecipeVisibility(recipe.uid, visibility);
    if (!success) return false;
    setView((view) =>
      view.recipe?.uid === recipe.uid ? { ...view, recipe: { ...view.recipe, visibility } } : view,
    );
    return true;
  }

  return async () => {
    if (Date.now() - lastPress.current < LOCK_MS) return;
    lastPress.current = Date.now();
    trackEvent('share_event', { share_type: ShareType.Recipe });
    if (isOwnPrivate && !(await changeVisibility(ContentVisibility.PUBLIC))) {
      // Nobody else could open the link.
      reportFailure('shareRecipe');
      return;
    }
    const sharing = { title: recipe.name, message: getRecipeShareLink(recipe.uid) };
    const result = await shareText(sharing).catch(() => 'dismissed' as const);
    if (result === 'dismissed') {
      if (isOwnPrivate) await changeVisibility(ContentVisibility.PRIVATE);
      return;
    }
    if (result === 'copied') {
      eventBus.publish('SHOW_ALERT', {
        message: t('GroceryListScreen.shareList.linkCopied'),
        iconName: 'Link',
      });
    }
    if (userId) await countShare(userId, recipe.uid);
  };
}

async function countShare(userId: string, recipeId: string) {
  try {
    await trackTasteProfileSignal({
      userId,
      type: 'recipe_shared',
      recipeId,
      signalKey: `share_${recipeId}_${Date.now()}`,
      source: 'mobile',
    });
    if (await checkIfRecipeInKitchen(userId, recipeId)) await incrementUserRecipeShareCount(userId);
  } catch (error) {
    logger.warn('incrementUserRecipeShareCount failed', { error });
  }
}
