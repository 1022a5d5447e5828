// Who is signed in
export { AuthProvider } from './auth/AuthProvider';
export { handleAppleAuthError, isGoogleCancellation } from './auth/authErrors';
export {
  APP_ROLES,
  type AuthClaims,
  type AuthContextValue,
  AuthProviderType,
  Role,
  type SocialProvider,
} from './auth/authTypes';
export { FormTextInput } from './auth/FormTextInput';
export { isAccountGone } from './auth/isAccountGone';
export { signInFromConsole } from './auth/signInFromConsole';
export { TitledTextInput } from './auth/TitledTextInput';
export { useAuth } from './auth/useAuth';
export { useResetLoadingOnAuthSettled } from './auth/useResetLoadingOnAuthSettled';
export { ImpersonationBanner } from './impersonation/ImpersonationBanner';
// What they have saved so far
export { MetricsProvider } from './metrics/MetricsProvider';
export { useMetrics } from './metrics/useMetrics';
export type { UserMetrics } from './metrics/userMetrics';
// Other people
export * from './people/followLists';
export * from './people/friends';
export * from './people/graphChanges';
export * from './people/notifications';
export * from './people/publicProfiles';
export * from './people/relationships';
export { runFriendMutation } from './people/runFriendMutation';
export * from './people/searchUsers';
export { useFollowingUsersSubscription } from './people/useFollowingUsersSubscription';
// A person's own documents
export { PreferencesProvider, usePreferences } from './preferences/PreferencesProvider';
export { UserPreferencesApiBridge } from './preferences/preferencesCodec';
export * from './preferences/preferencesDocument';
export * from './preferences/userPreferences';
export * from './preferences/whatsNewMarks';
export * from './profile/profilePictures';
export * from './profile/tasteProfileLock';
// What the device keeps of signing in
export { getAccountToGreet } from './records/accountToGreet';
export * from './records/lastSignedIn';
export * from './records/onboardingDemoRecipe';
export * from './records/onboardingStarted';
export * from './records/osPushPreference';
export * from './records/pendingDeepLink';
export * from './referrals/referralCodes';
export { useAndroidBackHandler } from './roles/useAndroidBackHandler';
export { useLiveRoles } from './roles/useLiveRoles';
export { useWithAuthGuard } from './roles/useWithAuthGuard';
export { isIntercomAvailable, presentIntercomMessenger } from './supportChat/supportChatIdentity';
export * from './users/consentDocuments';
export * from './users/followedCreators';
export * from './users/profileVisibility';
export * from './users/roleDocuments';
export { searchCreators } from './users/searchCreators';
export * from './users/userAdministration';
export * from './users/userRecords';
