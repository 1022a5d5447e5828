/*
 * Lets a person choose among the swaps found for a recipe and start saving the cheaper version.
 * Estimate, rows and selection come from the recipe cost flow; the totals are derived from them on
 * every render, so toggling a swap updates the plates, the summary bar and the button together.
 * Sliding the button asks the flow to accept the selection and then moves on to the save animation
 * route. Without swap rows, NothingToSave takes the button's place, and the summary and the list
 * of swaps are left out.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { getSafeAreaBottom } from '#/ui/layout';
import { Card } from '#/ui/layout/Card';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { IngredientText } from '../breakdown/IngredientText';
import { RuledRows } from '../breakdown/RuledRows';
import { RecipeCostDualPlateOverview } from '../card/RecipeCostDualPlateOverview';
import { FlowError } from '../flow/FlowError';
import { FlowScreen } from '../flow/FlowScreen';
import { NothingToSave } from '../flow/NothingToSave';
import { useRecipeCostFlow } from '../flow/RecipeCostFlowProvider';
import { computeSelectedSavingsTotals, partitionSavingsRows } from '../rules/savingsRows';
import { RecipeCostSavingsSummaryBar } from './RecipeCostSavingsSummaryBar';
import { RecipeCostSwapList } from './RecipeCostSwapList';
import { SlideToSaveButton } from './SlideToSaveButton';

const { colors, shadows } = mainTheme;

/** Which cheaper ingredients the recipe is to have, and what that saves. */
export function ReduceRecipeCostSavingsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const flow = useRecipeCostFlow();
  // The selection lives in the flow and not in this component, so it doesn't depend on this screen
  // staying mounted.
  const { estimate, reduction, savingsRows, selectedSwapKeys } = flow;
  // Everything below needs both. The return stands after the hooks, which React requires to run in
  // the same order on every render.
  if (!estimate || !reduction) return null;

  // The defaults stand in for undefined fields only: an amount of 0, US dollars and one serving. A
  // null would pass through unchanged.
  const { total_amount_local: total = 0, currency = 'USD', servings = 1 } = estimate;
  const { swapRows, budgetFriendlyRows } = partitionSavingsRows(savingsRows);
  // The totals are given all savings rows, not just swapRows, together with the chosen keys.
  const totals = computeSelectedSavingsTotals(savingsRows, selectedSwapKeys, total, servings);
  const count = totals.selectedSwapCount;
  // Picks the button's wording: with three swap rows, two chosen is partial and names the count,
  // while three isn't. None chosen isn't partial either, so the disabled button shows the general
  // label.
  const isPartial = count > 0 && count < swapRows.length;

  function save() {
    // A falsy answer means that the flow didn't take the selection on, so the person stays here,
    // where savingsError is shown.
    if (!flow.saveSelectedSwaps()) return;
    // Replacing takes this screen off the stack, so going back from the animation route doesn't
    // lead to a selection that is already being saved.
    navigation.dispatch(StackActions.replace(SCREENS.RECIPE.REDUCE_RECIPE_COST_SAVE_ANIMATION));
  }
  function goBack() {
    triggerHaptic('light');
    navigation.goBack();
  }
  // The slider is enabled only with at least one swap chosen and no save running, which keeps a
  // second slide from starting another save. FlowError stands above the slider and NothingToSave
  // alike, and the ingredients that are already cheap are listed whether or not there are swaps.
  return (
    <FlowScreen
      onBackPress={goBack}
      paddingBottom={200}
      bottom={
        <>
          {swapRows.length > 0 && (
            <RecipeCostSavingsSummaryBar
              totalSavedLocal={totals.totalSavedLocal}
              perServingSavedLocal={totals.perServingSavedLocal}
              currency={currency}
              totalSavedLabel={t('ReduceRecipeCost.TotalSavedLabel')}
              perServingLabel={t('ReduceRecipeCost.PerServingLabel')}
            />
          )}
          <View style={[styles.panel, { paddingBottom: getSafeAreaBottom(bottom) }]}>
            <FlowError message={flow.savingsError} />
            {swapRows.length > 0 ? (
              <SlideToSaveButton
                label={
                  isPartial
                    ? t('ReduceRecipeCost.SlideToSavePartial', { count })
                    : t('ReduceRecipeCost.SlideToSave')
                }
                isEnabled={count > 0 && !flow.isSaving}
                onSlideComplete={save}
              />
            ) : (
              <NothingToSave />
            )}
          </View>
        </>
      }
    >
      <Card>
        <RecipeCostDualPlateOverview
          estimatedAmountLocal={total}
          reducedAmountLocal={totals.reducedCostLocal}
          currency={currency}
          estimatedLabel={t('ReduceRecipeCost.EstimatedCostLabel')}
          reducedLabel={t('ReduceRecipeCost.ReducedCostLabel')}
        />
      </Card>
      {swapRows.length > 0 && (
        <>
          <Title3 accessibilityRole="header">{t('ReduceRecipeCost.SavingsBreakdownHeader')}</Title3>
          <RecipeCostSwapList
            rows={swapRows}
            currency={currency}
            selectedSwapKeys={selectedSwapKeys}
            saveBadgePrefix={t('ReduceRecipeCost.SaveBadgePrefix')}
            onToggleSwap={flow.toggleSwap}
          />
        </>
      )}
      {budgetFriendlyRows.length > 0 && (
        <>
          <Title3 accessibilityRole="header">
            {t('ReduceRecipeCost.AlreadyBudgetFriendlyHeader')}
          </Title3>
          <Card>
            <RuledRows>
              {budgetFriendlyRows.map((row) => (
                <IngredientText
                  key={row.rowKey}
                  displayName={row.originalDisplayName}
                  quantityLabel={row.originalQuantityLabel}
                />
              ))}
            </RuledRows>
          </Card>
        </>
      )}
    </FlowScreen>
  );
}

/**
 * The panel's bottom padding is missing here because it depends on the device's safe area and is
 * added when rendering.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: 12,
    paddingTop: 18,
    gap: 12,
    alignItems: 'center',
    borderTopStartRadius: 28,
    borderTopEndRadius: 28,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
});
