import { type Identified, withIds } from '#/core/recipes/ids';
import {
  blankBaseRecipeTemplate,
  type Direction,
  type Ingredient,
  type MediaItem,
  type Recipe,
  type RecipeNote,
  type RecipeTimes,
} from '#/core/recipes/records';
import { validTimes } from '../details/recipeTimes';
import {
  convertDirectionsToGroups,
  convertIngredientsToGroups,
  flattenDirections,
  flattenIngredients,
  type IngredientLine,
  type Section,
} from './sections';

export type RecipeFormValues = {
  recipe: Omit<Recipe, 'media' | 'notes'> & {
    name: string;
    description: string;
    media: Identified<MediaItem>[];
    times: Required<RecipeTimes>;
    servings: number;
    ingredientGroups: Section<IngredientLine>[];
    directionGroups: Section<Identified<Direction>>[];
    /** The cards write the groups; these two follow in `withFlatLists`. */
    ingredients: Ingredient[];
    directions: Direction[];
    notes: Identified<RecipeNote>[];
  };
  tags: string[];
};

export function startValuesOf(edited?: Recipe): RecipeFormValues {
  const recipe = { ...blankBaseRecipeTemplate.recipe, ...edited };
  return {
    recipe: {
      ...recipe,
      name: recipe.name ?? '',
      description: recipe.description ?? '',
      media: withIds(recipe.media, 'media'),
      times: validTimes(recipe.times),
      // A recipe that never said how many it serves doesn't come to serve one by being opened.
      servings: countOf((edited ?? recipe).servings),
      // As `withFlatLists` gives them: a form in which nothing has changed must compare as such.
      ingredients: (recipe.ingredients ?? []).map(({ user_input, name, section }) => ({
        user_input: user_input || name || '',
        section: section ?? '',
      })),
      directions: recipe.directions ?? [],
      ingredientGroups: convertIngredientsToGroups(recipe.ingredients),
      directionGroups: convertDirectionsToGroups(recipe.directions),
      notes: withIds(recipe.notes, 'note'),
    },
    tags: [],
  };
}

/** Older recipes hold it as a text, to which one more would be a further digit. */
function countOf(stored: unknown): number {
  const count = Number(stored);
  return Number.isFinite(count) ? Math.max(0, count) : 0;
}

export const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** The record as it is saved. A list that wasn't touched keeps its order and its sections' names. */
export function withFlatLists(values: RecipeFormValues, { recipe: start }: RecipeFormValues) {
  const { ingredientGroups, directionGroups } = values.recipe;
  const ingredients = isSame(ingredientGroups, start.ingredientGroups)
    ? start.ingredients
    : flattenIngredients(ingredientGroups);
  const directions = isSame(directionGroups, start.directionGroups)
    ? start.directions
    : flattenDirections(directionGroups);
  return { ...values, recipe: { ...values.recipe, ingredients, directions } };
}
