import { randomInt } from 'node:crypto';
import { type DocumentStore, serverTime, type Trigger } from '../types';

/** Letters and digits that cannot be taken for one another. */
const CODE_CHARACTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const CODE_LENGTH = 6;

/** The documents with which every account begins. */
export const newAccounts: Trigger = ({ accounts, now, store }) => {
  accounts.onCreate(({ uid }) => {
    const taste = { version: 1, generatedAt: now().toISOString() };
    const meta = { total_saves: 0, confidence: 'forming' };
    store.transaction(() => {
      store.set(`users/${uid}/taste_profile/latest`, { ...taste, meta, display: {} });
      store.set(`users/${uid}/referrals/stats`, {
        referral_code: unusedReferralCode(store),
        referrals_completed: 0,
      });
      store.set(`users/${uid}/notifications/welcome`, {
        type: 'welcome',
        message: 'Welcome to Tavo!',
        read: false,
        created_at: serverTime(),
      });
      // Last, because the app goes on as soon as it sees this one.
      store.set(
        `users/${uid}`,
        {
          created_at: serverTime(),
          total_recipes_count: 0,
          friends_count: 0,
          is_creator: false,
          tasteProfileSummary: { ...taste, ...meta },
        },
        { merge: true },
      );
    });
  });
};

function unusedReferralCode(store: DocumentStore): string {
  const code = Array.from({ length: CODE_LENGTH }, () =>
    CODE_CHARACTERS.charAt(randomInt(CODE_CHARACTERS.length)),
  ).join('');
  const taken = store.count({
    from: 'referrals',
    group: true,
    where: [['referral_code', '==', code]],
  });
  return taken > 0 ? unusedReferralCode(store) : code;
}
