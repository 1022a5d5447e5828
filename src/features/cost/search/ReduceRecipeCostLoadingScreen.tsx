/*
 * Runs a savings search each time the screen gains focus and shows loading content meanwhile. One
 * effect starts the search and stores its outcome in visit, the content reports the end of its own
 * sequence there too, and a second effect navigates once both are present.
 */
import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { SCREENS } from '#/app/routes';
import { RecipeIngredientScanLoadingContent } from '#/features/import';

import type { SavingsOutcome } from '../flow/costFlow';
import { useRecipeCostFlow } from '../flow/RecipeCostFlowProvider';

const { REDUCE_RECIPE_COST_DETAIL, REDUCE_RECIPE_COST_SAVINGS } = SCREENS.RECIPE;

/**
 * Kept in one state object, so that a new visit resets the sequence flag and the outcome together.
 */
type Visit = { number: number; isSequenceOver: boolean; outcome?: SavingsOutcome };

/** Passes the time while savings are looked for, and leaves once both have come to their end. */
export function ReduceRecipeCostLoadingScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { runSavingsRequest } = useRecipeCostFlow();
  const [visit, setVisit] = useState<Visit>({ number: 0, isSequenceOver: false });
  const { outcome, isSequenceOver } = visit;
  const search = useEffectEvent(runSavingsRequest);

  useEffect(() => {
    if (!isFocused) return;
    let isHere = true;
    // The number is the content's key, so raising it remounts the content and its sequence starts
    // from the beginning.
    setVisit(({ number }) => ({ number: number + 1, isSequenceOver: false }));
    void search().then((found) => {
      // An answer that arrives after focus was lost belongs to an earlier visit and is dropped.
      if (isHere) setVisit((current) => ({ ...current, outcome: found }));
    });
    return () => {
      isHere = false;
    };
  }, [isFocused]);

  useEffect(() => {
    // Nothing navigates from behind another screen.
    if (!isFocused || !isSequenceOver || !outcome) return;
    navigation.dispatch(
      outcome === 'success'
        ? StackActions.replace(REDUCE_RECIPE_COST_SAVINGS)
        : // The breakdown lies below, and says what went wrong.
          StackActions.popTo(REDUCE_RECIPE_COST_DETAIL),
    );
  }, [isFocused, isSequenceOver, outcome, navigation]);

  return (
    <RecipeIngredientScanLoadingContent
      key={visit.number}
      onSequenceComplete={() => setVisit((current) => ({ ...current, isSequenceOver: true }))}
      labelKeys={[
        'ReduceRecipeCost.Loading.Analyzing',
        'ReduceRecipeCost.Loading.FindingSavings',
        'ReduceRecipeCost.Loading.Reducing',
      ]}
      bottomTitleKey="ReduceRecipeCost.Loading.BottomTitle"
      bottomSubtitleKey="ReduceRecipeCost.Loading.BottomSubtitle"
    />
  );
}
