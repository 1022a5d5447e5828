import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { useBackToOnboarding } from '../auth/useBackToOnboarding';
import { maskEmail } from './emailAddress';
import { PasswordlessCodeForm } from './PasswordlessCodeForm';
import { useCodeSignIn } from './useCodeSignIn';

export function PasswordlessVerifyCode() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PasswordlessVerifyCode'>>();
  const { email, isNewAccount, hasPasswordProvider, returnToOnboardingAfterAuth = false } = params;
  const signIn = useCodeSignIn({ email, isNewAccount });
  useBackToOnboarding(returnToOnboardingAfterAuth);

  return (
    <KeyboardAwareScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <Display5 accessibilityRole="header">{t('PasswordlessAuth.VerifyCode.title')}</Display5>
      <PasswordlessCodeForm
        {...signIn}
        maskedEmail={maskEmail(email)}
        isNewAccount={isNewAccount}
        hasPasswordProvider={hasPasswordProvider}
        onSignInWithPassword={() =>
          navigation.navigate(SCREENS.AUTH.LOGIN, { prefillEmail: email })
        }
      />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { gap: 16, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24 },
});
