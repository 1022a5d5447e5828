import type { Trigger } from '../types';

/** What a user saved so far with cheaper versions of recipes. */
export const savings: Trigger = ({ store }) => {
  store.onChange('users/{uid}/recipe_cost_savings/{id}', ({ params: { uid = '' } }) => {
    if (!store.get(`users/${uid}`)) return;
    const records = store.query({ from: `users/${uid}/recipe_cost_savings` });
    const total = records.reduce((sum, { fields }) => sum + (Number(fields.savings_delta) || 0), 0);
    const user_lifetime_savings_usd = Math.round(total * 100) / 100;
    store.set(`users/${uid}/metrics/usage`, { user_lifetime_savings_usd }, { merge: true });
  });
};
