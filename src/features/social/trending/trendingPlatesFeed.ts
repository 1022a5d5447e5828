import { getCollectionWithParams } from '#/core/backend/documents';
import {
  isTrendingDocumentFeedEligible,
  type TrendingPlateEntry,
  type TrendingPlateFeedItem,
  toTrendingPlateFeedItem,
} from '#/core/plates/plates';

export const TRENDING_PLATES_COLLECTION = 'trending_plates';
/** Lies among the curated entries and says how they were made. */
export const FEED_META_ID = '_feed_meta';

/** The plates that were chosen for everybody, as far as they may still be shown. */
export async function fetchTrendingPlatesFeed(): Promise<TrendingPlateFeedItem[]> {
  const { docs } = await getCollectionWithParams<TrendingPlateEntry>({
    collectionPath: TRENDING_PLATES_COLLECTION,
    orderBy: ['position', 'asc'],
  });
  return docs
    .filter(
      (entry) =>
        entry.uid !== FEED_META_ID &&
        entry.recipe_id &&
        !entry.recipe_is_curation_ineligible &&
        isTrendingDocumentFeedEligible(entry),
    )
    .map(toTrendingPlateFeedItem);
}
