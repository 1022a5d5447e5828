import { randomBytes } from 'node:crypto';
import { each, flag, misfits, record, text } from '#/core/backend/shapes';
import { DEFAULT_CREATOR_DATA } from '#/core/creators/records';
import { fillGroceryList } from '../seed/groceries';
import { fillKitchen } from '../seed/largeKitchen';
import { fillProfile } from '../seed/plates';
import { settleIn } from '../seed/settledIn';
import { ApiError, type Services } from '../types';

export type NewAccount = {
  email?: string;
  password?: string;
  username?: string;
  /** Whether the person has been through the first-run pages. */
  onboarded?: boolean;
  /** Whether the app greets and cheers the person as somebody new. */
  newcomer?: boolean;
  claims?: Record<string, unknown>;
  /** How many recipes the kitchen starts with. */
  recipes?: number;
  /** How many items are on a first grocery list. */
  groceries?: number;
  /** How many photos of dishes are on the profile. */
  plates?: number;
  /** Whether the person has a creator's page, under `page-UID`; the directory doesn't list it. */
  creator?: boolean;
};

const isAmount = (count: unknown) => Number.isInteger(count) && Number(count) <= 20_000;

export function readNewAccount(body: Record<string, unknown>): NewAccount {
  const [wrong] = misfits(body, {
    ...each('email password username', text),
    ...each('onboarded newcomer creator', flag),
    claims: record({}),
    ...each('recipes groceries plates', isAmount),
  });
  if (wrong) throw new ApiError(400, `An account cannot have this as "${wrong}".`);
  return Object.fromEntries(Object.entries(body).filter(([, value]) => value !== null));
}

/** An account with its documents, ready to sign in. */
export function createAccount(services: Services, account: NewAccount): string {
  const { accounts, store } = services;
  const username = account.username?.toLowerCase();
  if (username && store.count({ from: 'users', where: [['username', '==', username]] }) > 0) {
    throw new ApiError(409, `The username "${username}" is taken.`);
  }
  const {
    email = `person-${randomBytes(4).toString('hex')}@example.com`,
    password,
    claims,
  } = account;
  const { uid } = accounts.create({ email, password, claims });
  const profile = username ? { username, name: account.username } : {};
  store.update(`users/${uid}`, { ...profile, onboarding_complete: account.onboarded ?? false });
  if (!account.newcomer) settleIn(services, uid);
  if (account.recipes) fillKitchen(services, uid, account.recipes);
  if (account.groceries) fillGroceryList(services, uid, account.groceries);
  if (account.plates) fillProfile(services, uid, account.plates);
  if (account.creator) {
    const creator_id = `page-${uid}`;
    store.set(`creators/${creator_id}`, {
      ...DEFAULT_CREATOR_DATA,
      name: account.username ?? 'Somebody new',
      user_id: uid,
    });
    store.update(`users/${uid}`, { is_creator: true, creator_id });
  }
  return uid;
}
