import { isRecord } from '../firestore/values';
import type { Caller, DocumentStore, Fields, Value } from '../types';

export const isAdministrator = (caller: Caller | undefined) =>
  caller?.claims.adminRole === 'super_admin' || caller?.claims.adminRole === 'team';

type Uid = string | undefined;

export const ownsCreatorPage = (store: DocumentStore, id: Value | undefined, uid: Uid) =>
  Boolean(id && uid) && store.get(`creators/${id}`)?.fields.user_id === uid;

/** Its owner, its author, and the person behind the creator page that it stands on. */
export const ownsRecipe = (store: DocumentStore, { owner_uid, creator_id }: Fields, uid: Uid) =>
  uid !== undefined &&
  (owner_uid === uid || creator_id === uid || ownsCreatorPage(store, creator_id, uid));

/**
 * What somebody may do in a folder, grocery list or meal plan: "admin", "editor" or "viewer".
 * Undefined for those who are no members.
 */
export function roleIn(
  { owner_uid, collaborators, permissions }: Fields,
  uid: string | undefined,
): string | undefined {
  if (!uid) return undefined;
  if (owner_uid === uid) return 'admin';
  if (!Array.isArray(collaborators) || !collaborators.includes(uid)) return undefined;
  return String((isRecord(permissions) && permissions[uid]) || 'editor');
}

export const mayEdit = (document: Fields, uid: string | undefined) =>
  ['admin', 'editor'].includes(roleIn(document, uid) ?? '');
