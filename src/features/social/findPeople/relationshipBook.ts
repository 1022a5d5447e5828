import { observable } from '#/core/async/observable';
import { showTryLaterModal } from '#/core/errorModal';
import {
  followUser,
  RelationshipStatus,
  readRelationshipStatuses,
  runFriendMutation,
  unfollowUser,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

export type ShownStatus = RelationshipStatus | 'loading';
type Statuses = Readonly<Record<string, ShownStatus>>;
type Met = { uid: string; relationshipStatus?: RelationshipStatus };

const logger = createLogger({ screen: 'AddFriends' });

/** What the viewer is to the people on the screen, the same in all its lists. */
export function relationshipBook(viewerId: string | undefined) {
  const book = observable<{ statuses: Statuses }>({ statuses: {} });
  /** Who was asked about last: an older answer says nothing about them any more. */
  const newest = new Map<string, object>();

  const statusOf = (uid: string) => book.get().statuses[uid];
  const show = (changes: Statuses) =>
    book.set({ statuses: { ...book.get().statuses, ...changes } });

  async function read(uids: string[]) {
    if (!viewerId || !uids.length) return;
    const question = {};
    for (const uid of uids) newest.set(uid, question);
    const found = await readRelationshipStatuses(viewerId, uids);
    const current = uids.filter((uid) => newest.get(uid) === question);
    show(Object.fromEntries(current.map((uid) => [uid, found[uid] ?? 'not_friends'])));
  }

  /** Whoever is being followed or unfollowed is left alone. */
  async function refresh(users: readonly { uid: string }[]) {
    const settled = users.map(({ uid }) => uid).filter((uid) => statusOf(uid) !== 'loading');
    try {
      await read([...new Set(settled)]);
    } catch (error) {
      logger.error('Failed to refresh relationship statuses', { error });
    }
  }

  /** Takes what new people bring along, and reads it of the others. */
  function meet(users: readonly Met[]) {
    const strangers = users.filter(({ uid }) => !statusOf(uid) && !newest.has(uid));
    const known = strangers.flatMap(({ uid, relationshipStatus: status }) =>
      status ? [[uid, status] as const] : [],
    );
    if (known.length) show(Object.fromEntries(known));
    void refresh(strangers.filter(({ uid }) => !statusOf(uid)));
  }

  /** What the back end has made of it counts, also when it refused. */
  async function change(uid: string, mutation: () => Promise<unknown>, failure: string) {
    const before = statusOf(uid);
    if (!viewerId || before === 'loading') return;
    newest.set(uid, {});
    show({ [uid]: 'loading' });
    try {
      await runFriendMutation(mutation).catch((error) => {
        logger.error(failure, { error });
        showTryLaterModal(error);
      });
      await read([uid]);
    } catch (error) {
      logger.error(failure, { error });
      show({ [uid]: before ?? RelationshipStatus.NOT_FRIENDS });
    }
  }

  return {
    book,
    refresh,
    meet,
    follow: (uid: string) => change(uid, () => followUser(uid), 'Error following user: '),
    unfollow: (uid: string) => change(uid, () => unfollowUser(uid), 'Error unfollowing user: '),
  };
}
