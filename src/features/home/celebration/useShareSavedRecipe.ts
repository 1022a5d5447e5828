/*
 * Makes a press handler that tracks the share, awaits what the recipe service returns and hands it
 * to shareLink with the recipe's name.
 */
import { useRef } from 'react';

import { ShareSource, ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import type { Recipe } from '#/core/recipes/records';
import { RecipeActionsService, shareLink, showShareLinkError } from '#/features/folders';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'RecipeSavedCelebrationOverlay' });
const SHARE_GUARD_MS = 2000;

/** Offers the recipe to other apps, and then leaves the celebration, whatever came of it. */
export function useShareSavedRecipe(recipe: Recipe, onClose: () => void) {
  const lastPress = useRef(0);
  return async () => {
    // After a press at 10,000 ms one at 11,500 is ignored and one at 12,000 passes. The time is
    // noted before anything is awaited, so a quick second tap can't start another share.
    if (Date.now() - lastPress.current < SHARE_GUARD_MS) return;
    lastPress.current = Date.now();
    trackEvent('share_event', {
      share_type: ShareType.Recipe,
      source: ShareSource.FirstRecipeSavedCelebration,
    });
    try {
      await shareLink(await RecipeActionsService.shareRecipe(recipe), recipe.name);
    } catch (error) {
      logger.error('Error sharing recipe from first-recipe celebration', { error });
      showShareLinkError();
    }
    onClose();
  };
}
