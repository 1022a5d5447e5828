/*
 * Checks how often an operation is run again, how long the waits between runs are and which
 * failures are worth another try. The timer is replaced, so waits are recorded instead of spent.
 */
import { isRetryableError, withRetry } from './retry';

const failure = (fields: object) => Object.assign(new Error('broken'), fields);

/** Runs to the end at once and gives the waits. */
async function waitsOf(run: () => Promise<unknown>) {
  const waits: number[] = [];
  jest.spyOn(global, 'setTimeout').mockImplementation(((go: () => void, ms: number) => {
    waits.push(ms);
    // The callback runs in a microtask, right after the code that set the timer, so no real time
    // passes.
    queueMicrotask(go);
  }) as unknown as typeof setTimeout);
  const outcome = await run().catch((error) => error);
  jest.restoreAllMocks();
  return { waits, outcome };
}

test('the waits grow up to the longest one, and the last failure says what was tried', async () => {
  const operation = jest.fn().mockRejectedValue(failure({ status: 503 }));
  const options = { maxRetries: 4, maxDelayMs: 3000 };
  const { waits, outcome } = await waitsOf(() => withRetry(operation, options, { path: 'a' }));
  expect(operation).toHaveBeenCalledTimes(5);
  expect(waits).toHaveLength(4);
  // The variation is at most a tenth either way: 1000 gives 900 to 1100. The third wait would be
  // 3600 to 4400 and the fourth longer still, so both are cut to exactly 3000.
  for (const [index, expected] of [1000, 2000].entries()) {
    expect(Math.abs((waits[index] ?? 0) / expected - 1)).toBeLessThanOrEqual(0.1);
  }
  expect(waits.slice(2)).toEqual([3000, 3000]);
  expect(outcome).toMatchObject({ retryAttempts: 5, context: { path: 'a' } });
});

test('a refusal is final, a passing failure is not', async () => {
  const operation = jest
    .fn()
    .mockRejectedValueOnce(new Error('Network request failed'))
    .mockRejectedValueOnce(failure({ code: 'permission-denied' }));
  const { waits, outcome } = await waitsOf(() => withRetry(operation));
  expect(waits).toHaveLength(1);
  expect(outcome).toMatchObject({ retryable: false, context: {} });
  // The number of tries is noted only when they are used up, not when a refusal ends them early.
  expect(outcome).not.toHaveProperty('retryAttempts');
});

// 'Request timed out' doesn't contain the word 'timeout' and is final. Codes match in capitals
// too, and a thrown undefined is no reason to try again.
test.each([
  [new Error('Request timed out'), false],
  [new Error('ECONNRESET'), true],
  [failure({ code: 'storage/retry-limit-exceeded' }), true],
  [failure({ code: 'storage/unauthorized' }), false],
  [failure({ code: 'firestore/UNAVAILABLE' }), true],
  [failure({ status: 429 }), true],
  [failure({ status: 501 }), false],
  [undefined, false],
])('%p', (error, retryable) => {
  expect(isRetryableError(error)).toBe(retryable);
});
