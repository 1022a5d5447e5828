/*
 * Checks what reconciling with the server's likes leaves of two pressed states, and how often
 * listeners hear of it.
 */
import {
  clearGlobalOptimisticPlateLikes,
  getGlobalOptimisticPlateLiked,
  reconcileGlobalOptimisticPlateLikes,
  setGlobalOptimisticPlateLiked,
  subscribeGlobalOptimisticPlateLikes,
} from './optimisticLikes';

// Columns: title, plates the server has as liked, states left for p1 and p2, listener calls.
test.each([
  ['that agree in both', ['p1'], [undefined, undefined], 1],
  ['that still lack the like', [], [true, undefined], 1],
  ['that agree in neither', ['p2'], [true, false], 0],
])('likes %s', (_, fromServer, left, calls) => {
  clearGlobalOptimisticPlateLikes();
  setGlobalOptimisticPlateLiked('p1', true);
  setGlobalOptimisticPlateLiked('p2', false);
  // Subscribed after both presses, so it counts the reconciling alone.
  const listener = jest.fn();
  const stop = subscribeGlobalOptimisticPlateLikes(listener);
  reconcileGlobalOptimisticPlateLikes(new Set(fromServer));
  expect(['p1', 'p2'].map(getGlobalOptimisticPlateLiked)).toEqual(left);
  expect(listener).toHaveBeenCalledTimes(calls);
  stop();
});
