import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SCREENS } from '#/app/routes';
import { useAuth } from './useAuth';

/**
 * First-run pages that were begun before signing in keep the sign-in screens in place afterwards, so
 * nothing else would lead on. It also holds while a screen that was opened from this one signs in.
 */
export function useBackToOnboarding(isWanted: boolean): void {
  const navigation = useNavigation();
  const { isAuthenticated, isOnboardingComplete } = useAuth();
  const isDue = isWanted && isAuthenticated && !isOnboardingComplete;
  useEffect(() => {
    if (!isDue) return;
    navigation.navigate(SCREENS.ONBOARDING.ONBOARDING_NEW_USER_EXPERIENCE, undefined, {
      pop: true,
    });
  }, [isDue, navigation]);
}
