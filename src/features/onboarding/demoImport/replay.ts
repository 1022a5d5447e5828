import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { getOnboardingDemoRecipeSaved, markOnboardingDemoRecipeSaved } from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import type { PendingImport } from '../progress';
import { addToKitchenById } from './demoRecipe';

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** Those that run, by user: triggers that come close together lead to one import. */
const replays = new Map<string, Promise<boolean>>();

/**
 * Brings what was chosen before signing in into the person's kitchen. True when it is there, and no
 * further call is needed; never fails.
 */
export function replayPendingImport(
  userId: string,
  pending: PendingImport,
  source: string,
): Promise<boolean> {
  const running = replays.get(userId);
  if (running) return running;
  const replay = bringIn(userId, pending)
    .then(
      () => true,
      (error) => {
        logger.error(`Failed pending demo import replay in ${source}.`, { error });
        return false;
      },
    )
    .finally(() => replays.delete(userId));
  replays.set(userId, replay);
  return replay;
}

async function bringIn(userId: string, pending: PendingImport) {
  const { pendingRecipeId, pendingFallbackUrl } = pending;
  if (pendingRecipeId) {
    const isThere = await checkIfRecipeInKitchen(userId, pendingRecipeId);
    if (!isThere) await addToKitchenById(userId, pendingRecipeId);
  } else if (await getOnboardingDemoRecipeSaved(userId)) {
    return;
  } else if (pendingFallbackUrl) {
    await importRecipeFromLinkAsync(pendingFallbackUrl);
  }
  await markOnboardingDemoRecipeSaved(userId);
}
