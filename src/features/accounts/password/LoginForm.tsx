/*
 * Shows the login fields, the button that submits them and the link for a forgotten password. The
 * typed values stay in this form's state until `handleSubmit` has checked them; only then does the
 * parent's `onSubmit` get them. Busy state and failure come from the parent.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { TextButton } from '#/ui/buttons/TextButton';
import { LOGIN_FORM } from '#/ui/forms/formRules';
import { mainTheme } from '#/ui/theme';
import {
  type EmailAndPassword,
  EmailPasswordFormWithContext,
} from './EmailPasswordFormWithContext';

type Props = {
  onSubmit: (values: EmailAndPassword) => void;
  onForgotPasswordPress: () => void;
  /**
   * Already translated. It appears at the password field, even when the address may be what was
   * wrong.
   */
  loginFailedError?: string;
  isLoading: boolean;
  /**
   * Only the first render counts: `useForm` takes it as a default value, so a later change doesn't
   * replace what the field holds.
   */
  initialEmail?: string;
};

export function LoginForm({
  onSubmit,
  onForgotPasswordPress,
  loginFailedError,
  isLoading,
  initialEmail = '',
}: Props) {
  const { t } = useTranslation();
  const { control, handleSubmit } = useForm({
    defaultValues: { email: initialEmail, password: '' },
  });
  // The keyboard's key reaches this only while `isLoading` is false.
  const submit = handleSubmit(onSubmit);
  return (
    <View style={styles.form}>
      <EmailPasswordFormWithContext
        control={control}
        formRules={LOGIN_FORM}
        isBigTitle
        errorMessagePassword={loginFailedError}
        onSubmitEditing={() => !isLoading && submit()}
      />
      <FullWidthSolidButton
        text={t('AuthScreens.Login.LogInButton')}
        type="primary"
        borderRadius={9}
        isLoading={isLoading}
        onPress={submit}
      />
      <TextButton
        title={t('AuthScreens.Login.ForgotPasswordButton')}
        color={mainTheme.colors.shade_2}
        style={styles.link}
        onPress={onForgotPasswordPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 }, link: { alignSelf: 'center' } });
