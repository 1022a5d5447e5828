/*
 * Asks whether to abandon a review, with the guard deciding when the dialogue shows and what its
 * two buttons do. Leaving is the primary button, staying the secondary one.
 */
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import type { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';

type Props = { guard: ReturnType<typeof useLeaveGuard>; isEdit: boolean };

export function LeaveQuestion({ guard, isEdit }: Props) {
  const { t } = useTranslation();
  // The literal types from `as const` let the compiler check the translation keys put together
  // below.
  const texts = isEdit
    ? ({ title: 'ExitTitleEdit', leave: 'DiscardChanges', stay: 'KeepEditing' } as const)
    : ({ title: 'ExitTitleNew', leave: 'DiscardReview', stay: 'KeepWriting' } as const);
  return (
    <DialogueModal
      visible={guard.isAsking}
      title={t(`Reviews.WriteReview.${texts.title}`)}
      primaryButtonText={t(`Reviews.WriteReview.${texts.leave}`)}
      primaryButtonAction={guard.leave}
      secondaryButtonText={t(`Reviews.WriteReview.${texts.stay}`)}
      secondaryButtonAction={guard.stay}
    />
  );
}
