import {
  clearWhatsNewEducationDismissedLocally,
  markWhatsNewEducationDismissedLocally,
  markWhatsNewEducationSeen,
  useAuth,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { useHeldScreen } from '#/ui/dialogue/useHeldScreen';

const logger = createLogger({ screen: 'WhatIsNewEducation' });

/** Only the screen's own buttons lead away from it, and either way it has been seen. */
export function useLeaveWhatsNew() {
  const userId = useAuth().user?.uid;
  const release = useHeldScreen();

  return (goAway: () => void) => {
    if (!release()) return;
    if (userId) {
      // The button at home goes at once; it is back if this can't be stored.
      markWhatsNewEducationDismissedLocally(userId);
      markWhatsNewEducationSeen(userId).catch((error) => {
        logger.error('markWhatsNewEducationSeen failed', { error });
        clearWhatsNewEducationDismissedLocally(userId);
      });
    }
    goAway();
  };
}
