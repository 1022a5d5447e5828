/*
 * Shows the fields for a new account, the password requirements and the sign-up button. The form
 * keeps the typed values and checks them against the sign-up rules before the parent's `onSubmit`
 * sees them. The parent creates the account and reports back through the busy flag and the error
 * text.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { SIGN_UP_FORM } from '#/ui/forms/formRules';
import { Body4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import {
  type EmailAndPassword,
  EmailPasswordFormWithContext,
} from './EmailPasswordFormWithContext';

type Props = {
  onSubmit: (values: EmailAndPassword) => void;
  /**
   * Shown at the password field, also when the trouble is an address that is already taken.
   */
  signUpFailedError?: string;
  isLoading: boolean;
};

export function SignUpForm({ onSubmit, signUpFailedError, isLoading }: Props) {
  const { t } = useTranslation();
  const { control, handleSubmit } = useForm({ defaultValues: { email: '', password: '' } });
  // Shared by the button and the keyboard's key; the latter does nothing while `isLoading` is
  // true.
  const submit = handleSubmit(onSubmit);
  return (
    <View style={styles.form}>
      <EmailPasswordFormWithContext
        control={control}
        formRules={SIGN_UP_FORM}
        errorMessagePassword={signUpFailedError}
        onSubmitEditing={() => !isLoading && submit()}
        isNewPassword
      />
      <Body4 style={styles.hint}>{t('AuthScreens.SignUp.PasswordRequirements')}</Body4>
      <FullWidthSolidButton
        text={t('AuthScreens.SignUp.SignUpButton')}
        type="primary"
        borderRadius={9}
        isLoading={isLoading}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  hint: { color: mainTheme.colors.neutral_7 },
});
