import { leadsAway } from '#/app/navigationRef';
import { useTranslation } from '#/i18n';
import { LeaveQuestion } from '#/ui/dialogue/LeaveQuestion';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';

/**
 * A link to a main tab, something shared, or a recipe saved or put on a list closes the recipe with its
 * timer and ticks: whoever cooks is asked first.
 */
export function LeaveCooking({ isCooking }: { isCooking: () => boolean }) {
  const { t } = useTranslation();
  const guard = useLeaveGuard((_, way) => way !== undefined && leadsAway(way) && isCooking());
  return (
    <LeaveQuestion
      guard={guard}
      title={t('RecipePreviewScreen.LeaveCooking.title')}
      body={t('RecipePreviewScreen.LeaveCooking.body')}
      leave={t('GroceryListScreen.DialogueModal.primaryButtonCollaborator')}
      stay={t('GroceryListScreen.DialogueModal.secondaryButton')}
    />
  );
}
