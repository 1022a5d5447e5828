/*
 * Subscribes to a person's folders and keeps the latest answer together with that person's id. An
 * answer that belongs to another id is ignored, so a change of user never shows the folders from
 * before, and isLoading holds while a signed-in person has no answer of their own.
 */
import { useEffect, useState } from 'react';

import { toDate } from '#/core/backend/documents';
import { subscribeToUserFolders } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'Home' });

/**
 * One shared array, so that the empty result is the same reference on every render.
 */
const NONE: RecipeFolder[] = [];

/**
 * A folder without a date counts as 0 and sorts behind the dated ones.
 */
const changedAt = ({ updated_at }: RecipeFolder) => (updated_at ? toDate(updated_at).getTime() : 0);

/** The folders that the person can open, the last changed first. */
export function useFolders(userId: string | undefined) {
  const [found, setFound] = useState<{ userId: string; folders: RecipeFolder[] }>();

  useEffect(() => {
    if (!userId) return;
    return subscribeToUserFolders(
      userId,
      (folders) =>
        setFound({ userId, folders: [...folders].sort((a, b) => changedAt(b) - changedAt(a)) }),
      (error) => {
        logger.error('Error in folders subscription', { error });
        setFound((now) => now ?? { userId, folders: NONE });
      },
    );
  }, [userId]);

  const own = found?.userId === userId ? found : undefined;
  return { folders: own?.folders ?? NONE, isLoading: Boolean(userId) && !own };
}
