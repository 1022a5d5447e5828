import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { type Cursor, getCollectionWithParams, startsWith } from '#/core/backend/documents';
import type { PublicProfile } from './publicProfiles';
import { attachRelationshipStatuses, type RelationshipStatus } from './relationships';

export interface UserSearchPage {
  users: (PublicProfile & { relationshipStatus: RelationshipStatus })[];
  hasMore: boolean;
  lastDoc: Cursor | null;
}

/** People whose username begins with the text, the viewer left out. */
export async function searchUsersForFriends(
  viewer: string,
  typed: string,
  pageSize = DEFAULT_PAGINATION_LIMIT,
  cursor: Cursor | null = null,
): Promise<UserSearchPage> {
  const text = typed.trim().replace(/^@+/, '').toLowerCase();
  if (!text) return { users: [], hasMore: false, lastDoc: null };
  const { docs, lastDoc } = await getCollectionWithParams<PublicProfile>({
    collectionPath: 'public',
    whereClauses: startsWith('username', text),
    orderBy: ['username', 'asc'],
    limit: pageSize,
    startAfter: cursor,
  });
  const others = docs.filter(({ uid }) => uid !== viewer);
  return {
    users: await attachRelationshipStatuses(viewer, others),
    hasMore: docs.length === pageSize,
    lastDoc,
  };
}
