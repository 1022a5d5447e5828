/*
 * Gives the welcome screen its variant, asked for once remote configuration is ready; the empty
 * handler keeps 'A' if that fails.
 */
import { useEffect, useState } from 'react';
import { selectRemoteConfigReady } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { getOrAssignOnboardingVariant, type OnboardingVariant } from '../variant';

/** "A" until the device's variant is known. */
export function useOnboardingVariant(): OnboardingVariant {
  const [variant, setVariant] = useState<OnboardingVariant>('A');
  const isConfigured = useAppSelector(selectRemoteConfigReady);
  // Asking earlier could store a variant for good before the configured one has arrived.
  useEffect(() => {
    if (isConfigured) getOrAssignOnboardingVariant().then(setVariant, () => {});
  }, [isConfigured]);
  return variant;
}
