/*
 * Shows the estimate held by the recipe cost flow, with its figures, its breakdown and a bar at
 * the bottom that leads on to savings. The screen keeps no state of its own: it reads everything
 * from the flow, and pressing the button asks the flow to prepare the savings. An error from that
 * comes back through the flow and is shown above the button. When the rules find nothing to save,
 * a message stands in place of the button.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { getSafeAreaBottom } from '#/ui/layout';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FlowError } from '../flow/FlowError';
import { FlowScreen } from '../flow/FlowScreen';
import { NothingToSave } from '../flow/NothingToSave';
import { useRecipeCostFlow } from '../flow/RecipeCostFlowProvider';
import { hasNothingToSave } from '../rules/completion';
import { RecipeCostBreakdownList } from './RecipeCostBreakdownList';
import { RecipeCostDualRingOverview } from './RecipeCostDualRingOverview';

/** What the recipe costs, line by line, and the way to a cheaper one. */
export function ReduceRecipeCostDetailScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { estimate, reduction, savingsError, prepareSavingsFlow } = useRecipeCostFlow();
  // This has to stay below the hooks, because React needs the same hooks to run on each render,
  // with or without an estimate.
  if (!estimate) return null;

  // The defaults step in for undefined only, so a total that is missing is shown as 0 and a
  // missing currency as USD.
  const { total_amount_local: total = 0, currency = 'USD' } = estimate;
  // Nothing is returned or kept here; the screen learns of the outcome when the flow's values
  // change.
  function findSavings() {
    triggerHaptic('medium');
    prepareSavingsFlow();
  }
  // The total is passed as the reduced amount too, because the overview requires one even though
  // this layout doesn't show it. An estimate without a breakdown gives an empty list under the
  // header.
  return (
    <FlowScreen
      paddingBottom={120}
      bottom={
        <View style={[styles.bar, { paddingBottom: getSafeAreaBottom(bottom) + 18 }]}>
          {/* Once there are savings, what failed is their save. */}
          <FlowError message={reduction ? null : savingsError} />
          {hasNothingToSave(estimate, reduction) ? (
            <NothingToSave />
          ) : (
            <LinearGradientActionButton
              type="full"
              borderRadius={28}
              text={t('ReduceRecipeCost.FindWaysToSave')}
              onPress={findSavings}
            />
          )}
        </View>
      }
    >
      <RecipeCostDualRingOverview
        layout="DetailOverview"
        estimatedAmountLocal={total}
        reducedAmountLocal={total}
        currency={currency}
        estimatedLabel={t('ReduceRecipeCost.TotalEstimatedCostLabel')}
        reducedLabel={t('ReduceRecipeCost.ReducedCostLabel')}
        ingredientCount={estimate.total_count}
        ingredientsLabel={t('ReduceRecipeCost.IngredientsLabel')}
        estimatedCostPerServingLocal={estimate.cost_per_serving_local}
        costPerServingLabel={t('ReduceRecipeCost.CostPerServingLabel')}
      />
      <Title3 accessibilityRole="header">{t('ReduceRecipeCost.CostBreakdownHeader')}</Title3>
      <RecipeCostBreakdownList lines={estimate.breakdown ?? []} currency={currency} />
    </FlowScreen>
  );
}

/**
 * The bottom padding is set in the render because it depends on the device's inset. It adds the
 * same 18 points that the bar has at the top.
 */
const styles = StyleSheet.create({
  bar: {
    paddingTop: 18,
    paddingHorizontal: 18,
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: mainTheme.colors.neutral_2,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
