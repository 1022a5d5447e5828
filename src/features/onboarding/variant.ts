import { setAnalyticsOnboardingVariant } from '#/analytics/track';
import { getRemoteConfigValue } from '#/core/remoteConfig';
import { getItem, setItem } from '#/platform/device/keyValue';

/** One of two orders of the first-run pages. */
export type OnboardingVariant = 'A' | 'B';

export const ONBOARDING_VARIANT_STORAGE_KEY = 'ONBOARDING_VARIANT';

export const normalizeVariant = (text: string | null): OnboardingVariant | null =>
  text === 'A' || text === 'B' ? text : null;

export async function getStoredOnboardingVariant(): Promise<OnboardingVariant | null> {
  try {
    return normalizeVariant(await getItem(ONBOARDING_VARIANT_STORAGE_KEY));
  } catch {
    return null;
  }
}

/** Chosen once for the life of an installation; ask when remote configuration is ready. */
export async function getOrAssignOnboardingVariant(): Promise<OnboardingVariant> {
  const stored = await getStoredOnboardingVariant();
  const variant =
    stored ?? normalizeVariant(getRemoteConfigValue('onboarding_variant', 'A')) ?? 'A';
  if (!stored) await setItem(ONBOARDING_VARIANT_STORAGE_KEY, variant).catch(() => {});
  setAnalyticsOnboardingVariant(variant);
  return variant;
}
