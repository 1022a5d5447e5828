import { createHash } from 'node:crypto';
import { ApiError, type ApiRequest, type ApiRoutes } from '../types';
import { idIn } from './input';
import { answerFollower, tellOfFollower } from './sharing/followers';

/** Mirrors, friendships and counts follow by themselves: `backend/triggers/friendships.ts`. */
export const peopleRoutes: ApiRoutes = {
  'POST /follow_user': ({ caller, body, services: { store } }) => {
    const followee = idIn(body, 'followee_id');
    if (followee === caller.uid) throw new ApiError(400, 'You cannot follow yourself.');
    if (!store.get(`users/${followee}`)) throw new ApiError(404, 'This person is no longer here.');
    const following = `users/${caller.uid}/user_following/${followee}`;
    store.transaction(() => {
      if (!store.get(following)) tellOfFollower(store, followee, caller.uid);
      store.set(following, { followee_uid: followee });
      answerFollower(store, caller.uid, followee);
    });
    return { success: true };
  },

  'POST /unfollow_user': ({ caller, body, services: { store } }) => {
    const followee = idIn(body, 'followee_id');
    store.transaction(() => {
      store.delete(`users/${caller.uid}/user_following/${followee}`);
      store.delete(`users/${caller.uid}/friends/${followee}`);
    });
    return { success: true };
  },

  'POST /remove_follower': ({ caller, body, services: { store } }) => {
    store.delete(`users/${caller.uid}/user_followers/${idIn(body, 'follower_id')}`);
    return { success: true };
  },

  'POST /match_contacts': ({ caller, body, services: { accounts, store } }) => {
    const asked = new Set(Array.isArray(body.hashes) ? body.hashes : []);
    const found = accounts
      .list()
      .filter(({ uid, email, disabled }) => email && uid !== caller.uid && !disabled)
      .map(({ uid, email = '' }) => ({ uid, hash: hashOf(email) }))
      .filter(({ hash }) => asked.has(hash));
    return {
      matches: found.map(({ uid }) => ({ ...store.get(`public/${uid}`)?.fields, uid })),
      matched_hashes: found.map(({ hash }) => hash),
    };
  },

  'GET /profile_visibility': ({ caller, services: { store } }) => ({
    profile_visibility:
      store.get(`public/${caller.uid}`)?.fields.profile_visibility === 'private'
        ? 'private'
        : 'public',
  }),

  'POST /profile_visibility': ({ caller, body, services: { store } }: ApiRequest) => {
    const { profile_visibility } = body;
    if (profile_visibility !== 'public' && profile_visibility !== 'private') {
      throw new ApiError(400, 'A profile is either public or private.');
    }
    store.set(`public/${caller.uid}`, { profile_visibility }, { merge: true });
    return { profile_visibility };
  },
};

const hashOf = (email: string) =>
  createHash('sha256').update(email.trim().toLowerCase()).digest('hex');
