import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { resetRoutesToHome } from '#/app/navigationRef';
import { tavoPlateImage } from '#/assets/images';
import { SUPPORT_ADDRESS } from '#/core/appLinks';
import { closeAllSheets, setDragging } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { composeMail } from '#/platform/device/mail';
import { createLogger } from '#/platform/logger';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Body3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { Failure } from './ErrorBoundary';

const logger = createLogger({ component: 'SentryDefaultFallback' });

type Props = Omit<Failure, 'resetError'> & Partial<Pick<Failure, 'resetError'>>;

/** Stands where the app was when a screen fails to draw. The store lies inside the part that failed. */
export function SentryDefaultFallback({ error, eventId, resetError }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();

  const goHome = () => {
    logger.error('User attempted to recover from error boundary', {
      errorMessage: error.message,
      eventId,
      action: 'navigate_home',
    });
    try {
      if (resetError) resetError();
      store.dispatch(closeAllSheets());
      store.dispatch(setDragging(false));
      resetRoutesToHome();
    } catch (failure) {
      logger.error('Could not go back to the home page', {
        error: failure,
        context: 'fallback_navigation_failed',
        originalError: error.message,
      });
    }
  };

  return (
    <View style={styles.screen}>
      <View style={styles.middle}>
        <Image source={tavoPlateImage} contentFit="contain" style={styles.plate} />
        <Title2 accessibilityRole="header" style={styles.text}>
          {t('SentryDefaultFallback.title')}
        </Title2>
        <Body3 style={styles.text}>{t('SentryDefaultFallback.subtitle')}</Body3>
        <UnderLineTextButton title={t('SentryDefaultFallback.reportIssue')} onPress={reportIssue} />
      </View>
      <View style={[styles.bottom, { paddingBottom: bottom + 24 }]}>
        <SolidButton type="big" text={t('SentryDefaultFallback.backToHome')} onPress={goHome} />
      </View>
    </View>
  );
}

async function reportIssue() {
  const isOpen = await composeMail({
    to: SUPPORT_ADDRESS,
    subject: 'Bug Report',
    body: 'Hi team, I found a bug in the app...',
  });
  if (!isOpen) logger.error('No app takes the mail', { context: 'send_email_failed' });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.background },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  plate: { width: 160, height: 160 },
  text: { textAlign: 'center' },
  bottom: { paddingHorizontal: 18 },
});
