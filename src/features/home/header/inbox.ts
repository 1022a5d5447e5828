import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { type Cursor, toDate } from '#/core/backend/documents';
import type { UserNotification } from '#/features/accounts';

export type Inbox = {
  userId: string | null;
  /** Live. */
  newest: UserNotification[];
  /** As they were when they were read. */
  older: UserNotification[];
  /** The end of what has been read so far. */
  lastDoc: Cursor | null;
  hasMore: boolean;
  loading: boolean;
  error: string | null;
  paginationError: string | null;
};

export const emptyInbox = (userId: string | null): Inbox => ({
  userId,
  newest: [],
  older: [],
  lastDoc: null,
  hasMore: true,
  loading: true,
  error: null,
  paginationError: null,
});

export function withLivePage(
  inbox: Inbox,
  newest: UserNotification[],
  cursor: Cursor | null,
): Inbox {
  const isFull = newest.length === DEFAULT_PAGINATION_LIMIT;
  const live = { ...inbox, newest, loading: false };
  if (!inbox.older.length) return { ...live, lastDoc: cursor, hasMore: isFull };
  // Older pages go on from where the last of them ended; what new ones push off joins them.
  const last = newest.at(-1);
  const isPushedOff = (one: UserNotification) =>
    isFull && last !== undefined && toDate(one.created_at) <= toDate(last.created_at);
  const older = [...inbox.newest.filter(isPushedOff), ...inbox.older];
  return { ...live, older: notAmong(newest, older) };
}

/** A deletion moves an older notification up into the live page; it stands there only. */
export function notAmong(known: UserNotification[], others: UserNotification[]) {
  const uids = new Set(known.map(({ uid }) => uid));
  return others.filter(({ uid }) => !uids.has(uid));
}
