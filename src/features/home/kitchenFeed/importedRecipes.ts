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

type Feed = {
  kitchen: KitchenHolder;
  userId: string;
  /** Entries that only a card stands for as yet. */
  placeholders: Set<string>;
};

/** A card for an import shows at once. */
export function insertImportPlaceholder({ kitchen, userId, placeholders }: Feed, entryId: string) {
  if (hasKitchenEntry(kitchen.state().recipes, entryId)) return;
  placeholders.add(entryId);
  kitchen.change((list) => [importPlaceholder(entryId, userId), ...list]);
}

/** Reads what a placeholder stands for, as soon as it exists. */
export async function recoverKitchenEntry(
  { kitchen, userId, placeholders }: Feed,
  entryId: string,
) {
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
    // Once the live page has brought the entry, it knows better than a read that began before.
    if (placeholders.delete(entryId)) kitchen.change((list) => withEntry(list, entry));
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

export type RefreshOptions = { insertIfMissing?: boolean };

/** Reads a recipe that has changed. One that has just been imported may take a while to exist. */
export async function refreshRecipe(
  kitchen: KitchenHolder,
  recipeId: string,
  { insertIfMissing = false }: RefreshOptions = {},
): Promise<void> {
  if (!recipeId) return;
  const attempts = insertIfMissing ? KITCHEN_RECOVERY_BACKOFF_MS.length : 1;
  for (let attempt = 0; attempt < attempts; attempt++) {
    if (attempt > 0) await kitchen.pause(getKitchenRecoveryDelayMs(attempt));
    try {
      const recipe = await fetchRecipe(recipeId, undefined, { fromServer: true });
      if (!recipe) continue;
      kitchen.change((list) => withRecipe(list, recipe, insertIfMissing));
      kitchen.pause(CACHE_BUSTER_MS).then(() => clearCacheBuster(recipeId));
      return;
    } catch (error) {
      logger.error('Error fetching updated recipe:', { recipeId, attempt, error });
    }
  }
}
