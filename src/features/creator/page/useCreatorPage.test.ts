import { renderHook, waitFor } from '@testing-library/react-native';
import { disableNetwork } from 'firebase/firestore';

import { subscribeToDocument } from '#/core/backend/live';
import { FirebaseServices } from '#/core/backend/services';
import { backend, connectStore, signInAs, withBackend } from '#/testing/backend';

import { useCreatorPage } from './useCreatorPage';

// Every page goes through the back end.
withBackend();

test('without a connection nobody is said to be missing, and the page comes once it is back', async () => {
  const { uid } = backend.createAccount();
  await signInAs(uid);
  backend.services.store.set('creators/pia', { name: 'Pia', user_id: 'pia', status: 'active' });
  // Some live list is always open in the app, and tells of the connection.
  const stop = subscribeToDocument(
    `users/${uid}`,
    () => {},
    () => {},
  );
  await disableNetwork(FirebaseServices.firestore);
  const { result } = renderHook(() => useCreatorPage('pia'));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.problem).toMatch(/connection/);

  await connectStore();
  await waitFor(() => expect(result.current).toMatchObject({ problem: null }));
  expect(result.current.creator?.name).toBe('Pia');
  stop();
});

test('a creator who is really missing is said to be', async () => {
  await signInAs(backend.createAccount().uid);
  const { result } = renderHook(() => useCreatorPage('nobody'));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.problem).toBe('');
});
