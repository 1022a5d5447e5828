/*
 * Shows the estimated rewards on a plate under a header with the period. The amount becomes text
 * first, and the length of that text decides where it goes: short ones sit on the plate, longer
 * ones in a pill laid across it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useLanguage, useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { VantoPlateIcon } from '#/ui/plates/VantoPlateIcon';
import { Title2, Title3, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { rewardText } from './rewardText';
import { SimpleCard } from './SimpleCard';

const { colors } = mainTheme;
/**
 * Counted in characters, with the dollar sign among them. So "$7" fits, while "$12" with its three
 * already goes to the pill.
 */
const FITS_ON_PLATE = 2;

type Props = { estimatedRewards: number; onPressFilter?: () => void };

export function RewardsOverviewCard({ estimatedRewards, onPressFilter }: Props) {
  const { t } = useTranslation();
  // The text depends on the language, and with it the length that is measured next. In English
  // 1234 gives "$1,234", six characters, hence the pill.
  const figure = rewardText(estimatedRewards, useLanguage());
  const isOnPlate = figure.length <= FITS_ON_PLATE;
  // The figure is drawn in exactly one of two places. When it isn't on the plate, the plate gets
  // false as its child, which React draws as nothing.
  return (
    <SimpleCard style={styles.card}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header">
          {t('Creator.Settings.CreatorAccount.Earnings.OverView.title')}
        </Title3>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={onPressFilter}
          style={styles.period}
        >
          <Title6>{t('Creator.Settings.CreatorAccount.Earnings.OverView.Last30days')}</Title6>
          <Icon name="ChevronDown" size={20} />
        </TouchableOpacity>
      </View>
      <View style={styles.figure}>
        <VantoPlateIcon type="large">{isOnPlate && <Title2>{figure}</Title2>}</VantoPlateIcon>
        <Title6 style={styles.label}>
          {t('Creator.Settings.CreatorAccount.Earnings.OverView.EstimatedRewards')}
        </Title6>
        {!isOnPlate && (
          <View style={styles.pill}>
            <Title2>{figure}</Title2>
          </View>
        )}
      </View>
    </SimpleCard>
  );
}

/**
 * The pill is absolute, so a long figure doesn't move the plate or the label. It spans the width
 * of the figure block, starts 25 below its top, and comes last in the block to be painted over the
 * plate.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, borderRadius: 24 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  period: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  figure: { alignSelf: 'center', alignItems: 'center', gap: 8, marginTop: 20 },
  label: { color: colors.neutral_7 },
  pill: {
    position: 'absolute',
    top: 25,
    insetInline: 0,
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 6px 16px rgba(0, 0, 0, 0.06)',
  },
});
