import {
  beforeAuthStateChanged,
  createUserWithEmailAndPassword,
  onAuthStateChanged,
  signOut,
  type User,
} from 'firebase/auth';
import { AuthMethod } from '#/analytics/events';
import { followPushChoice } from '#/analytics/marketing';
import {
  analyticsService,
  identifyUser,
  recordUserFirstOpenIfNeeded,
  setAnalyticsImpersonationMode,
} from '#/analytics/track';
import { withTimeLimit } from '#/core/async/timeLimit';
import { untilWritesAreSent } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { eraseDevice, leaveDevice, openDevice } from '#/core/backend/offline';
import { callAuth, FirebaseServices, handStoreTo } from '#/core/backend/services';
import { clearGlobalOptimisticPlateLikes } from '#/core/plates/optimisticLikes';
import {
  checkIfUserCompletedOnboarding,
  markOnboardingAsComplete,
  waitForUserDocumentCreation,
} from '#/core/profile/profileDocuments';
import {
  fetchUserConfiguredSettings,
  type UserConfiguredSettings,
} from '#/core/settings/userSettings';
import { signedInUserChanged } from '#/core/store/actions';
import { authStateChanged } from '#/core/store/authThunks';
import { store } from '#/core/store/store';
import { getLanguage, initializeLanguage } from '#/i18n';
import { onForeground } from '#/platform/device/appState';
import { onReconnect } from '#/platform/device/reconnect';
import { createLogger } from '#/platform/logger';
import { afterSystemWindow } from '#/platform/screen/systemWindow';
import { getImpersonationSessionFromClaims } from '../impersonation/claims';
import {
  endImpersonation,
  leaveImpersonation,
  startImpersonation,
} from '../impersonation/impersonate';
import { removeToken, setToken } from '../records/idToken';
import { mapProviderIdToAuthType, storeLastSignedIn } from '../records/lastSignedIn';
import {
  clearOnboardingStarted,
  getIsOnboardingStarted,
  markOnboardingStarted,
} from '../records/onboardingStarted';
import {
  clearOsPushPreferencePendingStorage,
  flushPendingOsPushPreference,
} from '../records/osPushPreference';
import { syncIntercomForFirebaseUser } from '../supportChat/supportChatIdentity';
import { isRefusal, isSessionOver } from './authErrors';
import {
  type AuthClaims,
  type AuthOperations,
  AuthProviderType,
  type AuthState,
} from './authTypes';
import { lastClaimsOf } from './lastClaims';
import { type SignInRequest, signIn } from './signIn';

type IsCurrent = () => boolean;

/** A token that has run out can't be renewed where a connection leads nowhere. */
const TOKEN_PATIENCE_MS = 2000;
/** Longer than the document store takes to give its copy. */
const SETTINGS_PATIENCE_MS = 3000;
const FAREWELL_MS = 3000;

const logger = createLogger({ context: 'AuthProvider' });

const initialState: AuthState = {
  user: null,
  claims: null,
  isAuthLoading: true,
  isAuthenticated: false,
  isOnboardingComplete: false,
  isUnauthenticatedOnboardingStarted: false,
  isHandlingAuthStateChange: false,
};

/**
 * Who is signed in, as the app sees it. Each event of the auth service starts a run that loads what
 * the app must know of the person. A newer run makes an older one stop at its next step.
 */
export class AuthSession {
  private state = initialState;
  private listeners = new Set<() => void>();
  private newestRun = 0;
  private stopWaitingForConnection = () => {};
  /** By what the check of their code said. */
  private isNewcomer = false;

  getState = (): AuthState => this.state;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Follows the auth service until the result is called. */
  start(): () => void {
    let isStopped = false;
    let stopListening = () => {};
    const stopLettingGo = beforeAuthStateChanged(
      FirebaseServices.auth,
      (next) =>
        // Each window of the app goes with the person.
        new Promise<void>((resolve) => {
          afterSystemWindow(() => resolve(this.letGoBefore(next)));
        }),
    );
    const follow = async () => {
      const { auth } = FirebaseServices;
      try {
        await auth.authStateReady();
        if (isStopped) return;
        if (!auth.currentUser) await this.resumeOnboarding();
        if (isStopped) return;
        // The service reports whoever is signed in at once, and then every change.
        stopListening = onAuthStateChanged(auth, (user) => void this.handleAuthStateChange(user));
      } catch (error) {
        logger.errorNoReport('Could not start', { error, failingFunction: 'initializeAuthState' });
        if (!isStopped) this.set({ isAuthLoading: false });
      }
    };
    void follow();
    return () => {
      isStopped = true;
      stopLettingGo();
      stopListening();
      this.stopWaitingForConnection();
    };
  }

  readonly operations: AuthOperations = {
    handleEmailSignUp: async (email, password) => {
      const { user } = await callAuth((auth) =>
        createUserWithEmailAndPassword(auth, email, password),
      );
      await waitForUserDocumentCreation(user.uid);
      analyticsService.signup(AuthMethod.EMAIL, user.uid);
      this.setUser(user);
      this.set({ isOnboardingComplete: false });
    },
    handleEmailLogin: (email, password) =>
      this.handleLogin({ provider: AuthProviderType.Password, email, password }),
    handleSocialLogin: (provider) => this.handleLogin({ provider }),
    signInWithCustomToken: (customToken, isNewAccount) => {
      this.isNewcomer = isNewAccount;
      return this.handleLogin({
        provider: AuthProviderType.Passwordless,
        customToken,
        isNewAccount,
      });
    },
    logout: (options) => this.logout(options),
    startImpersonation: (target, reason) =>
      startImpersonation({ target, reason }, (token) => this.changeRole(token)),
    endImpersonation: () => endImpersonation(this.state.claims, (token) => this.changeRole(token)),
    refreshAuth: () => this.refreshClaims(),

    markOnboardingAsComplete: async () => {
      this.isNewcomer = false;
      this.set({ isOnboardingComplete: true });
      const { user } = this.state;
      if (!user) return false;
      try {
        await markOnboardingAsComplete({ userUid: user.uid });
        return true;
      } catch (error) {
        logger.errorNoReport('Failed to mark onboarding as complete.', { error });
        return false;
      }
    },
    startUnauthenticatedOnboarding: () => {
      this.set({ isUnauthenticatedOnboardingStarted: true });
      void markOnboardingStarted();
    },
    resetUnauthenticatedOnboarding: async () => {
      this.set({ isUnauthenticatedOnboardingStarted: false });
      await clearOnboardingStarted();
    },
    getCurrentFirebaseUserEmail: () => FirebaseServices.auth.currentUser?.email ?? undefined,
  };

  private set(changes: Partial<AuthState>) {
    this.state = { ...this.state, ...changes };
    for (const listener of this.listeners) listener();
  }

  private setUser(user: User | null, claims = this.state.claims) {
    const uid = user?.uid ?? null;
    // Before any screen sees the new person, so that none shows them what was the last one's.
    if (uid !== (this.state.user?.uid ?? null)) store.dispatch(signedInUserChanged(uid));
    handStoreTo(uid);
    muteAnalyticsIfImpersonated(claims);
    this.set({ user, claims });
  }

  /**
   * The auth service passes from one person to the next in one go, and what the app knows of the
   * next takes a while. Nobody is shown meanwhile: no screen may ask for the one with the other's rights.
   */
  private letGoBefore(next: User | null) {
    const { user } = this.state;
    if (user && user.uid !== next?.uid) this.setUser(null);
  }

  /** First-run pages that were begun before a restart go on, while nobody is signed in. */
  private async resumeOnboarding() {
    if (await getIsOnboardingStarted()) this.set({ isUnauthenticatedOnboardingStarted: true });
  }

  private async handleAuthStateChange(user: User | null) {
    const run = ++this.newestRun;
    const isCurrent = () => run === this.newestRun;
    this.stopWaitingForConnection();
    this.set({ isHandlingAuthStateChange: true });
    try {
      const claims = user && (await this.readClaims(user, isCurrent));
      if (user && claims) await this.admit(user, claims, isCurrent);
      else if (isCurrent()) this.handleSignedOut();
    } catch (error) {
      const happensIn = 'handleAuthStateChange';
      logger.errorNoReport('Could not take in who is signed in', { error, happensIn });
      if (isCurrent() && isSessionOver(error)) await this.logout();
    }
    if (isCurrent()) this.set({ isAuthLoading: false, isHandlingAuthStateChange: false });
  }

  /** Null when the service refuses. Nobody is signed out because it can't be reached. */
  private async readClaims(user: User, isCurrent: IsCurrent): Promise<AuthClaims | null> {
    try {
      const { token, claims } = await withTimeLimit(user.getIdTokenResult(), TOKEN_PATIENCE_MS);
      if (isCurrent()) await setToken(token);
      return claims as AuthClaims;
    } catch (error) {
      if (isSessionOver(error)) return null;
      logger.errorNoReport('Error validating token', { error, happensIn: 'readClaims' });
      if (isCurrent()) this.runAgainWhenConnected();
      return lastClaimsOf(user);
    }
  }

  private runAgainWhenConnected() {
    const retry = () => void this.handleAuthStateChange(FirebaseServices.auth.currentUser);
    const stops = [onReconnect(retry), onForeground(retry)];
    this.stopWaitingForConnection = () => {
      for (const stop of stops.splice(0)) stop();
    };
  }

  private async admit(user: User, claims: AuthClaims, isCurrent: IsCurrent) {
    if (!isCurrent()) return;
    const { uid, email, providerData } = user;
    // A session as another user leaves the administrator's own address to greet.
    if (email && !claims.is_impersonation) {
      const provider = mapProviderIdToAuthType(providerData[0]?.providerId);
      void storeLastSignedIn({ email, provider });
    }
    await openStoreFor(uid, claims);
    if (!isCurrent()) return;
    this.setUser(user, claims);

    const [settings, isOnboardingComplete] = await Promise.all([
      readSettings(uid),
      this.hasCompletedOnboarding(uid),
    ]);
    if (!isCurrent()) return;
    this.set({ isOnboardingComplete });
    // The device's language must not replace one that the account may have, nor an administrator's
    // become that of whoever they act as.
    const isOnlyShown = settings === null || (claims.is_impersonation && !settings?.language);
    await initializeLanguage(isOnlyShown ? undefined : uid, settings);
    if (!isCurrent()) return;

    this.set({ isAuthenticated: true });
    if (isOnboardingComplete) void this.operations.resetUnauthenticatedOnboarding();
    void introduceToServices({ user, claims, settings, isCurrent });
    store.dispatch(authStateChanged(user));
  }

  /** Most people whose account can't be read have been through the first-run pages. */
  private async hasCompletedOnboarding(userUid: string) {
    try {
      return await checkIfUserCompletedOnboarding({ userUid });
    } catch (error) {
      logger.errorNoReport('Error checking if user completed onboarding', { error });
      this.runAgainWhenConnected();
      return !this.isNewcomer;
    }
  }

  private handleSignedOut() {
    const wasSignedIn = this.state.claims !== null;
    this.setUser(null, null);
    this.set({ isAuthenticated: false, isOnboardingComplete: false });
    void eraseDevice();
    clearGlobalOptimisticPlateLikes();
    store.dispatch(authStateChanged(null));
    void syncIntercomForFirebaseUser(null);
    // An answer given before signing in must survive restarts until somebody signs in.
    if (wasSignedIn) void clearOsPushPreferencePendingStorage();
  }

  private async handleLogin(request: SignInRequest): Promise<User> {
    const { user, method } = await this.enter(request);
    analyticsService.login(method, user.uid);
    return user;
  }

  /** Into a session as another user, or back out of it: nobody has logged in. */
  private changeRole(customToken: string) {
    return this.enter({
      provider: AuthProviderType.Passwordless,
      customToken,
      isNewAccount: false,
    });
  }

  private async enter(request: SignInRequest) {
    const before = FirebaseServices.auth.currentUser?.uid;
    const signedIn = await signIn(request);
    const { user } = signedIn;
    const claims = await claimsOf(user);
    await openStoreFor(user.uid, claims);
    this.setUser(user, claims);
    // The auth service has no event for somebody whom it knew all along, as after a lost connection.
    if (user.uid === before) void this.handleAuthStateChange(user);
    return signedIn;
  }

  /** Each step is tried, whatever became of those before it. */
  private async logout({ skipLogoutAnalytics = false } = {}) {
    const { claims } = this.state;
    const steps = [
      // Whatever isn't sent by then is gone with the person.
      () => withTimeLimit(untilWritesAreSent(), FAREWELL_MS),
      () => leaveImpersonation(claims),
      () => (skipLogoutAnalytics ? undefined : analyticsService.logout()),
      () => signOut(FirebaseServices.auth),
      removeToken,
    ];
    for (const step of steps) {
      try {
        await withTimeLimit(Promise.resolve(step()));
      } catch (error) {
        logger.errorNoReport('Error logging out', { error, happensIn: 'logout' });
      }
    }
  }

  private async refreshClaims() {
    const user = FirebaseServices.auth.currentUser;
    if (!user) return;
    try {
      const claims = await claimsOf(user, { renewed: true });
      muteAnalyticsIfImpersonated(claims);
      this.set({ claims });
    } catch (error) {
      if (isRefusal(error)) logger.warn('refreshClaims: insufficient permissions, skipping');
      else logger.errorNoReport('Error refreshing claims', { error });
    }
  }
}

const claimsOf = async (user: User, { renewed = false } = {}) =>
  (await user.getIdTokenResult(renewed)).claims as AuthClaims;

/** Nothing of an impersonated person is kept on the administrator's device. */
async function openStoreFor(uid: string, claims: AuthClaims) {
  handStoreTo(uid);
  if (claims.is_impersonation) leaveDevice();
  else await openDevice(uid);
}

const muteAnalyticsIfImpersonated = (claims: AuthClaims | null) =>
  setAnalyticsImpersonationMode(claims?.is_impersonation === true);

/** Null when they can't be asked for. */
const readSettings = (uid: string) =>
  withTimeLimit(fetchUserConfiguredSettings(uid), SETTINGS_PATIENCE_MS).catch((error) =>
    isConnectionFailure(error) ? null : undefined,
  );

type Introduction = {
  user: User;
  claims: AuthClaims;
  settings: UserConfiguredSettings | null | undefined;
  isCurrent: IsCurrent;
};

/** What the outside services hear of the person; the app doesn't wait for it. */
async function introduceToServices({ user, claims, settings, isCurrent }: Introduction) {
  const { uid, email, displayName } = user;
  const push = (await flushPendingOsPushPreference(uid)) ?? settings?.notifications?.push;
  if (!isCurrent()) return;
  if (!getImpersonationSessionFromClaims(claims).isImpersonating) {
    identifyUser(uid, {
      ...(email && { email }),
      ...(displayName && { name: displayName }),
      language: settings?.language ?? getLanguage(),
      notifications_push: push,
    });
    if (push !== undefined) void followPushChoice(push, uid);
    await syncIntercomForFirebaseUser(user);
  }
  await recordUserFirstOpenIfNeeded(uid);
}
