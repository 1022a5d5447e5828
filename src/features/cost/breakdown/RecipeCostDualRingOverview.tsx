/*
 * Shows a recipe's cost on a card in two halves with a vertical line between them. The layout
 * decides whether these are two dials, estimated beside reduced, or the estimated total beside the
 * ingredient count and the cost per serving. The amounts and labels come ready from the caller;
 * here they are just formatted and placed.
 */
import { StyleSheet, View } from 'react-native';

import { TavoMiniLogo } from '#/assets/images';
import { formatRecipeCostAmount } from '#/core/money/money';
import { Card } from '#/ui/layout/Card';
import { LinearGradientLine } from '#/ui/layout/LinearGradientLine';
import { Subtitle4, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { RecipeCostPlateMetric } from '../card/RecipeCostPlateMetric';
import { RecipeCostDial } from './RecipeCostDial';

/**
 * The reduced amount and its label are required in both layouts, although DetailOverview doesn't
 * show them.
 */
type Props = {
  estimatedAmountLocal: number;
  reducedAmountLocal: number;
  currency: string;
  estimatedLabel: string;
  reducedLabel: string;
  /**
   * Blurs the reduced dial alone; the estimated one stays readable.
   */
  isReducedSimulated?: boolean;
  shouldAnimateReduced?: boolean;
  /**
   * Left out, it removes the line under the dial in DualRing, but shows as an amount of 0 in
   * DetailOverview.
   */
  estimatedCostPerServingLocal?: number;
  reducedCostPerServingLocal?: number;
  costPerServingLabel?: string;
  ingredientCount?: number;
  ingredientsLabel?: string;
  /** "DetailOverview" has the recipe's figures in place of the reduced cost. */
  layout?: 'DualRing' | 'DetailOverview';
};

/**
 * The layout is split off here, so the rest can be handed on whole to either variant.
 */
export const RecipeCostDualRingOverview = ({ layout = 'DualRing', ...figures }: Props) => (
  <Card>
    <View style={styles.row}>
      {layout === 'DetailOverview' ? <Details {...figures} /> : <Dials {...figures} />}
    </View>
  </Card>
);

type Figures = Omit<Props, 'layout'>;

/**
 * Figures that weren't given fall back to 0 and captions to an empty text, so both places on the
 * right are filled even when the caller knows only the total.
 */
const Details = ({
  estimatedAmountLocal,
  currency,
  estimatedLabel,
  estimatedCostPerServingLocal = 0,
  costPerServingLabel = '',
  ingredientCount = 0,
  ingredientsLabel = '',
}: Figures) => (
  <>
    <View style={styles.total}>
      <RecipeCostPlateMetric
        plateSource={TavoMiniLogo}
        amountLocal={estimatedAmountLocal}
        currency={currency}
        label={estimatedLabel}
        amountColor={mainTheme.colors.neutral_7}
      />
    </View>
    <LinearGradientLine type="vertical" />
    <View style={[styles.part, styles.figures]}>
      <Figure value={String(ingredientCount)} caption={ingredientsLabel} />
      <Figure
        value={formatRecipeCostAmount(estimatedCostPerServingLocal, currency)}
        caption={costPerServingLabel}
      />
    </View>
  </>
);

/**
 * Takes finished text, so that a plain count and an amount of money can share one look.
 */
const Figure = ({ value, caption }: { value: string; caption: string }) => (
  <View style={styles.figure}>
    <Title3>{value}</Title3>
    <Subtitle4 style={styles.caption}>{caption}</Subtitle4>
  </View>
);

/**
 * Currency and the per-serving label are taken out because both halves share them; the other
 * figures belong to one side each.
 */
function Dials({ currency, costPerServingLabel, ...figures }: Figures) {
  function perServing(amount: number | undefined) {
    // The comparison is with undefined, so an amount of 0 is still shown. Without a label the line
    // is dropped, since a bare second amount wouldn't say what it refers to.
    if (amount === undefined || !costPerServingLabel) return null;
    const text = `${formatRecipeCostAmount(amount, currency)} ${costPerServingLabel}`;
    return <Subtitle4 style={styles.caption}>{text}</Subtitle4>;
  }
  // Both dials have the same size so that their rings line up. Only the reduced one is given the
  // gradient, the blur and the animation.
  return (
    <>
      <View style={styles.part}>
        <RecipeCostDial
          amountLocal={figures.estimatedAmountLocal}
          currency={currency}
          label={figures.estimatedLabel}
          size={88}
        />
        {perServing(figures.estimatedCostPerServingLocal)}
      </View>
      <LinearGradientLine type="vertical" />
      <View style={styles.part}>
        <RecipeCostDial
          variant="Gradient"
          amountLocal={figures.reducedAmountLocal}
          currency={currency}
          label={figures.reducedLabel}
          size={88}
          isBlurred={figures.isReducedSimulated}
          shouldAnimate={figures.shouldAnimateReduced}
        />
        {perServing(figures.reducedCostPerServingLocal)}
      </View>
    </>
  );
}

/**
 * In the detail layout the total has 1.2 shares against 1: of 220 points shared out, it gets 120
 * and the figures get 100. Two dials get equal halves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  total: { flex: 1.2, justifyContent: 'center' },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  figures: { gap: 20 },
  figure: { alignItems: 'center' },
  caption: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
});
