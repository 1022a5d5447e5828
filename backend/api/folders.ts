import { isRecord } from '../firestore/values';
import { mayEdit, roleIn } from '../rules/roles';
import { publicUrl } from '../storage/publicUrl';
import { ApiError, type ApiRoutes, type Fields, type Services, serverTime } from '../types';
import { idIn, textIn } from './input';
import { addMember, openInvite, removeMember, sharedDocument } from './membership';

export const folderRoutes: ApiRoutes = {
  'POST /send_folder_invitation': ({ caller, body, services }) => {
    const { store, now } = services;
    const [folderId, token, friendId] = ['folderId', 'token', 'friendId'].map((name) =>
      idIn(body, name),
    ) as [string, string, string];
    const path = `folders/${folderId}`;
    const { fields: folder } = sharedDocument(store, path);
    if (!mayEdit(folder, caller.uid)) {
      throw new ApiError(403, 'Only an editor of the folder can invite others.');
    }
    if (!store.get(`users/${friendId}`)) throw new ApiError(404, 'This person is no longer here.');
    if (roleIn(folder, friendId)) throw new ApiError(409, 'This person is already a member.');
    openInvite(store, path, token, now());
    store.add(`users/${friendId}/notifications`, {
      type: 'folder_invitation',
      message: `${nameOf(services, caller.uid)} invited you to the folder "${folder.name}"`,
      read: false,
      status: 'pending',
      displayImage: coverOf(services, folder),
      metadata: { folderId, token },
      created_at: serverTime(),
    });
    return { success: true };
  },

  'POST /process_folder_invitation': ({ caller, body, services: { store, now } }) => {
    const [folderId, token] = [idIn(body, 'folderId'), idIn(body, 'token')];
    const action = body.action ?? 'accept';
    if (action !== 'accept' && action !== 'reject') {
      throw new ApiError(400, 'An invite can only be accepted or rejected.');
    }
    const path = `folders/${folderId}`;
    const { fields: folder } = sharedDocument(store, path);
    const notificationId = textIn(body, 'notificationId') && idIn(body, 'notificationId');
    const notification = `users/${caller.uid}/notifications/${notificationId}`;
    store.transaction(() => {
      // A second card for the same folder finds its reader inside, with nothing left to do.
      if (!roleIn(folder, caller.uid)) {
        const invite = openInvite(store, path, token, now());
        store.update(invite.path, { status: action });
        if (action === 'accept') addMember(store, path, caller.uid);
      }
      if (notificationId && store.get(notification)) store.update(notification, { status: action });
    });
    return { success: true };
  },

  'POST /remove_myself_from_folder': ({ caller, body, services: { store } }) => {
    const path = `folders/${idIn(body, 'folderId')}`;
    const { fields: folder } = sharedDocument(store, path);
    if (folder.owner_uid === caller.uid) {
      throw new ApiError(400, 'The owner cannot leave the folder, only delete it.');
    }
    if (roleIn(folder, caller.uid)) removeMember(store, path, caller.uid);
    return { success: true };
  },
};

function nameOf({ store }: Services, uid: string) {
  const { username, name } = store.get(`public/${uid}`)?.fields ?? {};
  return username || name || 'Somebody';
}

function coverOf({ settings }: Services, { display_media: media }: Fields): string | null {
  const cover = Array.isArray(media) ? media[0] : undefined;
  if (!isRecord(cover)) return null;
  const thumbnails = isRecord(cover.thumbnails) ? cover.thumbnails : {};
  const path = thumbnails['300x300'] ?? cover.storage_path;
  return typeof path === 'string' ? publicUrl(settings, path) : null;
}
