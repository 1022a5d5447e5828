import type { RecipeFolder } from '#/core/folders/records';
import type { KitchenRecipe, MediaItem, Recipe } from '#/core/recipes/records';
import { hitThumbnail, type SearchMediaRecord } from './hitThumbnail';

export type KitchenSearchHit = {
  /** Despite its name the id of the kitchen entry. */
  recipe_id: string;
  /** "recipes/" and the recipe's id. */
  recipe_ref: string;
  object_id?: string;
  name?: string;
  description?: string;
  media?: SearchMediaRecord | SearchMediaRecord[] | null;
  thumbnail_url?: string | null;
  cook_time_minutes?: number;
  servings?: number;
  user_id?: string;
  creator?: { uid?: string; name?: string } | null;
  updated_at?: string;
};

export type FolderSearchHit = {
  folder_id: string;
  name?: string;
  description?: string;
  display_media?: MediaItem | MediaItem[] | null;
  recipes_count?: number;
  owner: { uid: string };
  updated_at?: string;
};

/** Enough of the recipe for its row or card; the rest is read when it opens. */
export function kitchenHitToRecipe(hit: KitchenSearchHit): Recipe & Partial<KitchenRecipe> {
  const entryId = hit.recipe_id.trim();
  const uid = hit.recipe_ref.replace(/^\/?recipes\//, '').trim() || entryId;
  const minutes = hit.cook_time_minutes ?? 0;
  const thumbnail = hitThumbnail(uid, hit);
  return {
    uid,
    id: uid,
    kitchenEntryUid: entryId || hit.object_id,
    name: hit.name,
    description: hit.description ?? '',
    media: thumbnail ? [thumbnail] : [],
    times: { cook_time: minutes, prep_time: 0, total_time: minutes },
    servings: hit.servings ?? 0,
    ingredients: [],
    directions: [],
    owner_uid: hit.user_id,
    public: false,
    visibility: 'private',
    creator_id: hit.creator?.uid ?? '',
    creator_name: hit.creator?.name ?? '',
    created_at: hit.updated_at,
    updated_at: hit.updated_at,
  };
}

export function folderHitToFolder(hit: FolderSearchHit): RecipeFolder {
  const cover = [hit.display_media ?? []].flat();
  return {
    uid: hit.folder_id,
    name: hit.name ?? '',
    description: hit.description,
    display_media: cover.length ? cover : null,
    // A hit doesn't name its recipes, and rows only count them.
    recipes: Array.from(
      { length: Math.max(0, hit.recipes_count ?? 0) },
      (_, place) => `search-folder-recipe-${place}`,
    ),
    owner_uid: hit.owner.uid,
    created_at: hit.updated_at,
    updated_at: hit.updated_at,
  };
}
