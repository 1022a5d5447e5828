import { setError } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { t } from '#/i18n';

export const MULTI_IMAGE_MODAL_KEYS = {
  title: 'ErrorMessages.RecipeImport.MultipleImages.title',
  message: 'ErrorMessages.RecipeImport.MultipleImages.message',
  differentRecipes: 'ErrorMessages.RecipeImport.MultipleImages.differentRecipes',
  sameRecipe: 'ErrorMessages.RecipeImport.MultipleImages.sameRecipe',
} as const;

type Question = { onAnswer: (areDifferent: boolean) => void; onClose?: () => void };

/** Are these different recipes, or pages of one? */
export function askAboutSeveralPhotos({ onAnswer, onClose }: Question): void {
  store.dispatch(
    setError({
      visible: true,
      texts: {
        title: t(MULTI_IMAGE_MODAL_KEYS.title),
        body: t(MULTI_IMAGE_MODAL_KEYS.message),
        primaryButtonText: t(MULTI_IMAGE_MODAL_KEYS.differentRecipes),
        secondaryButtonText: t(MULTI_IMAGE_MODAL_KEYS.sameRecipe),
      },
      onPrimaryAction: () => onAnswer(true),
      onSecondaryAction: () => onAnswer(false),
      onClose,
    }),
  );
}
