import { idOf, parentOf } from '../firestore/paths';
import { isRecord, same } from '../firestore/values';
import type { AccessRule, CommitCondition, Condition, Fields } from '../types';
import {
  administrator,
  all,
  any,
  changesOnly,
  type FieldTest,
  keeps,
  own,
  ownPage,
  pending,
  sets,
  signedIn,
  stored,
  written,
} from './conditions';
import { asksForOwn, asksForOwnPage } from './filters';
import { keepsShort } from './people';
import { isAdministrator } from './roles';

/** Verified channels and the listing come from the back end and from administrators. */
const standing = ['status', 'featured', 'followers', 'approved_by'];
const startsUnverified: FieldTest = ({ channels = {}, display_priority = 0, ...page }) =>
  same(channels, {}) &&
  display_priority === 0 &&
  standing.every((field) => page[field] === undefined);

/**
 * A recipe names its creator by an id. Whoever made a page under the id of a person, or of an
 * author whom people import, would own their recipes: the app only takes automatic ids.
 */
const takesFreshId: Condition = ({ params: { id = '' }, store }) =>
  /^[A-Za-z0-9]{20}$/.test(id) &&
  !store.get(`users/${id}`) &&
  store.count({ from: 'recipes', where: [['creator_id', '==', id]] }) === 0;

/** Everybody reads a page. */
const namesNoContacts = all(
  ...['email', 'phone'].map((field) => sets(field, (contact) => !contact)),
);

/** One id for each pair, so that nobody follows twice. */
const namesPair: FieldTest = ({ creator_id }, { caller, params }) =>
  typeof creator_id === 'string' && params.id === `${caller?.uid}_${creator_id}`;

/** A page's count moves exactly with the follows that the same commit makes or ends. */
const countsFollows: CommitCondition = ({ path, before, after }, { caller, changes, store }) => {
  if (isAdministrator(caller)) return true;
  const id = parentOf(path) === 'creators' ? idOf(path) : (after ?? before)?.creator_id;
  const page = changes.find((change) => change.path === `creators/${id}`);
  const follows = (fields?: Fields) => Number(fields !== undefined && fields.creator_id === id);
  const step = changes
    .filter((change) => parentOf(change.path) === 'creator_follows')
    .reduce((sum, change) => sum + follows(change.after) - follows(change.before), 0);
  const now = store.get(`creators/${id}`)?.fields;
  if (!now) return step <= 0;
  const counted = Number((page ? page.before : now)?.followers ?? 0);
  return (now.followers ?? 0) === Math.max(0, counted + step);
};

const ownSync = ownPage('user_id');
const inOwnName: FieldTest = ({ creator_data }, request) =>
  isRecord(creator_data) && own('user_id')(creator_data, request);

export const creatorRules: AccessRule[] = [
  {
    path: 'creators/{id}',
    get: signedIn,
    list: signedIn,
    create: all(
      namesNoContacts,
      keepsShort,
      any(all(written(own('user_id')), written(startsUnverified), takesFreshId), administrator),
    ),
    update: all(
      namesNoContacts,
      keepsShort,
      any(
        all(stored(own('user_id')), keeps('user_id', 'channels', 'display_priority', ...standing)),
        all(signedIn, changesOnly('followers')),
        administrator,
      ),
    ),
    commit: countsFollows,
  },
  {
    path: 'creator_follows/{id}',
    // The id alone tells who follows whom.
    get: ({ caller, params, existing }) =>
      caller !== undefined &&
      (existing ? existing.user_id === caller.uid : !!params.id?.startsWith(`${caller.uid}_`)),
    list: asksForOwn('user_id'),
    create: all(written(own('user_id')), written(namesPair)),
    delete: ({ caller, existing }) => caller !== undefined && existing?.user_id === caller.uid,
    commit: countsFollows,
  },
  {
    path: 'creator_applications/{id}',
    get: any(stored(own('user_id')), administrator),
    list: any(asksForOwn('user_id'), administrator),
    create: all(written(own('user_id')), written(pending)),
    update: administrator,
  },
  {
    path: 'creators_edit_applications/{id}',
    get: any(stored(own('user_id')), administrator),
    list: any(asksForOwn('user_id'), asksForOwnPage('creator_id'), administrator),
    create: all(written(own('user_id')), written(ownPage('creator_id')), written(pending)),
  },
  {
    path: 'creator_sync_jobs/{id}',
    get: stored(ownSync),
    list: asksForOwnPage('user_id'),
    sift: asksForOwn('creator_data.user_id'),
    create: all(written(ownSync), written(inOwnName), written(pending)),
    update: all(stored(ownSync), keeps('user_id', 'creator_data')),
  },
];
