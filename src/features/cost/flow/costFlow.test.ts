/*
 * Runs the cost flow without React, against a mocked service, and reads the outcome from its
 * store. The tests cover a search that is repeated, shared, overtaken by another recipe or failed,
 * and a save that succeeds, meets a changed recipe or fails. Content hashes tell which version of
 * a recipe an estimate or reduction belongs to, and the session ids "made" and "found" tell where
 * an id came from.
 */
import { eventBus } from '#/app/events';
import { RequestFailure } from '#/core/http/requestFailure';
import type { RecipeCostReduction } from '#/core/recipes/cost';
import { heldAnswers } from '#/testing/answers';

import * as service from '../service';
import { recipeCostFlow } from './costFlow';

jest.mock('../service');
// Tracking and haptics are silenced, as they play no part in the outcomes.
jest.mock('#/analytics/track', () => ({ trackReduceRecipeCostFeature: () => {} }));
jest.mock('#/platform/device/haptics', () => ({ triggerHaptic: () => {} }));

const estimateOf = (hash: string) => ({
  content_hash: hash,
  total_amount_base_usd: 9,
  breakdown: ['beef', 'oil'].map((display_name) => ({ display_name, parseable: true })),
});
/**
 * The swaps name the same foods as the estimate's breakdown, so both become rows that can be
 * chosen.
 */
const reductionOf = (content_hash: string): RecipeCostReduction => ({
  content_hash,
  session_id: 'found',
  swaps: ['beef', 'oil'].map((original_ingredient) => ({
    original_ingredient,
    has_swap: true,
    swap_suggestion: 'beans',
    estimated_savings_usd: 1,
  })),
});

const search = jest.mocked(service.findRecipeCostSavings);
const save = jest.mocked(service.saveBudgetRecipeVersion);
beforeEach(() => {
  // A reset also removes the mocked answers, so the defaults have to be set again after it: no
  // stored reduction, and "made" as a new session id.
  jest.resetAllMocks();
  jest.mocked(service.fetchRecipeCostReduction).mockResolvedValue(null);
  jest.mocked(service.createRecipeCostSessionId).mockReturnValue('made');
});

/**
 * The estimate has the hash "old" and the savings "new", as if the recipe had been edited in
 * between. Both swaps are chosen afterwards.
 */
async function foundFlow() {
  search.mockResolvedValue({ reduction: reductionOf('new') });
  const flow = recipeCostFlow();
  flow.initialize('stew', estimateOf('old'), null);
  await flow.findSavings('US');
  return flow;
}

test('savings of a recipe that was edited meanwhile are looked for once, and keep the choice', async () => {
  const flow = await foundFlow();
  flow.toggleSwap('oil');
  // The hashes still differ, yet the second call has to settle for the savings at hand. Searching
  // again would cost a request and reset the choice.
  expect(await flow.findSavings('US')).toBe('success');
  expect(search).toHaveBeenCalledTimes(1);
  expect(flow.state.get()).toMatchObject({ selectedSwapKeys: ['beef'], sessionId: 'found' });
});

test('whoever looks twice waits for one answer; another recipe doesn’t get it', async () => {
  const { ask, answer } = heldAnswers<Awaited<ReturnType<typeof service.findRecipeCostSavings>>>();
  search.mockImplementation(ask);
  const flow = recipeCostFlow();
  flow.initialize('stew', estimateOf('a'), null);
  const outcomes = Promise.all([flow.findSavings('US'), flow.findSavings('US')]);
  // Gives both calls a turn to get as far as the search before the requests are counted.
  await Promise.resolve();
  expect(ask).toHaveBeenCalledTimes(1);

  flow.initialize('soup', estimateOf('b'), null);
  await answer(0, { reduction: reductionOf('a') });
  // The late answer for the stew is an error to those who waited, but leaves no message or savings
  // with the soup.
  expect(await outcomes).toEqual(['error', 'error']);
  expect(flow.state.get()).toMatchObject({
    recipeId: 'soup',
    reduction: null,
    savingsError: null,
    isLoadingSavings: false,
  });
});

test('a failed search is told, and the next one starts afresh', async () => {
  search.mockRejectedValueOnce(new Error('The market is closed'));
  const flow = recipeCostFlow();
  flow.initialize('stew', estimateOf('a'), null);
  expect(await flow.findSavings('US')).toBe('error');
  expect(flow.state.get().savingsError).toBe('The market is closed');
  search.mockResolvedValue({ reduction: reductionOf('a') });
  flow.prepareSavings();
  expect(await flow.findSavings('US')).toBe('success');
  // The retry goes out with a newly made id, since no savings have brought one yet.
  expect(search).toHaveBeenLastCalledWith('stew', 'made');
});

test('what goes wrong after the save doesn’t make it a failed one', async () => {
  save.mockResolvedValue({ recipeId: 'cheap', overwroteExisting: false });
  const flow = await foundFlow();
  // Two things go wrong once the recipe is stored: a listener throws and the metrics can't be
  // refreshed. Neither may turn the outcome into a failure, or people would save again.
  const stop = eventBus.subscribeToEventRecipeImported(() => {
    throw new Error('A listener stumbled');
  });
  expect(flow.confirmSave()).toBe(true);
  // A second confirmation is refused while the first is under way, so one slide can't start two
  // saves.
  expect(flow.confirmSave()).toBe(false);
  const outcome = await flow.save('US', () => Promise.reject(new Error('offline')));
  stop();
  expect(outcome).toEqual({ success: true, recipeId: 'cheap' });
  // The id that came with the savings is sent, not the one made for the search.
  expect(save).toHaveBeenCalledWith('stew', 'found', ['beef', 'oil']);
});

test('a recipe that has changed since is priced and searched anew', async () => {
  const flow = await foundFlow();
  // The 409 is what sets this apart from other failures: the old savings are dropped and the
  // recipe is priced again.
  save.mockRejectedValue(new RequestFailure({ ok: false, code: 409, error: 'Look again' }));
  jest
    .mocked(service.estimateRecipeCost)
    .mockResolvedValue({ estimate: estimateOf('newest'), cached: false });
  flow.confirmSave();
  await flow.save('US', async () => {});
  expect(flow.state.get()).toMatchObject({
    savingsError: 'Look again',
    estimate: estimateOf('newest'),
    reduction: null,
  });

  // The default answer would still be "new", so the hash below shows that a second search took
  // place.
  search.mockResolvedValue({ reduction: reductionOf('newest') });
  expect(await flow.findSavings('US')).toBe('success');
  expect(flow.state.get().reduction?.content_hash).toBe('newest');
});

test('after a failed save the slide works again, with the same choice', async () => {
  save.mockRejectedValue(new Error('The kitchen is closed'));
  const flow = await foundFlow();
  flow.toggleSwap('beef');
  flow.confirmSave();
  await flow.save('US', async () => {});
  expect(flow.state.get()).toMatchObject({
    savingsError: 'The kitchen is closed',
    selectedSwapKeys: ['oil'],
  });
  // The failure has released the confirmation, which would otherwise be refused as in the double
  // slide above.
  expect(flow.confirmSave()).toBe(true);
});
