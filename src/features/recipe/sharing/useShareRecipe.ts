/*
 * Opens the share sheet with a recipe's link and looks after the recipe's visibility around it. A
 * press first makes an own private recipe public, then waits for the sheet, and depending on the
 * answer either restores the visibility or counts the share. Whether there is anything to restore
 * is known only from makePublic, so that has to finish first.
 */
import { useRef } from 'react';

import { ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { fetchRecipe } from '#/core/recipes/documents';
import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { ContentVisibility, type Recipe } from '#/core/recipes/records';
import { updateRecipeVisibility } from '#/core/recipes/removal';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { incrementUserRecipeShareCount, useAuth } from '#/features/accounts';
import { RecipeActionsService } from '#/features/folders';
import { shareText } from '#/platform/device/share';
import { createLogger } from '#/platform/logger';

import { useRecipeContext } from '../screen/RecipeContext';
import { reportFailure } from '../screen/reportFailure';

const logger = createLogger({ component: 'Header' });
/**
 * Counted from the last accepted press, not from when the sheet closes.
 */
const LOCK_MS = 2000;

/**
 * A recipe without a visibility counts as private.
 */
const isPrivate = ({ visibility }: Recipe) =>
  (visibility ?? ContentVisibility.PRIVATE) === ContentVisibility.PRIVATE;

/**
 * Gives back nothing useful on purpose of its callers: after a failed makePublic the result is
 * undefined, which is neither true nor false and ends the sharing.
 */
const fail = (error: unknown) => reportFailure('shareRecipe', error);

/**
 * Offers the recipe's link to other apps. A private recipe of one's own has to be public for that; when
 * the share sheet is dismissed, it is private again.
 */
export function useShareRecipe(recipe: Recipe): () => Promise<void> {
  const userId = useAuth().user?.uid;
  const { setRecipe } = useRecipeContext();
  const lastPress = useRef(0);

  async function changeVisibility(visibility: ContentVisibility): Promise<void> {
    // A failure comes back as a value; throwing it lets the callers' catch report it and keeps the
    // context unchanged.
    const { success, error } = await updateRecipeVisibility(recipe.uid, visibility);
    if (!success) throw error;
    setRecipe(recipe.uid, { visibility });
  }

  /** True when the recipe had been private until now. */
  async function makePublic(): Promise<boolean> {
    // Someone else's recipe, or one that isn't private, needs neither a request nor a later
    // restore.
    if (recipe.owner_uid !== userId || !isPrivate(recipe)) return false;
    // It may have been shared from elsewhere since: those links must survive a dismissal.
    const stored = await fetchRecipe(recipe.uid, undefined, { fromServer: true });
    // Already public or open to friends on the server, so false: nothing is changed now or
    // afterwards.
    if (stored && !isPrivate(stored)) return false;
    await changeVisibility(ContentVisibility.PUBLIC);
    return true;
  }

  return async () => {
    if (Date.now() - lastPress.current < LOCK_MS) return;
    // Set before the first await, so a second press during the requests is ignored too.
    lastPress.current = Date.now();
    trackEvent('share_event', { share_type: ShareType.Recipe });
    const wasPrivate = await makePublic().catch(fail);
    // Nobody else could open the link.
    if (wasPrivate === undefined) return;
    const sharing = { title: recipe.name, message: RecipeActionsService.getShareLink(recipe) };
    // A sheet that fails counts as dismissed, so a recipe made public for it becomes private
    // again.
    const result = await shareText(sharing).catch(() => 'dismissed' as const);
    if (result === 'dismissed') {
      if (wasPrivate) await changeVisibility(ContentVisibility.PRIVATE).catch(fail);
      return;
    }
    if (userId) await countShare(userId, recipe.uid);
  };
}

async function countShare(userId: string, recipeId: string) {
  try {
    // The time in the key gives each share a signal of its own, whereas a view has one key per
    // recipe.
    await trackTasteProfileSignal({
      userId,
      type: 'recipe_shared',
      recipeId,
      signalKey: `share_${recipeId}_${Date.now()}`,
      source: 'mobile',
    });
    // The count goes up only for recipes in the person's kitchen, and not if the signal before it
    // failed.
    if (await checkIfRecipeInKitchen(userId, recipeId)) await incrementUserRecipeShareCount(userId);
  } catch (error) {
    // The link has been shared by now, so a failure here is logged and not shown.
    logger.warn('incrementUserRecipeShareCount failed', { error });
  }
}
