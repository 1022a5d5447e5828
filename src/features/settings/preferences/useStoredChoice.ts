import { useState } from 'react';
import { TimeLimitError } from '#/core/async/timeLimit';
import { withPatience } from '#/core/backend/withPatience';
import { showTryLaterModal } from '#/core/errorModal';
import { type UserPreferences, updateUserPreferences, useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ hook: 'useStoredChoice' });

/** A choice that moves once it is stored. When that fails it stays where it was, and the person is told. */
export function useStoredChoice<Choice>(
  first: Choice,
  toPreferences: (choice: Choice) => Partial<UserPreferences>,
  failure = 'Error updating user preferences',
) {
  const uid = useAuth().user?.uid;
  const [stored, setStored] = useState<{ choice: Choice }>();

  const chosen = stored ? stored.choice : first;

  async function choose(choice: Choice) {
    if (!uid) return;
    try {
      await withPatience(updateUserPreferences(uid, toPreferences(choice)));
      setStored({ choice });
    } catch (error) {
      // The store would still send the write once it is connected, and the mark be wrong.
      if (error instanceof TimeLimitError) {
        updateUserPreferences(uid, toPreferences(chosen)).catch(() => {});
      }
      logger.error(failure, { error });
      showTryLaterModal(error);
    }
  }

  return { chosen, choose };
}
