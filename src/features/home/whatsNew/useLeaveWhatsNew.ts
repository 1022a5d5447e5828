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

  // What a link has opened above it may lead anywhere, and then takes it along.
  useEffect(() => {
    if (!isFocused) return;
    const stops = [
      onBackButton(() => true),
      navigation.addListener('beforeRemove', (event) => {
        if (!mayLeave.current) event.preventDefault();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isFocused, navigation]);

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
