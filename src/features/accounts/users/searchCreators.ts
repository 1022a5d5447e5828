/*
 * Looks up creators in the way that kind names, inside readOr, which is given an empty list as its
 * fallback. Names are matched in memory after the fetch, and the recent kinds are filtered, sorted
 * and cut there too.
 */
import { getCollectionWithWhere, toDate } from '#/core/backend/documents';
import type { Creator } from '#/core/creators/records';
import { readOr } from './attempts';

const RECENT_DAYS = 30;
const MOST_RECENT = 20;

/**
 * A creator without created_at counts as 0 and so sorts behind the dated ones.
 */
const timeOf = ({ created_at }: Creator) => (created_at ? toDate(created_at).getTime() : 0);

/** Creators by name, the newest of the last thirty days, or those that are featured. */
export function searchCreators(kind: string, query = ''): Promise<Creator[]> {
  return readOr([], 'searchCreators', '', async () => {
    if (kind === 'name') return findByName(query.trim().toLowerCase());
    if (kind === 'featured') {
      return getCollectionWithWhere<Creator>('creators', ['featured', '==', true]);
    }
    if (kind !== 'recent' && kind !== 'recent_approved') return [];
    const since = new Date();
    since.setDate(since.getDate() - RECENT_DAYS);
    const recent = await getCollectionWithWhere<Creator>('creators', ['created_at', '>=', since]);
    // The filter runs before the cut, so recent_approved can still fill its 20 places when some of
    // the newest creators have no user_id.
    return recent
      .filter(({ user_id }) => kind === 'recent' || user_id)
      .sort((first, second) => timeOf(second) - timeOf(first))
      .slice(0, MOST_RECENT);
  });
}

async function findByName(text: string) {
  // Every name includes the empty text, so without this line a blank query would return all named
  // creators that have an owner.
  if (!text) return [];
  const owned = await getCollectionWithWhere<Creator>('creators', ['user_id', '!=', null]);
  return owned.filter(({ name }) => name?.toLowerCase().includes(text));
}
