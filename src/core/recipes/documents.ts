import type { DocumentReference } from 'firebase/firestore';
import {
  getDocument,
  getDocumentByRef,
  getDocumentsByIds,
  type ReadOptions,
  setDoc,
} from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { markRecipeOpened } from '#/core/backend/offline';
import type { Creator } from '#/core/creators/records';
import { createLogger } from '#/platform/logger';
import {
  canCookFrom,
  getOriginalCreatorId,
  isValidRecipe,
  withDmcaTakenDownContent,
} from './helpers';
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

export const fetchRecipesByIds = async (recipeIds: readonly string[] = []): Promise<Recipe[]> =>
  (await getDocumentsByIds<Recipe>(RECIPES, recipeIds)).map(withDmcaTakenDownContent);

// Documents beside a recipe. One that can't be read counts as missing.

type Part = 'content' | 'nutrition' | 'taste_profiles';

async function readLatest<Fields>(
  part: Part,
  recipeId: string,
  collection = RECIPES,
  options?: ReadOptions,
): Promise<Fields | null> {
  const document = await getDocument(`${collection}/${recipeId}/${part}`, 'latest', options);
  if (!document) return null;
  const { uid, ...fields } = document;
  return fields as Fields;
}

const fetchLatest = <Fields>(...asked: Parameters<typeof readLatest>): Promise<Fields | null> =>
  readLatest<Fields>(...asked).catch(() => null);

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

export const recipeNotFound = () =>
  Object.assign(new Error('Recipe not found'), { code: 'not-found' });

/**
 * The recipe with the latest content, and nutrition where that is wanted. Fails where the content
 * can't be reached: the recipe would show as empty, and be saved so after an edit. For reading, what
 * the recipe itself holds will do.
 */
export async function fetchFullRecipe(
  recipeId: string,
  withNutrition = false,
  fromBackup = false,
  options?: ReadOptions,
): Promise<Recipe> {
  const collection = fromBackup ? BACKUPS : RECIPES;
  markRecipeOpened(recipeId);
  const reading = fetchRecipe(recipeId, collection, options);
  async function withoutContent(error: unknown) {
    const isEnough = !options?.fromServer && canCookFrom((await reading) ?? {});
    if (isConnectionFailure(error) && !isEnough) throw error;
    return null;
  }
  const [recipe, content, nutrition] = await Promise.all([
    reading,
    readLatest<RecipeContent>('content', recipeId, collection, options).catch(withoutContent),
    withNutrition ? fetchRecipeNutritionLatest(recipeId, collection, options) : null,
  ]);
  if (!recipe) throw recipeNotFound();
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
