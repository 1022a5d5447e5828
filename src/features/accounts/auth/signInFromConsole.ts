import { signInWithCustomToken } from 'firebase/auth';
import { FirebaseServices } from '#/core/backend/services';

/** The console of the local back end signs the app in with this, as anybody and without a code. */
export async function signInFromConsole(customToken: string): Promise<void> {
  await signInWithCustomToken(FirebaseServices.auth, customToken);
}
