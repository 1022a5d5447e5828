/*
 * Lays out the email and password fields of a form that the parent owns. The parent passes in the
 * control, the rules and the error texts, and this component keeps no state, so values and
 * submitting stay with the parent. It returns a fragment, which leaves the spacing of the fields
 * to the container around it.
 */
import type { Control, RegisterOptions } from 'react-hook-form';
import { useTranslation } from '#/i18n';
import { FormTextInput } from '../auth/FormTextInput';
import { PasswordInput } from './PasswordInput';

export type EmailAndPassword = { email: string; password: string };

type Props = {
  control: Control<EmailAndPassword>;
  /**
   * Needs an entry for both fields, even if one has no rules to set.
   */
  formRules: Record<keyof EmailAndPassword, RegisterOptions>;
  isBigTitle?: boolean;
  errorMessageEmail?: string;
  errorMessagePassword?: string;
  isNewPassword?: boolean;
  /** The return key of the password field. */
  onSubmitEditing: () => void;
};

export function EmailPasswordFormWithContext({
  control,
  formRules,
  isBigTitle = false,
  errorMessageEmail,
  errorMessagePassword,
  isNewPassword = false,
  onSubmitEditing,
}: Props) {
  const { t } = useTranslation();
  // Serves as the title and as the placeholder.
  const email = t('AuthScreens.InputFields.Email');
  return (
    <>
      <FormTextInput
        control={control}
        name="email"
        rules={formRules.email}
        title={email}
        placeholder={email}
        isBigTitle={isBigTitle}
        errorMessage={errorMessageEmail}
        keyboardType="email-address"
        autoComplete="email"
        autoCorrect={false}
      />
      <PasswordInput
        control={control}
        rules={formRules.password}
        isBigTitle={isBigTitle}
        errorMessage={errorMessagePassword}
        isNewPassword={isNewPassword}
        onSubmitEditing={onSubmitEditing}
      />
    </>
  );
}
