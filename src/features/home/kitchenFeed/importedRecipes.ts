import { trackEvent } from '#/analytics/track';
import { fetchRecipe } from '#/core/recipes/documents';
import { fetchUserKitchenRecipeByEntryId } from '#/core/recipes/kitchen';
import { createLogger } from '#/platform/logger';
import { clearCacheBuster } from '#/ui/media/cacheBusters';

import type { KitchenHolder } from './kitchenHolder';
import { importPlaceholder, withEntry, withRecipe } from './kitchenList';
import {
  getKitchenRecoveryDelayMs,
  hasKitchenEntry,
  KITCHEN_RECOVERY_BACKOFF_MS,
  shouldContinueRecovery,
} from './kitchenRecovery';

const logger = createLogger({ hook: 'useKitchenRecipes' });

/** By then the card has drawn the fresh picture. */
const CACHE_BUSTER_MS = 3000;

/** A card for an import shows at once; what it stands for is read as soon as it exists. */
export async function showImport(
  kitchen: KitchenHolder,
  userId: string,
  entryId: string,
  placeholders: Set<string>,
): Promise<void> {
  if (!hasKitchenEntry(kitchen.state().recipes, entryId)) {
    placeholders.add(entryId);
    kitchen.change((list) => [importPlaceholder(entryId, userId), ...list]);
  }
  const options = { ignorePlaceholderKeys: placeholders };
  for (
    let attempt = 0;
    shouldContinueRecovery(attempt, kitchen.state().recipes, entryId, options);
    attempt++
  ) {
    if (attempt > 0) await kitchen.pause(getKitchenRecoveryDelayMs(attempt));
    const entry = await readEntry(userId, entryId, attempt);
    const succeeded = entry !== null && !kitchen.isClosed();
    trackEvent('home_recipe_recovery_retry', { attempt: attempt + 1, succeeded });
    if (kitchen.isClosed()) return;
    if (!entry) continue;
    placeholders.delete(entryId);
    kitchen.change((list) => withEntry(list, entry));
    return;
  }
}

async function readEntry(userId: string, entryId: string, attempt: number) {
  try {
    return await fetchUserKitchenRecipeByEntryId(userId, entryId, { fromServer: true });
  } catch (error) {
    logger.error('Error recovering kitchen entry post-import:', { entryId, attempt, error });
    return null;
  }
}

/** Reads a recipe that has changed. One that has just been imported may take a while to exist. */
export async function refreshRecipe(
  kitchen: KitchenHolder,
  recipeId: string,
  { insertIfMissing }: { insertIfMissing: boolean },
): Promise<void> {
  const attempts = insertIfMissing ? KITCHEN_RECOVERY_BACKOFF_MS.length : 1;
  for (let attempt = 0; attempt < attempts; attempt++) {
    if (attempt > 0) await kitchen.pause(getKitchenRecoveryDelayMs(attempt));
    try {
      const recipe = await fetchRecipe(recipeId, undefined, { fromServer: true });
      if (!recipe) continue;
      kitchen.change((list) => withRecipe(list, recipe, insertIfMissing));
      await kitchen.pause(CACHE_BUSTER_MS);
      clearCacheBuster(recipeId);
      return;
    } catch (error) {
      logger.error('Error fetching updated recipe:', { recipeId, attempt, error });
    }
  }
}
