import { useEffect, useSyncExternalStore } from 'react';

import { useRead } from '#/core/async/useRead';
import {
  getFirstRecipeSavedCelebrationShown,
  isRecipeCelebrationReady,
  markFirstRecipeSavedCelebrationShown,
  pickCandidateImportedRecipe,
} from '#/features/import';
import type { KitchenListItem } from '#/features/kitchen';
import { firstImport, uidsBeforeFirstImport } from './firstImport';

export type Kitchen = {
  recipes: readonly KitchenListItem[];
  isLoading: boolean;
  /** Its only recipe may be the one that everybody is given. */
  hasDemoRecipe: boolean;
};

/** The recipe that a person's first import has brought, once it is ready and until it is cheered. */
export function useFirstRecipe(userId: string, { recipes, isLoading, hasDemoRecipe }: Kitchen) {
  const { data: wasCheered, refresh } = useRead(userId, getFirstRecipeSavedCelebrationShown);
  const { hasBegun, awaited } = useSyncExternalStore(firstImport.subscribe, firstImport.get);

  // Before the first page every recipe would seem new.
  const canTell = hasBegun && !isLoading && wasCheered !== undefined;
  useEffect(() => {
    if (!canTell) return;
    const uidsBefore = wasCheered ? null : uidsBeforeFirstImport(recipes, hasDemoRecipe);
    // A second import mustn't take the first one's recipe for an old one.
    const isAwaited = firstImport.get().awaited?.userId === userId;
    firstImport.set({
      hasBegun: false,
      ...(!isAwaited && { awaited: uidsBefore && { userId, uidsBefore } }),
    });
  }, [canTell, wasCheered, recipes, hasDemoRecipe, userId]);

  // One that has failed is no recipe: the next good one is the first.
  const unfailed = recipes.filter(({ processing_status }) => processing_status !== 'failed');
  const recipe =
    awaited?.userId === userId && !isLoading
      ? pickCandidateImportedRecipe(unfailed, awaited.uidsBefore)
      : null;

  return {
    firstRecipe: recipe && isRecipeCelebrationReady(recipe) ? recipe : null,
    markCheered() {
      firstImport.set({ awaited: null });
      markFirstRecipeSavedCelebrationShown(userId).then(refresh);
    },
  };
}
