/*
 * Shows the menu for one folder, which it takes from the props of the FOLDER_ACTIONS_MENU sheet,
 * with rows that depend on the user's part in it. Sharing and editing close the sheet and go on
 * elsewhere. Deleting only asks at first: usePendingDeletion holds the folder while a dialogue is
 * open, and its confirmation leads to FolderActionsService behind the loading overlay.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ShareSource } from '#/analytics/events';
import { eventBus } from '#/app/events';
import { SCREENS } from '#/app/routes';
import { CollaboratorRole, type RecipeFolder } from '#/core/folders/records';
import { useAuth } from '#/features/accounts';
import { shareFolderInvite } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { useSheetProps } from '#/ui/sheets/useSheetProps';

import { behindOverlay } from './behindOverlay';
import { FolderActionsService } from './FolderActionsService';
import { usePendingDeletion } from './usePendingDeletion';

/** What a long press on a folder of the kitchen offers. */
export function FolderActionsMenu() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid ?? '';
  const { close, frame } = useNamedSheet('FOLDER_ACTIONS_MENU');
  const folder = useSheetProps('FOLDER_ACTIONS_MENU')?.folder;
  // The folder to delete arrives as an argument, so the work doesn't depend on what the sheet's
  // props hold by then. behindOverlay shows a failure itself and answers false instead of
  // rejecting.
  const deletion = usePendingDeletion(close, (pending: RecipeFolder) =>
    behindOverlay(t('FolderActionsMenu.Deleting'), () =>
      FolderActionsService.deleteFolder(pending),
    ),
  );
  // Has to stay below the hooks, which must run in the same order whether or not a folder is
  // there.
  if (!folder) return null;

  const { uid: folderId, name: folderName } = folder;
  // Ownership is tested apart from the role, since an owner may have no entry in permissions. An
  // owner sees all three rows, an admin Share and Edit, and an editor or viewer Share alone.
  const isOwner = folder.owner_uid === userId;
  const role = folder.permissions?.[userId];
  const mayEdit = isOwner || role === CollaboratorRole.ADMIN;

  const share = () => {
    // The rows are still there while the sheet slides away.
    if (!frame.isVisible) return;
    // Closed before the role is checked, so the sheet is gone for the alert as well as for the
    // share dialogue.
    close();
    // Whoever is invited becomes an editor, so the back end would refuse.
    if (role === CollaboratorRole.VIEWER) {
      return eventBus.publish('SHOW_ALERT', {
        message: t('FolderActionsMenu.ViewersCannotInvite'),
      });
    }
    void shareFolderInvite({ t, folderId, folderName, shareSource: ShareSource.ActionsMenu });
  };

  // Opens the folder's own screen and names EditFolder as the one to start with.
  const edit = () => {
    close();
    navigation.navigate(SCREENS.FOLDER.FOLDER, { folderId, initialScreen: 'EditFolder' });
  };

  // The dialogue stands beside the sheet, not inside it, so it hangs on deletion.pending and not
  // on whether the sheet is visible. It quotes the pending folder's name for the same reason.
  return (
    <>
      <CommonBottomSheet
        {...frame}
        header={
          <View style={styles.header}>
            <BottomSheetHeader
              title={folderName || t('FolderActionsMenu.Title')}
              onPressRight={close}
            />
          </View>
        }
      >
        <ActionMenuListItem
          text={t('FolderActionsMenu.Share')}
          icon={{ name: 'Share', size: 24 }}
          onPress={share}
        />
        {mayEdit && (
          <ActionMenuListItem
            text={t('FolderActionsMenu.Edit')}
            icon={{ name: 'Edit', size: 24 }}
            onPress={edit}
          />
        )}
        {isOwner && (
          <ActionMenuListItem
            text={t('FolderActionsMenu.DeleteFolder')}
            icon={{ name: 'DeleteFolder', size: 24 }}
            onPress={() => deletion.ask(folder)}
          />
        )}
      </CommonBottomSheet>
      {deletion.pending && (
        <DialogueModal
          title={t('FolderActionsMenu.DeleteFolderModal.title')}
          iconName="DeleteFolderFillPrimary"
          body={`${t('Common.Quoted', { name: deletion.pending.name })} ${t('FolderActionsMenu.DeleteFolderModal.body')}`}
          primaryButtonText={t('FolderActionsMenu.DeleteFolderModal.primaryButtonText')}
          primaryButtonAction={deletion.confirm}
          secondaryButtonText={t('FolderActionsMenu.DeleteFolderModal.secondaryButtonText')}
          secondaryButtonAction={deletion.cancel}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ header: { paddingBottom: 16 } });
