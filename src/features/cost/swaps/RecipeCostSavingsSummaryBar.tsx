/*
 * Shows the total and the per-serving saving side by side, each in a Column that counts toward its
 * amount. The caller supplies finished amounts and translated labels; Column turns an amount into
 * whole cents for useCountUp and formats the counted value as money on each render.
 */
import { StyleSheet, View } from 'react-native';
import { formatRecipeCostAmount } from '#/core/money/money';
import { StyledVerticalLine } from '#/ui/layout';
import { Subtitle5, Title2 } from '#/ui/text';
import { useCountUp } from '#/ui/text/useCountUp';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
const COUNT_MS = 200;

type Props = {
  /**
   * Both amounts are in the currency's main unit, not in cents; Column does the conversion.
   */
  totalSavedLocal: number;
  perServingSavedLocal: number;
  currency: string;
  totalSavedLabel: string;
  perServingLabel: string;
  /**
   * Handed to useCountUp in both columns, and true when left out.
   */
  shouldAnimate?: boolean;
};

/** What the chosen swaps save. */
export const RecipeCostSavingsSummaryBar = ({
  totalSavedLocal,
  perServingSavedLocal,
  totalSavedLabel,
  perServingLabel,
  currency,
  shouldAnimate = true,
}: Props) => (
  <View style={styles.bar}>
    <Column
      prefix="~"
      amount={totalSavedLocal}
      label={totalSavedLabel}
      currency={currency}
      shouldAnimate={shouldAnimate}
    />
    <StyledVerticalLine />
    <Column
      amount={perServingSavedLocal}
      label={perServingLabel}
      currency={currency}
      shouldAnimate={shouldAnimate}
    />
  </View>
);

type ColumnProps = {
  /**
   * Placed before the formatted amount; the total uses it for a tilde, the per-serving amount goes
   * without.
   */
  prefix?: string;
  amount: number;
  label: string;
  currency: string;
  shouldAnimate: boolean;
};

function Column({ prefix = '', amount, label, currency, shouldAnimate }: ColumnProps) {
  // Rounded before counting, so that the count aims at a whole number of cents: 4.567 becomes 457
  // and ends as 4.57.
  const cents = useCountUp(Math.round(amount * 100), COUNT_MS, shouldAnimate);
  return (
    <View style={styles.column}>
      <Title2 numberOfLines={1}>{prefix + formatRecipeCostAmount(cents / 100, currency)}</Title2>
      <Subtitle5 style={styles.label}>{label}</Subtitle5>
    </View>
  );
}

/**
 * The column's minWidth keeps the bar from changing its width while short amounts gain digits.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    paddingVertical: 10,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  column: { minWidth: 130, paddingHorizontal: 18, alignItems: 'center' },
  label: { color: colors.neutral_7 },
});
