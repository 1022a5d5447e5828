/*
 * Draws the bottom sheet for a new folder, shown while 'CREATE_FOLDER' is visible. The backdrop,
 * the header and the sheet itself share one `dismiss`, so each way out ends the attempt in the
 * hook. The form hands its values to `create` and gets `status` back for its button.
 */
import { useTranslation } from '#/i18n';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';

import { FolderBasicForm } from './FolderBasicForm';
import { useCreateFolder } from './useCreateFolder';

/** Asks for a name and makes an empty folder of it. */
export function CreateFolder() {
  const { t } = useTranslation();
  const { isVisible } = useBottomSheetVisibility('CREATE_FOLDER');
  const { status, create, dismiss } = useCreateFolder();
  return (
    <CommonBottomSheet
      isVisible={isVisible}
      isDynamicKeyboard
      onDismiss={dismiss}
      onPressBackdrop={dismiss}
      header={
        <BottomSheetHeader title={t('Actions.Folder.createFolder.title')} onPressLeft={dismiss} />
      }
    >
      <FolderBasicForm onCreate={create} buttonState={status} />
    </CommonBottomSheet>
  );
}
