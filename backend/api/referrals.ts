import { ApiError, type ApiRequest, type ApiRoutes, increment, type Services } from '../types';
import { textIn } from './input';

export const referralRoutes: ApiRoutes = {
  'POST /validate_referral_code': (request) => {
    try {
      const { username, name, profile_photo } = profileOf(request, referrerOf(request).uid);
      return { valid: true, referrer_name: username ?? name, referrer_photo: profile_photo };
    } catch (error) {
      if (!(error instanceof ApiError)) throw error;
      return { valid: false, message: error.message };
    }
  },

  'POST /submit_referral_code': (request) => {
    const { caller, services } = request;
    const { store } = services;
    const { uid, code } = referrerOf(request);
    store.transaction(() => {
      store.set(
        statsOf(caller.uid),
        {
          referred_by_uid: uid,
          referred_by_code: code,
          referred_by_username: profileOf(request, uid).username,
        },
        { merge: true },
      );
      store.update(statsOf(uid), { referrals_completed: increment(1) });
    });
    return { success: true, message: 'Referral code applied successfully' };
  },

  'GET /get_referral_stats': ({ caller, services: { store } }) => ({
    success: true,
    data: store.get(statsOf(caller.uid))?.fields ?? null,
  }),

  'GET /get_referred_users': (request) => ({
    success: true,
    data: peopleWith(request.services, 'referred_by_uid', request.caller.uid).map((uid) => {
      const { username, name, profile_photo } = profileOf(request, uid);
      return { uid, username, name, profile_photo };
    }),
  }),
};

const statsOf = (uid: string) => `users/${uid}/referrals/stats`;
const profileOf = ({ services }: ApiRequest, uid: string) =>
  services.store.get(`public/${uid}`)?.fields ?? {};

function peopleWith({ store }: Services, field: string, value: string): string[] {
  const found = store.query({ from: 'referrals', group: true, where: [[field, '==', value]] });
  return found.map(({ path }) => path.split('/')[1] ?? '');
}

/** Whose code the caller gives. The app tells the refusals apart by their words. */
function referrerOf({ caller, body, services }: ApiRequest): { uid: string; code: string } {
  const code = textIn(body, 'referral_code').toUpperCase();
  if (!/^[A-Z0-9]{6}$/.test(code)) throw new ApiError(400, 'Invalid code format');
  const [uid] = peopleWith(services, 'referral_code', code);
  if (!uid) throw new ApiError(404, 'Referral code not found');
  if (uid === caller.uid) throw new ApiError(400, 'You cannot use your own referral code');
  if (services.store.get(statsOf(caller.uid))?.fields.referred_by_uid) {
    throw new ApiError(409, 'You have already used a referral code');
  }
  return { uid, code };
}
