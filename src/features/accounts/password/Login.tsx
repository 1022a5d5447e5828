/*
 * Logs somebody in, either with e-mail and password or through a social provider. Both ways end in
 * `logIn`, which marks the screen busy, awaits `signIn` and passes a failure to `showFailure`; the
 * text key stored there reaches the form translated. After a success nothing here navigates.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { type TextKey, useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { authErrorCode } from '../auth/authErrors';
import { AuthProviderType, type SocialProvider } from '../auth/authTypes';
import { useAuth } from '../auth/useAuth';
import { useResetLoadingOnAuthSettled } from '../auth/useResetLoadingOnAuthSettled';
import type { EmailAndPassword } from './EmailPasswordFormWithContext';
import { LoginForm } from './LoginForm';
import { PasswordPage } from './PasswordPage';
import { SocialButtons } from './SocialButtons';

/**
 * These codes share one text, so the message doesn't tell whether the address or the password was
 * wrong.
 */
const WRONG_CREDENTIALS = ['auth/user-not-found', 'auth/wrong-password', 'auth/invalid-credential'];

const logger = createLogger({ component: 'Login', screen: 'Login' });

/**
 * A provider is a string and a password login an object; `signIn` and `showFailure` tell them
 * apart by `typeof`.
 */
type Way = EmailAndPassword | SocialProvider;

export function Login() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'Login'>>();
  const { handleEmailLogin, handleSocialLogin } = useAuth();
  const [isBusy, setIsBusy] = useState(false);
  // Keeps the key rather than the text, so that `t` translates it at each render.
  const [loginFailedError, setLoginFailedError] = useState<TextKey>();
  const oneAtATime = useOneAtATime();
  // `logIn` leaves `isBusy` set when it succeeds, so this callback is what clears it then.
  useResetLoadingOnAuthSettled(() => setIsBusy(false));

  const signIn = (way: Way) =>
    typeof way === 'string' ? handleSocialLogin(way) : handleEmailLogin(way.email, way.password);

  function showFailure(way: Way, error: unknown) {
    // A failure with Apple gets neither a message nor a log entry. `logIn` has already ended the
    // busy state by now.
    if (way === AuthProviderType.Apple) return;
    const isWrong = WRONG_CREDENTIALS.includes(authErrorCode(error) ?? '');
    // For example, 'auth/wrong-password' gives `AuthScreens.Login.LoginError.UserNotFound`, while
    // a code outside the list gives the key ending in `Unknown`.
    setLoginFailedError(`AuthScreens.Login.LoginError.${isWrong ? 'UserNotFound' : 'Unknown'}`);
    logger.error('Could not log in', { error, email: typeof way === 'string' ? '' : way.email });
  }

  async function logIn(way: Way) {
    setIsBusy(true);
    try {
      await signIn(way);
      // Busy until the app has taken in who signed in.
    } catch (error) {
      setIsBusy(false);
      showFailure(way, error);
    }
  }

  return (
    <PasswordPage>
      <LoginForm
        onSubmit={(values) => oneAtATime(() => logIn(values))}
        onForgotPasswordPress={() => navigation.navigate(SCREENS.AUTH.FORGOT_PASSWORD)}
        loginFailedError={loginFailedError && t(loginFailedError)}
        isLoading={isBusy}
        initialEmail={params?.prefillEmail}
      />
      <SocialButtons
        googleText={t('AuthScreens.Login.SocialButtons.Google')}
        appleText={t('AuthScreens.Login.SocialButtons.Apple')}
        onPress={logIn}
      />
    </PasswordPage>
  );
}
