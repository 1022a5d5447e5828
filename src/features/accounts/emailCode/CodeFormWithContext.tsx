/*
 * Draws the code step from its props alone: the code, the error and the progress belong to the
 * parent, and each edit goes back through onCodeChange. The status row below the boxes shows one
 * thing at a time, with an error taking the place of the spinner.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Body3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { VerifyCodeInput } from './VerifyCodeInput';

const { colors } = mainTheme;

export type CodeFormProps = {
  maskedEmail: string;
  isNewAccount?: boolean;
  code: string;
  onCodeChange: (code: string) => void;
  /**
   * An empty string counts as no error, both for the boxes and for the status row.
   */
  errorMessage?: string;
  isVerifying?: boolean;
};

/** Where the code went, its boxes, and what came of it. */
export function CodeFormWithContext({
  maskedEmail,
  isNewAccount = false,
  code,
  onCodeChange,
  errorMessage,
  isVerifying = false,
}: CodeFormProps) {
  const { t } = useTranslation();
  const subtitle = isNewAccount ? 'subtitleNewAccount' : 'subtitleExistingAccount';
  // Follows the same precedence as the status row: the error if there is one, else the verifying
  // text, else a falsy value when there is nothing to say.
  useAnnouncement(errorMessage || (isVerifying && t('PasswordlessAuth.VerifyCode.verifying')));
  return (
    <View>
      <Body3>{t(`PasswordlessAuth.VerifyCode.${subtitle}`, { email: maskedEmail })}</Body3>
      <View style={styles.code}>
        <VerifyCodeInput value={code} onChange={onCodeChange} hasError={Boolean(errorMessage)} />
      </View>
      <View style={styles.status}>
        {errorMessage ? (
          <Body3 style={styles.error}>{errorMessage}</Body3>
        ) : (
          isVerifying && (
            <>
              <ActivityIndicator
                accessibilityLabel={t('Common.Controls.Loading')}
                size="small"
                color={colors.neutral_7}
              />
              <Body3>{t('PasswordlessAuth.VerifyCode.verifying')}</Body3>
            </>
          )
        )}
      </View>
    </View>
  );
}

/**
 * The status row keeps its height of 40 while empty, so the layout below doesn't jump when a
 * spinner or a one-line error appears.
 */
const styles = StyleSheet.create({
  code: { paddingTop: 32, paddingBottom: 12 },
  status: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  error: { flexShrink: 1, textAlign: 'center', color: colors.error_2 },
});
