/*
 * Asks for confirmation before a grocery list is left or deleted, and hands the answer to the
 * caller's callbacks without acting itself.
 */
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

type Props = {
  type: 'leave' | 'delete';
  listName: string;
  onConfirm: () => void;
  onCancel: () => void;
};

export function LeaveOrDeleteDialogue({ type, listName, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  // This ends the translation keys: `delete` reads `titleAdmin` and `leave` reads
  // `titleCollaborator`, so each text needs both forms.
  const who = type === 'delete' ? 'Admin' : 'Collaborator';
  return (
    <DialogueModal
      title={t(`GroceryListScreen.DialogueModal.title${who}`)}
      body={t(`GroceryListScreen.DialogueModal.body${who}`, { name: listName })}
      primaryButtonText={t(`GroceryListScreen.DialogueModal.primaryButton${who}`)}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t('GroceryListScreen.DialogueModal.secondaryButton')}
      secondaryButtonAction={onCancel}
    />
  );
}
