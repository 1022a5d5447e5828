/*
 * Owns a small form with a single email value and shares it with the field through FormProvider.
 * The keyboard's done key and the button both run the same submit, which validates before the
 * parent's onSubmit gets the address. Loading and error state come from the parent.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n';
import { KeyboardStickyView } from '#/platform/screen/keyboardViews';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { EmailFormWithContext } from './EmailFormWithContext';

const { colors } = mainTheme;

type Props = {
  title: string;
  /**
   * Read as the form's default on the first render; a later change doesn't replace what is in the
   * field.
   */
  initialEmail?: string;
  onSubmit: (values: { email: string }) => void;
  errorMessage?: string;
  isLoading?: boolean;
};

/** Asks for an address; its button stays above the keyboard. */
export function PasswordlessEmailForm({
  title,
  initialEmail = '',
  onSubmit,
  errorMessage,
  isLoading = false,
}: Props) {
  const { t } = useTranslation();
  // Used twice: as the offset while the keyboard is open, and as the footer's bottom padding,
  // which is at least 20. An inset of 34 gives a padding of 34, an inset of 0 gives 20.
  const { bottom } = useSafeAreaInsets();
  const form = useForm({ defaultValues: { email: initialEmail } });
  // Renders again on each keystroke, so the button becomes pressable with the first character.
  // Whether the address is valid is checked only on submit.
  const typed = useWatch({ control: form.control, name: 'email' });
  const submit = form.handleSubmit(onSubmit);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Display5 accessibilityRole="header">{title}</Display5>
        <FormProvider {...form}>
          <EmailFormWithContext errorMessage={errorMessage} onSubmitEditing={submit} />
        </FormProvider>
      </ScrollView>
      <KeyboardStickyView offset={{ opened: bottom }}>
        <View style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}>
          <FullWidthSolidButton
            text={t('PasswordlessAuth.EmailInput.continueButton')}
            borderRadius={9}
            isLoading={isLoading}
            isPressable={!isLoading && typed.length > 0}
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
