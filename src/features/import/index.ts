// A recipe that has just arrived in the kitchen
export * from './landing/firstRecipeCelebration';
export * from './landing/landingCurves';
export * from './landing/landingRecipe';
export { PostImportRecipeCardHighlight } from './landing/PostImportRecipeCardHighlight';
// A link to import
export { extractUrlFromText } from './link/extractUrlFromText';
// An import that failed or brought nothing
export { ImportOutcomeSeeWhySheet } from './outcomes/ImportOutcomeSeeWhySheet';
export { getImportAuthor, getKitchenItemName } from './outcomes/outcomeTexts';
export { RecipeImportOutcomeEmptyState } from './outcomes/RecipeImportOutcomeEmptyState';
export {
  REPORT_MISSING_INFO_BUTTON_PROPS,
  RecipeSectionEmptyState,
} from './outcomes/RecipeSectionEmptyState';
export { useImportOutcomeContext } from './outcomes/useImportOutcomeContext';
// The food that passes by while the back end takes something on
export { RecipeIngredientScanLoadingContent } from './overlay/RecipeIngredientScanLoadingContent';
// The bar of screens with a long text
export { KeyboardPasteDoneAccessoryBar } from './pasteToolbar/KeyboardPasteDoneAccessoryBar';
export {
  getPasteDoneAccessoryPrimaryAction,
  usePasteDoneKeyboardToolbar,
} from './pasteToolbar/usePasteDoneKeyboardToolbar';
// An import that the back end still works on
export { AutoLoadingMediaGridItem } from './processing/AutoLoadingMediaGridItem';
