/*
 * Asks before items are deleted. It deletes nothing itself: the caller learns the answer through
 * one of two callbacks.
 */
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

type Props = {
  /** Without one, all that is on the list goes. */
  recipeName?: string;
  onConfirm: () => void;
  onCancel: () => void;
};

/**
 * Only undefined picks the title for the whole list, so a caller that means one recipe has to pass
 * its name, even a blank one.
 */
export function DeleteItemsDialogue({ recipeName, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  return (
    <DialogueModal
      title={
        recipeName === undefined
          ? t('GroceryListScreen.DialogueModal.titleItems')
          : t('GroceryListScreen.DialogueModal.titleRecipeItems', { name: recipeName })
      }
      body={t('GroceryListScreen.DialogueModal.bodyItems')}
      primaryButtonText={t('GroceryListScreen.DialogueModal.primaryButtonAdmin')}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t('GroceryListScreen.DialogueModal.secondaryButton')}
      secondaryButtonAction={onCancel}
    />
  );
}
