/*
 * Lays out the earnings page: a fixed header, then a scrolling column with the payout alert, the
 * summary and the overview. Both cards get the same constant, so they can't show different totals.
 * At 0 the summary's button is inactive, and the overview's "$0" is short enough for its plate.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { EXTRA_PADDING_BOTTOM, SafeAreaContainerView } from '#/ui/layout';

import { AddPayoutAlert } from './AddPayoutAlert';
import { RewardSummaryCard } from './RewardSummaryCard';
import { RewardsOverviewCard } from './RewardsOverviewCard';

/** Nothing counts rewards yet, so nobody has any. */
const REWARDS = 0;

export function YourEarnings() {
  const { t } = useTranslation();
  return (
    <SafeAreaContainerView>
      <GoBackHeader title={t('Creator.Settings.CreatorAccount.Earnings.title')} />
      <ScrollView contentContainerStyle={styles.column}>
        <AddPayoutAlert />
        <RewardSummaryCard rewards={REWARDS} />
        <RewardsOverviewCard estimatedRewards={REWARDS} />
      </ScrollView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  column: {
    gap: 12,
    paddingTop: 20,
    paddingHorizontal: 18,
    paddingBottom: EXTRA_PADDING_BOTTOM,
  },
});
