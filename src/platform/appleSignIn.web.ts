import type { AppleCredential } from './appleSignIn';

export const isAppleSignInSupported: boolean = false;

export const signInWithApple = (): Promise<AppleCredential> =>
  Promise.reject(new Error('Apple sign-in is not supported here'));
