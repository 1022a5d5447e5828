import type { Nutrition, Recipe, RecipeTranslation } from './records';

// No screen calls scaleNutrition and getRecipeCreatorName yet.

type Maybe<T> = T | null | undefined;

// Recipes that were taken down on a rights holder's notice

export const RECIPE_DMCA_UNAVAILABLE_TITLE = 'Recipe unavailable';
export const RECIPE_DMCA_UNAVAILABLE_SUBTITLE = 'The creator has removed it.';

export const isDmcaTakenDownRecipe = (recipe: Maybe<Recipe>) => recipe?.dmca_taken_down === true;

export const withDmcaTakenDownContent = <T extends Recipe>(recipe: T): T =>
  isDmcaTakenDownRecipe(recipe)
    ? { ...recipe, ingredients: [], directions: [], notes: [] }
    : recipe;

// Content

/** What the translation has takes the place of the recipe's own, an empty list too. */
export const applyTranslationToRecipe = <T extends Recipe>(
  recipe: T,
  translation: RecipeTranslation,
): T => ({
  ...recipe,
  ingredients: translation.ingredients ?? recipe.ingredients,
  directions: translation.directions ?? recipe.directions,
  notes: translation.notes ?? recipe.notes,
  description: translation.description ?? recipe.description,
});

/** The nutrition of one part when the whole is divided into `factor` parts. */
export function scaleNutrition(nutrition: Nutrition, factor: number): Nutrition {
  if (factor === 1 || factor <= 0) return nutrition;
  const divided = (value: number | null | undefined) => value && value / factor;
  const { nutrients, weight_per_serving: weight } = nutrition;
  return {
    ...nutrition,
    nutrients: nutrients?.map((nutrient) => ({
      ...nutrient,
      amount: divided(nutrient.amount),
      percent_of_daily_needs: divided(nutrient.percent_of_daily_needs),
    })),
    weight_per_serving: weight && { ...weight, amount: divided(weight.amount) },
  };
}

// Identity

export const isUnknownRecipe = (recipe: Maybe<Recipe>) =>
  !recipe ||
  (recipe.name === 'Unknown Recipe' &&
    recipe.creator_name === 'Unknown' &&
    recipe.owner_uid === 'Unknown');

export const isValidRecipe = (recipe: Maybe<Recipe>): recipe is Recipe =>
  Boolean(recipe?.uid?.trim() && recipe.name?.trim()) && !isUnknownRecipe(recipe);

/**
 * Whoever wrote a recipe takes it from everybody by deleting it. One that was read from a page, a text or a
 * photo, or that stands on a creator's page, stays with those who have saved it.
 */
export const isWrittenBy = (
  uid: string | undefined,
  {
    owner_uid,
    creator_id,
    medium = 'scratch',
  }: Pick<Recipe, 'owner_uid' | 'creator_id' | 'medium'>,
) => owner_uid === uid && creator_id === uid && medium === 'scratch';

export const canCookFrom = ({ ingredients, directions }: Partial<Recipe>) =>
  Boolean(ingredients?.length || directions?.length);

export const isCreatorManageableRecipe = (recipe: Recipe) => recipe.public !== true;

// Creator and source. A fork belongs to the recipe that it was made from.

export const getRecipeCreatorName = (
  recipe: Maybe<Recipe & { creator?: { name?: string } | null }>,
) => (recipe?.creator?.name || recipe?.creator_name)?.trim() || 'Unknown';

export function getOriginalRecipeUrl(recipe: Maybe<Recipe>): string | undefined {
  const parentUrl = recipe?.type === 'fork' ? recipe.fork?.parent_url : undefined;
  const url = parentUrl ?? recipe?.url;
  return url?.trim() ? url : undefined;
}

export function getOriginalCreatorId(recipe: Maybe<Recipe>): string | undefined {
  const parentId = recipe?.type === 'fork' ? recipe.fork?.parent_creator_id : undefined;
  return parentId ?? recipe?.creator_id;
}

export const isRecipeEditedByUser = (recipe: Maybe<Recipe>, userId: Maybe<string>) =>
  Boolean(userId) && recipe?.owner_uid === userId && recipe?.user_edited === true;

export function getTruncatedRecipeName(name: Maybe<string>, maxLength = 50): string {
  if (!name) return '';
  return name.length > maxLength ? `${name.slice(0, maxLength)}...` : name;
}
