import { withTimeLimit } from '#/core/async/timeLimit';
import { getCreatorByCreatorId } from '#/core/creators/creators';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { getOriginalCreatorId, isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import { checkIfRecipeInKitchen, fetchUserKitchenRecipeByEntryId } from '#/core/recipes/kitchen';
import {
  type KitchenRecipe,
  type Recipe,
  RecipePreviewMode,
  RecipeProcessingStatus,
  type RecipeTranslation,
} from '#/core/recipes/records';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';
import { getKitchenItemName } from '#/features/import';
import { getLanguage, t } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { getRecipeTranslationLanguage } from '../translation/recipeLanguages';
import { getSessionTranslationLanguage } from '../translation/sessionTranslations';
import { EMPTY_VIEW, type RecipeView } from './recipeView';

const logger = createLogger({ screen: 'RecipePreviewNested' });

type HeldRecipe = Recipe | KitchenRecipe;

export class ErrorInvalidUser extends Error {
  override readonly name = 'ErrorInvalidUser';
}

export const isFailedImport = (recipe: Recipe | null | undefined) =>
  recipe?.processing_status === RecipeProcessingStatus.FAILED;

/** What can be shown before anything is read. */
export const viewOfHeldRecipe = (held: HeldRecipe): RecipeView => ({
  ...EMPTY_VIEW,
  recipe: isFailedImport(held) ? asFailedImport(held) : held,
});

/** Everything that the screen shows of a recipe. */
export async function loadRecipe(userId: string, recipeId: string): Promise<RecipeView> {
  const kitchenCheck = briefly(checkIfRecipeInKitchen(userId, recipeId), null);
  const recipe = await fetchFullRecipe(recipeId, true);
  const creatorId = getOriginalCreatorId(recipe);
  const [creator, translation, isSaved] = await Promise.all([
    creatorId ? briefly(getCreatorByCreatorId(creatorId), undefined) : null,
    briefly(readTranslation(recipe), null),
    kitchenCheck,
  ]);
  const isOwn = recipe.owner_uid === userId || recipe.creator_id === userId;
  // When in doubt the recipe is the person's own: offering to save it again would be worse.
  const mode = isOwn || isSaved !== false ? RecipePreviewMode.POSTED : RecipePreviewMode.DISPLAY;
  const isModeGuessed = !isOwn && isSaved === null;
  return { ...EMPTY_VIEW, recipe, creator, translation, mode, isModeGuessed, isLoading: false };
}

/** A failed import has no recipe of its own: its kitchen entry tells what became of it. */
export async function loadFailedImport(userId: string, held: HeldRecipe): Promise<RecipeView> {
  const entryId = ('kitchenEntryUid' in held && held.kitchenEntryUid) || held.uid;
  const entry = await fetchUserKitchenRecipeByEntryId(userId, entryId);
  return { ...EMPTY_VIEW, recipe: asFailedImport({ ...held, ...entry }), isLoading: false };
}

function asFailedImport(held: HeldRecipe): Recipe {
  const recipe = { ...held, processing_status: RecipeProcessingStatus.FAILED };
  return { ...recipe, name: getKitchenItemName(recipe, t) };
}

const PATIENCE_MS = 5000;

/** Nobody waits with a pan on the stove for what stands around the recipe. */
const briefly = <Answer, Otherwise>(question: Promise<Answer>, otherwise: Otherwise) =>
  withTimeLimit(question, PATIENCE_MS).catch((error): Answer | Otherwise => {
    logger.warn('Part of a recipe could not be read', { error });
    return otherwise;
  });

/** A recipe that was read in the app's language opens in it again. An edit makes that take long. */
async function readTranslation(recipe: Recipe): Promise<RecipeTranslation | null> {
  const language = getSessionTranslationLanguage(recipe.uid);
  const wanted = getRecipeTranslationLanguage(getLanguage());
  if (language !== wanted || isDmcaTakenDownRecipe(recipe)) return null;
  return fetchRecipeContentByLanguage(recipe.uid, language, recipe.language);
}
