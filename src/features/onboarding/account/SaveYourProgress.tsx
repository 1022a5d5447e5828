/*
 * Offers sign-in by social account or email and has a cover shown while an account is being set
 * up. A social choice runs through useSocialSignIn, and its inProgress decides together with the
 * state from useAuth whether the cover is up; email leads to another screen. The cover is not
 * drawn here but requested and dismissed over eventBus.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { buttonPressed } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { SCREENS } from '#/app/routes';
import { type SocialProvider, useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';

import { BasePage } from '../kit/BasePage';
import { LegalLine } from '../welcome/LegalLine';
import { SignInButtons } from '../welcome/SignInButtons';
import { useSocialSignIn } from '../welcome/useSocialSignIn';

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  pagesCount: number;
  /** It lies over the first-run pages, and they go on by themselves. */
  isInline?: boolean;
  onClose?: () => void;
  /**
   * Called only when isInline is true.
   */
  onAuthenticated?: () => void;
};

/** From here on the first-run pages need an account. */
export function SaveYourProgress({
  pageIndex,
  previousPageIndex,
  pagesCount,
  isInline = false,
  onClose,
  onAuthenticated,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isAuthenticated, isHandlingAuthStateChange } = useAuth();
  const { inProgress, signInWith } = useSocialSignIn({ component: 'SaveYourProgress' });

  // Derived, so that it can outlive neither this page nor the sign-in.
  const isSettingUp = Boolean(inProgress) && isHandlingAuthStateChange && !isAuthenticated;
  // As an effect event it reads the current t without being a dependency, so a new t doesn't take
  // the cover away and show it again.
  const showSettingUp = useEffectEvent(() =>
    eventBus.publishEventLoadingScreenShown({ title: t('SaveYourProgress.SettingUpAccount') }),
  );
  useEffect(() => {
    if (!isSettingUp) return;
    showSettingUp();
    // This cleanup runs when isSettingUp turns false and also when the page unmounts, so each
    // cover shown gets its dismissal. Without it, leaving in the middle of a sign-in would keep
    // the cover up.
    return eventBus.publishEventLoadingScreenDismissed;
  }, [isSettingUp]);

  const goOn = useEffectEvent(() => {
    if (isInline) onAuthenticated?.();
  });
  // Runs on mount as well, so somebody who is already signed in is passed on at once. Since goOn
  // is an effect event, a parent that hands over a new callback on each render doesn't cause a
  // second call.
  useEffect(() => {
    if (isAuthenticated) goOn();
  }, [isAuthenticated]);

  function chooseSocial(method: SocialProvider) {
    // Tracked before the sign-in starts, so the choice counts however the sign-in ends.
    buttonPressed('save_progress_auth_method_selected', { method });
    void signInWith(method);
  }
  function chooseEmail() {
    buttonPressed('save_progress_auth_method_selected', { method: 'email' });
    navigation.navigate(SCREENS.AUTH.PASSWORDLESS_EMAIL_INPUT, {
      isSignUp: true,
      returnToOnboardingAfterAuth: true,
    });
  }

  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      title={t('SaveYourProgress.Title')}
      onBackPress={onClose ?? navigation.goBack}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.buttons}>
        <SignInButtons
          inProgress={inProgress}
          onChooseSocial={chooseSocial}
          onChooseEmail={chooseEmail}
        />
      </ScrollView>
      <View style={styles.legal}>
        <LegalLine onOpen={(screen) => navigation.navigate(screen)} />
      </View>
    </BasePage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
  legal: { paddingHorizontal: 24, paddingBottom: 16 },
});
