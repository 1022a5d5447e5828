/*
 * Decides what a person gets to see of a folder. The right to see it is settled first, from its
 * visibility and its people; what could be read of the recipes then tells an empty folder from a
 * closed one. The role is found separately, and has no part in the mode.
 */
import type { CollaboratorRole, RecipeFolder } from '#/core/folders/records';

import type { OpenFolder } from '../stack/liveFolder';

export const FolderDisplayMode = {
  LOADING: 'loading',
  NO_RECIPE_ITEMS: 'no_recipe_items',
  DISPLAY: 'display',
  FRIEND_ACCESS_REQUIRED: 'friend_access_required',
} as const;
export type FolderDisplayMode = (typeof FolderDisplayMode)[keyof typeof FolderDisplayMode];

const { LOADING, NO_RECIPE_ITEMS, DISPLAY, FRIEND_ACCESS_REQUIRED } = FolderDisplayMode;

export const isFolder = (record: object): record is RecipeFolder => 'display_media' in record;

/**
 * No entry for the person, or no permissions at all, means 'viewer'.
 */
export const roleIn = ({ permissions }: RecipeFolder, userId: string): CollaboratorRole =>
  permissions?.[userId] ?? 'viewer';

type Visit = {
  folder: OpenFolder;
  userId: string;
  friends: readonly { uid: string }[];
  /** The folder's people are being read. */
  isLoading: boolean;
  /** Whether any recipe could be read; unknown until the first page has come. */
  hasRecipes: boolean | undefined;
};

/** What the folder's screen shows to this person. */
export function displayModeOf({ folder, userId, friends, isLoading, hasRecipes }: Visit) {
  if (isLoading) return LOADING;
  // A folder without a visibility counts as private.
  const { visibility = 'private', owner_uid: ownerId } = folder;
  const isFriend = friends.some(({ uid }) => uid === ownerId);
  const maySee =
    visibility === 'public' ||
    visibility === 'public-free' ||
    ownerId === userId ||
    folder.collaborators.includes(userId) ||
    (visibility === 'friends' && isFriend);
  // Unknown counts as DISPLAY here, so the list's end can show skeletons until the first page
  // comes.
  if (maySee) return folder.recipes.length && hasRecipes !== false ? DISPLAY : NO_RECIPE_ITEMS;
  // For a stranger to a 'friends' folder, `hasRecipes` of true, false and undefined gives
  // FRIEND_ACCESS_REQUIRED, NO_RECIPE_ITEMS and LOADING. A friend's private folder is refused
  // without waiting for the read.
  if (hasRecipes || (visibility === 'private' && isFriend)) return FRIEND_ACCESS_REQUIRED;
  return hasRecipes === false ? NO_RECIPE_ITEMS : LOADING;
}
