/*
 * Decides when the welcome screen opens the first-run pages. There are three ways: `getStarted`,
 * an onboarding without an account that is marked as started, and a login under variant B whose
 * onboarding isn't complete. Two refs remember, without causing a render, whether login was
 * pressed and whether the hand-over took place.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { getLanguage, setLanguage } from '#/i18n';
import { getLanguageTrackingProperties } from '#/ui/language/appLanguages';
import { clearOnboardingProgress } from '../progress';
import type { OnboardingVariant } from '../variant';

/** When the welcome screen hands over to the first-run pages. */
export function useOnboardingRoad(variant: OnboardingVariant) {
  const navigation = useNavigation();
  const auth = useAuth();
  const { isAuthenticated, isOnboardingComplete, isUnauthenticatedOnboardingStarted } = auth;
  const hasPressedLogin = useRef(false);
  const hasHandedOver = useRef(false);
  const openPages = () => navigation.navigate(SCREENS.ONBOARDING.ONBOARDING_NEW_USER_EXPERIENCE);

  // Opens the pages at most once for each mounting of the screen, even if the flag goes off and on
  // again.
  const goOn = useEffectEvent(() => {
    if (hasHandedOver.current) return;
    hasHandedOver.current = true;
    openPages();
  });
  // The mark is used up even under variant A, which opens nothing here. As an effect event it
  // reads the current variant, yet a change of variant alone doesn't run it.
  const beginAfterLogin = useEffectEvent(() => {
    if (!hasPressedLogin.current) return;
    hasPressedLogin.current = false;
    if (variant !== 'B') return;
    void clearOnboardingProgress();
    openPages();
  });

  useEffect(() => {
    if (isUnauthenticatedOnboardingStarted) goOn();
  }, [isUnauthenticatedOnboardingStarted]);
  useEffect(() => {
    if (isAuthenticated && !isOnboardingComplete) beginAfterLogin();
  }, [isAuthenticated, isOnboardingComplete]);

  async function getStarted() {
    // The pages wait for the language to be saved; `keepLanguage` swallows its errors, so a failed
    // save doesn't keep them shut.
    await keepLanguage();
    void clearOnboardingProgress();
    auth.startUnauthenticatedOnboarding();
    openPages();
  }
  function markLoginPressed() {
    hasPressedLogin.current = true;
  }
  return { getStarted, markLoginPressed };
}

/** The language in use becomes the person's own choice. */
async function keepLanguage() {
  const language = getLanguage();
  if (!language) return;
  try {
    await setLanguage(language);
    trackEvent(AnalyticsEventName.LANGUAGE_SELECTED, {
      language,
      ...getLanguageTrackingProperties(language),
    });
  } catch {
    // The pages can be walked without it.
  }
}
