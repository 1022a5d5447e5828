/*
 * Turns the result of a referral code into a line that fades in and is handed to useAnnouncement
 * in the same words. An accepted code gives a heading and, below it, the referrer's name or a
 * general text; an error code gives its own text from a table. With neither, the outer view stays
 * there empty.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ReferralErrorCode } from '#/features/accounts';
import { type TextKey, useTranslation } from '#/i18n';
import { fadingOut } from '#/platform/screen/fadingOut';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/**
 * The Record type makes the compiler demand a text here as soon as another code joins
 * ReferralErrorCode.
 */
const ERROR_TEXTS: Record<ReferralErrorCode, TextKey> = {
  INVALID_FORMAT: 'AppOnboarding.Pages.ReferralCode.Error.InvalidFormat',
  CODE_NOT_FOUND: 'AppOnboarding.Pages.ReferralCode.Error.CodeNotFound',
  INVALID_CODE: 'AppOnboarding.Pages.ReferralCode.Error.InvalidCode',
  ALREADY_USED: 'AppOnboarding.Pages.ReferralCode.Error.AlreadyUsed',
  SELF_REFERRAL: 'AppOnboarding.Pages.ReferralCode.Error.SelfReferral',
  UNKNOWN: 'AppOnboarding.Pages.ReferralCode.Error.Unknown',
};

type Props = {
  isAccepted: boolean;
  errorCode?: ReferralErrorCode;
  referrerUsername?: string;
};

/** What has become of the code that was sent. */
export function ReferralOutcome({ isAccepted, errorCode, referrerUsername }: Props) {
  const { t } = useTranslation();
  const referral = referrerUsername
    ? t('AppOnboarding.Pages.ReferralCode.ReferredBy', {
        username: referrerUsername.replace(/^@?/, '@'),
      })
    : t('AppOnboarding.Pages.ReferralCode.CodeApplied');
  // Stays undefined without an error code, which also keeps the error row below from being drawn.
  const error = errorCode && t(ERROR_TEXTS[errorCode]);
  // An accepted code takes precedence over an error in what is announced.
  useAnnouncement(isAccepted ? referral : error);

  return (
    <View>
      {isAccepted && (
        <Animated.View entering={FadeIn} exiting={fadingOut()} style={styles.accepted}>
          <View style={styles.row}>
            <Icon name="CheckInCircleColorable" size={24} fill={colors.shade_2} />
            <Title5>{t('AppOnboarding.Pages.ReferralCode.Success')}</Title5>
          </View>
          <Subtitle3 style={referrerUsername ? styles.referrer : styles.applied}>
            {referral}
          </Subtitle3>
        </Animated.View>
      )}
      {error && (
        <Animated.View entering={FadeIn} exiting={fadingOut()} style={styles.row}>
          <Icon name="Close" size={24} fill={colors.error} />
          <Subtitle3 style={styles.error}>{error}</Subtitle3>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * In the error style, flexShrink lets a long message wrap beside its icon instead of running out
 * of the row.
 */
const styles = StyleSheet.create({
  accepted: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  referrer: { textAlign: 'center', color: colors.shade_2 },
  applied: { textAlign: 'center', color: colors.neutral_6 },
  error: { flexShrink: 1, color: colors.error },
});
