import { ContentVisibility } from '#/core/recipes/records';
import type { RecipeFolder } from './records';

const { PUBLIC, PUBLIC_FREE, FRIENDS } = ContentVisibility;
const FOR_ALL: unknown[] = [PUBLIC, PUBLIC_FREE];

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Old folders name their members in a record instead of a list. */
function isShared({ collaborators }: { collaborators?: unknown }, viewerId: string): boolean {
  if (Array.isArray(collaborators)) return collaborators.includes(viewerId);
  return isRecord(collaborators) && Object.hasOwn(collaborators, viewerId);
}

/** For its owner and their friends: who is a friend is not asked here. */
export function isFolderViewable(
  folder: Pick<RecipeFolder, 'owner_uid' | 'visibility' | 'collaborators'>,
  viewerId: string | null | undefined,
): boolean {
  if (FOR_ALL.includes(folder.visibility)) return true;
  if (!viewerId) return false;
  return (
    folder.owner_uid === viewerId || folder.visibility === FRIENDS || isShared(folder, viewerId)
  );
}

export const filterViewableFolders = (
  folders: readonly RecipeFolder[],
  viewerId: string | null | undefined,
): RecipeFolder[] => folders.filter((folder) => isFolderViewable(folder, viewerId));
