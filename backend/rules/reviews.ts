import type { AccessRule } from '../types';
import {
  administrator,
  any,
  type FieldTest,
  ofParent,
  own,
  sharedBy,
  stored,
  written,
} from './conditions';
import { asksFor, asksForOwn } from './filters';
import { ofReadableRecipe } from './recipes';

/** What was taken down is gone for everybody else. */
const stands = asksFor('deleted_at', (time) => time === null);

const isShared = sharedBy('user_id');
const isOwn = own('user_id');
/** A review bears its recipe's name and picture. */
const isVisible: FieldTest = (review, request) =>
  !review.deleted_at &&
  (isOwn(review, request) || (isShared(review, request) && ofReadableRecipe(review, request)));
/** Whoever may see a review may see who likes it. */
const seesLikes = ofParent('reviews', isVisible);

export const reviewRules: AccessRule[] = [
  {
    path: 'reviews/{id}',
    get: any(stored(isVisible), administrator),
    list: administrator,
    sift: stands,
    delete: stored(isOwn),
  },
  {
    path: 'reviews/{id}/likes/{like}',
    get: seesLikes,
    list: any(seesLikes, asksForOwn('user_id')),
  },
  {
    path: 'review_reports/{id}',
    list: any(asksForOwn('reporter_id'), administrator),
    create: written(own('reporter_id')),
  },
  {
    path: 'feedback/{id}',
    list: any(asksForOwn('user_id'), administrator),
    create: written(own('user_id')),
  },
];
