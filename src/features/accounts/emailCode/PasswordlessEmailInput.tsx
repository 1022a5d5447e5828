import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type RouteParams, SCREENS } from '#/app/routes';
import { selectEmailValidationConfig } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { PASSWORDLESS_EMAIL_FORM } from '#/ui/forms/formRules';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { FormTextInput } from '../auth/FormTextInput';
import { useOneAtATime } from '../auth/useOneAtATime';
import { normalizeEmail } from './emailAddress';
import { createPasswordlessAccount } from './emailCodeService';
import { useEmailValidation } from './useEmailValidation';

const { colors } = mainTheme;

const logger = createLogger({ screen: 'PasswordlessEmailInput' });

export function PasswordlessEmailInput() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PasswordlessEmailInput'>>();
  const { isSignUp = false, prefillEmail = '', returnToOnboardingAfterAuth } = params ?? {};

  const { control, handleSubmit } = useForm({ defaultValues: { email: prefillEmail } });
  const typedEmail = useWatch({ control, name: 'email' });
  const { isValidating, validateEmail } = useEmailValidation(
    useAppSelector(selectEmailValidationConfig),
  );
  const [errorMessage, setErrorMessage] = useState<string>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const oneAtATime = useOneAtATime();
  const isBusy = isSubmitting || isValidating;

  async function requestCode(typed: string) {
    const email = normalizeEmail(typed);
    const validation = await validateEmail(email);
    if (!validation.isValid) {
      setErrorMessage(validation.error);
      return;
    }
    setIsSubmitting(true);
    setErrorMessage(undefined);
    try {
      const context = { action: isSignUp ? 'signup' : 'login' } as const;
      const reply = await createPasswordlessAccount({ email, context });
      if (reply.success) {
        navigation.navigate(SCREENS.AUTH.PASSWORDLESS_VERIFY_CODE, {
          email,
          isNewAccount: reply.isNewAccount ?? false,
          hasPasswordProvider: reply.providers?.includes('password') ?? false,
          returnToOnboardingAfterAuth,
        });
      } else {
        setErrorMessage(
          t(
            reply.errorCode === 'invalid_email'
              ? 'PasswordlessAuth.EmailInput.errorInvalidEmail'
              : 'PasswordlessAuth.EmailInput.errorGeneric',
          ),
        );
      }
    } catch (error) {
      logger.error('Could not ask for a code', { error, email });
      setErrorMessage(t('PasswordlessAuth.EmailInput.errorGeneric'));
    }
    setIsSubmitting(false);
  }

  const submit = handleSubmit(({ email }) => oneAtATime(() => requestCode(email)));

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Display5 accessibilityRole="header">
          {t(
            isSignUp
              ? 'PasswordlessAuth.EmailInput.titleSignUp'
              : 'PasswordlessAuth.EmailInput.titleSignIn',
          )}
        </Display5>
        <FormTextInput
          control={control}
          name="email"
          rules={PASSWORDLESS_EMAIL_FORM.email}
          title={t('PasswordlessAuth.EmailInput.emailLabel')}
          placeholder={t('PasswordlessAuth.EmailInput.emailPlaceholder')}
          errorMessage={errorMessage}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={() => !isBusy && submit()}
        />
      </ScrollView>
      <KeyboardStickyView offset={{ opened: bottom }}>
        <View style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}>
          <FullWidthSolidButton
            text={t('PasswordlessAuth.EmailInput.continueButton')}
            borderRadius={9}
            isLoading={isBusy}
            isPressable={!isBusy && typedEmail.length > 0}
            onPress={submit}
          />
        </View>
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_1 },
  content: { gap: 24, paddingHorizontal: 24, paddingTop: 12 },
  footer: {
    paddingTop: 16,
    paddingHorizontal: 24,
    borderTopWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
