import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { Display5 } from '#/ui/text';

/** The first-run pages will stand here. Until then a person signs up and goes on to the app. */
export function OnboardingNewUserExperience() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { user, markOnboardingAsComplete, resetUnauthenticatedOnboarding } = useAuth();

  const leave = useEffectEvent(() => {
    if (!user) void resetUnauthenticatedOnboarding();
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  function signUp() {
    navigation.navigate(SCREENS.AUTH.PASSWORDLESS_EMAIL_INPUT, {
      isSignUp: true,
      returnToOnboardingAfterAuth: true,
    });
  }
  function finish() {
    markOnboardingAsComplete();
    void resetUnauthenticatedOnboarding();
  }

  return (
    <SafeAreaContainerView hasPaddingBottom>
      <View style={styles.page}>
        <Display5 accessibilityRole="header" style={styles.title}>
          {t('AppOnboarding.Title')}
        </Display5>
        <FullWidthSolidButton
          text={t(
            user ? 'AppOnboarding.ButtonSignUp' : 'PasswordlessAuth.BottomSheet.continueWithEmail',
          )}
          type="primary"
          onPress={user ? finish : signUp}
        />
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', padding: 32 },
  title: { marginTop: 'auto', marginBottom: 'auto', textAlign: 'center' },
});
