/*
 * Words the question about leaving an unfinished review and hands it, with the guard, to the
 * shared dialogue.
 */
import { useTranslation } from '#/i18n';
import { LeaveQuestion } from '#/ui/dialogue/LeaveQuestion';
import type { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';

type Props = { guard: ReturnType<typeof useLeaveGuard>; isEdit: boolean };

export function LeaveReview({ guard, isEdit }: Props) {
  const { t } = useTranslation();
  // An edit speaks of discarding changes, a new review of discarding the review. `as const` keeps
  // each key a literal for t.
  const texts = isEdit
    ? ({ title: 'ExitTitleEdit', leave: 'DiscardChanges', stay: 'KeepEditing' } as const)
    : ({ title: 'ExitTitleNew', leave: 'DiscardReview', stay: 'KeepWriting' } as const);
  return (
    <LeaveQuestion
      guard={guard}
      title={t(`Reviews.WriteReview.${texts.title}`)}
      leave={t(`Reviews.WriteReview.${texts.leave}`)}
      stay={t(`Reviews.WriteReview.${texts.stay}`)}
    />
  );
}
