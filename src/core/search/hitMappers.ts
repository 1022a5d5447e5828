/**
 * Hits as the records that rows and cards show. They are partial, and partly made up: read the real
 * document before you share, edit, delete or save one.
 */
import type { Creator } from '#/core/creators/records';
import type { RecipeFolder } from '#/core/folders/records';
import type { KitchenRecipe, Recipe } from '#/core/recipes/records';

import type {
  CreatorSearchHit,
  FolderSearchHit,
  KitchenSearchHit,
  RecipeHitFields,
  RecipeSearchHit,
} from './hits';
import { hitThumbnail } from './hitThumbnail';

const timesOf = ({ updated_at }: { updated_at?: string | null }) => ({
  created_at: updated_at ?? undefined,
  updated_at: updated_at ?? undefined,
});

function recipeOf(uid: string, hit: RecipeHitFields): Recipe {
  const thumbnail = hitThumbnail(uid, hit);
  return {
    uid,
    id: uid,
    name: hit.name ?? undefined,
    description: hit.description ?? '',
    media: thumbnail ? [thumbnail] : [],
    servings: hit.servings ?? 0,
    ingredients: [],
    directions: [],
    type: '',
    link_hash: '',
    ...timesOf(hit),
  };
}

export function kitchenHitToRecipe(hit: KitchenSearchHit): Recipe & Partial<KitchenRecipe> {
  const entryId = hit.recipe_id.trim();
  const minutes = hit.cook_time_minutes ?? 0;
  return {
    ...recipeOf(hit.recipe_ref.replace(/^\/?recipes\//, '').trim() || entryId, hit),
    kitchenEntryUid: entryId || (hit.object_id ?? undefined),
    kitchenOwnerUid: hit.user_id ?? undefined,
    times: { cook_time: minutes, prep_time: 0, total_time: minutes },
    owner_uid: hit.user_id ?? undefined,
    public: false,
    visibility: 'private',
    creator_id: hit.creator?.uid ?? '',
    creator_name: hit.creator?.name ?? '',
  };
}

export function recipeHitToRecipe(hit: RecipeSearchHit): Recipe {
  const { creator } = hit;
  return {
    ...recipeOf(hit.recipe_id, hit),
    times: {
      cook_time: hit.cook_time_minutes ?? 0,
      prep_time: hit.prep_time_minutes ?? 0,
      total_time: hit.total_time_minutes ?? 0,
    },
    owner_uid: hit.creator_uid ?? creator?.uid ?? '',
    public: hit.public ?? undefined,
    visibility: hit.visibility ?? undefined,
    creator_id: hit.creator_id ?? creator?.creator_id ?? creator?.uid ?? hit.creator_uid ?? '',
    creator_name: creator?.name?.trim() ?? '',
  };
}

export function folderHitToFolder(hit: FolderSearchHit): RecipeFolder {
  const cover = [hit.display_media ?? []].flat();
  return {
    uid: hit.folder_id,
    name: hit.name ?? '',
    description: hit.description ?? undefined,
    display_media: cover.length ? cover : null,
    // A hit doesn't name its recipes, and rows only count them.
    recipes: Array.from(
      { length: Math.max(0, hit.recipes_count ?? 0) },
      (_, place) => `search-folder-recipe-${place}`,
    ),
    owner_uid: hit.owner.uid,
    isCreatorOwned: false,
    creatorId: '',
    ...timesOf(hit),
  };
}

export const creatorHitToCreator = (hit: CreatorSearchHit): Creator => ({
  uid: hit.creator_id,
  user_id: hit.user_id ?? '',
  username: hit.username ?? '',
  name: hit.name ?? '',
  avatar: hit.avatar_url ?? null,
  biography: hit.bio ?? '',
  channels: {},
  status: hit.status ?? undefined,
  display_priority: hit.display_priority ?? undefined,
  ...timesOf(hit),
});
