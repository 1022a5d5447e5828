/*
 * Turns a request, told apart by its provider, into a session of the auth service, and returns the
 * user together with the method to name in analytics. Google and Apple first yield an identity
 * token, which becomes a credential and takes one shared path; a password or a custom token goes
 * to the service directly. A missing token, address or password throws before the service is
 * called. Sign-ups are recorded here, while the login event is left to the caller.
 */
import {
  type AuthCredential,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  OAuthProvider,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  type User,
} from 'firebase/auth';
import { AuthMethod } from '#/analytics/events';
import { analyticsService } from '#/analytics/track';
import { callAuth } from '#/core/backend/services';
import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import { waitForUserDocumentCreation } from '#/core/profile/profileDocuments';
import { signInWithApple } from '#/platform/services/appleSignIn';
import { signInWithGoogle } from '#/platform/services/googleSignIn';
import { googleSignInCancelled } from './authErrors';
import { AuthProviderType } from './authTypes';

export type SignInRequest =
  | { provider: typeof AuthProviderType.Google | typeof AuthProviderType.Apple }
  | { provider: typeof AuthProviderType.Password; email: string; password: string }
  | { provider: typeof AuthProviderType.Passwordless; customToken: string; isNewAccount: boolean };

type SignedIn = { user: User; method: AuthMethod };

/** Signs in to the auth service; what the app makes of it follows from the auth service's event. */
export async function signIn(request: SignInRequest): Promise<SignedIn> {
  switch (request.provider) {
    case AuthProviderType.Google: {
      const idToken = await signInWithGoogle();
      // Coming back without a token counts as the person having cancelled, so it gets an error of
      // its own.
      if (!idToken) throw googleSignInCancelled();
      return signInWithSocialAccount(GoogleAuthProvider.credential(idToken), AuthMethod.GOOGLE);
    }
    case AuthProviderType.Apple: {
      const { identityToken, nonce } = await signInWithApple();
      if (!identityToken) throw new Error('Apple Sign-In failed - no token');
      const apple = new OAuthProvider(AuthProviderType.Apple);
      // The nonce is passed unhashed, because the auth service hashes it itself to compare it with
      // the one inside Apple's token.
      const credential = apple.credential({ idToken: identityToken, rawNonce: nonce });
      return signInWithSocialAccount(credential, AuthMethod.APPLE);
    }
    case AuthProviderType.Password: {
      const { email, password } = request;
      if (!email || !password) throw new Error('Email and password are required');
      const { user } = await callAuth((auth) => signInWithEmailAndPassword(auth, email, password));
      return { user, method: AuthMethod.EMAIL };
    }
    case AuthProviderType.Passwordless: {
      const { customToken, isNewAccount } = request;
      if (!customToken) throw new Error('Custom token is required');
      const { user } = await callAuth((auth) => signInWithCustomToken(auth, customToken));
      await user.reload();
      // Here the request says whether the account is new; the social path reads that from the
      // service's result.
      if (isNewAccount) analyticsService.signup(AuthMethod.PASSWORDLESS, user.uid);
      return { user, method: AuthMethod.PASSWORDLESS };
    }
    default:
      // With each provider handled above, the request has no type left here, hence the cast to
      // read its provider for the message.
      return exhaustiveCheck(
        request,
        `Unknown provider = ${(request as { provider: string }).provider}`,
      );
  }
}

async function signInWithSocialAccount(credential: AuthCredential, method: AuthMethod) {
  const result = await callAuth((auth) => signInWithCredential(auth, credential));
  const { user } = result;
  // A first social sign-in creates the account, so its user is returned only once the documents
  // exist. Returning people skip the wait.
  if (getAdditionalUserInfo(result)?.isNewUser) {
    analyticsService.signup(method, user.uid);
    await waitForUserDocumentCreation(user.uid);
  }
  return { user, method };
}
