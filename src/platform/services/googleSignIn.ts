import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { settings } from '../settings';

GoogleSignin.configure({ webClientId: settings.googleWebClientId, profileImageSize: 120 });

/** The ID token of the chosen Google account; nothing when the person changed their mind. */
export async function signInWithGoogle(): Promise<string | undefined> {
  return (await GoogleSignin.signIn()).data?.idToken ?? undefined;
}
