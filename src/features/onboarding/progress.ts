import { removeItem } from '#/platform/device/keyValue';

export const ONBOARDING_PROGRESS_STORAGE_KEY = 'ONBOARDING_CURRENT_PAGE';

export const clearOnboardingProgress = (): Promise<void> =>
  removeItem(ONBOARDING_PROGRESS_STORAGE_KEY).catch(() => {});
