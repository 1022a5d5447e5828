import type { AccessRule, Condition, Fields } from '../types';
import {
  all,
  any,
  friend,
  keeps,
  openProfile,
  own,
  owner,
  sharedBy,
  signedIn,
  stored,
  written,
} from './conditions';
import { asksForOwn } from './filters';

/** For others than its owner. */
export const isVisiblePlate = ({ status, visibility }: Fields) =>
  status !== 'deleted' && visibility !== 'private';
const visitor = any(openProfile, friend);
const ofVisiblePlate: Condition = ({ params, store }) =>
  isVisiblePlate(store.get(`users/${params.uid}/plates/${params.plate}`)?.fields ?? {});
/** Whoever may see a plate may see who likes it. */
const seesLikes = any(owner, all(ofVisiblePlate, visitor));
const writesOwn = all(owner, keeps('like_count'), any(keeps('user_id'), written(own('user_id'))));

export const plateRules: AccessRule[] = [
  {
    path: 'users/{uid}/plates/{id}',
    get: any(owner, all(stored(isVisiblePlate), visitor)),
    list: owner,
    sift: visitor,
    create: writesOwn,
    update: writesOwn,
    delete: owner,
  },
  { path: 'users/{uid}/plates/{plate}/likes/{id}', get: seesLikes, list: seesLikes },
  // Those of reviews too.
  { path: '**/likes/{id}', list: asksForOwn('user_id') },
  { path: 'users/{uid}/social_plates_feed/{id}', list: owner },
  { path: 'trending_plates/{id}', get: stored(sharedBy('user_id')), sift: signedIn },
];
