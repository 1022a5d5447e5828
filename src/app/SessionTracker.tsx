/*
 * Feeds the sign-in state to session tracking and draws nothing.
 */
import { useSessionTracking } from '#/analytics/sessions';
import { useAuth } from '#/features/accounts';

export function SessionTracker() {
  const { user, isAuthLoading } = useAuth();
  useSessionTracking(user?.uid, !isAuthLoading);
  return null;
}
