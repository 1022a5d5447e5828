import type { Timestamp } from 'firebase/firestore';
import type { ContentVisibility, MediaItem, StoredTime } from '#/core/recipes/records';

/** What a member of a shared folder, grocery list or meal plan may do. */
export const CollaboratorRole = {
  ADMIN: 'admin',
  EDITOR: 'editor',
  VIEWER: 'viewer',
} as const;
export type CollaboratorRole = (typeof CollaboratorRole)[keyof typeof CollaboratorRole];

export interface RecipeFolder {
  /** The document's id, added when it is read. */
  uid: string;
  name: string;
  name_lower?: string;
  description?: string;
  owner_uid: string;
  /** Missing counts as private. */
  visibility?: ContentVisibility;
  /** The cover; screens show the first item. Null after the last cover left with its recipe. */
  display_media?: MediaItem[] | null;
  /** Ids in the order in which they were added. */
  recipes?: string[];
  /** Everybody who can open the folder; the owner comes first. */
  collaborators?: string[];
  permissions?: { [userId: string]: CollaboratorRole };
  /** Set by the back end on a creator's public folder. */
  isCreatorOwned?: boolean;
  creatorId?: string;
  created_at?: StoredTime;
  updated_at?: StoredTime;
}

/** An invitation to one folder; its document's id is the token. */
export interface FolderInvite {
  expiration: Timestamp;
  status: string;
  folderName: string;
  inviterUid: string;
}
