import type { User } from 'firebase/auth';

/** How an account signs in; the first three are the auth service's own names. */
export const AuthProviderType = {
  Google: 'google.com',
  Apple: 'apple.com',
  Password: 'password',
  Passwordless: 'passwordless',
} as const;
export type AuthProviderType = (typeof AuthProviderType)[keyof typeof AuthProviderType];
export type SocialProvider = typeof AuthProviderType.Google | typeof AuthProviderType.Apple;

export const Role = { CREATOR: 'creator', BETA: 'beta', SUPER_ADMIN: 'super_admin' } as const;
export type Role = (typeof Role)[keyof typeof Role];
export const APP_ROLES: readonly Role[] = Object.values(Role);

/** What the ID token says beside who the person is. */
export interface AuthClaims {
  adminRole?: string;
  is_impersonation?: boolean;
  impersonation_admin_uid?: string;
  impersonation_session_id?: string;
  demoMode?: boolean;
}

export interface AuthState {
  user: User | null;
  claims: AuthClaims | null;
  /** Until it is known whether somebody is signed in; then false for good. */
  isAuthLoading: boolean;
  /** Everything that the app must know of the signed-in person has been loaded. */
  isAuthenticated: boolean;
  isOnboardingComplete: boolean;
  /** The first-run pages were begun before signing in, and aren't finished. */
  isUnauthenticatedOnboardingStarted: boolean;
  /** A sign-in or sign-out is being worked through. */
  isHandlingAuthStateChange: boolean;
}

export type ImpersonationStart = { success: true } | { success: false; error: string };

export interface AuthOperations {
  /** Creates an account; completes when its documents exist. */
  handleEmailSignUp: (email: string, password: string) => Promise<void>;
  handleEmailLogin: (email: string, password: string) => Promise<User>;
  handleSocialLogin: (provider: SocialProvider) => Promise<User>;
  signInWithCustomToken: (customToken: string, isNewAccount: boolean) => Promise<User>;
  /** Never fails: what goes wrong is logged and the rest is done all the same. */
  logout: (options?: { skipLogoutAnalytics?: boolean }) => Promise<void>;
  startImpersonation: (target: string, reason?: string) => Promise<ImpersonationStart>;
  endImpersonation: () => Promise<boolean>;
  /** Reads the claims again, for rights that were given a moment ago. */
  refreshAuth: () => Promise<void>;
  /** Counts at once; tells whether the account knows it too, which can take until there is a connection. */
  markOnboardingAsComplete: () => Promise<boolean>;
  startUnauthenticatedOnboarding: () => void;
  resetUnauthenticatedOnboarding: () => Promise<void>;
  /** The auth service may still know somebody whom the app shows as signed out. */
  getCurrentFirebaseUserEmail: () => string | undefined;
}

export interface AuthContextValue extends AuthState, AuthOperations {
  isSuperAdmin: boolean;
  /** A super administrator acts as this person. */
  isImpersonating: boolean;
  impersonationSessionId: string | undefined;
}
