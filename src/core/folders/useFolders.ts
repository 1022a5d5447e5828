/*
 * Gives a screen the folders that a person can open, kept current by a live subscription and
 * sorted by their last change.
 */
import { toDate } from '#/core/backend/documents';
import { useLive } from '#/core/backend/live';
import { subscribeToUserFolders } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';

const NONE: RecipeFolder[] = [];

/**
 * A folder without `updated_at` counts as 0 and so comes after those with a date.
 */
const changedAt = ({ updated_at }: RecipeFolder) => (updated_at ? toDate(updated_at).getTime() : 0);

/** The folders that the person can open, the last changed first. */
export function useFolders(userId: string | undefined) {
  const { data, isUnknown } = useLive(userId ?? null, subscribeToUserFolders, NONE);
  return {
    folders: [...data].sort((a, b) => changedAt(b) - changedAt(a)),
    isLoading: isUnknown,
  };
}
