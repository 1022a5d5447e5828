import { act, renderHook } from '@testing-library/react-native';
import { waitForPendingWrites } from 'firebase/firestore';
import { Provider } from 'react-redux';

import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
import { updateProfile } from '#/core/profile/profileDocuments';
import { store } from '#/core/store/store';
import { startWithPeople } from '#/testing/people';

import { useProfileSaving } from './useProfileSaving';

test('a name that could not be saved without a connection does not arrive later', async () => {
  const { backend, uidOf, signIn } = await startWithPeople('anna');
  await signIn('anna');
  const onFailure = jest.fn();
  const { result } = renderHook(() => useProfileSaving({ onFailure }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const rename = (name: string) =>
    act(() =>
      result.current.save(async () => {
        await updateProfile(uidOf('anna'), { name });
        return { name };
      }),
    );

  expect(await rename('Anna')).toBe(true);
  await backend.line.cut();
  expect(await rename('Hanna')).toBe(false);
  expect(onFailure).toHaveBeenCalledTimes(1);
  backend.line.mend();
  await reachServer();
  await waitForPendingWrites(FirebaseServices.firestore);
  expect(backend.services.store.get(`users/${uidOf('anna')}`)?.fields.name).toBe('Anna');
  await backend.close();
});
