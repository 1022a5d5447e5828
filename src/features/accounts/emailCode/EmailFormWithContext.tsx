/*
 * Binds one text input to the email value of the surrounding form, with the shared validation
 * rules; the error message and the submit handler come from the parent.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from '#/i18n';
import { PASSWORDLESS_EMAIL_FORM } from '#/ui/forms/formRules';
import { FormTextInput } from '../auth/FormTextInput';

type Props = { errorMessage?: string; onSubmitEditing: () => void };

/** The address field of the form around it. */
export function EmailFormWithContext(field: Props) {
  const { t } = useTranslation();
  // Needs a FormProvider above it: without one the context is null and this line throws.
  const { control } = useFormContext<{ email: string }>();
  return (
    <FormTextInput
      {...field}
      control={control}
      name="email"
      rules={PASSWORDLESS_EMAIL_FORM.email}
      title={t('PasswordlessAuth.EmailInput.emailLabel')}
      placeholder={t('PasswordlessAuth.EmailInput.emailPlaceholder')}
      keyboardType="email-address"
      autoComplete="email"
      autoCorrect={false}
      returnKeyType="done"
    />
  );
}
