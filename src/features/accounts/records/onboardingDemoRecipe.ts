import { getItem, removeItem, setItem } from '#/platform/device/keyValue';

const keyOf = (userId: string) => `ONBOARDING_DEMO_RECIPE_SAVED_${userId}`;

// Remembers that the kitchen was given a recipe to begin with. Without storage it counts like any other.

export const markOnboardingDemoRecipeSaved = (userId: string): Promise<void> =>
  setItem(keyOf(userId), 'true').catch(() => {});

export const getOnboardingDemoRecipeSaved = (userId: string): Promise<boolean> =>
  getItem(keyOf(userId)).then(
    (value) => value === 'true',
    () => false,
  );

export const clearOnboardingDemoRecipeSaved = (userId: string): Promise<void> =>
  removeItem(keyOf(userId)).catch(() => {});
