/*
 * Greets a returning person with the account last used here and the ways to continue with it. A
 * Google account gets a Google button, with a one-time code by email as the second choice; any
 * other provider gets the email way alone, under another label. The Google way runs through
 * `useSocialSignIn`, the email way closes the sheet and passes the address to the next screen, and
 * choosing a different account just dismisses.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '#/app/routes';
import { AuthProviderType, type LastSignedInRecord } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { TextButton } from '#/ui/buttons/TextButton';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { Body3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { AuthSheetButton } from './AuthSheetButton';
import { SheetHeading } from './SheetHeading';
import { useSocialSignIn } from './useSocialSignIn';
import { WelcomeBackAddress } from './WelcomeBackAddress';

const { colors } = mainTheme;

type Props = LastSignedInRecord & { isVisible: boolean; onDismiss: () => void };

/** Offers the quickest way back into the account that was used here last. */
export function WelcomeBackBottomSheet({ email, provider, isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // On success the hook calls `onDismiss`; a failed or cancelled Google attempt leaves the sheet
  // open.
  const { inProgress, signInWith } = useSocialSignIn({
    component: 'WelcomeBackBottomSheet',
    onDismiss,
  });
  // An Apple account also takes the email way here; no Apple button is shown.
  const hasGoogle = provider === AuthProviderType.Google;

  function continueWithCode() {
    onDismiss();
    // The person has an account already, so this is a login, and the known address goes along to
    // be filled in.
    navigation.navigate(SCREENS.AUTH.PASSWORDLESS_EMAIL_INPUT, {
      isSignUp: false,
      prefillEmail: email,
    });
  }

  // Only Google can be tried from this sheet, so any `inProgress` means that its button is
  // loading.
  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={onDismiss}
      onPressBackdrop={onDismiss}
      shouldShowIndicator
      header={
        <SheetHeading>
          <Title2 accessibilityRole="header">{t('WelcomeBack.title')}</Title2>
          <Body3 style={styles.subtitle}>{t('WelcomeBack.subtitle')}</Body3>
          <WelcomeBackAddress email={email} provider={provider} />
        </SheetHeading>
      }
    >
      <View style={styles.body}>
        {hasGoogle && (
          <AuthSheetButton
            text={t('WelcomeBack.continueWithGoogle')}
            iconName="SocialGoogle"
            isLoading={Boolean(inProgress)}
            isPressable={!inProgress}
            onPress={() => signInWith(AuthProviderType.Google)}
          />
        )}
        <FullWidthSolidButton
          text={t(`WelcomeBack.${hasGoogle ? 'emailOneTimeCode' : 'continueButton'}`)}
          type="primary"
          isPressable={!inProgress}
          onPress={continueWithCode}
        />
        <TextButton
          title={t('WelcomeBack.differentAccount')}
          color={colors.neutral_7}
          style={styles.other}
          onPress={onDismiss}
        />
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginTop: 8, marginBottom: 4, color: colors.neutral_7 },
  body: { gap: 16, paddingTop: 24, paddingHorizontal: 24 },
  other: { alignSelf: 'center' },
});
