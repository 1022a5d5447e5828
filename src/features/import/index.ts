// A recipe that has just arrived in the kitchen
export * from './landing/firstRecipeCelebration';
export * from './landing/landingCurves';
export * from './landing/landingRecipe';
export { PostImportRecipeCardHighlight } from './landing/PostImportRecipeCardHighlight';
