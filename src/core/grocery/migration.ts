import type { CollaboratorRole } from '#/core/folders/records';
import type { GroceryList } from './records';

type EmbeddedMember = { uid: string; permissions: CollaboratorRole };

/** A list in any of the three layouts that its members have had. */
export type StoredGroceryList = Omit<GroceryList, 'collaborators' | 'permissions'> & {
  collaborators?: string[] | EmbeddedMember[];
  permissions?: GroceryList['permissions'];
  collaboratorIds?: string[];
  collaboratorRoles?: GroceryList['permissions'];
};

export function migrateGroceryListStructure(stored: StoredGroceryList): GroceryList {
  const { collaborators, collaboratorIds, collaboratorRoles, ...rest } = stored;
  if (!Array.isArray(collaborators)) {
    return collaboratorIds && collaboratorRoles
      ? { ...rest, collaborators: collaboratorIds, permissions: collaboratorRoles }
      : (stored as GroceryList);
  }
  if (typeof collaborators[0] === 'string') return stored as GroceryList;
  const members = collaborators as EmbeddedMember[];
  return {
    ...rest,
    collaborators: members.map(({ uid }) => uid),
    permissions: Object.fromEntries(members.map(({ uid, permissions }) => [uid, permissions])),
  };
}

export const migrateMultipleGroceryLists = (lists: readonly StoredGroceryList[]) =>
  lists.map(migrateGroceryListStructure);
