/*
 * Sends five requests through two places on fake timers, to tell a slow line from a lost one.
 */
import { heldAnswers } from '#/testing/answers';

import { inTurns } from './inTurns';

jest.mock('../backend/reachServer', () => ({ reachServer: () => Promise.reject(new Error('No')) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Five requests through a gate for two; each second over the line one of them is answered. */
async function send(answers: number) {
  const server = heldAnswers<void>();
  const inTurn = inTurns(2);
  const outcomes = Promise.allSettled(Array.from({ length: 5 }, () => inTurn(server.ask)));
  for (let answer = 0; answer < answers; answer++) {
    // Seven seconds stay under the limit of ten, yet the second answer comes at 14: that request
    // lives on because the first was answered meanwhile.
    await jest.advanceTimersByTimeAsync(7000);
    await server.answer(answer);
  }
  await jest.advanceTimersByTimeAsync(60_000);
  // First letters of the outcomes: f for fulfilled, r for rejected.
  const told = (await outcomes).map(({ status }) => status[0]).join('');
  return { told, asked: server.ask.mock.calls.length };
}

test('as long as answers come, none of many requests is given up', async () => {
  expect(await send(5)).toEqual({ told: 'fffff', asked: 5 });
});

test('once the connection is lost, those that wait for their turn are not sent', async () => {
  // The one answer lets a third request out; the last two fail unsent.
  expect(await send(1)).toEqual({ told: 'frrrr', asked: 3 });
});
