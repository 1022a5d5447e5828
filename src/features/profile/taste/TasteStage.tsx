/*
 * Picks one of three views from the lock state and the scores: progress towards unlocking, a full
 * bar while no dimension has a score, or a plain note once at least one has.
 */
import { StyleSheet } from 'react-native';

import { getTasteProfileLockState, TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD } from '#/features/accounts';
import { getTasteScore, TASTE_DIMENSION_KEYS, type TasteProfile } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { TasteProgressCard } from './TasteProgressCard';

/** How far a taste profile has come. */
export function TasteStage({ tasteProfile }: { tasteProfile: TasteProfile | null }) {
  const { t } = useTranslation();
  const { isLocked, totalSaves, remainingSavesToUnlock } = getTasteProfileLockState(tasteProfile);
  const total = TASTE_PROFILE_UNLOCK_SAVE_THRESHOLD;
  // Shared by the subtitle and the right-hand figure, so both name the same number.
  const remaining = { count: remainingSavesToUnlock };

  // Has to come before the check of the scores: a locked profile without any would otherwise show
  // a full bar.
  if (isLocked) {
    // The bar takes a fraction: 4 saves towards a threshold of 10 would give 0.4.
    return (
      <TasteProgressCard
        title={t('MyTasteProfile.UnlockCard.Title')}
        subtitle={t('MyTasteProfile.UnlockCard.Subtitle', remaining)}
        progress={totalSaves / total}
        figures={[
          t('MyTasteProfile.UnlockCard.Count', { count: totalSaves, total }),
          t('MyTasteProfile.UnlockCard.RecipesToGo', remaining),
        ]}
      />
    );
  }
  // Enough recipes, but none of them has told anything yet.
  if (TASTE_DIMENSION_KEYS.every((key) => getTasteScore(tasteProfile, key) === null)) {
    // There is nothing left to count, so the bar is full and has no figures.
    return (
      <TasteProgressCard
        title={t('MyTasteProfile.AnalyzingCard.Title')}
        subtitle={t('MyTasteProfile.AnalyzingCard.Subtitle')}
        progress={1}
      />
    );
  }
  return (
    <Subtitle4 style={styles.note}>
      {t('Settings.ProfileCard.TasteProfile.AccuracySubtitle')}
    </Subtitle4>
  );
}

const styles = StyleSheet.create({
  note: { paddingVertical: 12, paddingHorizontal: 24, color: mainTheme.colors.neutral_7 },
});
