/*
 * Holds the state of one trip from a recipe's cost estimate to a saved cheaper version and moves
 * it through the service calls. initialize starts a run, findSavings brings in a reduction with
 * its swaps preselected, toggleSwap edits the selection, and confirmSave has to agree before save
 * sends it. A run is known by its estimate object, so an answer that arrives after another run has
 * begun leaves the new figures alone. The code relies on state.set to merge a partial update and
 * keep the other fields.
 */
import { eventBus } from '#/app/events';
import { observable } from '#/core/async/observable';
import { withTimeLimit } from '#/core/async/timeLimit';
import { failureText } from '#/core/failureText';
import { RequestFailure } from '#/core/http/requestFailure';
import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import { triggerHaptic } from '#/platform/device/haptics';
import { createLogger } from '#/platform/logger';

import { localizeRecipeCostEstimate, localizeRecipeCostReduction } from '../country/localize';
import { reductionMatchesEstimate } from '../rules/completion';
import {
  buildSavingsRows,
  getDefaultSelectedSwapKeys,
  mapSelectedSwapKeysToOriginalIngredients,
} from '../rules/savingsRows';
import {
  createRecipeCostSessionId,
  estimateRecipeCost,
  fetchRecipeCostReduction,
  findRecipeCostSavings,
  saveBudgetRecipeVersion,
} from '../service';
import * as events from './flowEvents';

const logger = createLogger({ module: 'recipeCostFlow' });

export type RecipeCostFlowState = {
  recipeId: string | null;
  estimate: RecipeCostEstimate | null;
  /** What the card knew, or what the last search found. */
  previewReduction: RecipeCostReduction | null;
  /**
   * Once set, findSavings answers from it without a request. A save refused as outdated sets it
   * back to null.
   */
  reduction: RecipeCostReduction | null;
  /** Ties the search to the save. */
  sessionId: string | null;
  /**
   * Can hold the same key twice, when two lines of the recipe share it.
   */
  selectedSwapKeys: string[];
  isLoadingSavings: boolean;
  savingsError: string | null;
  /** From the slide until the answer. */
  isSaving: boolean;
};

const IDLE: RecipeCostFlowState = {
  recipeId: null,
  estimate: null,
  previewReduction: null,
  reduction: null,
  sessionId: null,
  selectedSwapKeys: [],
  isLoadingSavings: false,
  savingsError: null,
  isSaving: false,
};

/**
 * 'error' also stands for a search whose run was replaced meanwhile; savingsError is then left
 * untouched.
 */
export type SavingsOutcome = 'success' | 'error';
/**
 * The message is the error's own text or a fixed fallback; the wording from failureText goes to
 * savingsError instead.
 */
export type SaveOutcome = { success: true; recipeId: string } | { success: false; message: string };

/** What follows an answer can't turn it into a failure: the person would do it all again. */
async function afterwards(work: () => unknown): Promise<void> {
  try {
    // Awaited inside the try, so a rejected promise is logged just like a synchronous throw.
    await work();
  } catch (error) {
    logger.error('A step after the answer failed', { error });
  }
}

/** The back end's word for a choice that no longer fits the recipe. */
const isOutdated = (error: unknown) => error instanceof RequestFailure && error.status === 409;

/**
 * An Error with an empty message gets the fallback too, as does a thrown value that is no Error.
 */
const messageOf = (error: unknown, otherwise: string) =>
  (error instanceof Error && error.message) || otherwise;

/**
 * One person's way from a recipe's cost to its cheaper version. It keeps the records as they were
 * given; where figures leave it, it is told for which country.
 */
export function recipeCostFlow() {
  const state = observable<RecipeCostFlowState>(IDLE);
  /** Whoever asks while it runs waits for the same answer. */
  let search: Promise<SavingsOutcome> | undefined;
  // Kept outside the state because initialize and reset overwrite that, while a save goes on when
  // the person moves to another recipe.
  let isSaveRunning = false;

  /** Whether the same recipe is still being made cheaper as when this was called. */
  function currentRun() {
    // Compared by reference: an equal copy passed to initialize counts as another run, while an
    // update such as a toggled swap does not.
    const { estimate } = state.get();
    return () => state.get().estimate === estimate;
  }

  // The reduction's own session id wins over one created here, and an earlier selection is
  // replaced by every swap on offer.
  function take(estimate: RecipeCostEstimate, reduction: RecipeCostReduction) {
    state.set({
      reduction,
      sessionId: reduction.session_id || state.get().sessionId,
      selectedSwapKeys: getDefaultSelectedSwapKeys(buildSavingsRows(estimate, reduction)),
    });
  }

  // Creates an id on the first call and returns the same one until initialize, reset or take
  // changes it.
  function sessionId(): string {
    const known = state.get().sessionId ?? createRecipeCostSessionId();
    state.set({ sessionId: known });
    return known;
  }

  function initialize(
    recipeId: string,
    estimate: RecipeCostEstimate,
    previewReduction: RecipeCostReduction | null,
  ) {
    const isKnown = reductionMatchesEstimate(estimate, previewReduction);
    search = undefined;
    // Has to come before take, whose values it would otherwise wipe. A save still running for the
    // previous recipe keeps isSaving true, so confirmSave refuses a second one.
    state.set({ ...IDLE, recipeId, estimate, previewReduction, isSaving: isSaveRunning });
    if (isKnown) take(estimate, previewReduction);
    events.trackFlowStarted(recipeId, estimate, isKnown);
  }

  function prepareSavings() {
    // The id must exist before the event below reads it from the state.
    sessionId();
    state.set({ savingsError: null });
    if (state.get().recipeId) events.trackSearchStarted(state.get());
  }

  async function findSavings(country: string): Promise<SavingsOutcome> {
    const { recipeId, estimate, reduction } = state.get();
    if (!recipeId || !estimate) return 'error';
    // What this run has taken holds for this run, or it would search without end.
    if (reduction) {
      const local = localizeRecipeCostReduction(reduction, country);
      events.trackSavingsLoaded(state.get(), 'in_memory', local);
      return 'success';
    }
    // A second caller joins the running search, even when it names another country.
    search ??= searchFor(recipeId, estimate, country);
    return search;
  }

  async function searchFor(
    recipeId: string,
    estimate: RecipeCostEstimate,
    country: string,
  ): Promise<SavingsOutcome> {
    const isCurrent = currentRun();
    const session = sessionId();
    state.set({ isLoadingSavings: true, savingsError: null });
    try {
      const stored = await fetchRecipeCostReduction(recipeId);
      // A stored reduction with the estimate's content hash spares the search; with any other hash
      // the service is asked for a new one.
      const isStored = reductionMatchesEstimate(estimate, stored);
      const found = isStored ? undefined : await findRecipeCostSavings(recipeId, session);
      const reduction = found?.reduction ?? stored;
      // The run may have been replaced during the awaits, so this is checked before anything is
      // written.
      if (!isCurrent() || !reduction) return 'error';
      take(estimate, reduction);
      // Only the events get the localized copy. The state keeps the reduction as it came, so
      // another country can be applied to it later.
      const local = localizeRecipeCostReduction(reduction, country);
      const source = found?.cached ? 'api_cached' : 'api';
      events.trackSavingsLoaded(state.get(), found ? source : 'firestore', local);
      if (found) {
        state.set({ previewReduction: reduction });
        await afterwards(() =>
          eventBus.publishEventRecipeCostSavingsUnlocked({ recipeId, reduction: local }),
        );
      }
      return 'success';
    } catch (error) {
      if (!isCurrent()) return 'error';
      const message = messageOf(error, 'Failed to find savings');
      events.trackFailure(state.get(), 'find_savings', message);
      state.set({ savingsError: failureText(error, message) });
      return 'error';
    } finally {
      // A replaced run must not clear the search or the loading flag of its successor.
      if (isCurrent()) {
        search = undefined;
        state.set({ isLoadingSavings: false });
      }
    }
  }

  function toggleSwap(swapKey: string) {
    const { recipeId, selectedSwapKeys: before } = state.get();
    // Removing by filter drops both copies of a shared key: with ['rice', 'rice', 'beef'],
    // toggling 'rice' gives ['beef'], and toggling it again gives ['beef', 'rice'].
    const others = before.filter((key) => key !== swapKey);
    const selectedSwapKeys = others.length < before.length ? others : [...before, swapKey];
    state.set({ selectedSwapKeys });
    if (recipeId) events.trackSwapToggled(recipeId, swapKey, selectedSwapKeys);
  }

  /** Only confirms: the save runs while its animation plays. */
  function confirmSave(): boolean {
    const { recipeId, sessionId: session, selectedSwapKeys, isSaving } = state.get();
    if (!recipeId || !session || selectedSwapKeys.length === 0 || isSaving) return false;
    // Set before save is called, because save leaves the check for a double start to this method.
    state.set({ isSaving: true, savingsError: null });
    return true;
  }

  async function save(
    country: string,
    refreshMetrics: () => Promise<unknown>,
  ): Promise<SaveOutcome> {
    // A snapshot: the request and the events below describe what was chosen at the start, even if
    // the state changes while they run.
    const session = state.get();
    const { recipeId, sessionId: id, selectedSwapKeys: selectedKeys } = session;
    if (!recipeId || !id || selectedKeys.length === 0) {
      return { success: false, message: 'Missing save context' };
    }
    const isCurrent = currentRun();
    const estimate = session.estimate && localizeRecipeCostEstimate(session.estimate, country);
    const reduction = session.reduction && localizeRecipeCostReduction(session.reduction, country);
    const rows = estimate && reduction ? buildSavingsRows(estimate, reduction) : [];
    isSaveRunning = true;
    try {
      // The selected keys are normalized text; the service gets the ingredients in the wording of
      // the recipe's lines.
      const chosen = mapSelectedSwapKeysToOriginalIngredients(rows, selectedKeys);
      const saved = await saveBudgetRecipeVersion(recipeId, id, chosen);
      await afterwards(async () => {
        const currency = reduction?.currency;
        events.trackBudgetRecipeSaved(session, saved, { rows, selectedKeys, estimate, currency });
        // A failed refresh is swallowed here so that the event below still goes out.
        await withTimeLimit(refreshMetrics()).catch(() => {});
        eventBus.publishEventRecipeImported({ recipeId: saved.recipeId });
      });
      triggerHaptic('success');
      return { success: true, recipeId: saved.recipeId };
    } catch (error) {
      const message = messageOf(error, 'Failed to save budget recipe');
      triggerHaptic('error');
      events.trackFailure(session, 'save_budget_recipe', message);
      // The failure is tracked in any case, but its text is shown only while the person is still
      // in the same run.
      if (isCurrent()) {
        state.set({ savingsError: failureText(error, message) });
        // Awaited so that isSaving stays true, and confirmSave keeps refusing, until the fresh
        // estimate is in.
        if (isOutdated(error)) await startAfresh(recipeId, isCurrent);
      }
      return { success: false, message };
    } finally {
      isSaveRunning = false;
      // Also after a success: whoever left in the middle must be able to save again.
      state.set({ isSaving: false });
    }
  }

  /** Costs and savings of a recipe that has changed since would only be refused again. */
  async function startAfresh(recipeId: string, isCurrent: () => boolean) {
    const answer = await estimateRecipeCost(recipeId).catch(() => undefined);
    if (!isCurrent()) return;
    // If no new estimate could be fetched the old one stays. The reduction goes either way, so the
    // next findSavings asks the service again.
    state.set({
      ...(answer && { estimate: answer.estimate }),
      reduction: null,
      previewReduction: null,
      selectedSwapKeys: [],
    });
  }

  function reset() {
    search = undefined;
    // isSaveRunning is left alone, so a later initialize still shows a save that is under way.
    state.set(IDLE);
  }

  return {
    state,
    initialize,
    prepareSavings,
    findSavings,
    toggleSwap,
    confirmSave,
    save,
    reset,
  };
}
