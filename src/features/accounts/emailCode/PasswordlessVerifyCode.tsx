import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import { StyledLine } from '#/ui/layout';
import { Body3, Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { maskEmail } from './emailAddress';
import { useCodeSignIn } from './useCodeSignIn';
import { VerifyCodeInput } from './VerifyCodeInput';

const { colors } = mainTheme;

export function PasswordlessVerifyCode() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PasswordlessVerifyCode'>>();
  const { email, isNewAccount, hasPasswordProvider, returnToOnboardingAfterAuth } = params;
  const { code, changeCode, errorMessage, isVerifying, isResending, resend } = useCodeSignIn({
    email,
    isNewAccount,
    onSignedIn: () => {
      if (!returnToOnboardingAfterAuth) return;
      navigation.navigate(SCREENS.ONBOARDING.ONBOARDING_NEW_USER_EXPERIENCE);
    },
  });
  const subtitle = isNewAccount
    ? 'PasswordlessAuth.VerifyCode.subtitleNewAccount'
    : 'PasswordlessAuth.VerifyCode.subtitleExistingAccount';

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <Display5 accessibilityRole="header">{t('PasswordlessAuth.VerifyCode.title')}</Display5>
      <Body3>{t(subtitle, { email: maskEmail(email) })}</Body3>
      <View style={styles.code}>
        <VerifyCodeInput value={code} onChange={changeCode} hasError={Boolean(errorMessage)} />
        <View accessibilityLiveRegion="polite" style={styles.status}>
          {errorMessage ? (
            <Body3 style={styles.error}>{errorMessage}</Body3>
          ) : (
            isVerifying && (
              <>
                <ActivityIndicator size="small" color={colors.neutral_7} />
                <Body3>{t('PasswordlessAuth.VerifyCode.verifying')}</Body3>
              </>
            )
          )}
        </View>
      </View>
      <StyledLine />
      <TextButton
        title={t(
          isResending
            ? 'PasswordlessAuth.VerifyCode.resending'
            : 'PasswordlessAuth.VerifyCode.resend',
        )}
        color={isResending ? colors.neutral_6 : colors.shade_2}
        onPress={resend}
      />
      {hasPasswordProvider && (
        <TextButton
          title={t('PasswordlessAuth.VerifyCode.signInWithPassword')}
          onPress={() => navigation.navigate(SCREENS.AUTH.LOGIN, { prefillEmail: email })}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_1 },
  content: { gap: 16, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24 },
  code: { gap: 12, paddingTop: 16 },
  status: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  error: { textAlign: 'center', color: colors.error_2 },
});
