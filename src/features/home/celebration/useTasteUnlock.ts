/*
 * Notices when the number of saves crosses the threshold and keeps the unlock pending until the
 * caller reports that its celebration has begun. Storing is a separate step, so an unlock that was
 * pending but not stored comes up again on a new mount.
 */
import { useState } from 'react';

import { trackEvent } from '#/analytics/track';
import {
  markTasteProfileCelebrationShown,
  TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD,
  usePreferences,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'Home' });

const isUnlocked = (saves: number | null) =>
  saves !== null && saves >= TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD;

/** Whether the person's taste profile has unlocked and nobody has cheered it yet. */
export function useTasteUnlock(userId: string, saves: number | null, isOtherCelebration: boolean) {
  const { userPreferences, isLoading } = usePreferences();
  const isStored = userPreferences.tasteProfileCelebrationShown === true;

  const [lastSaves, setLastSaves] = useState<number | null>(null);
  const [isPending, setIsPending] = useState(false);
  // Compared during render, so the crossing is caught in the same pass. With a threshold of 5,
  // going from 4 to 5 or from null to 5 sets it pending, and 5 to 6 doesn't. A crossing during
  // another celebration is passed over.
  if (saves !== lastSaves) {
    setLastSaves(saves);
    if (isUnlocked(saves) && !isUnlocked(lastSaves) && !isOtherCelebration) setIsPending(true);
  }

  return {
    isTasteUnlockDue: isPending && !isStored && !isLoading && isUnlocked(saves),
    markTasteUnlockBegun: () => setIsPending(false),
    /** Only what was really seen is never shown again. */
    async storeTasteUnlockShown() {
      if (isStored) return;
      const save_count = saves ?? TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD;
      // The event is tracked only after the mark was stored; a failure is logged and not thrown to
      // the caller.
      try {
        await markTasteProfileCelebrationShown(userId);
        trackEvent('taste_profile_celebration_shown', { save_count });
      } catch (error) {
        logger.error('Failed marking taste profile celebration shown', { error });
      }
    },
  };
}
