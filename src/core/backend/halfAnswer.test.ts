import { deleteApp, initializeApp } from 'firebase/app';
import { connectAuthEmulator, signInWithCustomToken } from 'firebase/auth';

import { openAuth } from '#/platform/services/authSession';
import { settings } from '#/platform/settings';
import { backend, withBackend } from '#/testing/backend';

import { FirebaseServices } from './services';

withBackend();

function startPhone() {
  const auth = openAuth(initializeApp(FirebaseServices.app.options, 'phone'));
  const address = `http://${FirebaseServices.localHost}:${settings.ports.auth}`;
  connectAuthEmulator(auth, address, { disableWarnings: true });
  return auth;
}

test('whoever is signed in starts the app also when an answer breaks off after its head', async () => {
  const { uid } = backend.createAccount();
  const before = startPhone();
  await signInWithCustomToken(before, backend.services.accounts.customToken(uid));
  await deleteApp(before.app);

  const { fetch } = global;
  const breaksOff = jest.spyOn(global, 'fetch').mockImplementation(async (...request) => {
    const answer = await fetch(...request);
    const forEver = () => new Promise<never>(() => {});
    return Object.assign(answer, { text: forEver, json: forEver });
  });
  const auth = startPhone();
  await auth.authStateReady();
  expect(breaksOff).toHaveBeenCalled();
  expect(auth.currentUser?.uid).toBe(uid);
  // Otherwise the SDK would wait for a minute.
}, 50_000);
