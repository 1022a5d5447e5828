import type { Trigger } from '../types';

/**
 * Who follows whom is all that anybody decides. The other person's list, the friendship of two who
 * follow each other and the number of friends follow from it, also when an account ends.
 */
export const friendships: Trigger = ({ store }) => {
  const following = (uid: string, other: string) => `users/${uid}/user_following/${other}`;
  const followers = (uid: string, other: string) => `users/${uid}/user_followers/${other}`;
  const friends = (uid: string, other: string) => `users/${uid}/friends/${other}`;

  store.onChange(following('{uid}', '{other}'), ({ params: { uid = '', other = '' }, after }) => {
    store.transaction(() => {
      if (!after) {
        store.delete(followers(other, uid));
        store.delete(friends(uid, other));
        return;
      }
      store.set(followers(other, uid), { follower_uid: uid });
      if (!store.get(following(other, uid))) return;
      store.set(friends(uid, other), { uid: other, status: 'accepted' });
      store.set(friends(other, uid), { uid, status: 'accepted' });
    });
  });

  store.onChange(followers('{uid}', '{other}'), ({ params: { uid = '', other = '' }, after }) => {
    if (!after) store.delete(following(other, uid));
  });

  store.onChange(friends('{uid}', '{other}'), ({ params: { uid = '', other = '' }, after }) => {
    if (!after) store.delete(friends(other, uid));
    if (!store.get(`users/${uid}`)) return;
    const count = store.count({
      from: `users/${uid}/friends`,
      where: [['status', '==', 'accepted']],
    });
    store.update(`users/${uid}`, { friends_count: count });
  });
};
