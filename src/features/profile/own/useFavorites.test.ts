/*
 * Runs the real useFavorites hook against a mocked plates module, with live lists delivered by
 * hand. Each letter of a string stands for one plate, so the order and content of the list can be
 * compared as text.
 */
import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import { unreachable } from '#/core/backend/errors';
import { subscribeToFavoritedPlates, type UserPlate, updateUserPlate } from '#/core/plates/plates';

import { store } from '#/core/store/store';
import { useFavorites } from './useFavorites';

// The subscription has to return a function, since it is used for cleaning up on unmount.
jest.mock('#/core/plates/plates', () => ({
  subscribeToFavoritedPlates: jest.fn(() => () => {}),
  updateUserPlate: jest.fn(),
}));

const plate = (uid: string) => ({ uid }) as UserPlate;
const plates = (ids: string) => [...ids].map(plate);
const choose = (uid: string) => eventBus.publishEventFavoritePlateChosen({ plate: plate(uid) });

/**
 * Mounts the hook with a first live list; deliver then plays the backend by calling the onUpdate
 * of the latest subscription.
 */
function show(ids: string) {
  const { result } = renderHook(() => useFavorites('anna'));
  const deliver = (now: string) =>
    act(() => jest.mocked(subscribeToFavoritedPlates).mock.lastCall?.[0].onUpdate(plates(now)));
  deliver(ids);
  return { result, deliver, shown: () => result.current.favorites.map(({ uid }) => uid).join('') };
}

// Choosing "a" again changes nothing, and "e" finds all four places taken by "cabd".
test('a chosen plate fills the next free place until the live list puts it in order', () => {
  const { deliver, shown } = show('ab');
  act(() => choose('a'));
  expect(shown()).toBe('ab');
  act(() => choose('c'));
  expect(shown()).toBe('abc');
  deliver('cab');
  expect(shown()).toBe('cab');
  act(() => choose('d'));
  act(() => choose('e'));
  expect(shown()).toBe('cabd');
});

test('a favourite leaves at once, and one that could not be removed is back in the newest list', async () => {
  // Keeps the reject function of each update, so the test decides when a removal fails.
  const refusals: ((error: Error) => void)[] = [];
  jest
    .mocked(updateUserPlate)
    .mockImplementation(() => new Promise((_, reject) => refusals.push(reject)));
  const { result, deliver, shown } = show('abc');
  // The removal is not awaited: its promise stays open until it is refused, and act would wait
  // with it.
  await act(async () => void result.current.removeFavorite(plate('b')));
  expect(shown()).toBe('ac');

  deliver('dabc');
  await act(async () => void result.current.removeFavorite(plate('b')));
  expect(shown()).toBe('dac');
  // Refuses only the second removal; "b" returns to its place in "dabc", not in the older "abc".
  await act(async () => refusals.at(-1)?.(new Error('Refused')));
  expect(shown()).toBe('dabc');
});

test('without a connection a favourite comes back, and the person hears why', async () => {
  jest.mocked(updateUserPlate).mockRejectedValue(unreachable());
  const { result, shown } = show('ab');
  await act(() => result.current.removeFavorite(plate('b')));
  expect(shown()).toBe('ab');
  expect(store.getState().error.texts.body).toContain('check your internet connection');
});
