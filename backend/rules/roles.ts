import { isWrittenBy } from '#/core/recipes/helpers';
import { isRecord } from '../firestore/values';
import type { Caller, DocumentReader, Fields, Value } from '../types';

export const isAdministrator = (caller: Caller | undefined) =>
  caller?.claims.adminRole === 'super_admin' || caller?.claims.adminRole === 'team';

type Uid = string | undefined;

export const areFriends = (store: DocumentReader, one: Value | undefined, other: Uid) =>
  typeof one === 'string' &&
  other !== undefined &&
  store.get(`users/${one}/friends/${other}`)?.fields.status === 'accepted';

export const ownsCreatorPage = (store: DocumentReader, id: Value | undefined, uid: Uid) =>
  typeof id === 'string' && Boolean(uid) && store.get(`creators/${id}`)?.fields.user_id === uid;

/** Its owner, its author, and the person behind the creator page that it stands on. */
export const ownsRecipe = (store: DocumentReader, { owner_uid, creator_id }: Fields, uid: Uid) =>
  uid !== undefined &&
  (owner_uid === uid || creator_id === uid || ownsCreatorPage(store, creator_id, uid));

/** Others who have saved it lose it when its owner takes it away. */
export const isOwnersWork = (recipe: Fields) =>
  isWrittenBy(recipe.owner_uid as string | undefined, recipe);

/** The members of a folder, grocery list or meal plan with their roles, in any layout it has had. */
export function membersOf(document: Fields): Map<string, string> {
  const { collaborators, permissions, collaboratorIds, collaboratorRoles, owner_uid } = document;
  const roles = collaborators ? permissions : collaboratorRoles;
  const listed = collaborators ?? collaboratorIds ?? [owner_uid ?? null];
  const entries = Array.isArray(listed) ? listed : Object.keys(isRecord(listed) ? listed : {});
  const members = new Map<string, string>();
  for (const entry of entries) {
    const uid = isRecord(entry) ? entry.uid : entry;
    if (typeof uid !== 'string') continue;
    const role = isRecord(entry) ? entry.permissions : isRecord(roles) && roles[uid];
    members.set(uid, uid === owner_uid ? 'admin' : (typeof role === 'string' && role) || 'editor');
  }
  return members;
}

/**
 * "admin", "editor" or "viewer". Undefined for those who are no members, such as the owner of a
 * grocery list who has left it.
 */
export const roleIn = (document: Fields, uid: Uid): string | undefined =>
  uid === undefined ? undefined : membersOf(document).get(uid);

export const mayEdit = (document: Fields, uid: Uid) =>
  ['admin', 'editor'].includes(roleIn(document, uid) ?? '');

/** The folders of a creator's page belong to the page, and so to the person behind it. */
export const ownsFolder = (store: DocumentReader, folder: Fields, uid: Uid) =>
  (uid !== undefined && folder.owner_uid === uid) ||
  (folder.isCreatorOwned === true && ownsCreatorPage(store, folder.owner_uid, uid));

export const managesFolder = (store: DocumentReader, folder: Fields, uid: Uid) =>
  ownsFolder(store, folder, uid) || roleIn(folder, uid) === 'admin';
