/*
 * Checks hiding against a list that changes between renders, one letter for each person. In 'abcd'
 * the hidden b is still listed and stays out; after 'acd' has confirmed the removal, the next
 * 'abcd' shows b again.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useHiddenPeople } from './useHiddenPeople';

const people = (names: string) => names.split('').map((uid) => ({ uid }));

test('whoever is removed stays away until the list knows, and may come back', async () => {
  const { result, rerender } = await renderHook((names: string) => useHiddenPeople(people(names)), {
    initialProps: 'abc',
  });
  const shown = () => result.current.shown.map(({ uid }) => uid).join('');
  await act(() => result.current.hide('b'));
  await rerender('abcd');
  expect(shown()).toBe('acd');
  await rerender('acd');
  await rerender('abcd');
  expect(shown()).toBe('abcd');

  await act(() => result.current.hide('a'));
  await act(() => result.current.unhide('a'));
  expect(shown()).toBe('abcd');
});
