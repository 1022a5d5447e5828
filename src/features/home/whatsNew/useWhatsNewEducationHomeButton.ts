/*
 * Decides when home shows the button that leads to what's new, makes it rise, and counts the
 * launches in which it was due. Showing is judged by the count held from when home came into view,
 * while counting writes a new one. The count is written without waiting for the button's
 * two-second delay.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SCREENS } from '#/app/routes';
import {
  clearWhatsNewButtonSessionRecordedThisLaunch,
  hasRecordedWhatsNewButtonSessionThisLaunch,
  markWhatsNewButtonSessionRecordedThisLaunch,
  recordWhatsNewButtonSession,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import {
  shouldRecordWhatsNewButtonSession,
  shouldShowWhatsNewEducationHomeButton,
} from './whatsNewRules';

const logger = createLogger({ hook: 'useWhatsNewEducationHomeButton' });

const WHATS_NEW_EDUCATION_BUTTON_SHOW_DELAY_MS = 2000;
/**
 * Distance the button rises: at progress 0 it sits 48 points low, at 0.5 it is 24, at 1 it is in
 * place.
 */
const RISE = 48;

type Props = {
  userId: string | undefined;
  userImportedRecipeCount: number;
  isLoadingPreferences: boolean;
  isLoadingRecipes: boolean;
  hasSeenWhatsNewV1: boolean;
  whatsNewButtonSessionCount: number;
};

/** The way to what's new: it rises in the first launches in which the person has some recipes. */
export function useWhatsNewEducationHomeButton({
  userId,
  whatsNewButtonSessionCount,
  ...launch
}: Props) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  // Held from when home comes into view: counting this very launch must not hide the button.
  const [held, setHeld] = useState<{ userId?: string; count: number } | null>(null);
  const isHeld = held !== null && held.userId === userId;
  // Set while rendering, so the hook runs again at once. The held count is dropped when home loses
  // focus or the user changes, and taken up afresh once the preferences are loaded.
  if (held && !(isFocused && isHeld)) setHeld(null);
  else if (!held && isFocused && !launch.isLoadingPreferences) {
    setHeld({ userId, count: whatsNewButtonSessionCount });
  }
  // With 2 stored, this launch writes 3 while count stays 2, so the button remains. After home has
  // been left, 3 is held and the button is no longer due.
  const count = isFocused && isHeld ? held.count : whatsNewButtonSessionCount;

  const isDue = shouldShowWhatsNewEducationHomeButton({
    ...launch,
    whatsNewButtonSessionCountAtSessionStart: count,
  });
  const [isRevealed, setIsRevealed] = useState(false);
  const progress = useSharedValue(0);
  // Focus plays no part in this timer except through the count, so a button that is still due
  // after a short absence shows at once. When isDue turns false, the wait and the rise start over
  // the next time.
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      setIsRevealed(true);
      progress.set(withTiming(1, { duration: 400 }));
    }, WHATS_NEW_EDUCATION_BUTTON_SHOW_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsRevealed(false);
      progress.set(0);
    };
  }, [isDue, progress]);

  // The limit on the count is left out of this rule, so the launch after the last showing is
  // counted as well, from 3 to 4.
  const counts = isFocused && shouldRecordWhatsNewButtonSession(launch);
  useEffect(() => {
    if (!userId || !counts || hasRecordedWhatsNewButtonSessionThisLaunch(userId)) return;
    // Before the answer, or a home screen that is mounted anew would count once more.
    markWhatsNewButtonSessionRecordedThisLaunch(userId);
    // A refused write takes the mark back. Leaving home and returning turns counts off and on,
    // which runs this effect again for another try.
    recordWhatsNewButtonSession(userId, count).catch((error) => {
      logger.error('recordWhatsNewButtonSession failed', { error });
      clearWhatsNewButtonSessionRecordedThisLaunch(userId);
    });
  }, [userId, counts, count]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));
  return {
    isVisible: isFocused && isDue && isRevealed,
    animatedStyle,
    onPress: () => navigation.navigate(SCREENS.APP.WHAT_IS_NEW_EDUCATION),
  };
}
