import { RecipePreviewMode } from '#/core/recipes/records';

/** Somebody else's recipe: it can be looked at and saved, and nothing else. */
export const isOnOffer = (mode: RecipePreviewMode) =>
  mode === RecipePreviewMode.DISPLAY || mode === RecipePreviewMode.PREVIEW;

/** A recipe as an example: no control leads away from it. */
export const isOnboarding = (mode: RecipePreviewMode) => mode === RecipePreviewMode.ONBOARDING;
