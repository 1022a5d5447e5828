/*
 * Puts the links for resending and for signing in with a password below the code form. It holds no
 * state: its own props steer the links, and the rest pass unchanged to the code form.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import { StyledLine } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';
import { type CodeFormProps, CodeFormWithContext } from './CodeFormWithContext';

const { colors } = mainTheme;

type Props = CodeFormProps & {
  onResend: () => void;
  /**
   * Changes the wording and colour of the link; the press handler stays attached meanwhile.
   */
  isResending?: boolean;
  /**
   * This flag alone decides whether the password link is shown; passing onSignInWithPassword
   * without it shows nothing.
   */
  hasPasswordProvider?: boolean;
  onSignInWithPassword?: () => void;
};

/** The code, and the ways on for who hasn't got one that works. */
export function PasswordlessCodeForm({
  onResend,
  isResending = false,
  hasPasswordProvider = false,
  onSignInWithPassword,
  ...code
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.form}>
      <CodeFormWithContext {...code} />
      <StyledLine />
      <View style={styles.links}>
        <TextButton
          title={t(`PasswordlessAuth.VerifyCode.${isResending ? 'resending' : 'resend'}`)}
          color={isResending ? colors.neutral_6 : colors.shade_2}
          height={44}
          onPress={onResend}
        />
        {hasPasswordProvider && (
          <TextButton
            title={t('PasswordlessAuth.VerifyCode.signInWithPassword')}
            height={44}
            onPress={onSignInWithPassword}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 }, links: { alignItems: 'center' } });
