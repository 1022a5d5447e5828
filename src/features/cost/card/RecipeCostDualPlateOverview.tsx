/*
 * Places two plates side by side, the estimated amount on the left and the reduced one on the
 * right, with a line between them. The sides differ in their picture and colour, and only the
 * reduced one can be blurred.
 */
import { StyleSheet, View } from 'react-native';

import { plategreyscale, TavoMiniLogo } from '#/assets/images';
import { LinearGradientLine } from '#/ui/layout/LinearGradientLine';
import { mainTheme } from '#/ui/theme';

import { RecipeCostPlateMetric } from './RecipeCostPlateMetric';

/**
 * RecipeCostPreviewCard builds its own props on these, so a required field added here becomes
 * required there as well.
 */
type Props = {
  estimatedAmountLocal: number;
  reducedAmountLocal: number;
  currency: string;
  estimatedLabel: string;
  reducedLabel: string;
  isReducedSimulated?: boolean;
};

/** What the recipe costs beside what it could cost. */
export const RecipeCostDualPlateOverview = ({
  estimatedAmountLocal,
  reducedAmountLocal,
  currency,
  estimatedLabel,
  reducedLabel,
  isReducedSimulated = false,
}: Props) => (
  <View style={styles.row}>
    <RecipeCostPlateMetric
      plateSource={plategreyscale}
      amountLocal={estimatedAmountLocal}
      currency={currency}
      label={estimatedLabel}
      amountColor={mainTheme.colors.neutral_7}
    />
    <LinearGradientLine type="vertical" />
    <RecipeCostPlateMetric
      plateSource={TavoMiniLogo}
      amountLocal={reducedAmountLocal}
      currency={currency}
      label={reducedLabel}
      isBlurred={isReducedSimulated}
    />
  </View>
);

/**
 * Each plate brings its own flex of 1, so the two share the width equally whatever the length of
 * their labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
