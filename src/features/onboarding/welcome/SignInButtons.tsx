/*
 * Renders the sign-in buttons and passes each press to its owner, keeping no state. `inProgress`
 * comes from outside: the matching provider's button shows that it is loading, and none of the
 * buttons can be pressed until it is cleared.
 */
import { AuthProviderType, type SocialProvider } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { isAppleSignInSupported } from '#/platform/services/appleSignIn';

import { AuthSheetButton } from './AuthSheetButton';

type Props = {
  /** While one is being tried, no other can be. */
  inProgress: SocialProvider | undefined;
  onChooseSocial: (method: SocialProvider) => void;
  /**
   * Email starts no attempt that `inProgress` could name, so its button has no loading state.
   */
  onChooseEmail: () => void;
};

/** The ways into an account, in a column. */
export function SignInButtons({ inProgress, onChooseSocial, onChooseEmail }: Props) {
  const { t } = useTranslation();
  // A fragment, so the owner's container sets the gap between the buttons; the Apple one is left
  // out where it isn't supported.
  return (
    <>
      {isAppleSignInSupported && (
        <AuthSheetButton
          isDark
          text={t('PasswordlessAuth.BottomSheet.signInWithApple')}
          iconName="SocialApple"
          isLoading={inProgress === AuthProviderType.Apple}
          isPressable={!inProgress}
          onPress={() => onChooseSocial(AuthProviderType.Apple)}
        />
      )}
      <AuthSheetButton
        text={t('PasswordlessAuth.BottomSheet.signInWithGoogle')}
        iconName="SocialGoogle"
        isLoading={inProgress === AuthProviderType.Google}
        isPressable={!inProgress}
        onPress={() => onChooseSocial(AuthProviderType.Google)}
      />
      <AuthSheetButton
        text={t('PasswordlessAuth.BottomSheet.continueWithEmail')}
        iconName="Envelope"
        isPressable={!inProgress}
        onPress={onChooseEmail}
      />
    </>
  );
}
