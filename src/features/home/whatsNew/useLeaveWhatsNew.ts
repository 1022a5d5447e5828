import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import {
  clearWhatsNewEducationDismissedLocally,
  markWhatsNewEducationDismissedLocally,
  markWhatsNewEducationSeen,
  useAuth,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { onBackButton } from '#/platform/screen/backButton';

const logger = createLogger({ screen: 'WhatIsNewEducation' });

/** Only the screen's own buttons lead away from it, and either way it has been seen. */
export function useLeaveWhatsNew() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const userId = useAuth().user?.uid;
  const mayLeave = useRef(false);

  useEffect(() => (isFocused ? onBackButton(() => true) : undefined), [isFocused]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!mayLeave.current) event.preventDefault();
      }),
    [navigation],
  );

  return (goAway: () => void) => {
    if (mayLeave.current) return;
    mayLeave.current = true;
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
