import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { settings } from '../settings';

/** The ID token of the chosen Google account; nothing when the person changed their mind. */
export async function signInWithGoogle(): Promise<string | undefined> {
  GoogleSignin.configure({
    webClientId: settings.googleWebClientId,
    iosClientId: settings.googleIosClientId,
    profileImageSize: 120,
  });
  // Android would take last time's account without asking, though somebody else may hold the phone.
  await GoogleSignin.signOut();
  const { type, data } = await GoogleSignin.signIn();
  if (type === 'cancelled') return undefined;
  if (!data.idToken) throw new Error('Google gives no ID token: this build has no client ID');
  return data.idToken;
}
