/*
 * Joins a live subscription with removal that shows at once: the subscribed people pass through
 * `useHiddenPeople`, and `remove` hides somebody before the mutation starts. Success needs no
 * further step, since the list's own update confirms it. A failure is logged, undone and reported,
 * and the promise of `remove` still resolves.
 */
import { useLive } from '#/core/backend/live';
import { showTryLaterModal } from '#/core/errorModal';
import { type FollowList, runFriendMutation } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { useHiddenPeople } from './useHiddenPeople';

type Subscribe = (
  uid: string,
  onUpdate: (list: FollowList) => void,
  onError: (error: Error) => void,
) => () => void;

const NOBODY: FollowList = { people: [], friends: [] };
const logger = createLogger({ screen: 'YourFriendsList' });

/** A live list of people whom one can take out of it: they leave at once, and return if it fails. */
export function useFollowList(
  viewerId: string | undefined,
  subscribe: Subscribe,
  mutation: (uid: string) => Promise<unknown>,
) {
  const { data, isLoading, error } = useLive(viewerId ?? null, subscribe, NOBODY);
  // The viewer's own entry is dropped first, so it is not shown even if the list holds it.
  const { shown, hide, unhide } = useHiddenPeople(
    data.people.filter(({ uid }) => uid !== viewerId),
  );

  async function remove(uid: string) {
    hide(uid);
    try {
      await runFriendMutation(() => mutation(uid));
    } catch (error) {
      logger.error('Failed to remove somebody from a list', { uid, error });
      unhide(uid);
      showTryLaterModal(error);
    }
  }

  return { people: shown, more: data.more, isLoading, error, remove };
}
