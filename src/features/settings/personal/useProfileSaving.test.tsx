import { act, renderHook } from '@testing-library/react-native';
import { disableNetwork, enableNetwork, waitForPendingWrites } from 'firebase/firestore';
import { Provider } from 'react-redux';

import { FirebaseServices } from '#/core/backend/services';
import { store } from '#/core/store/store';
import { updateProfile } from '#/features/accounts';
import { startWithPeople } from '#/testing/people';

import { useProfileSaving } from './useProfileSaving';

jest.mock('#/platform/services/googleSignIn', () => ({}));

test('a name that could not be saved without a connection does not arrive later', async () => {
  const { backend, uidOf, signIn } = await startWithPeople('anna');
  await signIn('anna');
  const { firestore } = FirebaseServices;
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
  await disableNetwork(firestore);
  expect(await rename('Hanna')).toBe(false);
  expect(onFailure).toHaveBeenCalledTimes(1);
  await enableNetwork(firestore);
  await waitForPendingWrites(firestore);
  expect(backend.services.store.get(`users/${uidOf('anna')}`)?.fields.name).toBe('Anna');
  backend.close();
});
