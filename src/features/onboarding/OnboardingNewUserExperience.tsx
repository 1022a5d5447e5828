import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon } from '#/ui/icon/Icon';
import { SafeAreaContainerView } from '#/ui/layout';
import { Display5 } from '#/ui/text';
import { LegalLine } from './welcome/LegalLine';

/** The first-run pages will stand here. Until then a person signs up and goes on to the app. */
export function OnboardingNewUserExperience() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isAuthenticated, markOnboardingAsComplete, resetUnauthenticatedOnboarding } = useAuth();

  const leave = useEffectEvent(resetUnauthenticatedOnboarding);
  useEffect(() => navigation.addListener('beforeRemove', () => void leave()), [navigation]);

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
      <View style={styles.header}>
        {!isAuthenticated && <HeaderRoundIconButton name="BackArrow" onPress={navigation.goBack} />}
      </View>
      <View style={styles.greeting}>
        <Icon name="MiniLogo" size={106} style={styles.logo} />
        <Display5 accessibilityRole="header" style={styles.title}>
          {t('AppOnboarding.Title')}
        </Display5>
        {isAuthenticated ? (
          <FullWidthSolidButton
            text={t('AppOnboarding.ButtonSignUp')}
            type="primary"
            onPress={finish}
          />
        ) : (
          <>
            <FullWidthSolidButton
              text={t('PasswordlessAuth.BottomSheet.continueWithEmail')}
              type="primary"
              onPress={signUp}
            />
            <LegalLine onOpen={(screen) => navigation.navigate(screen)} />
          </>
        )}
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  header: { height: 64, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 16 },
  greeting: { flex: 1, justifyContent: 'center', gap: 32, padding: 32, paddingBottom: 96 },
  logo: { alignSelf: 'center' },
  title: { textAlign: 'center' },
});
