/*
 * Chooses how long a recipe request may take and which address it goes to. Text to import gets the
 * longer limit when it is long or looks like a long ingredient list, judged line by line; a
 * structured recipe gets it by its ingredient count or its size as JSON.
 */
import { getCloudFunctionsAPIBaseURL } from '#/core/backend/services';
import type { Recipe } from '#/core/recipes/records';
import { EXTENDED_TIMEOUT_MS, LONG_TIMEOUT_MS } from './httpApi';

// Recipes from here on take the back end longer.
const MANY_INGREDIENTS = 20;
const LONG_TEXT = 1800;
const LARGE_PAYLOAD = 4000;

const MEASURES =
  /\b(cups?|tbsp|tablespoons?|tsp|teaspoons?|oz|ounces?|lbs?|k?g|ml|l|pinch|cloves?|cans?)\b/i;

export function getTextImportTimeoutMs(text: string): number {
  const content = text.trim();
  return content.length >= LONG_TEXT || countLikelyIngredientLines(content) >= MANY_INGREDIENTS
    ? EXTENDED_TIMEOUT_MS
    : LONG_TIMEOUT_MS;
}

const countLikelyIngredientLines = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line !== '' && line.length <= 120 && isLikelyIngredient(line)).length;

function isLikelyIngredient(line: string): boolean {
  // A heading such as "2 cups:" is ruled out first, or its number and measure would count it.
  if (line.endsWith(':')) return false;
  if (/^([-*•]|\d+[.)])\s/.test(line)) return true;
  if (!/[\d¼½¾⅓⅔⅛⅜⅝⅞]/.test(line)) return false;
  // "½ lemon" names no measure but has only two words; a ten-word sentence about 20 minutes meets
  // neither condition.
  return MEASURES.test(line) || line.split(/\s+/).length <= 8;
}

type Payload = Pick<Recipe, 'name' | 'description' | 'ingredients' | 'directions'>;

export function getRecipePayloadTimeoutMs(recipe: Payload): number {
  const { name = '', description = '', ingredients = [], directions = [] } = recipe;
  const isLarge =
    ingredients.length >= MANY_INGREDIENTS ||
    JSON.stringify({ name, description, ingredients, directions }).length >= LARGE_PAYLOAD;
  return isLarge ? EXTENDED_TIMEOUT_MS : LONG_TIMEOUT_MS;
}

/** Long work may go to the functions' own address, where there is one. */
export function getRecipeApiPath(
  path: string,
  { forceCloudFunctionsDirect = false }: { forceCloudFunctionsDirect?: boolean } = {},
): string {
  // Without an address for the functions the path stays relative, and the client puts its base URL
  // in front.
  const base = forceCloudFunctionsDirect && getCloudFunctionsAPIBaseURL();
  return base ? `${base}${path.startsWith('/') ? '' : '/'}${path}` : path;
}
