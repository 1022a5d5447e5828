/*
 * Checks that screens with their own set of server hearts share one state of taps. It follows two
 * taps from the moment they are made, through a server set that agrees with one of them, to the
 * refresh that forgets them.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePlateViewerOptimisticLikes } from './usePlateViewerOptimisticLikes';
import { UNKNOWN_LIKES } from './useViewerLikedPlateIds';

test('a tap shows on every screen until the server’s hearts agree with it', async () => {
  const hearts = (...liked: string[]) => ({ initialProps: new Set(liked) });
  const profile = await renderHook(usePlateViewerOptimisticLikes, hearts('cake'));
  const list = await renderHook(usePlateViewerOptimisticLikes, hearts('cake'));
  const shown = () =>
    [profile, list].map(({ result }) => ['soup', 'cake', ''].map(result.current.getIsLiked));

  await act(async () => {
    profile.result.current.setOptimisticLiked('soup', true);
    profile.result.current.setOptimisticLiked('cake', false);
  });
  // Soup is on and cake is off against both screens' sets, though only one screen was tapped; the
  // empty id is never liked.
  expect(shown()).toEqual(Array(2).fill([true, false, false]));
  // A screen that is still to read them has nothing to say.
  await renderHook(usePlateViewerOptimisticLikes, { initialProps: UNKNOWN_LIKES });
  expect(shown()).toEqual(Array(2).fill([true, false, false]));

  // The first tap has arrived, and so its heart is the server's again.
  await list.rerender(new Set(['soup', 'cake']));
  // Soup goes out with the server's heart, which shows that its tap was dropped when the set
  // before this one agreed with it.
  await list.rerender(new Set());
  expect(shown()[1]).toEqual([false, false, false]);

  const refresh = jest.fn();
  await act(() => profile.result.current.clearAndRefreshLikes(refresh));
  // This screen's own set still holds just the cake, and without taps that is what shows.
  expect(shown()[0]).toEqual([false, true, false]);
  expect(refresh).toHaveBeenCalledTimes(1);
});
