/*
 * Collects an e-mail address and hands it to the caller once it passes the rules. The keyboard's
 * send key and the button share one `submit`, so both ways run the same checks. Sending the link
 * and handling its failures belong to the parent, which returns a failure as `errorMessage`.
 */
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { RESET_PASSWORD_FORM } from '#/ui/forms/formRules';
import { Body3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { FormTextInput } from '../auth/FormTextInput';
import { AnimatedLargePillButton } from './AnimatedLargePillButton';

/** Not among the translated texts. */
const EMAIL = 'Email';

type Props = { submitForm: (email: string) => void; errorMessage?: string };

export function ForgotPasswordForm({ submitForm, errorMessage }: Props) {
  const { t } = useTranslation();
  // With `onTouched` the first check waits until the field is left, so no error shows during the
  // first typing; after that each change is checked.
  const { control, handleSubmit } = useForm({ defaultValues: { email: '' }, mode: 'onTouched' });
  // Reading `isValid` here subscribes the component to it, which keeps the button's disabled state
  // current.
  const { isValid } = useFormState({ control });
  // The send key ignores the button's disabled state, but `handleSubmit` still holds back an
  // address that the rules reject.
  const submit = handleSubmit(({ email }) => submitForm(email));
  return (
    <View style={styles.form}>
      <FormTextInput
        control={control}
        name="email"
        rules={RESET_PASSWORD_FORM.email}
        title={EMAIL}
        placeholder={EMAIL}
        errorMessage={errorMessage}
        keyboardType="email-address"
        autoComplete="email"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      <Body3 style={styles.description}>{t('AuthScreens.ForgotPassword.Description')}</Body3>
      <AnimatedLargePillButton
        text={t('AuthScreens.ForgotPassword.SendLinkButton')}
        isDisabled={!isValid}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  description: { marginBottom: 16, color: mainTheme.colors.neutral_7 },
});
