import { useState } from 'react';
import { toThisPerson } from '#/core/async/toThisPerson';
import { withPatience } from '#/core/backend/withPatience';
import { showTryLaterModal } from '#/core/errorModal';
import {
  type UserPreferences,
  updateUserPreferences,
  useAuth,
  usePreferences,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { useFirstPreference } from './useFirstPreference';

const logger = createLogger({ hook: 'useStoredChoice' });

/**
 * A choice that moves once it is stored. When that fails the person is told, and sees what is stored:
 * another phone may have changed it.
 */
export function useStoredChoice<Choice>(
  read: (preferences: UserPreferences) => Choice,
  toPreferences: (choice: Choice) => Partial<UserPreferences>,
  failure = 'Error updating user preferences',
) {
  const uid = useAuth().user?.uid;
  const first = useFirstPreference(read);
  const stored = read(usePreferences().userPreferences);
  const [last, setLast] = useState<{ choice: Choice } | 'failed'>();

  async function choose(choice: Choice) {
    if (!uid) return;
    const tell = toThisPerson(showTryLaterModal);
    try {
      await withPatience(updateUserPreferences(uid, toPreferences(choice)));
      setLast({ choice });
    } catch (error) {
      setLast('failed');
      logger.error(failure, { error });
      tell(error);
    }
  }

  if (last === 'failed') return { chosen: stored, choose };
  return { chosen: last ? last.choice : first, choose };
}
