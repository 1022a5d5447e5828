/*
 * Fills one confirmation dialogue with the texts of the chosen subject and passes both answers to
 * the parent, which also does the closing.
 */
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

type Props = {
  about: 'Delete' | 'Discard' | 'ReplacePhoto';
  isVisible: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
};

/** Asks before a photo is gone. */
export function PlateQuestion({ about, isVisible, onConfirm, onDismiss }: Props) {
  const { t } = useTranslation();
  // `as const` keeps the literal type of the key instead of widening it to string. "Discard" leads
  // to "PlateActionsMenu.DiscardModal.Title".
  const texts = `PlateActionsMenu.${about}Modal` as const;
  return (
    <DialogueModal
      visible={isVisible}
      title={t(`${texts}.Title`)}
      body={about === 'Delete' ? undefined : t(`PlateActionsMenu.${about}Modal.Subtitle`)}
      primaryButtonText={t(`${texts}.PrimaryButtonText`)}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t(`${texts}.SecondaryButtonText`)}
      secondaryButtonAction={onDismiss}
    />
  );
}
