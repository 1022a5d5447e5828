import type { Creator } from '#/core/creators/records';
import {
  type MeasurementSystem,
  type Recipe,
  RecipePreviewMode,
  type RecipeTranslation,
} from '#/core/recipes/records';

export type RecipeView = {
  /** As it is stored, in its own language. */
  recipe: Recipe | null;
  /** Laid over the recipe while there is one. */
  translation: RecipeTranslation | null;
  /** The page of the recipe's first creator; undefined when it didn't come in time. */
  creator: Creator | null | undefined;
  mode: RecipePreviewMode;
  /** Whether the kitchen holds the recipe wasn't known in time. */
  isModeGuessed: boolean;
  /** What the recipe's servings and amounts are multiplied by. */
  scale: number;
  /** The units chosen on this screen, if any were. */
  chosenSystem: MeasurementSystem | null;
  /** The recipe on show is what the opener held; the rest is on its way. */
  isLoading: boolean;
};

export const EMPTY_VIEW: RecipeView = {
  recipe: null,
  translation: null,
  creator: null,
  mode: RecipePreviewMode.POSTED,
  isModeGuessed: false,
  scale: 1,
  chosenSystem: null,
  isLoading: true,
};

/**
 * What was chosen stays when the rest of the recipe arrives, or when it has been changed; another
 * recipe starts afresh.
 */
export function withLoaded(shown: RecipeView, loaded: RecipeView): RecipeView {
  if (shown.recipe?.uid !== loaded.recipe?.uid) return loaded;
  const { scale, chosenSystem, isLoading } = shown;
  // A translation of what the recipe said before would hide the change.
  const translation = loaded.translation ?? (isLoading ? shown.translation : null);
  return { ...loaded, scale, chosenSystem, translation };
}

export type InitialView = Partial<Pick<RecipeView, 'recipe' | 'creator' | 'mode' | 'scale'>> & {
  system?: MeasurementSystem;
};

/** A recipe that is there from the start has nothing more to wait for. */
export const viewFrom = ({ system, ...given }: InitialView = {}): RecipeView => ({
  ...EMPTY_VIEW,
  ...given,
  chosenSystem: system ?? null,
  isLoading: !given.recipe,
});

/** What is on show becomes the translation, and the original goes under it. */
export function withOriginal(shown: RecipeView, original: RecipeTranslation): RecipeView {
  if (!shown.recipe) return shown;
  const contentOf = ({ ingredients, directions, notes, description }: RecipeTranslation) => ({
    ingredients,
    directions,
    notes,
    description,
  });
  return {
    ...shown,
    recipe: { ...shown.recipe, ...contentOf(original) },
    translation: shown.translation ?? contentOf(shown.recipe),
  };
}
