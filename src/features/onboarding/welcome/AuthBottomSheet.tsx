import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { buttonPressed } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { AuthProviderType, type SocialProvider } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { isAppleSignInSupported } from '#/platform/services/appleSignIn';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { Title3 } from '#/ui/text';
import { AuthSheetButton } from './AuthSheetButton';
import { LegalLine } from './LegalLine';
import { SheetHeading } from './SheetHeading';
import { useSocialSignIn } from './useSocialSignIn';

type Props = { mode: 'login' | 'signup'; isVisible: boolean; onDismiss: () => void };

/** The ways into an account. */
export function AuthBottomSheet({ mode, isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { inProgress, signInWith } = useSocialSignIn({ component: 'AuthBottomSheet', onDismiss });
  const isSignUp = mode === 'signup';

  function chooseSocial(method: SocialProvider) {
    if (inProgress) return;
    buttonPressed('auth_method_selected', { method, intent: mode });
    void signInWith(method);
  }

  function chooseEmail() {
    buttonPressed('auth_method_selected', { method: 'email', intent: mode });
    onDismiss();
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
        {isAppleSignInSupported && (
          <AuthSheetButton
            isDark
            text={t('PasswordlessAuth.BottomSheet.signInWithApple')}
            iconName="SocialApple"
            isLoading={inProgress === AuthProviderType.Apple}
            isPressable={!inProgress}
            onPress={() => chooseSocial(AuthProviderType.Apple)}
          />
        )}
        <AuthSheetButton
          text={t('PasswordlessAuth.BottomSheet.signInWithGoogle')}
          iconName="SocialGoogle"
          isLoading={inProgress === AuthProviderType.Google}
          isPressable={!inProgress}
          onPress={() => chooseSocial(AuthProviderType.Google)}
        />
        <AuthSheetButton
          text={t('PasswordlessAuth.BottomSheet.continueWithEmail')}
          iconName="Envelope"
          isPressable={!inProgress}
          onPress={chooseEmail}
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
