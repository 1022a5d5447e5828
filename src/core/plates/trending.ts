/*
 * Decides whether a plate may appear among the trending ones, and shapes the entries for the feed.
 * There are two separate checks: one judges the live plate and recipe and names a reason, the
 * other judges just the copy inside an entry. Building a snapshot uses the first check and yields
 * the fields to copy; turning an entry into a feed item fills its gaps without checking it.
 * Nothing here reads or writes the store.
 */
import type { MediaItem, Recipe } from '#/core/recipes/records';

import { resolveDisplayLikeCount } from './likeCounts';
import { type UserPlate, UserPlateStatus, UserPlateVisibility } from './records';

// No screen calls isRecipeEligibleForTrendingCuration, isTrendingPlateFeedEligible and
// buildTrendingPlateSnapshotFields yet.

/** A plate that was chosen for everybody, with a copy of all that its card shows. */
export interface TrendingPlateEntry {
  uid: string;
  recipe_id?: string | null;
  user_id: string;
  plate_id: string;
  position?: number;
  plate_media?: MediaItem | null;
  plate_status?: UserPlateStatus;
  plate_visibility?: UserPlateVisibility;
  plate_like_count?: number;
  /** Likes that an administrator adds to the real ones. */
  like_count_override?: number | null;
  owner_username?: string;
  owner_profile_photo?: string | null;
  recipe_title?: string;
  recipe_is_curation_ineligible?: boolean;
}

/**
 * The entry with its gaps closed: what may be missing there is a value or null here, so a card
 * needs no defaults of its own.
 */
export interface TrendingPlateFeedItem {
  recipe_id: string | null;
  user_id: string;
  plate_id: string;
  position: number;
  display_like_count: number;
  admin_like_base: number | null;
  plate_like_count: number;
  recipe_title: string;
  owner_username: string;
  owner_profile_photo: string | null;
  media: MediaItem | null;
}

type Media = MediaItem | null | undefined;

/**
 * One non-empty path is enough, be it stored, local or a thumbnail. As a type guard it also lets
 * find return a MediaItem without a cast.
 */
export const hasUsablePlateMedia = (media: Media): media is MediaItem =>
  Boolean(
    media?.storage_path ||
      media?.local_uri ||
      media?.thumbnails?.['300x300'] ||
      media?.thumbnails?.['720x720'] ||
      media?.thumbnails?.['1080x1080'],
  );

/**
 * The plate's own photo comes first; the recipe's pictures follow in their order and stand in when
 * the plate has none that is usable.
 */
export const resolveTrendingPlateMedia = (
  plate: UserPlate | null | undefined,
  recipe: Recipe | null | undefined,
): MediaItem | null => [plate?.media, ...(recipe?.media ?? [])].find(hasUsablePlateMedia) ?? null;

/**
 * Any one of the marks suffices, as older or partial records may carry just one of them. A missing
 * recipe isn't a fork, so the result is false and callers must check existence themselves.
 */
export const isForkedOrUserEditedRecipe = (recipe: Recipe | null | undefined): boolean =>
  Boolean(
    recipe &&
      (recipe.type === 'fork' ||
        recipe.user_edited === true ||
        recipe.recipe_variant === 'budget' ||
        recipe.budget_source_recipe_id ||
        recipe.fork?.parent_recipe_id),
  );

export const isRecipeEligibleForTrendingCuration = (recipe: Recipe | null | undefined) =>
  !isForkedOrUserEditedRecipe(recipe);

/** Why a chosen plate should no longer be shown; null while it may. */
export function getTrendingPlateStaleReason(
  plate: UserPlate | null | undefined,
  recipeExists: boolean,
  recipe?: Recipe | null,
  entry?: Partial<TrendingPlateEntry> | null,
): string | null {
  // The order decides which reason is given when several apply: recipe before plate, and deleted
  // before private. recipeExists is separate from recipe, so a caller can know that a recipe
  // exists without having loaded it.
  if (!recipeExists) return 'Recipe deleted';
  // The flag on the entry suffices even when the recipe isn't at hand or looks plain.
  if (entry?.recipe_is_curation_ineligible || isForkedOrUserEditedRecipe(recipe)) {
    return 'Recipe is forked or user-edited';
  }
  if (!plate) return 'Plate not found';
  if (plate.status === UserPlateStatus.DELETED) return 'Plate deleted';
  if (plate.status !== UserPlateStatus.APPROVED) return 'Plate not approved';
  return plate.visibility === UserPlateVisibility.PUBLIC ? null : 'Plate not public';
}

export const isTrendingPlateFeedEligible = (
  plate: UserPlate | null | undefined,
  recipeExists: boolean,
) => getTrendingPlateStaleReason(plate, recipeExists) === null;

/**
 * Judges the copy alone, without a read. A missing status or visibility counts as approved and
 * public, but a missing photo rules the entry out.
 */
export const isTrendingDocumentFeedEligible = ({
  plate_media,
  plate_status = UserPlateStatus.APPROVED,
  plate_visibility = UserPlateVisibility.PUBLIC,
}: Partial<TrendingPlateEntry>): boolean =>
  hasUsablePlateMedia(plate_media) &&
  plate_status === UserPlateStatus.APPROVED &&
  plate_visibility === UserPlateVisibility.PUBLIC;

export function toTrendingPlateFeedItem(entry: TrendingPlateEntry): TrendingPlateFeedItem {
  // A missing override becomes null, while a stored 0 stays 0. Both numbers go into the item
  // beside the combined count, so the real likes can still be told apart.
  const { like_count_override: base = null, plate_like_count: likes = 0 } = entry;
  return {
    recipe_id: entry.recipe_id ?? null,
    user_id: entry.user_id,
    plate_id: entry.plate_id,
    position: entry.position ?? 0,
    display_like_count: resolveDisplayLikeCount(base, likes),
    admin_like_base: base,
    plate_like_count: likes,
    recipe_title: entry.recipe_title ?? '',
    owner_username: entry.owner_username ?? '',
    owner_profile_photo: entry.owner_profile_photo ?? null,
    media: entry.plate_media ?? null,
  };
}

/** What a curated entry copies of the plate, its owner and its recipe; nothing while it can't show. */
export function buildTrendingPlateSnapshotFields({
  plate,
  profile,
  recipe,
  existing,
}: {
  plate: UserPlate | null | undefined;
  profile: { username?: string; profile_photo?: string | null } | null | undefined;
  recipe: Recipe | null | undefined;
  existing: Partial<TrendingPlateEntry>;
}): Partial<TrendingPlateEntry> {
  const media = resolveTrendingPlateMedia(plate, recipe);
  // The recipe is known to exist at this point, hence the fixed true. An empty object means that
  // there is nothing to copy, not that the old copy should be blanked.
  if (!plate || !recipe || !media || getTrendingPlateStaleReason(plate, true, recipe)) return {};
  // Live values win, then the existing copy, then a fallback. Just these seven fields are
  // returned, so the caller has to merge them into the entry. A live like count of 0 is kept and
  // doesn't fall back to an older number.
  return {
    plate_media: media,
    owner_profile_photo: profile?.profile_photo ?? existing.owner_profile_photo ?? null,
    plate_like_count: plate.like_count ?? existing.plate_like_count ?? 0,
    plate_status: plate.status ?? UserPlateStatus.APPROVED,
    plate_visibility: plate.visibility ?? UserPlateVisibility.PUBLIC,
    owner_username: profile?.username ?? existing.owner_username ?? recipe.creator_name ?? '—',
    recipe_title: recipe.name ?? existing.recipe_title ?? 'Untitled recipe',
  };
}
