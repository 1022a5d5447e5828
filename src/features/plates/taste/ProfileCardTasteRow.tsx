/*
 * Draws the taste part of a profile card in one of three states: placeholders while loading, a
 * progress line while the taste profile is locked, and the strip of scores once it is open. The
 * lock state and the number of saves are both worked out from the taste profile. The buttons and
 * the progress belong to one block that can be left out, and taps in it go to the callbacks of the
 * host.
 */
import { StyleSheet, View } from 'react-native';

import { trackTasteProfileProgressTapped } from '#/analytics/track';
import { getTasteProfileLockState, TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { ProgressBar } from '#/ui/loading/ProgressBar';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { FITTING_LABEL, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { TasteStrip, TasteStripSkeleton } from './TasteStrip';
import type { TasteProfile } from './tasteProfile';

const { colors } = mainTheme;

type Props = {
  tasteProfile: TasteProfile | null;
  isLoading: boolean;
  /**
   * Can be called only once the profile is unlocked, as its button is missing before.
   */
  onShowMore: () => void;
  /**
   * The counterpart for a locked profile: the link above the progress bar calls it, and goes when
   * the lock does.
   */
  onUnlock: () => void;
  onViewProfile: () => void;
  /** The way to unlocking and the buttons: for the person's own eyes. */
  showActionButtons?: boolean;
};

/** What a profile card says about taste: the six scores, or how far away they still are. */
export function ProfileCardTasteRow({
  tasteProfile,
  isLoading,
  onShowMore,
  onUnlock,
  onViewProfile,
  showActionButtons = true,
}: Props) {
  const { t } = useTranslation();
  const { isLocked, totalSaves } = getTasteProfileLockState(tasteProfile);

  // Loading is looked at before the lock, so a profile that is still on its way shows neither
  // scores nor progress. The block's placeholder is 44 high with corners of 12, like the buttons
  // that take its place.
  if (isLoading) {
    return (
      <View style={styles.row}>
        <TasteStripSkeleton />
        {showActionButtons && (
          <View style={styles.actions}>
            <Skeleton height={44} radius={12} />
          </View>
        )}
      </View>
    );
  }

  // The text and the bar share this total, so they can't disagree: at half of it the bar is given
  // 0.5.
  const total = TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD;
  // With the action block left out, a locked profile leaves this row empty, since the strip needs
  // the unlocked state and the progress sits inside the block.
  return (
    <View style={styles.row}>
      {!isLocked && <TasteStrip tasteProfile={tasteProfile} />}
      {showActionButtons && (
        <View style={styles.actions}>
          {isLocked && (
            <View style={styles.progress}>
              <View style={styles.progressLine}>
                <ScaleButton
                  accessibilityLabel={t('Settings.ProfileCard.TasteProfile.Unlock')}
                  containerStyle={styles.link}
                  onPress={() => {
                    // Recorded before the host acts, with the saves that the line is showing.
                    trackTasteProfileProgressTapped(totalSaves);
                    onUnlock();
                  }}
                >
                  <Title6 style={styles.linkText}>
                    {t('Settings.ProfileCard.TasteProfile.Unlock')}
                  </Title6>
                  <Icon name="ChevronRight" size={16} />
                </ScaleButton>
                <Title6 style={styles.count}>
                  {t('Settings.ProfileCard.TasteProfile.Count', { count: totalSaves, total })}
                </Title6>
              </View>
              <ProgressBar progress={totalSaves / total} height={12} />
            </View>
          )}
          <View style={styles.buttons}>
            <CardButton text={t('Settings.ProfileCard.ViewProfile')} onPress={onViewProfile} />
            {!isLocked && (
              <CardButton
                isDark
                text={t('Settings.ProfileCard.TasteProfile.ShowMore')}
                onPress={onShowMore}
              />
            )}
          </View>
        </View>
      )}
    </View>
  );
}

type CardButtonProps = { text: string; isDark?: boolean; onPress: () => void };

/**
 * Buttons in a row share its width evenly, so the one for viewing the profile fills it while the
 * profile is locked and gives up half when the second appears. The text doubles as the label for
 * screen readers.
 */
const CardButton = ({ text, isDark = false, onPress }: CardButtonProps) => (
  <ScaleButton
    accessibilityLabel={text}
    containerStyle={[styles.button, isDark && styles.dark]}
    onPress={onPress}
  >
    <Title6
      {...FITTING_LABEL}
      style={[styles.label, { color: isDark ? colors.shade_1 : colors.neutral_7 }]}
    >
      {text}
    </Title6>
  </ScaleButton>
);

/**
 * In the progress line the link may shrink and the count may not, so a long translation gives way
 * and the numbers stay whole at the right edge. The buttons have a least height and no fixed one,
 * which lets them grow with larger text.
 */
const styles = StyleSheet.create({
  row: { gap: 24 },
  actions: { paddingHorizontal: 20 },
  progress: { gap: 10, marginBottom: 20 },
  progressLine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { flexShrink: 1, flexDirection: 'row', gap: 4 },
  linkText: { flexShrink: 1 },
  count: { flexShrink: 0, marginLeft: 'auto', color: colors.neutral_7 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: colors.neutral_1,
  },
  dark: { backgroundColor: colors.shade_2 },
  label: { textAlign: 'center' },
});
