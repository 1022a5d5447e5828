import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { SCREENS } from '#/app/routes';
import { onBackButton } from '#/platform/screen/backButton';
import { afterInteractions } from '#/platform/screen/interactions';
import { SafeAreaContainerView } from '#/ui/layout';

import { useRecipeCostFlow } from '../flow/RecipeCostFlowProvider';
import { ReduceRecipeCostCrunchingAnimation } from './ReduceRecipeCostCrunchingAnimation';

/** Saves the cheaper version, and says so with a plate that rolls by. */
export function ReduceRecipeCostSaveAnimationScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { runBudgetRecipeSave, finishSaveFlowAndNavigateHome } = useRecipeCostFlow();
  const hasStarted = useRef(false);
  const [savedId, setSavedId] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  const save = useEffectEvent(async () => {
    hasStarted.current = true;
    const outcome = await runBudgetRecipeSave();
    if (outcome.success) return setSavedId(outcome.recipeId);
    setHasFailed(true);
    if (navigation.isFocused()) {
      navigation.dispatch(StackActions.replace(SCREENS.RECIPE.REDUCE_RECIPE_COST_SAVINGS));
    }
  });
  useEffect(() => {
    // Whoever looks away before the save has begun finds it begin when they look again.
    if (isFocused && !hasStarted.current) return afterInteractions(save);
  }, [isFocused]);

  // Nobody knows yet how the save ends, and going back would not stop it.
  useEffect(() => (isFocused ? onBackButton(() => true) : undefined), [isFocused]);

  return (
    <SafeAreaContainerView omitTopPadding hasPaddingBottom>
      <ReduceRecipeCostCrunchingAnimation
        isSaveConfirmed={savedId !== undefined}
        isSaveFailed={hasFailed}
        onAnimationComplete={() => savedId && finishSaveFlowAndNavigateHome(savedId)}
      />
    </SafeAreaContainerView>
  );
}
