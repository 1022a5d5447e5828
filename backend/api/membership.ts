import { mayEdit } from '../rules/roles';
import {
  ApiError,
  arrayRemove,
  arrayUnion,
  type DocumentStore,
  deleteField,
  type Snapshot,
} from '../types';

/** The shared document at `path`, which must still be there. */
export function sharedDocument(store: DocumentStore, path: string): Snapshot {
  const found = store.get(path);
  if (found) return found;
  throw new ApiError(404, 'It no longer exists.', { error_code: 'resource_missing' });
}

/** An invitation that can still be answered. */
export function openInvite(store: DocumentStore, path: string, token: string, now: Date): Snapshot {
  const invite = store.get(`${path}/invites/${token}`);
  if (!invite) {
    throw new ApiError(404, 'The invite was not found.', { error_code: 'not_found' });
  }
  const { expiration, status, inviterUid } = invite.fields;
  if (status !== 'pending') {
    throw new ApiError(409, 'The invite has already been used.', {
      error_code: 'already_processed',
    });
  }
  if (!(expiration instanceof Date) || expiration <= now) {
    throw new ApiError(410, 'The invite has expired.', { error_code: 'expired' });
  }
  // Or a member could keep one for the day on which they are removed.
  if (!mayEdit(sharedDocument(store, path).fields, String(inviterUid))) {
    throw new ApiError(410, 'The invite no longer holds.', { error_code: 'expired' });
  }
  return invite;
}

export function addMember(store: DocumentStore, path: string, uid: string): void {
  store.update(path, {
    collaborators: arrayUnion(uid),
    [`permissions.\`${uid}\``]: 'editor',
  });
}

export function removeMember(store: DocumentStore, path: string, uid: string): void {
  store.update(path, {
    collaborators: arrayRemove(uid),
    [`permissions.\`${uid}\``]: deleteField(),
  });
}
