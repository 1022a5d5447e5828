import type { ContentVisibility, MediaItem } from '#/core/recipes/records';

import type { SearchMediaRecord } from './hitThumbnail';

/** The search service leaves out what it doesn't know, or sends null for it. */
type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type RecipeHitFields = Optional<{
  name: string;
  description: string;
  media: SearchMediaRecord | SearchMediaRecord[];
  thumbnail_url: string;
  cook_time_minutes: number;
  servings: number;
  creator: Optional<{ uid: string; creator_id: string; name: string }>;
  updated_at: string;
}>;

export type KitchenSearchHit = {
  /** Despite its name the id of the kitchen entry. */
  recipe_id: string;
  /** "recipes/" and the recipe's id. */
  recipe_ref: string;
} & RecipeHitFields &
  Optional<{ object_id: string; user_id: string }>;

export type RecipeSearchHit = { recipe_id: string } & RecipeHitFields &
  Optional<{
    prep_time_minutes: number;
    total_time_minutes: number;
    /** The recipe's owner. */
    creator_uid: string;
    creator_id: string;
    public: boolean;
    visibility: ContentVisibility;
  }>;

export type FolderSearchHit = { folder_id: string; owner: { uid: string } } & Optional<{
  name: string;
  description: string;
  display_media: MediaItem | MediaItem[];
  recipes_count: number;
  updated_at: string;
}>;

export type CreatorSearchHit = { creator_id: string } & Optional<{
  user_id: string;
  username: string;
  name: string;
  avatar_url: string;
  bio: string;
  status: string;
  display_priority: number;
  updated_at: string;
}>;

export type UserSearchHit = { uid: string } & Optional<{
  email: string;
  username: string;
  display_name: string;
}>;
