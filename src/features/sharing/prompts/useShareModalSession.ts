import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { observable } from '#/core/async/observable';
import { updateUserPreferences, usePreferences } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ hook: 'useShareModalSession' });
const DELAY_MS = 300;

/** Holds until the app ends, also when the preference could not be written. */
const dismissed = observable<Record<string, boolean>>({});

type Options = {
  /** The screen's own conditions. */
  shouldShow: boolean;
  isPersistentlyHidden?: boolean;
  currentUserId?: string;
  preferenceKey: 'hideFolderShareModal' | 'hideGroceryListShareModal';
};

/** Shows a share prompt on the screen in front, until the person has answered it once. */
export function useShareModalSession({
  shouldShow,
  isPersistentlyHidden,
  currentUserId,
  preferenceKey,
}: Options) {
  const key = `${currentUserId}/${preferenceKey}`;
  const isDismissed = useSyncExternalStore(dismissed.subscribe, dismissed.get)[key];
  const { isLoading } = usePreferences();
  const isFocused = useIsFocused();
  const isWanted = shouldShow && isFocused && !isLoading && !isPersistentlyHidden && !isDismissed;

  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setIsDue(true), DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isWanted]);

  /** Don't wait for it: without a connection the write waits too. */
  async function dismiss() {
    dismissed.set({ [key]: true });
    if (!currentUserId) return;
    await updateUserPreferences(currentUserId, { [preferenceKey]: true }, { mayWait: true }).catch(
      (error) => logger.error('Failed to remember a dismissed share prompt', { error }),
    );
  }

  return { isVisible: isWanted && isDue, dismiss };
}
