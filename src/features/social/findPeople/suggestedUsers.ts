import { getCollectionWithParams, type QueryOptions } from '#/core/backend/documents';
import { getPublicProfiles, type PublicProfile } from '#/features/accounts';

import { FEED_META_ID } from '../trending/trendingPlatesFeed';

const DEFAULT_LIMIT = 80;
/** How many profiles one ranked read asks for, so that enough remain when some are left out. */
const SMALLEST_WINDOW = 40;
const LARGEST_WINDOW = 200;

/** A place in the curated list, in its order. */
interface SuggestedUserEntry {
  uid: string;
  user_id?: string;
  position?: number;
}

export const isDisplayableUser = ({ username }: PublicProfile): boolean =>
  typeof username === 'string' && username.trim() !== '';

/** Whoever cooks and rates more comes first. */
export const sortByRank = (a: PublicProfile, b: PublicProfile): number =>
  (b.plates_count ?? 0) - (a.plates_count ?? 0) ||
  (b.review_count ?? 0) - (a.review_count ?? 0) ||
  (a.username ?? '').localeCompare(b.username ?? '');

type RankedOptions = { limit: number; excludedIds: ReadonlySet<string> };

/** People by what they post; the newest join where those are too few. */
export async function fetchRankedFallbackUsers({
  limit,
  excludedIds,
}: RankedOptions): Promise<PublicProfile[]> {
  const candidates = new Map<string, PublicProfile>();
  const window = Math.min(Math.max(limit, SMALLEST_WINDOW), LARGEST_WINDOW);
  const read = async (orderBy?: QueryOptions['orderBy']) => {
    const asked = { collectionPath: 'public', orderBy, limit: window };
    return (await getCollectionWithParams<PublicProfile>(asked)).docs;
  };
  const add = (users: PublicProfile[]) => {
    for (const user of users) {
      const isWanted = !excludedIds.has(user.uid) && isDisplayableUser(user);
      if (isWanted && !candidates.has(user.uid)) candidates.set(user.uid, user);
    }
  };

  const ranked = await Promise.all([
    read(['plates_count', 'desc']),
    read(['review_count', 'desc']),
  ]);
  add(ranked.flat());
  if (candidates.size < limit) add(await read(['created_at', 'desc']));
  if (candidates.size < limit) add(await read());
  return [...candidates.values()].sort(sortByRank).slice(0, limit);
}

type FeedOptions = { limit?: number; excludeUserIds?: readonly string[] };

/** Whom the viewer might want to follow: first the curated people, then others by rank. */
export async function fetchSuggestedUsersFeed({
  limit = DEFAULT_LIMIT,
  excludeUserIds = [],
}: FeedOptions): Promise<PublicProfile[]> {
  const { docs } = await getCollectionWithParams<SuggestedUserEntry>({
    collectionPath: 'suggested_users',
    orderBy: ['position', 'asc'],
  });
  const excluded = new Set(excludeUserIds);
  const chosen = docs
    .filter(({ uid }) => uid !== FEED_META_ID)
    .map(({ user_id }) => user_id)
    .filter((id) => id !== undefined && id !== '' && !excluded.has(id)) as string[];
  const curated = await getPublicProfiles([...new Set(chosen)]);
  const excludedIds = new Set([...excluded, ...curated.map(({ uid }) => uid)]);
  return [...curated, ...(await fetchRankedFallbackUsers({ limit, excludedIds }))];
}
