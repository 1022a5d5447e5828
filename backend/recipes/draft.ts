import type { Nutrition, RecipeTimes } from '#/core/recipes/records';

/** A line of a recipe with the title of the group it belongs to; empty for none. */
export type Line = { text: string; section: string };

/** No recipe has a longer list, but a broken page may. */
export const MOST_LINES = 200;

/** What was read from a page, a text or a photo, before it becomes documents. */
export type RecipeDraft = {
  name: string;
  description: string;
  times: RecipeTimes;
  servings: number | undefined;
  ingredients: Line[];
  directions: Line[];
  notes: string[];
  /** Addresses of pictures, the best one first. */
  pictures: string[];
  author: string;
  /** The address at which it was found: a shared link may lead on. */
  page?: string;
  nutrition: Nutrition | undefined;
  /** As the page says; otherwise it is found out from the text. */
  language: string | undefined;
};

export const emptyDraft = (): RecipeDraft => ({
  name: '',
  description: '',
  times: {},
  servings: undefined,
  ingredients: [],
  directions: [],
  notes: [],
  pictures: [],
  author: '',
  nutrition: undefined,
  language: undefined,
});

/** One ingredient may be a list of anything; a post without steps is still worth keeping. */
export const isRecipe = ({ ingredients, directions }: RecipeDraft) =>
  ingredients.length > 1 || (ingredients.length === 1 && directions.length > 0);
