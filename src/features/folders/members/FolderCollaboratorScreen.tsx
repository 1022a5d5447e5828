/*
 * Shows who belongs to the open folder and lets roles be changed or people removed. Folder and
 * owner come from the folder's context and the profiles from a lookup by collaborator ids; both
 * are merged into one list for CollaboratorsList. Changes go straight to the folder functions, and
 * nothing is kept in local state.
 */
import { StyleSheet, View } from 'react-native';

import { removeCollaboratorFromFolder, updateCollaboratorPermission } from '#/core/folders/folders';
import { CollaboratorRole } from '#/core/folders/records';
import { useAuth } from '#/features/accounts';
import { CollaboratorsList, ownerFirst, useCollaboratorDetails } from '#/features/sharing';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

import { useFolderContext } from '../stack/folderContext';

/** The open folder's members. The folder is live, so a change shows as soon as it is written. */
export function FolderCollaboratorScreen() {
  const userId = useAuth().user?.uid;
  const { folder, owner } = useFolderContext();
  const permissions = folder?.permissions ?? {};
  // Called before the folder is known too, since a hook can't be skipped; it gets an empty list
  // until then.
  const { collaboratorDetails: people, loading } = useCollaboratorDetails(
    folder?.collaborators ?? [],
    permissions,
  );
  // A creator's page is no person, so it has no profile among the members'.
  const isOwnerListed = people.some(({ uid }) => uid === folder?.owner_uid);
  // An owner without a profile among the people is put in front as an admin. The uid comes after
  // the spread so that it wins over one in owner and matches ownerId below.
  const members =
    folder && owner && !isOwnerListed
      ? [{ ...owner, uid: folder.owner_uid, permissions: CollaboratorRole.ADMIN }, ...people]
      : people;

  return (
    <View style={styles.screen}>
      {!folder || !userId || loading ? (
        <LoadingDots loading color={mainTheme.colors.neutral_6} />
      ) : (
        <CollaboratorsList
          collaboratorDetails={members}
          sortedTeamMembers={ownerFirst(members, folder.owner_uid)}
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
