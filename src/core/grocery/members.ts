import { changeDocument } from '#/core/backend/documents';
import { CollaboratorRole } from '#/core/folders/records';
import { postChange } from '../http/post';
import { migrateGroceryListStructure, type StoredGroceryList } from './migration';
import { GROCERY_LISTS, type GroceryList, timeNow } from './records';

// No screen calls addCollaborator yet.

type Members = Pick<GroceryList, 'collaborators' | 'permissions'>;

export const roleInList = (list: Partial<Members> | null, userId = ''): CollaboratorRole =>
  list?.permissions?.[userId] || CollaboratorRole.EDITOR;

/** In one step with the reading, so that somebody who joins meanwhile stays. */
async function changeMembers(listId: string, change: (members: Members) => Members | undefined) {
  return changeDocument<StoredGroceryList>(GROCERY_LISTS, listId, (stored) => {
    if (!stored) return undefined;
    const { collaborators = [], permissions = {} } = migrateGroceryListStructure(stored);
    const members = change({ collaborators, permissions });
    return members && { ...members, updated_at: timeNow() };
  });
}

/** False when there is no such list, or they are on it already. */
export const addCollaborator = (listId: string, { uid }: { uid: string }, role: CollaboratorRole) =>
  changeMembers(listId, ({ collaborators, permissions }) =>
    collaborators.includes(uid)
      ? undefined
      : { collaborators: [...collaborators, uid], permissions: { ...permissions, [uid]: role } },
  );

export async function updateCollaboratorRole({
  listId,
  collaboratorId,
  newRole,
}: {
  listId: string;
  collaboratorId: string;
  newRole: CollaboratorRole;
}): Promise<void> {
  await changeMembers(listId, ({ collaborators, permissions }) =>
    collaborators.includes(collaboratorId)
      ? { collaborators, permissions: { ...permissions, [collaboratorId]: newRole } }
      : undefined,
  );
}

export async function removeCollaborator(listId: string, collaboratorId: string): Promise<void> {
  await changeMembers(listId, ({ collaborators, permissions }) => {
    const { [collaboratorId]: _, ...others } = permissions;
    return {
      collaborators: collaborators.filter((id) => id !== collaboratorId),
      permissions: others,
    };
  });
}

export async function removeMyselfFromGroceryList(listId: string): Promise<void> {
  await postChange('/remove_myself_from_grocery_list', { grocery_list_id: listId });
}
