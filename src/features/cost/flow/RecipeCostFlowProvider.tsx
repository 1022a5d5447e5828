/*
 * Puts one cost flow into React context: the flow object holds the state and does the work, while
 * this provider adds the country, the navigation and the metrics. Screens start with
 * initializeFlow, go on to prepareSavingsFlow and runSavingsRequest, then choose swaps, confirm
 * with saveSelectedSwaps and run the save. Amounts are localised here on the way out, and the
 * flow's own records are left as they are.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useState, useSyncExternalStore } from 'react';

import { resetRoutesToHome } from '#/app/navigationRef';
import { type RouteParams, SCREENS } from '#/app/routes';
import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import { useMetrics } from '#/features/accounts';

import { useRecipeCostCountry } from '../country/useRecipeCostCountry';
import { buildSavingsRows, type RecipeCostSavingsRow } from '../rules/savingsRows';
import {
  type RecipeCostFlowState,
  recipeCostFlow,
  type SaveOutcome,
  type SavingsOutcome,
} from './costFlow';

/** All amounts are in the currency of the person's country. */
export type RecipeCostFlowValue = RecipeCostFlowState & {
  /**
   * Empty until there is both an estimate and a reduction.
   */
  savingsRows: RecipeCostSavingsRow[];
  initializeFlow: (
    recipeId: string,
    estimate: RecipeCostEstimate,
    previewReduction: RecipeCostReduction | null,
  ) => void;
  prepareSavingsFlow: () => void;
  runSavingsRequest: () => Promise<SavingsOutcome>;
  toggleSwap: (swapKey: string) => void;
  /** Whether the save may start. */
  saveSelectedSwaps: () => boolean;
  runBudgetRecipeSave: () => Promise<SaveOutcome>;
  finishSaveFlowAndNavigateHome: (recipeId: string) => void;
  resetFlow: () => void;
};

/**
 * The default is null, so a missing provider can be told from a flow that hasn't begun.
 */
const RecipeCostFlowContext = createContext<RecipeCostFlowValue | null>(null);

/** Shared by one opened recipe and the screens that make it cheaper. */
export function RecipeCostFlowProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  const { refreshMetrics } = useMetrics();
  const { countryAlpha2, localizeEstimate, localizeReduction } = useRecipeCostCountry();
  // The function itself is passed, so React calls it once for the first render. Each mounted
  // provider thus has its own flow, and its store stays the same across renders.
  const [flow] = useState(recipeCostFlow);
  const state = useSyncExternalStore(flow.state.subscribe, flow.state.get);

  // Made anew from the stored record while rendering, so another country shows in savings already
  // found, without a new search.
  const estimate = state.estimate && localizeEstimate(state.estimate);
  const reduction = state.reduction && localizeReduction(state.reduction);
  const open = (screen: 'ReduceRecipeCostDetail' | 'ReduceRecipeCostLoading') =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, { screen });

  return (
    <RecipeCostFlowContext
      value={{
        ...state,
        estimate,
        reduction,
        previewReduction: state.previewReduction && localizeReduction(state.previewReduction),
        savingsRows: estimate && reduction ? buildSavingsRows(estimate, reduction) : [],
        // The state is set before navigating, so the detail screen opens on this recipe and not on
        // the one before.
        initializeFlow: (recipeId, found, previewReduction) => {
          flow.initialize(recipeId, found, previewReduction);
          open('ReduceRecipeCostDetail');
        },
        // Only prepares the state and opens the loading screen; the search starts when
        // runSavingsRequest is called.
        prepareSavingsFlow: () => {
          flow.prepareSavings();
          open('ReduceRecipeCostLoading');
        },
        runSavingsRequest: () => flow.findSavings(countryAlpha2),
        toggleSwap: flow.toggleSwap,
        saveSelectedSwaps: flow.confirmSave,
        // The flow has no access to hooks, so the refresh of the metrics is handed to it.
        runBudgetRecipeSave: () => flow.save(countryAlpha2, refreshMetrics),
        finishSaveFlowAndNavigateHome: () => {
          flow.reset();
          resetRoutesToHome({ asksFirst: true });
        },
        resetFlow: flow.reset,
      }}
    >
      {children}
    </RecipeCostFlowContext>
  );
}

export function useRecipeCostFlow(): RecipeCostFlowValue {
  const flow = useContext(RecipeCostFlowContext);
  // Throws at once, where a null value would fail later at some distant property.
  if (!flow) throw new Error('useRecipeCostFlow must be used within RecipeCostFlowProvider');
  return flow;
}
