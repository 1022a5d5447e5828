// A recipe that has just arrived in the kitchen
export * from './landing/firstRecipeCelebration';
export * from './landing/landingCurves';
export * from './landing/landingRecipe';
export { PostImportRecipeCardHighlight } from './landing/PostImportRecipeCardHighlight';
// An import that the back end still works on
export { AutoLoadingMediaGridItem } from './processing/AutoLoadingMediaGridItem';
export { CircleProgressBar } from './processing/CircleProgressBar';
export { LoadingMediaGridItem } from './processing/LoadingMediaGridItem';
