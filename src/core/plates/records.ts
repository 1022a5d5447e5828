import type { MediaItem, StoredTime } from '#/core/recipes/records';

export const UserPlateStatus = { APPROVED: 'approved', DELETED: 'deleted' } as const;
export type UserPlateStatus = (typeof UserPlateStatus)[keyof typeof UserPlateStatus];

export const UserPlateVisibility = { PUBLIC: 'public', PRIVATE: 'private' } as const;
export type UserPlateVisibility = (typeof UserPlateVisibility)[keyof typeof UserPlateVisibility];

export const UserPlateSource = { MANUAL: 'manual', REVIEW: 'review' } as const;
export type UserPlateSource = (typeof UserPlateSource)[keyof typeof UserPlateSource];

/** A photo of a dish that somebody cooked. */
export interface UserPlate {
  /** The document's id, added when it is read. */
  uid: string;
  user_id: string;
  recipe_id?: string | null;
  media?: MediaItem | null;
  /** ISO texts; lists are ordered by the first. */
  uploaded_at?: string;
  created_at?: string;
  updated_at?: string;
  status: UserPlateStatus;
  visibility: UserPlateVisibility;
  favorited: boolean;
  /** Missing in feeds, whose copies would be out of date with the next like. */
  like_count?: number;
  replacement_count?: number;
  replaced_at?: string | null;
  previous_media?: MediaItem | null;
  /** Only on plates that the back end made from a review's photo. */
  source?: UserPlateSource;
}

export interface PlateLike {
  uid: string;
  user_id: string;
  plate_owner_id: string;
  created_at?: StoredTime;
}
