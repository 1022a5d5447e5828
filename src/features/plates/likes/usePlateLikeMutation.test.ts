/*
 * Drives the like button hook against a server whose answers are given out by hand, so that a test
 * can look at what is shown between a tap and its answer. openPlate renders a small screen that
 * feeds the count it is told back into the hook, and hear puts in a count from the server.
 * Recorded requests and buttons that are still sending can outlast a test, so beforeEach moves on
 * to a new plate id and notes how many requests came before.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';

import { showTryLaterModal } from '#/core/errorModal';
import { heldAnswers } from '#/testing/answers';

import { plateLikesSent } from './plateLikeButton';
import { usePlateLikeMutation } from './usePlateLikeMutation';

jest.mock('#/core/errorModal');
/**
 * Jest lifts the mock calls above the rest of the file, and lets a factory name this variable
 * because it begins with mock.
 */
const mockServer = heldAnswers<void>();
jest.mock('#/core/plates/plates', () => ({
  ...jest.requireActual('#/core/plates/plates'),
  // Both go through one mock, so that sent() gives likes and unlikes in the order in which they
  // were asked for.
  likeUserPlate: () => mockServer.ask('like'),
  unlikeUserPlate: () => mockServer.ask('unlike'),
}));

let plates = 0;
let asked = 0;
beforeEach(() => {
  plates++;
  asked = mockServer.ask.mock.calls.length;
});

const sent = () => mockServer.ask.mock.calls.slice(asked).map(([action]) => action);
/**
 * The index counts from this test's own first request, not from the first one of the file.
 */
const answer = (index: number) => mockServer.answer(asked + index, undefined);
const refuse = (index: number) => mockServer.refuse(asked + index);

type Start = { liked?: boolean; count?: number; adminLikeBase?: number | null };

/** A screen that keeps the count it is told, and can hear another one from the server. */
async function openPlate({ liked = false, count = 4, ...start }: Start = {}) {
  const told: [boolean, number][] = [];
  const confirmed: string[] = [];
  const { result, unmount } = await renderHook(() => {
    const [known, hear] = useState(count);
    const button = usePlateLikeMutation({
      ...start,
      plateOwnerId: 'anna',
      plateId: `plate ${plates}`,
      initialLiked: liked,
      initialLikeCount: known,
      onActionConfirmed: (action) => confirmed.push(action),
      onOptimisticPlateSnapshotChange: (snapshot) => {
        told.push([snapshot.liked, snapshot.likeCount]);
        hear(snapshot.likeCount);
      },
    });
    return { ...button, hear };
  });
  return {
    told,
    confirmed,
    unmount,
    tap: (times = 1) =>
      act(async () => {
        // The taps needn't wait for a render: toggle reads the button's own state, and so they
        // still alternate.
        for (let i = 0; i < times; i++) result.current.toggle();
      }),
    hear: (news: number) => act(async () => result.current.hear(news)),
    shown: () => [result.current.isLiked, result.current.likeCount],
  };
}

test('ten quick taps show the last one at once and reach the server one by one', async () => {
  const plate = await openPlate();
  await plate.tap(10);
  // Ten taps are five pairs that cancel out.
  expect(plate.shown()).toEqual([false, 4]);
  expect(sent()).toEqual(['like']);
  for (let i = 0; i < 10; i++) {
    // The server's count comes before its answer, and may hold somebody else's like.
    await plate.hear(i % 2 ? 5 : 6);
    // Hearing 6 over 4 while the first like waits is taken as that like and one from somebody
    // else. The nine taps behind it begin and end with an unlike, so they bring 6 down to 5.
    expect(plate.shown()).toEqual([false, 5]);
    await answer(i);
  }
  expect(sent()).toEqual(Array.from({ length: 10 }, (_, i) => (i % 2 ? 'unlike' : 'like')));
  expect(plate.confirmed).toEqual(sent());
  expect(plate.shown()).toEqual([false, 5]);
});

test('a refused tap falls back, those after it are still sent, and the last one’s refusal is told', async () => {
  const plate = await openPlate();
  await plate.tap(3);
  await refuse(0);
  await answer(1);
  expect(plate.shown()).toEqual([true, 5]);
  // Two later taps were still waiting when the first was refused, so that refusal is only logged.
  expect(showTryLaterModal).not.toHaveBeenCalled();
  await refuse(2);
  expect(showTryLaterModal).toHaveBeenCalledTimes(1);
  expect(plate.shown()).toEqual([false, 4]);
  expect(plate.told.at(-1)).toEqual([false, 4]);
  expect(plate.confirmed).toEqual(['unlike']);
});

test('other people’s likes that came in meanwhile stay when one’s own is refused', async () => {
  const plate = await openPlate();
  await plate.tap();
  await plate.hear(6);
  // The 6 is above the 4 from before the tap, so it is taken to hold the waiting like already and
  // nothing is added to it.
  expect(plate.shown()).toEqual([true, 6]);
  await refuse(0);
  expect(plate.shown()).toEqual([false, 6]);
});

test('50 taps can wait; the next is taken when there is room again', async () => {
  const plate = await openPlate({ liked: true, count: 1 });
  await plate.tap(52);
  // The last two taps find the queue full and change nothing, so the host hears of 50. That is an
  // even number, which leaves the heart as it was.
  expect(plate.told).toHaveLength(50);
  expect(plate.shown()).toEqual([true, 1]);
  await answer(0);
  await plate.tap();
  expect(plate.shown()).toEqual([false, 0]);
  for (let i = 1; i <= 50; i++) await answer(i);
  expect(plate.shown()).toEqual([false, 0]);
});

test('who leaves a plate and comes back finds the taps that are still on their way', async () => {
  const first = await openPlate();
  await first.tap(3);
  first.unmount();
  const isSettled = jest.fn();
  void plateLikesSent().then(isSettled);

  // This screen starts from not liked and 4 again, but it is handed the running button, whose
  // three waiting taps make that liked and 5.
  const again = await openPlate();
  expect(again.shown()).toEqual([true, 5]);
  await again.tap();
  for (let i = 0; i < 4; i++) {
    // The fourth tap joined the queue that was already being sent, so plateLikesSent waits for its
    // answer too.
    expect(isSettled).not.toHaveBeenCalled();
    await answer(i);
  }
  expect(sent()).toEqual(['like', 'unlike', 'like', 'unlike']);
  expect(again.shown()).toEqual([false, 4]);
  expect(isSettled).toHaveBeenCalled();
});

// The base counts for display alone: 40 and 3 real likes show as 43, while null or no base leaves
// the 3.
test.each([
  ['with a base', 40, 43, 44],
  ['whose base is empty', null, 3, 4],
  ['of a profile', undefined, 3, 4],
])('the count of a plate %s', async (_, adminLikeBase, before, after) => {
  const plate = await openPlate({ count: 3, adminLikeBase });
  expect(plate.shown()).toEqual([false, before]);
  await plate.tap();
  expect(plate.shown()).toEqual([true, after]);
  await answer(0);
  expect(plate.shown()).toEqual([true, after]);
});
