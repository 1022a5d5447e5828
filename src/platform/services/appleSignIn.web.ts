import { chooseLocalAccount } from '../console/localAccountChooser';
import { uuid } from '../device/uuid';
import { settings } from '../settings';
import type { AppleCredential } from './appleSignIn';

/** Only for trying it out: the console of the local back end has a switch that sets the cookie. */
export const isAppleSignInSupported: boolean =
  settings.useEmulators && document.cookie.split('; ').includes('tavo_apple_sign_in=on');

export async function signInWithApple(): Promise<AppleCredential> {
  const identityToken = await chooseLocalAccount('apple');
  if (!identityToken) throw new Error('The operation was canceled');
  return { identityToken, nonce: uuid() };
}
