/*
 * Renders the hook inside the app's real store against a test backend, and checks that an edited
 * copy brings in the profile of the person it was copied from.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { Recipe } from '#/core/recipes/records';
import { selectUserById } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';
import { startWithPeople } from '#/testing/people';

import { useCreatorsOf } from './useCreatorsOf';

const InApp = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('whose recipe an edited copy was is known', async () => {
  const { backend, uidOf, signIn } = await startWithPeople('anna', 'ben');
  await signIn('anna');
  // Anna is the copy's creator, so Ben's id can only come from `parent_creator_id`.
  const fork = { parent_creator_id: uidOf('ben') };
  const recipes = [{ uid: 'copy', type: 'fork', creator_id: uidOf('anna'), fork } as Recipe];
  renderHook(() => useCreatorsOf(recipes), { wrapper: InApp });
  await waitFor(() => expect(selectUserById(store.getState(), uidOf('ben'))).toBeTruthy());
  await backend.close();
});
