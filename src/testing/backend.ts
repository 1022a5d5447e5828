import { deleteApp } from 'firebase/app';
import { signInWithCustomToken } from 'firebase/auth';
import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { environmentSelectFirebase, FirebaseServices } from '#/core/backend/services';
import { startTestBackend, type TestBackend } from '../../backend/testing';

export let backend: TestBackend;

/** Connects the app to a back end of its own for the tests of one file. */
export function withBackend() {
  beforeAll(async () => {
    backend = await startTestBackend();
    environmentSelectFirebase();
  });
  afterAll(async () => {
    await deleteApp(FirebaseServices.app);
    await backend.close();
  });
}

export const signInAs = (uid: string) =>
  signInWithCustomToken(FirebaseServices.auth, backend.services.accounts.customToken(uid));

/**
 * Ends what `disableNetwork` has begun. The app may have connected the store anew meanwhile, and one
 * that is connected already breaks for good if it is told to connect.
 */
export async function connectStore() {
  const { firestore } = FirebaseServices;
  await Promise.all([disableNetwork(firestore), enableNetwork(firestore)]);
}

export async function until(isTrue: () => unknown) {
  const end = Date.now() + 30_000;
  while (!(await isTrue())) {
    if (Date.now() > end) throw new Error(`This never came about: ${isTrue}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}
