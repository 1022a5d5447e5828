import type { AccessRule } from '../types';
import { administrator, any, own, signedIn, stored, written } from './conditions';
import { asksForOwn } from './filters';

export const reviewRules: AccessRule[] = [
  { path: 'reviews/{id}', get: signedIn, list: signedIn, delete: stored(own('user_id')) },
  { path: 'reviews/{id}/likes/{like}', get: signedIn, list: signedIn },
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
