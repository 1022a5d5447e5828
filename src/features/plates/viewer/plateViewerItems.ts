/*
 * Builds the list of pages for the plate viewer from a person's own plates, favourite slots,
 * social sources or the trending feed, and finds the page to open at. Trending items first become
 * sources, which say nothing of likes; `buildSocialPlateViewerItems` then adds those from the
 * liked set and swaps in fresher plates by enrichment key. Plates without an id are dropped on
 * each of these ways.
 */
import {
  type TrendingPlateFeedItem,
  type UserPlate,
  UserPlateStatus,
  UserPlateVisibility,
} from '#/core/plates/plates';

/** One page of the viewer. */
export type PlateViewerItem = {
  plate: UserPlate;
  plateOwnerId: string;
  plateOwnerDisplayName: string;
  plateOwnerProfilePhoto: string | null;
  /** Whether the viewer had liked the plate when the list was made. */
  isLikedInitial: boolean;
  /** Only curated plates have one; it is added to the plate's own likes. */
  adminLikeBase?: number | null;
  /** Where to start counting without such a base. */
  displayLikeCount?: number;
};

/** A page of which it isn't known yet whether the viewer likes it. */
export type PlateViewerSourceItem = Omit<PlateViewerItem, 'isLikedInitial'>;

type LikedSet = ReadonlySet<string>;
/**
 * Fills the dates that a plate must have but that aren't taken from a trending item.
 */
const LONG_AGO = new Date(0).toISOString();

/**
 * An empty photo address becomes null, just like a missing one.
 */
export const buildSameOwnerPlateViewerItems = (
  plates: readonly UserPlate[],
  ownerId: string,
  displayName: string,
  profilePhoto: string | null | undefined,
  likedSet: LikedSet,
): PlateViewerItem[] =>
  plates
    .filter(({ uid }) => uid)
    .map((plate) => ({
      plate,
      plateOwnerId: ownerId,
      plateOwnerDisplayName: displayName,
      plateOwnerProfilePhoto: profilePhoto || null,
      isLikedInitial: likedSet.has(plate.uid),
    }));

/**
 * Empty slots close up, so a page's index isn't its slot: [null, a, null, b] puts a at 0 and b at
 * 1.
 */
export const buildFavoriteSlotViewerItems = (
  slots: readonly (UserPlate | null)[],
  ...owner: [string, string, string | null | undefined, LikedSet]
): PlateViewerItem[] =>
  buildSameOwnerPlateViewerItems(
    slots.filter((plate) => plate !== null),
    ...owner,
  );

/**
 * Gives -1 both without an id and for a plate that isn't in the list.
 */
export const getPlateViewerInitialIndex = (
  items: readonly PlateViewerItem[],
  plateUid: string | null | undefined,
): number => (plateUid ? items.findIndex(({ plate }) => plate.uid === plateUid) : -1);

/**
 * Page 0 is a valid answer, so compare the result with null instead of testing whether it is
 * truthy.
 */
export function resolvePlateViewerIndex(
  items: readonly PlateViewerItem[],
  plateUid: string | null | undefined,
): number | null {
  const index = getPlateViewerInitialIndex(items, plateUid);
  return index < 0 ? null : index;
}

/**
 * Owner "anna" and plate "soup" give "anna_soup"; without a plate id the key is empty.
 */
export const buildPlateEnrichmentKey = (ownerId: string, plateId: string) =>
  plateId ? `${ownerId}_${plateId}` : '';

/** `enriched` holds fresher copies of some of the plates. */
export const buildSocialPlateViewerItems = (
  sources: readonly PlateViewerSourceItem[],
  likedSet: LikedSet,
  enriched: Readonly<Record<string, UserPlate>> = {},
): PlateViewerItem[] =>
  sources
    .filter(({ plate }) => plate.uid)
    .map((source) => ({
      ...source,
      plate:
        enriched[buildPlateEnrichmentKey(source.plateOwnerId, source.plate.uid)] ?? source.plate,
      isLikedInitial: likedSet.has(source.plate.uid),
    }));

/**
 * Without an id or media there is nothing to show, hence null. Visibility and status are fixed
 * here, not read from the item.
 */
export function mapTrendingPlateFeedItemToSource(
  item: TrendingPlateFeedItem,
): PlateViewerSourceItem | null {
  if (!item.plate_id || !item.media) return null;
  return {
    plate: {
      uid: item.plate_id,
      user_id: item.user_id,
      recipe_id: item.recipe_id,
      media: item.media,
      like_count: item.plate_like_count || 0,
      uploaded_at: LONG_AGO,
      created_at: LONG_AGO,
      updated_at: LONG_AGO,
      visibility: UserPlateVisibility.PUBLIC,
      favorited: false,
      status: UserPlateStatus.APPROVED,
    },
    plateOwnerId: item.user_id,
    plateOwnerDisplayName: item.owner_username,
    plateOwnerProfilePhoto: item.owner_profile_photo,
    adminLikeBase: item.admin_like_base,
    displayLikeCount: item.display_like_count,
  };
}

export const buildTrendingPlateViewerSourceItems = (items: readonly TrendingPlateFeedItem[]) =>
  items.map(mapTrendingPlateFeedItemToSource).filter((source) => source !== null);
