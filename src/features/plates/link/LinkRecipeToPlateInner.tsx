import { useState } from 'react';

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
  currentlyLinkedRecipeId = null,
  onLinkRecipe,
  onClose,
  closeAfterLinkComplete = true,
}: Props) {
  const { t } = useTranslation();
  // A second tap does nothing until the host has taken the first.
  const [pickedOver, setPickedOver] = useState<string | null>();

  async function pick({ uid, name }: Recipe) {
    setPickedOver(currentlyLinkedRecipeId);
    triggerHaptic('medium');
    onLinkRecipe(uid, name || null);
    if (closeAfterLinkComplete) onClose();
    return true;
  }

  return (
    <RecipePicker
      title={t('LinkRecipeToPlate.Title')}
      sortBy="created_at"
      draftLinkedRecipeId={currentlyLinkedRecipeId ?? undefined}
      isSelectionLocked={pickedOver === currentlyLinkedRecipeId}
      onPick={pick}
      onClose={onClose}
    />
  );
}
