import { isRecord } from '../firestore/values';
import type { Fields } from '../types';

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
