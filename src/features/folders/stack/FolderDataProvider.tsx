import { type ReactNode, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { useLoadMore } from '#/core/async/useLoadMore';
import { usePerSource } from '#/core/async/usePerSource';
import { useRead } from '#/core/async/useRead';
import { fetchFolderRecipesPage } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import type { Recipe } from '#/core/recipes/records';
import {
  fetchCreator,
  fetchPublicUser,
  friendFinder,
  type PublicProfile,
} from '#/features/accounts';

import { FolderContext } from './folderContext';
import { liveFolder, type OpenFolder } from './liveFolder';

const NO_FRIENDS: never[] = [];

type Props = { folderId: string; currentUserId?: string; pageSize?: number; children: ReactNode };

const ownerOf = ({ isCreatorOwned, creatorId, owner_uid }: RecipeFolder) =>
  isCreatorOwned && creatorId ? { creatorId } : { userId: owner_uid };

async function fetchOwner(owner: ReturnType<typeof ownerOf>): Promise<PublicProfile | null> {
  if (owner.creatorId === undefined) return fetchPublicUser(owner.userId);
  const creator = await fetchCreator(owner.creatorId);
  const photo = creator?.media?.download_url ?? creator?.profile_photo ?? undefined;
  return creator && { ...creator, profile_photo: photo };
}

const dependsOnFriends = ({ visibility = 'private' }: RecipeFolder) =>
  visibility === 'private' || visibility === 'friends';

const peopleOf = (folder: OpenFolder | null) =>
  folder ? [...new Set([folder.owner_uid, ...folder.collaborators])] : [];

/** A live folder with its recipes, page by page, and its people. */
export function FolderDataProvider({ folderId, currentUserId, pageSize = 10, children }: Props) {
  const live = usePerSource([folderId, currentUserId], () => liveFolder(folderId));
  useEffect(() => {
    live.start();
    return live.stop;
  }, [live]);
  const { folder, isLoading, revision, error } = useSyncExternalStore(
    live.state.subscribe,
    live.state.get,
  );

  const pages = useLoadMore<string, Recipe, number>(folder?.uid ?? null, (_, offset) =>
    fetchFolderRecipesPage(live.state.get().folder?.recipes ?? [], offset ?? 0, pageSize),
  );
  const owner = useRead(folder && ownerOf(folder), fetchOwner);
  const findFriends = usePerSource([folderId, currentUserId], () => friendFinder(currentUserId));
  const friends = useRead(
    folder && dependsOnFriends(folder) ? [folderId, currentUserId] : null,
    () => findFriends(peopleOf(live.state.get().folder)),
  );

  const readAgain = useEffectEvent(() => {
    for (const read of [pages, owner, friends]) void read.refresh();
  });
  useEffect(() => {
    if (revision > 1) readAgain();
  }, [revision]);

  return (
    <FolderContext
      value={{
        folder,
        recipes: pages.datas,
        owner: owner.data ?? null,
        friends: friends.data ?? NO_FRIENDS,
        isLoading,
        isFriendsLoading: friends.isLoading && friends.data === undefined,
        isOwnerLoading: owner.isLoading && owner.data === undefined,
        isRecipesLoading: pages.isLoading && pages.datas.length === 0,
        hasRecipesError: pages.error !== null,
        hasLoadedSuccessfully: revision > 0,
        error,
        refetchRecipes: pages.loadMore,
        retrySubscription: live.start,
        markAsDeleting: live.markAsDeleting,
      }}
    >
      {children}
    </FolderContext>
  );
}
