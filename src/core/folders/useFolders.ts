import { toDate } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { useLive } from '#/core/backend/live';
import { subscribeToUserFolders } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';

const NONE: RecipeFolder[] = [];

const changedAt = ({ updated_at }: RecipeFolder) => (updated_at ? toDate(updated_at).getTime() : 0);

/** The folders that the person can open, the last changed first. */
export function useFolders(userId: string | undefined) {
  const { data, isLoading, error } = useLive(userId ?? null, subscribeToUserFolders, NONE);
  return {
    folders: [...data].sort((a, b) => changedAt(b) - changedAt(a)),
    // Without a connection it may not be known whether there are any.
    isLoading: isLoading || (data === NONE && isConnectionFailure(error)),
  };
}
