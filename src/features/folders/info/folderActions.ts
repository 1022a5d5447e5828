/*
 * Maps a user's role in a folder to the actions on offer, in display order.
 */
import type { RecipeFolder } from '#/core/folders/records';

export type FolderAction = 'add' | 'edit' | 'members' | 'delete' | 'leave';

/** The rows of a folder's info sheet for this person. */
export function folderActionsFor(folder: RecipeFolder, userId: string): FolderAction[] {
  // Ownership comes before the permissions, so an owner listed there as a viewer still gets these
  // four.
  if (folder.owner_uid === userId) return ['add', 'edit', 'members', 'delete'];
  switch (folder.permissions?.[userId]) {
    case 'admin':
      return ['edit', 'leave'];
    case 'editor':
      return ['add', 'leave'];
    case 'viewer':
      return ['leave'];
    default:
      return [];
  }
}
