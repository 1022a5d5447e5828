/*
 * Lays out the welcome screen: an intro video, a title, sign-up and login buttons and a language
 * pill, with up to three bottom sheets over them. The variant picks the title and goes to
 * `useOnboardingRoad`, which decides when the first-run pages open. Sign-up runs its `getStarted`,
 * while login only leaves a mark there and opens a sheet; the pages follow, if at all, once the
 * person is signed in. The third sheet's visibility comes from `useWelcomeBack`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onboardingInstagramIntro } from '#/assets/videos';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { type TextKey, useLanguage, useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { PillButton } from '#/ui/buttons/PillButton';
import { TextButton } from '#/ui/buttons/TextButton';
import { getLanguageFlagIcon, getLanguagePillCode } from '#/ui/language/appLanguages';
import { StyledPadding } from '#/ui/layout';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { IntroVideo } from '../kit/IntroVideo';
import { LanguageSelectBottomSheet } from '../language/LanguageSelectBottomSheet';
import { AuthBottomSheet } from './AuthBottomSheet';
import { useOnboardingRoad } from './useOnboardingRoad';
import { useOnboardingVariant } from './useOnboardingVariant';
import { useWelcomeBack } from './useWelcomeBack';
import { WelcomeBackBottomSheet } from './WelcomeBackBottomSheet';

const { colors } = mainTheme;

/** What a person sees who isn't signed in. */
export function AppOnboarding() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Starts as 'A' and can turn to 'B' while the screen is up, so the title can change too.
  const variant = useOnboardingVariant();
  const { getStarted, markLoginPressed } = useOnboardingRoad(variant);
  // Its sheet is mounted only when there is an account, because the account supplies the sheet's
  // email and provider.
  const welcomeBack = useWelcomeBack();
  // One value for both sheets, so login and language can't be open together; `undefined` closes
  // them.
  const [openSheet, setOpenSheet] = useState<'login' | 'language'>();
  const oneAtATime = useOneAtATime();
  const closeSheet = () => setOpenSheet(undefined);
  const language = useLanguage();
  const pillCode = getLanguagePillCode(language);
  const title: TextKey = `AppOnboarding.${variant === 'B' ? 'TitleVariantB' : 'Title'}`;

  // Padding doesn't move the language pill, which is positioned absolutely, so the pill adds the
  // top inset itself: an inset of 47 puts it at 55.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <StyledPadding height={50} />
      <IntroVideo source={onboardingInstagramIntro} />
      <StyledPadding height={28} />
      <Display5 accessibilityRole="header" style={styles.title}>
        {t(title)}
      </Display5>
      <StyledPadding height={28} />
      <View style={styles.fullWidth}>
        <FullWidthSolidButton
          text={t('AppOnboarding.ButtonSignUp')}
          type="primary"
          onPress={() => oneAtATime(getStarted)}
        />
      </View>
      <StyledPadding height={23} />
      <TextButton
        title={t('AppOnboarding.Login')}
        color={colors.primary_1}
        onPress={() => {
          // Without this mark a login under variant B would not lead on to the first-run pages. It
          // stays set when the sheet is dismissed.
          markLoginPressed();
          setOpenSheet('login');
        }}
      />
      <StyledPadding height={20} />

      <View style={[styles.language, { top: top + 8 }]}>
        <PillButton
          accessibilityLabel={`${t('AppOnboarding.Pages.LanguageSelect.Title')}, ${pillCode}`}
          iconName={getLanguageFlagIcon(language)}
          text={pillCode}
          contentSize={20}
          backgroundColor={colors.shade_6}
          paddingHorizontal={12}
          paddingVertical={6}
          onPress={() => setOpenSheet('language')}
        />
      </View>

      <AuthBottomSheet mode="login" isVisible={openSheet === 'login'} onDismiss={closeSheet} />
      <LanguageSelectBottomSheet isVisible={openSheet === 'language'} onDismiss={closeSheet} />
      {welcomeBack.account && (
        <WelcomeBackBottomSheet
          {...welcomeBack.account}
          isVisible={welcomeBack.isVisible}
          onDismiss={welcomeBack.dismiss}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: 32,
    backgroundColor: colors.background,
  },
  title: { textAlign: 'center' },
  fullWidth: { alignSelf: 'stretch' },
  language: { position: 'absolute', right: 16 },
});
