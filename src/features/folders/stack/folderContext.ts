import { createContext, useContext } from 'react';

import type { FolderParams } from '#/app/routes';
import type { Recipe } from '#/core/recipes/records';
import type { FriendListItem, PublicProfile } from '#/features/accounts';

import type { OpenFolder } from './liveFolder';

export type FolderContextValue = {
  folder: OpenFolder | null;
  /** The pages read so far, in the folder's order. */
  recipes: Recipe[];
  /** A person or a creator's page; null also when the record is missing. */
  owner: PublicProfile | null;
  /** The signed-in person's among the folder's people; only for folders that not everybody may see. */
  friends: FriendListItem[];
  isLoading: boolean;
  /** These three hold for the first read only: later ones leave what is shown. */
  isFriendsLoading: boolean;
  isOwnerLoading: boolean;
  isRecipesLoading: boolean;
  /** The last page didn't come; `refetchRecipes` asks for it again. */
  hasRecipesError: boolean;
  hasLoadedSuccessfully: boolean;
  /** Why the folder is not shown. */
  error: Error | null;
  /** Reads the next page. */
  refetchRecipes: () => Promise<void>;
  retrySubscription: () => void;
  /** The coming end of the folder is this person's doing. The result takes that back. */
  markAsDeleting: () => () => void;
};

export const FolderContext = createContext<FolderContextValue | null>(null);
export const FolderNavigationContext = createContext<FolderParams & { routeKey?: string }>({
  folderId: '',
});

export function useFolderContext(): FolderContextValue {
  const value = useContext(FolderContext);
  if (!value) throw new Error('useFolderContext must be used within a FolderProvider');
  return value;
}

/** What the folder's route was opened with. */
export const useFolderNavigationContext = () => useContext(FolderNavigationContext);
