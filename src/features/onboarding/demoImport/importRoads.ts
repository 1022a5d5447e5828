/*
 * Brings a recipe into the kitchen of somebody on the first-run pages and moves them one page on.
 * With a user id on the controller, the recipe is added to that account and the save is marked
 * there; without one, the choice is put aside through keepForLater as a recipe id, a kitchen entry
 * id or a fallback link. Adding runs unawaited and its failures end in the log, so the page turns
 * at once. Only an entry id that comes without a recipe id, for a known user, holds the page back
 * until processing has ended.
 */
import { eventBus } from '#/app/events';
import {
  markOnboardingDemoRecipeSaved,
  type UserPreferenceSaveRecipesFrom,
} from '#/features/accounts';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';
import type { OnboardingController } from '../controller/OnboardingController';
import {
  addDemoRecipe,
  addToKitchenById,
  demoRecipeId,
  fallbackLinkFor,
  readDemoRecipe,
} from './demoRecipe';
import { isStillRunning, waitForImportedRecipe } from './waitForRecipe';

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** While somebody waits for an import. */
export const IMPORT_RECIPE_MESSAGES = [
  'Actions.Links.loadingState.Collectingingredients',
  'Actions.Links.loadingState.Identifyingdirections',
  'Actions.Links.loadingState.Importing',
  'Actions.Links.loadingState.Justasec',
  'Actions.Links.loadingState.Finalizing',
] as const;

/** The end of the tutorial for videos: the demo recipe comes by itself, and the person goes on. */
export function autoImportDemoRecipeInBackground(
  controller: OnboardingController,
  source: UserPreferenceSaveRecipesFrom,
) {
  const { userId } = controller;
  if (userId) {
    void addInBackground(userId, () => addDemoRecipe(userId, fallbackLinkFor(source)));
  } else {
    // Counts as imported straight away, whether or not the demo recipe turns out to be readable.
    controller.change({ hasImportedRecipe: true });
    void chooseForLater(controller, source);
  }
  controller.moveForwardOnePage();
}

async function addInBackground(userId: string, add: () => Promise<boolean>) {
  try {
    // The mark follows a true answer only: when add gives false, as addDemoRecipe does without a
    // fallback link, or throws, no mark is written.
    if (await add()) await markOnboardingDemoRecipeSaved(userId);
  } catch (error) {
    logger.error('Failed to auto-import demo recipe in background.', { error });
  }
}

async function chooseForLater(
  controller: OnboardingController,
  source: UserPreferenceSaveRecipesFrom,
) {
  // At once: the app may be closed before the recipe has answered.
  controller.keepForLater({ pendingRecipeId: demoRecipeId() });
  try {
    await readDemoRecipe();
  } catch {
    // The recipe id is taken back so that the link gets its turn: the replay looks at the id first
    // and reaches the link only without one.
    const pendingFallbackUrl = fallbackLinkFor(source);
    controller.keepForLater({ pendingRecipeId: undefined, pendingFallbackUrl });
  }
}

type Imported = { recipeId?: string; userKitchenRecipeDocUid?: string };

/** Something was imported while the first-run pages are open, as from the in-app browser. */
export function takeImportedRecipe(
  controller: OnboardingController,
  { recipeId, userKitchenRecipeDocUid: entryId }: Imported,
) {
  const { userId } = controller;
  if (!recipeId && !entryId) return;
  // With nothing but the entry id, the recipe has to be found through the entry once that is
  // processed. This path sets the flag and turns the page itself, hence the return.
  if (userId && !recipeId && entryId) {
    void waitForRecipeProcessingAndMoveToNextPage(controller, userId, entryId);
    return;
  }
  controller.change({ hasImportedRecipe: true });
  if (!userId) {
    controller.keepForLater(
      recipeId ? { pendingRecipeId: recipeId } : { pendingKitchenRecipeUid: entryId },
    );
  } else if (recipeId) {
    void addInBackground(userId, () => addToKitchenById(userId, recipeId).then(() => true));
  }
  controller.moveForwardOnePage();
}

async function waitForRecipeProcessingAndMoveToNextPage(
  controller: OnboardingController,
  userId: string,
  entryId: string,
) {
  eventBus.publishEventLoadingScreenShown({
    messages: IMPORT_RECIPE_MESSAGES.map((key) => t(key)),
  });
  let hasImportedRecipe = false;
  try {
    await waitForImportedRecipe(userId, entryId);
    hasImportedRecipe = true;
  } catch (error) {
    logger.error('Failed to fetch processed recipe.', { error });
    // Running out of time still counts as imported, because the import can finish by itself later.
    // A failed import, or a recipe that stays without content, leaves this false.
    hasImportedRecipe = isStillRunning(error);
  }
  if (hasImportedRecipe) await markOnboardingDemoRecipeSaved(userId);
  // The page turns after a failed wait too; only the flag tells the two apart.
  controller.change({ hasImportedRecipe });
  eventBus.publishEventLoadingScreenDismissed();
  controller.moveForwardOnePage();
}
