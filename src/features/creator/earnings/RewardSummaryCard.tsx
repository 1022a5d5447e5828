/*
 * Shows the estimated rewards as a dollar amount, centred in a card above a button to view the
 * balance. The parent supplies the amount, the handler and the loading state.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { Display4, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { SimpleCard } from './SimpleCard';

type Props = { rewards: number; onPressViewBalance?: () => void; isLoading?: boolean };

export function RewardSummaryCard({ rewards, onPressViewBalance, isLoading }: Props) {
  const { t } = useTranslation();
  const amount = `$${rewards}`;
  // The button counts as active only above zero, so rewards of 0 leave it with isActive false
  // whatever handler is given.
  return (
    <SimpleCard style={styles.card}>
      <Title3 style={styles.title}>
        {t('Creator.Settings.CreatorAccount.Earnings.TotalEstimatedRewards.title')}
      </Title3>
      <Display4 style={styles.amount}>{amount}</Display4>
      <LinearGradientActionButton
        type="smallPill"
        text={t('Creator.Settings.CreatorAccount.Earnings.TotalEstimatedRewards.ViewBalance')}
        fontName="Subtitle_4"
        borderRadius={36}
        defaultColor={mainTheme.colors.neutral_3}
        isActive={rewards > 0}
        isLoading={isLoading}
        onPress={onPressViewBalance}
      />
    </SimpleCard>
  );
}

/**
 * Merged over SimpleCard's style: the top padding becomes 28 while the bottom keeps 20 from
 * paddingVertical, and the radius of 24 replaces 12.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingTop: 28, borderRadius: 24 },
  title: { textAlign: 'center' },
  amount: { marginTop: 16, marginBottom: 12 },
});
