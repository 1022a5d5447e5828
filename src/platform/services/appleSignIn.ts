import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { sha256 } from '../device/digest';
import { uuid } from '../device/uuid';

export interface AppleCredential {
  identityToken: string | undefined;
  /** Apple signed its digest; who checks the token needs the original. */
  nonce: string;
}

export const isAppleSignInSupported: boolean = Platform.OS === 'ios';

export async function signInWithApple(): Promise<AppleCredential> {
  const nonce = uuid();
  try {
    const { identityToken } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      nonce: await sha256(nonce),
    });
    return { identityToken: identityToken ?? undefined, nonce };
  } catch (error) {
    const isCancelled = (error as { code?: string }).code === 'ERR_REQUEST_CANCELED';
    throw isCancelled ? new Error('The operation was canceled', { cause: error }) : error;
  }
}
