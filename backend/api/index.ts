import type { ApiRoutes } from '../types';
import { accountRoutes } from './accounts';
import { adminReviewRoutes } from './adminReviews';
import { groceryLineRoutes } from './groceryLines';
import { impersonationRoutes } from './impersonation';
import { peopleRoutes } from './people';
import { plateRoutes } from './plates';
import { recipeCostRoutes } from './recipeCosts';
import { recipeRoutes } from './recipes';
import { referralRoutes } from './referrals';
import { reviewRoutes } from './reviews';
import { sharingRoutes } from './sharing';

/** The paths of the app's HTTP back end, one module per domain. */
export const apiRoutes: ApiRoutes = {
  ...accountRoutes,
  ...impersonationRoutes,
  ...sharingRoutes,
  ...groceryLineRoutes,
  ...plateRoutes,
  ...peopleRoutes,
  ...referralRoutes,
  ...recipeRoutes,
  ...reviewRoutes,
  ...adminReviewRoutes,
  ...recipeCostRoutes,
};

/** Somebody who acts as another user may look and leave, and change nothing. */
export const openToImpersonated = (route: string) =>
  route.startsWith('GET ') || route === 'POST /impersonation/stop';
