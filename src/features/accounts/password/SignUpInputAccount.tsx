/*
 * Creates an account with e-mail and password or through a social provider. Each way has its own
 * function, as their failures and follow-up differ, but they share the busy flag and the one error
 * text shown in the form. On success the busy flag stays set until the auth hook calls back.
 */
import { useState } from 'react';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { useAppDispatch } from '#/core/store/store';
import { type TextKey, useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { Title1 } from '#/ui/text';
import { authErrorCode } from '../auth/authErrors';
import { AuthProviderType, type SocialProvider } from '../auth/authTypes';
import { useAuth } from '../auth/useAuth';
import { useResetLoadingOnAuthSettled } from '../auth/useResetLoadingOnAuthSettled';
import type { EmailAndPassword } from './EmailPasswordFormWithContext';
import { PasswordPage } from './PasswordPage';
import { SignUpForm } from './SignUpForm';
import { SocialButtons } from './SocialButtons';

const UNKNOWN = 'AuthScreens.SignUp.SignUpError.Unknown';

const logger = createLogger({ component: 'SignUpInputAccount', screen: 'SignUpInputAccount' });

export function SignUpInputAccount() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { handleEmailSignUp, handleSocialLogin } = useAuth();
  const [isBusy, setIsBusy] = useState(false);
  const [signUpFailedError, setSignUpFailedError] = useState<TextKey>();
  const oneAtATime = useOneAtATime();
  // Needed for the successful paths: `signUp` and `signUpWith` clear the flag themselves only in
  // their `catch`.
  useResetLoadingOnAuthSettled(() => setIsBusy(false));

  async function signUp({ email, password }: EmailAndPassword) {
    setIsBusy(true);
    try {
      await handleEmailSignUp(email, password);
    } catch (error) {
      // The one failure that gets a text of its own, as the person can act on it by logging in
      // instead. The others share `UNKNOWN`.
      const isTaken = authErrorCode(error) === 'auth/email-already-in-use';
      setSignUpFailedError(
        isTaken ? 'AuthScreens.SignUp.SignUpError.AccountAlreadyExistsError' : UNKNOWN,
      );
      logger.error('Could not sign up', { error, email });
      setIsBusy(false);
    }
  }

  async function signUpWith(provider: SocialProvider) {
    setIsBusy(true);
    try {
      const { uid } = await handleSocialLogin(provider);
      // Not awaited, so the outcome of this read doesn't reach the `catch` below, which deals with
      // the sign-in.
      void dispatch(fetchCurrentUserById({ userId: uid }));
    } catch (error) {
      // Has to come before the return for Apple, or the form would stay busy after a failed Apple
      // sign-in.
      setIsBusy(false);
      // A failure with Apple is neither shown nor logged.
      if (provider === AuthProviderType.Apple) return;
      setSignUpFailedError(UNKNOWN);
      logger.error('Could not sign up', { error, provider });
    }
  }

  return (
    <PasswordPage>
      <Title1 accessibilityRole="header">{t('AuthScreens.SignUp.Title')}</Title1>
      <SignUpForm
        onSubmit={(values) => oneAtATime(() => signUp(values))}
        signUpFailedError={signUpFailedError && t(signUpFailedError)}
        isLoading={isBusy}
      />
      <SocialButtons
        googleText={t('AuthScreens.SignUp.SocialButtons.Google')}
        appleText={t('AuthScreens.SignUp.SocialButtons.Apple')}
        onPress={signUpWith}
      />
    </PasswordPage>
  );
}
