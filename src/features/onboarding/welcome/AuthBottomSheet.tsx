/*
 * Offers sign-in through a social provider or by email, in a sheet worded for login or sign-up.
 * Social choices go through `useSocialSignIn`, which reports the attempt under way and can close
 * the sheet itself; email closes the sheet and moves on to the address screen. Both report the
 * chosen method and the mode to analytics first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { buttonPressed } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import type { SocialProvider } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { Title3 } from '#/ui/text';
import { LegalLine } from './LegalLine';
import { SheetHeading } from './SheetHeading';
import { SignInButtons } from './SignInButtons';
import { useSocialSignIn } from './useSocialSignIn';

type Props = { mode: 'login' | 'signup'; isVisible: boolean; onDismiss: () => void };

/** The ways into an account. */
export function AuthBottomSheet({ mode, isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The hook calls `onDismiss` after a success and after a failed Apple attempt; after a failed
  // Google attempt the sheet stays open for another try.
  const { inProgress, signInWith } = useSocialSignIn({ component: 'AuthBottomSheet', onDismiss });
  const isSignUp = mode === 'signup';

  function chooseSocial(method: SocialProvider) {
    // Keeps a second press from being reported and tried while a provider is still at work.
    if (inProgress) return;
    buttonPressed('auth_method_selected', { method, intent: mode });
    void signInWith(method);
  }

  function chooseEmail() {
    buttonPressed('auth_method_selected', { method: 'email', intent: mode });
    onDismiss();
    // The mode travels along as `isSignUp`, so that the next screen knows which of the two it
    // serves.
    navigation.navigate(SCREENS.AUTH.PASSWORDLESS_EMAIL_INPUT, { isSignUp });
  }

  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={onDismiss}
      onPressBackdrop={onDismiss}
      shouldShowIndicator
      header={
        <SheetHeading>
          <Title3 accessibilityRole="header">
            {t(`PasswordlessAuth.BottomSheet.${isSignUp ? 'titleSignUp' : 'titleLogin'}`)}
          </Title3>
        </SheetHeading>
      }
    >
      <View style={styles.body}>
        <SignInButtons
          inProgress={inProgress}
          onChooseSocial={chooseSocial}
          onChooseEmail={chooseEmail}
        />
        {isSignUp && (
          <LegalLine
            onOpen={(screen) => {
              // The sheet lies above every screen.
              onDismiss();
              navigation.navigate(screen);
            }}
          />
        )}
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, paddingTop: 24, paddingHorizontal: 24 } });
