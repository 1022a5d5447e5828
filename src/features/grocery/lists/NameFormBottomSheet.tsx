import { useTranslation } from '#/i18n';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';

import { NameForm } from './NameForm';
import { SHEET_TEXTS, type ShareableItemType } from './sheetTexts';

type Props = {
  itemType: ShareableItemType;
  /**
   * Makes the list under `newId` (`createGroceryList`'s `listId`). When it rejects or takes too long,
   * the form shows the error and keeps the name.
   */
  onSubmit: (name: string, newId: string) => Promise<unknown>;
};

/** Asks for the name of a new list. */
export function NameFormBottomSheet({ itemType, onSubmit }: Props) {
  const { t } = useTranslation();
  const { close, frame } = useScreenSheet('ADD_NEW_SHAREABLE_ITEM');
  const texts = SHEET_TEXTS[itemType];
  return (
    <CommonBottomSheet {...frame} isDynamicKeyboard>
      <NameForm
        title={t(texts.createTitle)}
        label={t(texts.nameLabel)}
        buttonText={t('Actions.Create')}
        onSubmit={onSubmit}
        onClose={close}
      />
    </CommonBottomSheet>
  );
}
