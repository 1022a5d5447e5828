import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { SCREENS } from '#/app/routes';
import { afterInteractions } from '#/platform/screen/interactions';
import { useHeldScreen } from '#/ui/dialogue/useHeldScreen';
import { SafeAreaContainerView } from '#/ui/layout';

import type { SaveOutcome } from '../flow/costFlow';
import { useRecipeCostFlow } from '../flow/RecipeCostFlowProvider';
import { ReduceRecipeCostCrunchingAnimation } from './ReduceRecipeCostCrunchingAnimation';

/** Saves the cheaper version, and says so with a plate that rolls by. */
export function ReduceRecipeCostSaveAnimationScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { reduction, runBudgetRecipeSave, finishSaveFlowAndNavigateHome } = useRecipeCostFlow();
  const hasStarted = useRef(false);
  const [outcome, setOutcome] = useState<SaveOutcome>();
  const [isAnimationOver, setIsAnimationOver] = useState(false);

  const save = useEffectEvent(async () => {
    hasStarted.current = true;
    setOutcome(await runBudgetRecipeSave());
  });
  useEffect(() => {
    // Whoever looks away before the save has begun finds it begin when they look again.
    if (isFocused && !hasStarted.current) return afterInteractions(save);
  }, [isFocused]);

  // Nobody knows yet how the save ends, and going back would not stop it.
  const release = useHeldScreen();
  const leave = useEffectEvent((saved: SaveOutcome) => {
    release();
    if (saved.success) {
      finishSaveFlowAndNavigateHome(saved.recipeId);
      // Whoever cooks is asked whether to leave, and goes on at the recipe otherwise.
      if (navigation.isFocused()) navigation.dispatch(StackActions.popToTop());
    } else if (reduction) {
      navigation.dispatch(StackActions.replace(SCREENS.RECIPE.REDUCE_RECIPE_COST_SAVINGS));
    } else navigation.dispatch(StackActions.popTo(SCREENS.RECIPE.REDUCE_RECIPE_COST_DETAIL));
  });
  useEffect(() => {
    // Whoever looks at something else meanwhile is not called away from it.
    if (isFocused && outcome && (isAnimationOver || !outcome.success)) leave(outcome);
  }, [isFocused, outcome, isAnimationOver]);

  return (
    <SafeAreaContainerView omitTopPadding hasPaddingBottom>
      <ReduceRecipeCostCrunchingAnimation
        isSaveConfirmed={outcome?.success === true}
        isSaveFailed={outcome?.success === false}
        onAnimationComplete={() => setIsAnimationOver(true)}
      />
    </SafeAreaContainerView>
  );
}
