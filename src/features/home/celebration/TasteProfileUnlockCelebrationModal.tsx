import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing } from 'react-native-reanimated';

import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import type { TasteProfile } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { CelebrationLayer } from './CelebrationLayer';
import { TasteSummaryCard } from './TasteSummaryCard';
import { useEntrance } from './useEntrance';
import { useTimeline } from './useTimeline';

const { colors } = mainTheme;
const EASE_OUT = Easing.out(Easing.cubic);
const COUNTING_MS = 1800;
/** The scores begin to rise, and are there. */
const MOMENTS_MS = [980, 980 + COUNTING_MS];

type Props = {
  isVisible: boolean;
  userId: string;
  tasteProfile: TasteProfile | null;
  profile: UserProfileDocument | null;
  onDismiss: () => void;
  onSharePress: () => void;
  onModalFullyShown: () => void;
};

/** Cheers the moment in which a person's taste profile unlocks. */
export function TasteProfileUnlockCelebrationModal({
  isVisible,
  userId,
  tasteProfile,
  profile,
  onDismiss,
  onSharePress,
  onModalFullyShown,
}: Props) {
  const { t } = useTranslation();
  const [hasAppeared, setHasAppeared] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    triggerHaptic('success');
    return () => setHasAppeared(false);
  }, [isVisible]);
  const passed = useTimeline(isVisible, MOMENTS_MS);
  const headline = useEntrance(isVisible, { duration: 280, rise: 16, easing: EASE_OUT });
  const card = useEntrance(isVisible, { delay: 280, duration: 300, rise: 28, easing: EASE_OUT });

  return (
    <CelebrationLayer
      isVisible={isVisible}
      label={t('Home.TasteProfileCelebration.Title')}
      onShow={() => {
        setHasAppeared(true);
        onModalFullyShown();
      }}
      areFireworksOn={hasAppeared}
      isPanelShown={passed >= 2}
      shareText={t('Home.TasteProfileCelebration.ShareCta')}
      onShare={onSharePress}
      leaveText={t('Home.TasteProfileCelebration.DismissCta')}
      onLeave={onDismiss}
      background={
        <LinearGradient
          colors={[`${colors.shade_5}00`, colors.shade_5]}
          locations={[0.3, 1]}
          style={StyleSheet.absoluteFill}
        />
      }
    >
      <Animated.View style={[styles.headline, headline]}>
        <Title1 accessibilityRole="header" style={styles.centred}>
          {t('Home.TasteProfileCelebration.Title')}
        </Title1>
        <Subtitle3 style={styles.centred}>{t('Home.TasteProfileCelebration.Subtitle')}</Subtitle3>
      </Animated.View>
      <Animated.View style={[styles.card, card]}>
        <TasteSummaryCard
          {...{ userId, tasteProfile, profile }}
          isShown={isVisible}
          isCounting={passed >= 1}
          countingMs={COUNTING_MS}
        />
      </Animated.View>
    </CelebrationLayer>
  );
}

const styles = StyleSheet.create({
  headline: { gap: 6 },
  centred: { textAlign: 'center' },
  card: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
