import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { selectEmailValidationConfig } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { normalizeEmail } from './emailAddress';
import { getCreateAccountErrorTranslationKey } from './emailCodeMessages';
import {
  type CreatePasswordlessAccountResult,
  createPasswordlessAccount,
} from './emailCodeService';
import { PasswordlessEmailForm } from './PasswordlessEmailForm';
import { useEmailValidation } from './useEmailValidation';

const logger = createLogger({ screen: 'PasswordlessEmailInput' });

export function PasswordlessEmailInput() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PasswordlessEmailInput'>>();
  const { isSignUp = false, prefillEmail, returnToOnboardingAfterAuth } = params ?? {};

  const { isValidating, validateEmail } = useEmailValidation(
    useAppSelector(selectEmailValidationConfig),
  );
  const [errorMessage, setErrorMessage] = useState<string>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const oneAtATime = useOneAtATime();

  const askForCode = (
    email: string,
    { isNewAccount = false, providers = [] }: CreatePasswordlessAccountResult,
  ) =>
    navigation.navigate(SCREENS.AUTH.PASSWORDLESS_VERIFY_CODE, {
      email,
      isNewAccount,
      hasPasswordProvider: providers.includes('password'),
      returnToOnboardingAfterAuth,
    });

  async function requestCode(typed: string) {
    const email = normalizeEmail(typed);
    const validation = await validateEmail(email);
    if (!validation.isValid) {
      setErrorMessage(validation.error);
      return;
    }
    setIsSubmitting(true);
    setErrorMessage(undefined);
    const context = { action: isSignUp ? 'signup' : 'login' } as const;
    try {
      const reply = await createPasswordlessAccount({ email, context });
      if (reply.success) askForCode(email, reply);
      else setErrorMessage(t(getCreateAccountErrorTranslationKey(reply.errorCode)));
    } catch (error) {
      logger.error('Could not ask for a code', { error, email });
      setErrorMessage(t('PasswordlessAuth.EmailInput.errorGeneric'));
    }
    setIsSubmitting(false);
  }

  return (
    <PasswordlessEmailForm
      title={t(`PasswordlessAuth.EmailInput.${isSignUp ? 'titleSignUp' : 'titleSignIn'}`)}
      initialEmail={prefillEmail}
      onSubmit={({ email }) => oneAtATime(() => requestCode(email))}
      errorMessage={errorMessage}
      isLoading={isSubmitting || isValidating}
    />
  );
}
