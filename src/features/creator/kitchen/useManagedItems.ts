import { useEffect, useEffectEvent } from 'react';

import { eventBus } from '#/app/events';
import { useRead } from '#/core/async/useRead';
import { fetchAllFolders } from '#/core/folders/folders';
import { fetchCreatorRecipes, fetchCreatorRecipesForOwner } from '#/core/recipes/queries';
import { ContentVisibility, type Recipe } from '#/core/recipes/records';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';

const SHOWN = 10;
const NEWEST = ['created_at', 'desc'] as const;

async function visibleRecipes(creatorId: string): Promise<Recipe[]> {
  return (await fetchCreatorRecipes(creatorId, null, SHOWN)).recipes;
}

async function privateRecipes(creatorId: string): Promise<Recipe[]> {
  const found: Recipe[] = [];
  let page = await fetchCreatorRecipesForOwner(null, undefined, NEWEST, { creatorId });
  while (page.items.length) {
    found.push(...page.items.filter(({ visibility }) => visibility === ContentVisibility.PRIVATE));
    if (found.length >= SHOWN) break;
    page = await fetchCreatorRecipesForOwner(page.cursor, undefined, NEWEST, { creatorId });
  }
  return found.slice(0, SHOWN);
}

/** The newest recipes of the person's creator page, and all folders of the person. */
export function useManagedItems(isPrivateWanted: boolean) {
  const { uid, creator_id: creatorId } = useAppSelector(selectCurrentUserProfile) ?? {};
  const visible = useRead(creatorId || null, visibleRecipes);
  const hidden = useRead((isPrivateWanted && creatorId) || null, privateRecipes);
  const folders = useRead(uid || null, fetchAllFolders);

  const reload = useEffectEvent(() => void folders.refresh());
  useEffect(() => eventBus.subscribeToEventFolderUpdated(() => reload()), []);

  return {
    creatorId,
    recipes: (isPrivateWanted ? hidden.data : visible.data) ?? [],
    folders: folders.data ?? [],
  };
}
