/*
 * Shows a folder's summary and the actions open to this user, with a confirmation before deleting.
 * The action names come from folderActionsFor, and the table of rows gives each one its icon, text
 * and handler. Rows that lead to a screen close the sheet first, deleting goes through the
 * dialogue, and leaving starts without a question.
 */
import { useNavigation } from '@react-navigation/native';

import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { afterInteractions } from '#/platform/screen/interactions';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { Icon } from '#/ui/icon/Icon';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { usePendingDeletion } from '../menus/usePendingDeletion';
import { folderActionsFor } from './folderActions';
import { InfoModalHeader } from './InfoModalHeader';
import { InfoModalListItem } from './InfoModalListItem';
import { useEndFolder } from './useEndFolder';

/** What the folder is, and what this person may do with it. */
export function FolderInfoBottomSheet({
  folder,
  userId,
}: {
  folder: RecipeFolder;
  userId: string;
}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { close, frame } = useNamedSheet('FOLDER_INFO_MODAL');
  const { deleteFolder, leaveFolder } = useEndFolder(folder);
  // The dialogue is visible for as long as a folder is pending here. The row only asks; the
  // deletion itself is handed over as the callback for a confirmed folder.
  const deletion = usePendingDeletion<RecipeFolder>(close, deleteFolder);

  // Returns a handler, so filling the table below navigates nowhere until a row is pressed.
  const opens = (screen: 'AddRecipeToFolder' | 'EditFolder' | 'FolderCollaborators') => () => {
    close();
    // Focus is checked when the delayed callback runs, not at the press, so nobody who has moved
    // on in the meantime gets a screen opened on top.
    afterInteractions(() => navigation.isFocused() && navigation.navigate(screen));
  };
  // The keys have to match the names that folderActionsFor returns, since each row is looked up by
  // its action; a new action needs an entry here too.
  const rows = {
    add: { icon: 'Plus', text: 'Add', onPress: opens('AddRecipeToFolder') },
    edit: { icon: 'Edit', text: 'Edit', onPress: opens('EditFolder') },
    members: { icon: 'Person', text: 'ManageCollaborators', onPress: opens('FolderCollaborators') },
    delete: { icon: 'DeleteFolder', text: 'Delete', onPress: () => deletion.ask(folder) },
    leave: { icon: 'DeleteFolder', text: 'LeaveThisFolder', onPress: leaveFolder },
  } as const;

  // The dialogue stands beside the sheet rather than inside it, so it doesn't depend on the
  // sheet's content. The last row has no divider: of four rows, places 0 to 2 get one.
  return (
    <>
      <CommonBottomSheet {...frame} shouldShowIndicator>
        <InfoModalHeader
          title={folder.name}
          subtitle={folder.description}
          media={folder.display_media?.[0]}
        />
        {folderActionsFor(folder, userId).map((action, place, all) => (
          <InfoModalListItem
            key={action}
            icon={<Icon name={rows[action].icon} size={24} />}
            text={t(`FolderPresenter.FolderInfo.${rows[action].text}`)}
            borderBottom={place < all.length - 1}
            onPress={rows[action].onPress}
          />
        ))}
      </CommonBottomSheet>
      <DialogueModal
        visible={deletion.pending !== undefined}
        title={t('FolderPresenter.DeleteFolder.title')}
        iconName="DeleteFolderFillPrimary"
        primaryButtonText={t('FolderPresenter.DeleteFolder.primaryButtonText')}
        primaryButtonAction={deletion.confirm}
        secondaryButtonText={t('FolderPresenter.DeleteFolder.secondaryButtonText')}
        secondaryButtonAction={deletion.cancel}
      />
    </>
  );
}
