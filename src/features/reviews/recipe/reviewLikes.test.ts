import { showTryLaterModal } from '#/core/errorModal';
import { fetchUserLikedReviewIds } from '#/core/reviews/reading';
import { likeReview, unlikeReview } from '#/core/reviews/writing';
import { heldAnswers } from '#/testing/answers';

import { reviewLikes } from './reviewLikes';

jest.mock('#/core/errorModal');
jest.mock('#/core/reviews/reading');
jest.mock('#/core/reviews/writing');

function open() {
  const onCount = jest.fn();
  const likes = reviewLikes({ userId: 'anna', recipeId: 'soup', onCount });
  const liked = () => [...likes.state.get().liked];
  return { ...likes, liked, moves: () => onCount.mock.calls.map(([id, by]) => `${id} ${by}`) };
}

beforeEach(() => jest.resetAllMocks());

test('a tap shows at once, and is undone and told when the back end refuses it', async () => {
  const server = heldAnswers<void>();
  jest.mocked(likeReview).mockImplementation(server.ask);
  const { toggle, liked, moves } = open();
  void toggle('r');
  expect([liked(), moves()]).toEqual([['r'], ['r 1']]);
  await server.refuse(0);
  expect([liked(), moves()]).toEqual([[], ['r 1', 'r -1']]);
  expect(showTryLaterModal).toHaveBeenCalledTimes(1);
});

test('a like that was there before the tap, but not known yet, counts once', async () => {
  const server = heldAnswers<Set<string>>();
  jest.mocked(fetchUserLikedReviewIds).mockImplementation(server.ask);
  const { learn, toggle, liked, moves } = open();
  void learn(['mine', 'new']);
  await Promise.all([toggle('mine'), toggle('new')]);
  await server.answer(0, new Set(['mine']));
  expect(moves()).toEqual(['mine 1', 'new 1', 'mine -1']);
  // What is asked after the tap holds it.
  void learn(['new']);
  await server.answer(1, new Set(['new']));
  expect([liked().sort(), moves().length]).toEqual([['mine', 'new'], 3]);
});

test('two quick taps end as what was chosen, whatever an older answer says', async () => {
  const server = heldAnswers<Set<string>>();
  jest.mocked(fetchUserLikedReviewIds).mockImplementation(server.ask);
  const { learn, toggle, liked, moves } = open();
  void learn(['r', 'other']);
  const sent = heldAnswers<void>();
  jest.mocked(likeReview).mockImplementation(() => sent.ask('like'));
  jest.mocked(unlikeReview).mockImplementation(() => sent.ask('unlike'));
  void toggle('r');
  await server.answer(0, new Set(['other']));
  expect(liked().sort()).toEqual(['other', 'r']);
  void toggle('r');
  expect([liked(), moves()]).toEqual([['other'], ['r 1', 'r -1']]);
  // The withdrawal waits for its like, or the back end might take them in the other order.
  expect(sent.ask.mock.calls).toEqual([['like']]);
  await sent.answer(0);
  expect(sent.ask.mock.calls).toEqual([['like'], ['unlike']]);
  await sent.answer(1);
  expect([liked(), moves().length]).toEqual([['other'], 2]);
});
