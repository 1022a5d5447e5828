/*
 * Remembers on the device, by user id, whether a celebration was shown; failed reads and writes
 * are swallowed, so callers need no catch.
 */
import { getItem, removeItem, setItem } from '#/platform/device/keyValue';

export const firstRecipeSavedCelebrationShownKey = (userId: string) =>
  `FIRST_RECIPE_SAVED_CELEBRATION_SHOWN_${userId}`;

// One celebration too many is better than a screen that fails over it.

export const markFirstRecipeSavedCelebrationShown = (userId: string): Promise<void> =>
  setItem(firstRecipeSavedCelebrationShownKey(userId), 'true').catch(() => {});

/**
 * Nothing stored, any text but 'true' and a failed read all give false.
 */
export const getFirstRecipeSavedCelebrationShown = (userId: string): Promise<boolean> =>
  getItem(firstRecipeSavedCelebrationShownKey(userId)).then(
    (stored) => stored === 'true',
    () => false,
  );

export const clearFirstRecipeSavedCelebrationShown = (userId: string): Promise<void> =>
  removeItem(firstRecipeSavedCelebrationShownKey(userId)).catch(() => {});
