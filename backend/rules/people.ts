import { LONGEST_NAME } from '../api/input';
import type { AccessRule, Condition } from '../types';
import {
  administrator,
  all,
  any,
  changesOnly,
  friend,
  keeps,
  openProfile,
  owner,
  sets,
  signedIn,
  written,
} from './conditions';
import { asksFor } from './filters';

/** Standing and counts come from the back end and from administrators. */
const keepsAccount = keeps(
  'email',
  'providers',
  'is_creator',
  'status',
  'friends_count',
  'total_recipes_count',
  'ftu_recipe_saves_count',
  'tasteProfileSummary',
  'created_at',
  'updated_by',
  'deleted_at',
  'deleted_by',
);

/** Capitals, blanks or signs that don't show would give a second person the look of a name. */
const takesFreeName = any(
  keeps('username'),
  written(({ username }, { store }) => {
    if (!username) return true;
    if (typeof username !== 'string' || /[^!-~]|[A-Z]/.test(username)) return false;
    return store.count({ from: 'users', where: [['username', '==', username]] }) === 0;
  }),
);

/** Reviews and other documents bear them, and a document holds only so much. */
export const keepsShort = all(
  ...['name', 'username', 'profile_photo'].map((field) =>
    sets(field, (value) => String(value).length <= LONGEST_NAME),
  ),
);

const superAdministrator: Condition = ({ caller }) => caller?.claims.adminRole === 'super_admin';
/** Or the team could make itself super administrators, and so act as anybody. */
const setsRoles = any(superAdministrator, all(administrator, keeps('adminRole')));
const ownerOrOffice = any(owner, administrator);

export const peopleRules: AccessRule[] = [
  {
    path: 'users/{uid}',
    get: signedIn,
    // Anybody may ask whether a name is taken; going through the users is work of the back office.
    list: any(asksFor('username'), administrator),
    create: all(owner, keepsAccount, takesFreeName, keepsShort),
    update: all(any(all(owner, keepsAccount), administrator), takesFreeName, keepsShort),
  },
  { path: 'public/{uid}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/profile/{id}', get: owner, create: owner, update: owner },
  { path: 'users/{uid}/profile/stats', get: signedIn },
  { path: 'users/{uid}/settings/{id}', get: owner, create: owner, update: owner },
  // What the app has sent under a key, and which of its photos have followed.
  {
    path: 'users/{uid}/import_keys/{id}',
    get: owner,
    update: all(owner, changesOnly('photos')),
  },
  { path: 'users/{uid}/metrics/usage', get: ownerOrOffice },
  { path: 'users/{uid}/referrals/stats', get: owner },
  { path: 'users/{uid}/meta/roles', get: ownerOrOffice, create: setsRoles, update: setsRoles },
  {
    path: 'users/{uid}/consent/{id}',
    get: ownerOrOffice,
    list: ownerOrOffice,
    create: ownerOrOffice,
    update: ownerOrOffice,
  },
  { path: 'users/{uid}/friends/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/user_following/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/user_followers/{id}', get: signedIn, list: signedIn },
  { path: 'users/{uid}/following/{id}', get: owner, list: owner, create: owner, delete: owner },
  {
    path: 'users/{uid}/notifications/{id}',
    get: owner,
    list: owner,
    update: all(
      owner,
      changesOnly('read'),
      sets('read', (read) => typeof read === 'boolean'),
    ),
    delete: owner,
  },
  {
    path: 'users/{uid}/taste_profile/{id}',
    get: any(owner, openProfile, friend, administrator),
    create: administrator,
    update: administrator,
  },
  { path: 'users/{uid}/taste_profile_signals/{id}', get: owner, create: owner },
  { path: 'users/{uid}/recipe_cost_savings/{id}', list: owner },
  { path: 'suggested_users/{id}', list: signedIn },
  { path: 'deletions/{id}', list: administrator },
];
