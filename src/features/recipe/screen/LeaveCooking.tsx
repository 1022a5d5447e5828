import { isFromOutside } from '#/app/navigationRef';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';

/**
 * A link to a main tab, or something shared, closes the recipe with its timer and ticks: whoever cooks
 * is asked first.
 */
export function LeaveCooking({ isCooking }: { isCooking: () => boolean }) {
  const { t } = useTranslation();
  const guard = useLeaveGuard((_, way) => way !== undefined && isFromOutside(way) && isCooking());
  return (
    <DialogueModal
      visible={guard.isAsking}
      title={t('RecipePreviewScreen.LeaveCooking.title')}
      body={t('RecipePreviewScreen.LeaveCooking.body')}
      primaryButtonText={t('GroceryListScreen.DialogueModal.primaryButtonCollaborator')}
      primaryButtonAction={guard.leave}
      secondaryButtonText={t('GroceryListScreen.DialogueModal.secondaryButton')}
      secondaryButtonAction={guard.stay}
    />
  );
}
