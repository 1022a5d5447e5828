/*
 * Changes who belongs to a folder, in two ways: by writing to the folder's document, and by
 * posting to the server with an invitation's token or the wish to leave. A member's role sits
 * under `permissions.<userId>`, apart from the ids in `collaborators`, so adding and removing each
 * touch both fields in a single write. The token made for an invitation is what the later answer
 * has to carry.
 */
import { FOLDERS_COLLECTION } from '#/core/appLinks';
import {
  arrayRemove,
  arrayUnion,
  getClientTimestamp,
  getDocument,
  getFieldDelete,
  updateDocument,
} from '#/core/backend/documents';
import { postChange } from '#/core/http/post';
import { createInvitation } from '#/core/invitations';
import { createLogger } from '#/platform/logger';
import { CollaboratorRole, type RecipeFolder } from './records';

// No screen calls addCollaboratorsToFolder yet.

const logger = createLogger({ api: 'folders.api' });

// Only the named member's role is written, so that changes by others meanwhile stay.

/** The local back end refuses this: there, people join only by accepting an invitation. */
export async function addCollaboratorsToFolder(
  folder: RecipeFolder,
  userIds: readonly string[],
): Promise<{ folder: RecipeFolder | null }> {
  try {
    // Whoever is listed already is skipped, so that adding an admin again does not make them an
    // editor. With collaborators [a, b] and userIds [b, c], only c is written.
    const added = userIds.filter((id) => !folder.collaborators?.includes(id));
    if (added.length) {
      const roles = added.map((id) => [`permissions.${id}`, CollaboratorRole.EDITOR]);
      await updateDocument(FOLDERS_COLLECTION, folder.uid, {
        collaborators: arrayUnion(...added),
        ...Object.fromEntries(roles),
      });
    }
    // Read back even when nothing was added, so the caller gets the stored folder and not the copy
    // it passed in.
    return { folder: await getDocument<RecipeFolder>(FOLDERS_COLLECTION, folder.uid) };
  } catch (error) {
    logger.error('Failed to add collaborators', { error, folderId: folder.uid });
    throw error;
  }
}

export async function updateCollaboratorPermission(
  folderId: string,
  userId: string,
  role: CollaboratorRole,
): Promise<void> {
  await updateDocument(FOLDERS_COLLECTION, folderId, { [`permissions.${userId}`]: role });
}

export async function removeCollaboratorFromFolder(
  { uid }: Pick<RecipeFolder, 'uid'>,
  userId: string,
): Promise<void> {
  // Role and id leave in one update, so that no role stays behind for somebody who is off the
  // list.
  await updateDocument(FOLDERS_COLLECTION, uid, {
    [`permissions.${userId}`]: getFieldDelete(),
    collaborators: arrayRemove(userId),
    updated_at: getClientTimestamp(),
  });
}

/** Gives the token with which the folder can be joined for a week. */
export async function createFolderInvitation(
  folderId: string,
  inviterUid: string,
  folderName: string,
): Promise<string> {
  const path = `${FOLDERS_COLLECTION}/${folderId}`;
  return (await createInvitation(path, { folderName, inviterUid })).token;
}

export async function sendFolderInvitationToFriend(
  folderId: string,
  inviterUid: string,
  folderName: string,
  friendId: string,
): Promise<string> {
  const token = await createFolderInvitation(folderId, inviterUid, folderName);
  // The post carries the token, so the invitation has to be created first. If either call rejects,
  // no token is returned.
  await postChange('/send_folder_invitation', { folderId, token, friendId });
  return token;
}

export async function processFolderInvite(
  folderId: string,
  token: string,
  notificationId = '',
  action = 'accept',
): Promise<void> {
  await postChange('process_folder_invitation', { folderId, token, action, notificationId });
}

export async function removeMyselfFromFolder(folderId: string): Promise<void> {
  await postChange('/remove_myself_from_folder', { folderId });
}
