/*
 * Shows what a recipe is estimated to cost next to a reduced amount, and starts the cost flow on a
 * tap. The estimate hook is told whether to price the recipe at all; without an estimate, or when
 * the hook advises against the card, nothing is drawn, the education modal included. The same
 * estimate and reduction preview feed the card, its notice and the flow, so what opens matches
 * what was shown.
 */
import { RecipeCostFeatureUsedAction } from '#/analytics/events';
import { trackReduceRecipeCostFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import type { Recipe } from '#/core/recipes/records';
import {
  computePreviewReducedCostLocal,
  hasNothingToSave,
  RecipeCostPreviewCard,
  useRecipeCostEstimate,
  useRecipeCostFlow,
} from '#/features/cost';
import { useTranslation } from '#/i18n';
import { Card } from '#/ui/layout/Card';

import { TabPlace } from '../tabs/TabPlace';
import { useShouldHideDemoSurfaces } from '../useShouldHideDemoSurfaces';
import { ReduceCostEducation } from './ReduceCostEducation';

/** What the recipe costs. Nothing shows where nobody can say, and for what is a cheaper version already. */
export function RecipeCostCard({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { initializeFlow } = useRecipeCostFlow();
  const isHidden = useShouldHideDemoSurfaces();
  const { uid, ingredients, recipe_variant } = recipe;
  // Passed to the hook as a flag, since a hook can't be skipped from one render to the next. A
  // missing ingredient list counts as an empty one.
  const isPriced = !isHidden && Boolean(ingredients?.length) && recipe_variant !== 'budget';
  const cost = useRecipeCostEstimate(uid, isPriced);
  const { estimate, previewReduction } = cost;
  // The hooks all stand above this return; one added below it would break their order once an
  // estimate arrives.
  if (!estimate || !cost.shouldShowCostCard) return null;

  // The defaults replace undefined only, a null would get through.
  const { total_amount_local: total = 0, currency = 'USD' } = estimate;
  const reduced = computePreviewReducedCostLocal(estimate, previewReduction);
  // The event carries the total and currency after their defaults, the same values the card
  // displays.
  const open = () => {
    trackReduceRecipeCostFeature(RecipeCostFeatureUsedAction.CARD_TAP, {
      recipe_id: uid,
      estimated_cost_local: total,
      estimated_cost_base_usd: estimate.total_amount_base_usd,
      currency,
    });
    initializeFlow(uid, estimate, previewReduction);
  };
  // The event that TabPlace subscribes to is the one ReduceCostEducation publishes from its main
  // button, with the same recipe id.
  return (
    <TabPlace recipeId={uid} subscribe={eventBus.subscribeToEventScrollToRecipeCost}>
      <Card>
        <RecipeCostPreviewCard
          title={t('ReduceRecipeCost.CardTitle')}
          estimatedAmountLocal={total}
          reducedAmountLocal={reduced.amountLocal}
          currency={currency}
          estimatedLabel={t('ReduceRecipeCost.EstimatedCostLabel')}
          reducedLabel={t('ReduceRecipeCost.ReducedCostLabel')}
          isReducedSimulated={reduced.isSimulated}
          ctaLabel={t('ReduceRecipeCost.SaveOnRecipe')}
          notice={
            hasNothingToSave(estimate, previewReduction)
              ? t('ReduceRecipeCost.NothingToSave')
              : undefined
          }
          onPress={open}
        />
      </Card>
      <ReduceCostEducation recipeId={uid} isEnabled={!cost.isLoading} />
    </TabPlace>
  );
}
