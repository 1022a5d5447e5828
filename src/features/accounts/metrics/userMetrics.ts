/*
 * Reads the one usage document under a person's metrics; its counts may be missing, so readers
 * need a default.
 */
import { getDocument } from '#/core/backend/documents';

/** Counted by the back end. */
export interface UserMetrics {
  uid: string;
  user_lifetime_savings_usd?: number;
  recipe_cost_use_count?: number;
}

export const getUserMetrics = (
  uid: string,
  options?: { fromServer?: boolean },
): Promise<UserMetrics | null> =>
  getDocument<UserMetrics>(`users/${uid}/metrics`, 'usage', options);
