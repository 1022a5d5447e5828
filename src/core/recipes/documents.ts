import type { DocumentReference } from 'firebase/firestore';
import { getDocument, getDocumentByRef, type ReadOptions, setDoc } from '#/core/backend/documents';
import { markRecipeOpened } from '#/core/backend/offline';
import type { Creator } from '#/core/creators/records';
import { createLogger } from '#/platform/logger';
import { getOriginalCreatorId, isValidRecipe, withDmcaTakenDownContent } from './helpers';
import {
  type Nutrition,
  type Recipe,
  type RecipeContent,
  type RecipeTasteProfile,
  TASTE_PROFILE_DIMENSIONS,
} from './records';

// No screen calls fetchRecipeTasteProfile, updateRecipeTasteProfile and
// fetchRecipeContentAndNutrition yet.

const logger = createLogger({ api: 'recipes.api' });

export const RECIPES = 'recipes';
const BACKUPS = 'recipes_backup';

const visible = (recipe: Recipe | null) => recipe && withDmcaTakenDownContent(recipe);

export const fetchRecipe = async (
  recipeId: string,
  collection = RECIPES,
  options?: ReadOptions,
): Promise<Recipe | null> => visible(await getDocument<Recipe>(collection, recipeId, options));

export const fetchRecipeByRef = async (
  reference: DocumentReference,
  options?: ReadOptions,
): Promise<Recipe | null> => visible(await getDocumentByRef<Recipe>(reference, options));

// Documents beside a recipe. One that can't be read counts as missing.

async function fetchLatest<Fields>(
  part: 'content' | 'nutrition' | 'taste_profiles',
  recipeId: string,
  collection = RECIPES,
  options?: ReadOptions,
): Promise<Fields | null> {
  try {
    const document = await getDocument(`${collection}/${recipeId}/${part}`, 'latest', options);
    if (!document) return null;
    const { uid, ...fields } = document;
    return fields as Fields;
  } catch {
    return null;
  }
}

export const fetchRecipeContentLatest = (
  recipeId: string,
  collection?: string,
  options?: ReadOptions,
) => fetchLatest<RecipeContent>('content', recipeId, collection, options);

export const fetchRecipeNutritionLatest = (
  recipeId: string,
  collection?: string,
  options?: ReadOptions,
) => fetchLatest<Nutrition>('nutrition', recipeId, collection, options);

const tastesOfNothing = Object.fromEntries(
  TASTE_PROFILE_DIMENSIONS.map((dimension) => [dimension, 0]),
) as Pick<RecipeTasteProfile, (typeof TASTE_PROFILE_DIMENSIONS)[number]>;

export async function fetchRecipeTasteProfile(
  recipeId: string,
  collection?: string,
  options?: ReadOptions,
): Promise<RecipeTasteProfile | null> {
  const stored = await fetchLatest<Partial<RecipeTasteProfile>>(
    'taste_profiles',
    recipeId,
    collection,
    options,
  );
  return (
    stored && {
      ...tastesOfNothing,
      sweetness_type: 'savory',
      low_data_quality: false,
      source: 'default',
      ...stored,
    }
  );
}

export async function updateRecipeTasteProfile(
  recipeId: string,
  profile: Partial<RecipeTasteProfile>,
): Promise<boolean> {
  try {
    const path = `${RECIPES}/${recipeId}/taste_profiles`;
    await setDoc(path, 'latest', { ...profile, source: 'manual' });
    return true;
  } catch (error) {
    logger.error('updateRecipeTasteProfile failed', { recipeId, error });
    return false;
  }
}

// The whole recipe

/** Only what has something in it, to be laid over the recipe. */
function filledParts(content: RecipeContent | null, nutrition: Nutrition | null) {
  const { ingredients, directions, notes } = content ?? {};
  return {
    ...(ingredients?.length && { ingredients }),
    ...(directions?.length && { directions }),
    ...(notes?.length && { notes }),
    ...(nutrition && Object.keys(nutrition).length > 0 && { nutrition }),
  };
}

/** The recipe with the latest content, and nutrition where that is wanted. */
export async function fetchFullRecipe(
  recipeId: string,
  withNutrition = false,
  fromBackup = false,
  options?: ReadOptions,
): Promise<Recipe> {
  const collection = fromBackup ? BACKUPS : RECIPES;
  markRecipeOpened(recipeId);
  const [recipe, content, nutrition] = await Promise.all([
    fetchRecipe(recipeId, collection, options),
    fetchRecipeContentLatest(recipeId, collection, options),
    withNutrition ? fetchRecipeNutritionLatest(recipeId, collection, options) : null,
  ]);
  if (!recipe) throw new Error('Recipe not found');
  return withDmcaTakenDownContent({ ...recipe, ...filledParts(content, nutrition) });
}

export async function fetchRecipeContentAndNutrition(recipeId: string, withNutrition = false) {
  const [content, nutrition] = await Promise.all([
    fetchRecipeContentLatest(recipeId),
    withNutrition ? fetchRecipeNutritionLatest(recipeId) : null,
  ]);
  return filledParts(content, nutrition);
}

export type RecipeWithCreator = Recipe & { creator: Creator | null };

export async function fetchRecipeWithCreator(recipeId: string): Promise<RecipeWithCreator | null> {
  const recipe = await fetchRecipe(recipeId);
  if (!isValidRecipe(recipe)) return null;
  const creatorId = getOriginalCreatorId(recipe);
  try {
    const creator = creatorId ? await getDocument<Creator>('creators', creatorId) : null;
    return { ...recipe, creator };
  } catch (error) {
    logger.warn(`Failed to fetch creator ${creatorId} for recipe ${recipeId}`, { error });
    return { ...recipe, creator: null };
  }
}
