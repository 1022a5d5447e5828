/*
 * Shows the shared name form in a sheet of its own, filled with the list's current name. The form
 * also passes a new id to `onSubmit`, which goes unused here because the list exists already.
 */
import { useTranslation } from '#/i18n';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';

import { NameForm } from './NameForm';

type Props = { currentName: string; onSubmit: (name: string) => Promise<unknown> };

export function RenameGroceryListSheet({ currentName, onSubmit }: Props) {
  const { t } = useTranslation();
  // The sheet is shown and closed under this name.
  const { close, frame } = useScreenSheet('RENAME_GROCERY_LIST');
  return (
    <CommonBottomSheet {...frame} isDynamicKeyboard>
      <NameForm
        title={t('GroceryListScreen.RenameList.title')}
        label={t('GroceryListScreen.RenameList.listName')}
        buttonText={t('Actions.Save')}
        initialName={currentName}
        onSubmit={onSubmit}
        onClose={close}
      />
    </CommonBottomSheet>
  );
}
