/*
 * Draws the welcome card: a title, a progress bar while saving is under way, and two rows for
 * saving recipes and following a friend. Each row fades by itself when its step is done and
 * reports back. When both reports are in, the card fades as a whole and then calls
 * onBannerDismissed. Counts and flags belong to the caller; the card itself holds only which rows
 * have gone and whether it is over.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { PersonPaperIcon, PlusCirclePaperIcon } from '#/assets/images';
import { TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { ProgressBar } from '#/ui/loading/ProgressBar';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { LinearGradientText, Title3, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { FTUWelcomeBannerItem } from './FTUWelcomeBannerItem';
import { useFadeAway } from './useFadeAway';

const { colors, gradients, shadows } = mainTheme;
/**
 * Side of the square drawing. The circle's radius is 148 / 2 - 7 = 67, so its stroke of 14 reaches
 * 67 + 7 = 74, exactly the edge, and isn't cut off.
 */
const RING = 148;

type Props = {
  recipeSaveCount: number;
  isFollowStepCompleted: boolean;
  /**
   * While true, a skeleton stands in and the rows aren't mounted, so a step that is already done
   * begins to fade only when loading ends.
   */
  isLoading?: boolean;
  onSaveRecipePress: () => void;
  onFollowFriendPress: () => void;
  /** Both steps are done and the card has gone. */
  onBannerDismissed: () => void;
};

/** The first two things to do in the app. Each goes when it is done, and then the card does. */
export function FTUWelcomeBanner({
  recipeSaveCount,
  isFollowStepCompleted,
  isLoading = false,
  onSaveRecipePress,
  onFollowFriendPress,
  onBannerDismissed,
}: Props) {
  const { t } = useTranslation();
  const total = TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD;
  const hasSaves = recipeSaveCount > 0;
  // A count that jumps past the threshold completes the step too.
  const isSaveStepDone = recipeSaveCount >= total;

  const [isSaveRowGone, setIsSaveRowGone] = useState(false);
  const [isFollowRowGone, setIsFollowRowGone] = useState(false);
  const [isOver, setIsOver] = useState(false);
  // Set while rendering, so React draws again before anything is painted. If the count falls below
  // the threshold after the row has gone, the row returns by itself; this flag has to follow, or
  // the space between the rows would be missing and the card could later go with the step open.
  if (isSaveRowGone && !isSaveStepDone) setIsSaveRowGone(false);
  // Nothing sets isOver back, so from here on the card goes even if the count falls again.
  if (isSaveRowGone && isFollowRowGone && !isOver) setIsOver(true);
  const { isGone, fading } = useFadeAway(isOver, { onGone: onBannerDismissed });

  // The early returns come after the hooks, since React needs the same hooks in the same order in
  // each render.
  if (isGone) return null;
  if (isLoading) {
    return (
      <View style={[styles.card, styles.loading]}>
        <Skeleton width="70%" height={28} />
        <Skeleton height={64} radius={16} />
      </View>
    );
  }
  // With 3 saves and a threshold of 5 this reads "3 / 5" and the bar stands at 0.6. At 0, and from
  // 5 on, a plain gap takes their place.
  const count = `${recipeSaveCount} / ${total}`;
  // A follow without any saves is enough to switch to the active title.
  const isFresh = !hasSaves && !isFollowStepCompleted;
  return (
    <Animated.View style={[styles.card, fading]}>
      <Ring />
      <LinearGradientText>
        <Title3 accessibilityRole="header">
          {t(isFresh ? 'FTUWelcomeBanner.Title' : 'FTUWelcomeBanner.ActiveTitle')}
        </Title3>
      </LinearGradientText>
      {hasSaves && !isSaveStepDone ? (
        <View style={styles.progress}>
          <ProgressBar progress={recipeSaveCount / total} height={12} />
          <Title6>{count}</Title6>
        </View>
      ) : (
        <View style={styles.gap} />
      )}
      <FTUWelcomeBannerItem
        isCompleted={isSaveStepDone}
        iconImage={PlusCirclePaperIcon}
        title={t(
          hasSaves ? 'FTUWelcomeBanner.Item_1_ActiveTitle' : 'FTUWelcomeBanner.Item_1_Title',
        )}
        subtitle={hasSaves ? t('FTUWelcomeBanner.Item_1_ActiveSubtitle') : undefined}
        onPress={onSaveRecipePress}
        onFadeComplete={() => setIsSaveRowGone(true)}
      />
      {!isSaveRowGone && <View style={styles.betweenRows} />}
      <FTUWelcomeBannerItem
        isCompleted={isFollowStepCompleted}
        iconImage={PersonPaperIcon}
        title={t('FTUWelcomeBanner.Item_2_Title')}
        subtitle={t('FTUWelcomeBanner.Item_2_Subtitle')}
        onPress={onFollowFriendPress}
        onFadeComplete={() => setIsFollowRowGone(true)}
      />
    </Animated.View>
  );
}

/** An ornament that looks in at the corner. */
const Ring = () => (
  <Svg width={RING} height={RING} style={styles.ring} aria-hidden>
    <Defs>
      <LinearGradient id="welcomeRing" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor={gradients.primary[0]} />
        <Stop offset="1" stopColor={gradients.primary[1]} />
      </LinearGradient>
    </Defs>
    <Circle
      cx={RING / 2}
      cy={RING / 2}
      r={RING / 2 - 7}
      fill="none"
      stroke="url(#welcomeRing)"
      strokeWidth={14}
    />
  </Svg>
);

/**
 * The ring hangs over the top right corner and the card's hidden overflow trims it: of its 148
 * points, 148 - 104 = 44 show in height and 148 - 100 = 48 in width. It takes no touches, so it
 * can't get in the way of what lies near it.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginHorizontal: 8,
    marginBottom: 20,
    padding: 18,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  loading: { gap: 16 },
  ring: { position: 'absolute', top: -104, right: -100, pointerEvents: 'none' },
  progress: { marginVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  gap: { height: 16 },
  betweenRows: { height: 8 },
});
