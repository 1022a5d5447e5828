import { useSessionTracking } from '#/analytics/sessions';
import { useAuth } from '#/features/accounts';

export function SessionTracker() {
  useSessionTracking(useAuth().user?.uid);
  return null;
}
