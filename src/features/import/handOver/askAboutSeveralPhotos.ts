/*
 * Puts a question with two buttons and turns the answer into what `handOverPhotos` passes on as
 * `processSeparately`.
 */
import { askInErrorModal } from '#/core/errorModal';
import { t } from '#/i18n';

export const MULTI_IMAGE_MODAL_KEYS = {
  title: 'ErrorMessages.RecipeImport.MultipleImages.title',
  message: 'ErrorMessages.RecipeImport.MultipleImages.message',
  differentRecipes: 'ErrorMessages.RecipeImport.MultipleImages.differentRecipes',
  sameRecipe: 'ErrorMessages.RecipeImport.MultipleImages.sameRecipe',
} as const;

/** Are these different recipes, or pages of one? Undefined when the person doesn't say. */
export async function askAboutSeveralPhotos(): Promise<boolean | undefined> {
  const answer = await askInErrorModal({
    title: t(MULTI_IMAGE_MODAL_KEYS.title),
    body: t(MULTI_IMAGE_MODAL_KEYS.message),
    primaryButtonText: t(MULTI_IMAGE_MODAL_KEYS.differentRecipes),
    secondaryButtonText: t(MULTI_IMAGE_MODAL_KEYS.sameRecipe),
  });
  // `closed` comes first, as a bare comparison with `primary` would make it false, which means one
  // recipe, and the photos would be sent without an answer.
  return answer === 'closed' ? undefined : answer === 'primary';
}
