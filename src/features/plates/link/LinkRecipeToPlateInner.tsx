import type { Recipe } from '#/core/recipes/records';
import { RecipePicker } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';

export type LinkRecipeProps = {
  /** The recipe that the plate is linked to now. */
  currentlyLinkedRecipeId?: string | null;
  onLinkRecipe: (recipeId: string, recipeName: string | null) => void;
  onClose: () => void;
};

type Props = LinkRecipeProps & { closeAfterLinkComplete?: boolean };

/** The own recipes, of which a tap links one. */
export function LinkRecipeToPlateInner({
  currentlyLinkedRecipeId,
  onLinkRecipe,
  onClose,
  closeAfterLinkComplete = true,
}: Props) {
  const { t } = useTranslation();
  async function pick({ uid, name }: Recipe) {
    triggerHaptic('medium');
    onLinkRecipe(uid, name || null);
    if (closeAfterLinkComplete) onClose();
    return true;
  }
  return (
    <RecipePicker
      title={t('LinkRecipeToPlate.Title')}
      draftLinkedRecipeId={currentlyLinkedRecipeId ?? undefined}
      onPick={pick}
      onClose={onClose}
    />
  );
}
