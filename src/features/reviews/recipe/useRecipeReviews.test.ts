import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchUserReviewForRecipe, subscribeToReviewsForRecipe } from '#/core/reviews/reading';
import type { Review } from '#/core/reviews/records';

import { useRecipeReviews } from './useRecipeReviews';

jest.mock('#/core/reviews/reading');
jest.mock('#/core/reviews/writing');
jest.mock('#/ui/layout/useOnReturn', () => ({ useOnReturn: () => {} }));

test('a review that could not be looked up is looked for again before one is written', async () => {
  const written = { uid: 'mine', stars: 4 } as Review;
  jest.mocked(subscribeToReviewsForRecipe).mockReturnValue(() => {});
  const lookUp = jest.mocked(fetchUserReviewForRecipe);
  lookUp.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(written);
  const { result } = await renderHook(() => useRecipeReviews('soup', 'anna'));
  await waitFor(() => expect(lookUp).toHaveBeenCalledTimes(1));
  await act(async () => {});
  expect(result.current.ownReview).toBeNull();
  expect(await result.current.findOwnReview()).toBe(written);
});
