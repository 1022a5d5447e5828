import { signInWithCustomToken } from 'firebase/auth';
import { FirebaseServices } from '#/core/backend/services';

/** The console of the local back end signs the app in with this, as anybody and without a code. */
export async function signInFromConsole(customToken: string): Promise<void> {
  const { auth } = FirebaseServices;
  // Until the start has restored a session, requests are given up soon.
  await auth.authStateReady();
  await signInWithCustomToken(auth, customToken);
}
