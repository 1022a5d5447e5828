import { StyleSheet, View } from 'react-native';

import { removeCollaboratorFromFolder, updateCollaboratorPermission } from '#/core/folders/folders';
import { useAuth } from '#/features/accounts';
import { CollaboratorsList, ownerFirst, useCollaboratorDetails } from '#/features/sharing';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

import { useFolderContext } from '../stack/folderContext';

/** The open folder's members. The folder is live, so a change shows as soon as it is written. */
export function FolderCollaboratorScreen() {
  const userId = useAuth().user?.uid;
  const { folder } = useFolderContext();
  const permissions = folder?.permissions ?? {};
  const { collaboratorDetails, loading } = useCollaboratorDetails(
    folder?.collaborators ?? [],
    permissions,
  );

  return (
    <View style={styles.screen}>
      {!folder || !userId || loading ? (
        <LoadingDots loading color={mainTheme.colors.neutral_6} />
      ) : (
        <CollaboratorsList
          collaboratorDetails={collaboratorDetails}
          sortedTeamMembers={ownerFirst(collaboratorDetails, folder.owner_uid)}
          ownerId={folder.owner_uid}
          currentUserId={userId}
          currentUserRole={permissions[userId]}
          onRolePress={(memberId, role) => updateCollaboratorPermission(folder.uid, memberId, role)}
          onRemoveUser={({ uid }) => removeCollaboratorFromFolder(folder, uid)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: mainTheme.colors.shade_1 },
});
