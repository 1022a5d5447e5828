/*
 * Lists, counts and changes people's accounts for administrators. Single changes go through
 * attempt and come back as an OperationResult, while listing and counting log a failure and throw
 * it on. Usage and failed imports are read through readOr with an empty fallback. Clearing the
 * circuit breaker first asks for its state, so both work on the same set of failed entries.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import {
  batchUpdateDocuments,
  type Cursor,
  commitAtomicWrites,
  getCollectionPaged,
  getCollectionWithParams,
  getCollectionWithWhere,
  getDocument,
  getQueryCount,
  type ReadOptions,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { getCreatorByUserId } from '#/core/creators/creators';
import type { OperationResult } from '#/core/creators/records';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { attempt, logger, messageOf, readOr } from './attempts';
import { fetchUser } from './userRecords';

// No screen calls getUsersPaginated, getUserStatistics, fetchUserFullMetrics, updateUserStatus,
// deleteUser, updateUserTasteProfileAdmin and clearUserCircuitBreaker yet.

// The back office: the back end refuses all of this to whoever holds no administrator role.

const DAY_MS = 24 * 60 * 60 * 1000;
/** So many failed imports within a day stop further ones. */
const FAILURES_TO_OPEN = 10;

export interface UserFilters {
  role?: string;
  status?: string;
  dateFrom?: Date;
  dateTo?: Date;
}

export async function getUsersPaginated(
  pageSize = DEFAULT_PAGINATION_LIMIT,
  cursor: Cursor | null = null,
  filters: UserFilters = {},
) {
  const whereClauses = clausesFor(filters);
  // Sorting by created_at is asked for together with a date range; a filter on role or status
  // alone leaves the order open.
  const hasDates = Boolean(filters.dateFrom || filters.dateTo);
  try {
    // Without any clause the whole collection is paged by created_at. In both cases the cursor is
    // the lastDoc of the page before, and null starts from the beginning.
    const { docs: users, lastDoc } = whereClauses.length
      ? await getCollectionWithParams<UserProfileDocument>({
          collectionPath: 'users',
          whereClauses,
          orderBy: hasDates ? ['created_at', 'desc'] : undefined,
          limit: pageSize,
          startAfter: cursor,
        })
      : await getCollectionPaged<UserProfileDocument>('users', 'created_at', cursor, pageSize);
    // A full page counts as a sign of more. With four people and pages of two, the second page
    // still says hasMore and the third comes back empty, so callers must accept an empty last
    // page.
    return { users, lastDoc, hasMore: users.length === pageSize };
  } catch (error) {
    logger.error('Could not list users', { error, function: 'getUsersPaginated' });
    // An Error is passed on as it is, which keeps fields such as its code for the caller; anything
    // else is wrapped, so that callers can rely on getting an Error.
    throw error instanceof Error ? error : new Error(messageOf(error));
  }
}

/**
 * Turns the filters that are set into query clauses. The role creator asks for is_creator true and
 * user for false; another role adds no clause and so doesn't narrow the list. Both date bounds are
 * inclusive.
 */
function clausesFor({ role, status, dateFrom, dateTo }: UserFilters): WhereClause[] {
  const clauses: WhereClause[] = [];
  if (role === 'creator' || role === 'user') clauses.push(['is_creator', '==', role === 'creator']);
  if (status) clauses.push(['status', '==', status]);
  if (dateFrom) clauses.push(['created_at', '>=', dateFrom]);
  if (dateTo) clauses.push(['created_at', '<=', dateTo]);
  return clauses;
}

export async function getUserStatistics() {
  // Called without clauses, it counts the whole collection.
  const count = (...whereClauses: WhereClause[]) =>
    getQueryCount({ collectionPath: 'users', whereClauses });
  try {
    // The three counts run side by side, and one that fails makes the whole call fail, so no
    // partial figures are returned.
    const [totalUsers, creators, activeUsers] = await Promise.all([
      count(),
      count(['is_creator', '==', true]),
      count(['onboarding_complete', '==', true]),
    ]);
    return {
      totalUsers,
      creators,
      activeUsers,
      regularUsers: totalUsers - creators,
      suspendedUsers: totalUsers - activeUsers,
    };
  } catch (error) {
    logger.error('Could not count users', { error, function: 'getUserStatistics' });
    throw error;
  }
}

/** Empty while nothing has been counted, and when it can't be read. */
export const getUserMetrics = (userId: string, options?: ReadOptions) =>
  readOr<Record<string, unknown>>({}, 'getUserMetrics', userId, async () => {
    return (await getDocument(`users/${userId}/metrics`, 'usage', options)) ?? {};
  });

/** The person with their usage and creator page; a page that can't be read is null. */
export async function fetchUserFullMetrics(userId: string, options?: ReadOptions) {
  // Each catch turns a failed read into null, since a single rejection would otherwise reject all
  // three. getUserMetrics needs none because it already falls back to an empty object.
  const [user, metrics, creator] = await Promise.all([
    fetchUser(userId, options).catch(() => null),
    getUserMetrics(userId, options),
    getCreatorByUserId(userId).catch(() => null),
  ]);
  // A person who doesn't exist and one who can't be read both arrive here as null and end in the
  // same error. The creator page may stay null, as not everybody has one.
  if (!user) throw new Error('Failed to fetch user full metrics');
  return { user, metrics, creator };
}

export const updateUserStatus = (
  userId: string,
  status: string,
  by: string,
): Promise<OperationResult> =>
  attempt('updateUserStatus', userId, () =>
    updateDocument('users', userId, { status, updated_by: by, updated_at: new Date() }),
  );

/** Marks the account; nothing is removed. */
export const deleteUser = (userId: string, by: string): Promise<OperationResult> =>
  attempt('deleteUser', userId, () =>
    updateDocument('users', userId, { status: 'deleted', deleted_by: by, deleted_at: new Date() }),
  );

/**
 * Fields beyond the named ones are allowed and are stored as they come, in the latest profile and
 * in the history. The summary takes just version, generatedAt and the two values from meta.
 */
export interface AdminTasteProfile {
  version?: number;
  generatedAt?: string;
  meta?: { total_saves?: number; confidence?: string };
  [field: string]: unknown;
}

/** The new profile, its place in the history and the person's summary hold together or not at all. */
export function updateUserTasteProfileAdmin(
  userId: string,
  profile: AdminTasteProfile,
): Promise<OperationResult> {
  // An empty string is replaced as well as a missing value. The time is settled once, so that the
  // stored profile, the history id and the summary all carry the same one.
  const generatedAt = profile.generatedAt || new Date().toISOString();
  const { version, meta } = profile;
  // generatedAt comes after the spread so that the settled time wins over an empty one in the
  // profile.
  const data = { ...profile, generatedAt };
  // The id depends on version and time alone, so sending the same profile with the same
  // generatedAt again writes to the same history document and adds no second one.
  const history = buildTasteProfileHistoryDocId(version, generatedAt);
  const path = `users/${userId}/taste_profile`;
  return attempt('updateUserTasteProfileAdmin', userId, () =>
    commitAtomicWrites([
      { type: 'set', path: `${path}/latest`, data },
      { type: 'set', path: `${path}/${history}`, data },
      {
        type: 'update',
        path: `users/${userId}`,
        data: {
          tasteProfileSummary: {
            total_saves: meta?.total_saves ?? 0,
            confidence: meta?.confidence ?? 'forming',
            version,
            generatedAt,
          },
        },
      },
    ]),
  );
}

/**
 * Colons, dots and plus signs become hyphens: version 3 at 2026-05-01T10:00:00.000Z gives
 * v3_2026-05-01T10-00-00-000Z. A version that isn't a number gives the prefix vunknown.
 */
export const buildTasteProfileHistoryDocId = (version: unknown, generatedAt: string): string =>
  `v${typeof version === 'number' ? version : 'unknown'}_${generatedAt.replace(/[:.+]/g, '-')}`;

interface ProcessingQueueEntry {
  /**
   * Serves as the document id when the entries are cleared; the person is in user_id.
   */
  uid: string;
  user_id: string;
  status: string;
}

/**
 * The day is counted back from the moment of the call, so failures drop out by themselves: one
 * from 25 hours ago no longer counts. The breaker is open from the tenth failure on, and nine
 * leave it closed. No open flag is stored; the state is worked out anew each time.
 */
export async function getUserCircuitBreakerState(userId: string) {
  const failedItems = await readOr([], 'getUserCircuitBreakerState', userId, () =>
    getCollectionWithWhere<ProcessingQueueEntry>(
      'processing_queue',
      ['user_id', '==', userId],
      ['status', '==', 'failed'],
      ['created_at', '>=', new Date(Date.now() - DAY_MS)],
    ),
  );
  const failureCount = failedItems.length;
  return { failureCount, isOpen: failureCount >= FAILURES_TO_OPEN, failedItems };
}

/** Lets the person import again. */
export async function clearUserCircuitBreaker(
  userId: string,
  by: string,
): Promise<OperationResult & { clearedCount: number }> {
  // Only failures from the last day are found and changed; older ones keep their status, as they
  // no longer count towards the breaker.
  const { failedItems } = await getUserCircuitBreakerState(userId);
  if (!failedItems.length) return { success: true, clearedCount: 0 };
  // The new status is what closes the breaker, because the entries then no longer match the query
  // for failed ones. They all share this one object and therefore the same time.
  const data = { status: 'cleared_by_admin', cleared_by: by, cleared_at: new Date() };
  const result = await attempt('clearUserCircuitBreaker', userId, () =>
    batchUpdateDocuments(
      'processing_queue',
      failedItems.map(({ uid }) => ({ docId: uid, data })),
    ),
  );
  // The count is given only when the update succeeded, and is 0 otherwise.
  return { ...result, clearedCount: result.success ? failedItems.length : 0 };
}
