/*
 * Shows a US dollar amount in the display currency with its caption on the same baseline; the
 * caption wraps below when both don't fit.
 */
import { StyleSheet, View } from 'react-native';
import { formatRecipeCostAmount } from '#/core/money/money';
import { Display4, FITTING_LINE, LinearGradientText, Subtitle3 } from '#/ui/text';
import { useRecipeCostCountry } from '../country/useRecipeCostCountry';

/** The amount with what it stands for behind it. */
export function LifetimeSavings({ amountUsd, children }: { amountUsd: number; children: string }) {
  // The converter and the currency come from one call, so number and sign belong together. Callers
  // must pass plain US dollars: an amount already converted would be converted twice.
  const { convertUsdToDisplay, displayCurrency } = useRecipeCostCountry();
  return (
    <View style={styles.row}>
      <LinearGradientText style={styles.amount}>
        <Display4 {...FITTING_LINE} minimumFontScale={0.5}>
          {formatRecipeCostAmount(convertUsdToDisplay(amountUsd), displayCurrency)}
        </Display4>
      </LinearGradientText>
      <Subtitle3 style={styles.caption}>{children}</Subtitle3>
    </View>
  );
}

const styles = StyleSheet.create({
  // The coin lies at its end.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    paddingEnd: 76,
  },
  // Some currencies need millions.
  amount: { maxWidth: '100%' },
  caption: { flexShrink: 1 },
});
