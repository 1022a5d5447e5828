import { endsEverything, leadsAway } from '#/app/navigationRef';
import { useTranslation } from '#/i18n';
import { LeaveQuestion } from '#/ui/dialogue/LeaveQuestion';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';

type Cooking = { isTimerRunning: () => boolean; hasTicks: () => boolean };

/**
 * Leaving the recipe ends its timer, and the food burns: each way out asks first. Ticks are asked about
 * only where nobody has gone back: a link to a main tab, something shared, or a recipe saved or put on a
 * list closes the screen too.
 */
export const useCookingGuard = ({ isTimerRunning, hasTicks }: Cooking) =>
  useLeaveGuard((_, way) => {
    if (isTimerRunning()) return !way || !endsEverything(way);
    return way !== undefined && leadsAway(way) && hasTicks();
  });

export function LeaveCooking({ guard }: { guard: ReturnType<typeof useCookingGuard> }) {
  const { t } = useTranslation();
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
