import { getItem, removeItem, setItem } from '#/platform/device/keyValue';

export const ONBOARDING_STARTED_STORAGE_KEY = 'ONBOARDING_STARTED';

// Remembers first-run pages that were begun before signing in. Without storage they start afresh.

export const markOnboardingStarted = (): Promise<void> =>
  setItem(ONBOARDING_STARTED_STORAGE_KEY, 'true').catch(() => {});

export const clearOnboardingStarted = (): Promise<void> =>
  removeItem(ONBOARDING_STARTED_STORAGE_KEY).catch(() => {});

export const getIsOnboardingStarted = (): Promise<boolean> =>
  getItem(ONBOARDING_STARTED_STORAGE_KEY).then(
    (value) => value === 'true',
    () => false,
  );
