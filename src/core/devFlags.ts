/** Names on the device's own event emitter; no released build sends them. */
export const DEV_IMPORT_OUTCOME_OVERRIDE_CHANGED = 'DevImportOutcomeOverrideChanged';
export const DEV_POST_IMPORT_LANDING_PREVIEW_ARMED = 'DevPostImportLandingPreviewArmed';
export const DEV_POST_IMPORT_LANDING_PREVIEW_DISARMED = 'DevPostImportLandingPreviewDisarmed';
export const DEV_ONBOARDING_VARIANT_CHANGED = 'DevOnboardingVariantChanged';

/**
 * With "as const" the entries keep their literal types, so OutcomeCode can be read off this list.
 * A code added here is at once accepted by the setter and possible as an answer of the getters.
 */
export const IMPORT_OUTCOME_DEV_OVERRIDE_OPTIONS = [
  'PRIVATE_CONTENT',
  'CONTENT_UNAVAILABLE',
  'EMPTY_RECIPE_CONTENT',
  'INSTAGRAM_SHORTCODE_PARSE_FAILED',
  'TIKTOK_POST_ID_PARSE_FAILED',
  'IMAGE_STORAGE_MISSING',
  'SOCIAL_AUTH_WALL',
  'RATE_LIMITED',
  'LINK_IMPORT_FAILED',
] as const;

export const IMPORT_OUTCOME_DEV_PLATFORM_OPTIONS = [
  'instagram',
  'tiktok',
  'youtube',
  'pinterest',
  'facebook',
  'web',
] as const;

/**
 * Indexing the tuple with number gives the union of its entries, 'PRIVATE_CONTENT' |
 * 'CONTENT_UNAVAILABLE' and so on, so list and type cannot drift apart.
 */
type OutcomeCode = (typeof IMPORT_OUTCOME_DEV_OVERRIDE_OPTIONS)[number];
type Platform = (typeof IMPORT_OUTCOME_DEV_PLATFORM_OPTIONS)[number];
type OnboardingVariant = 'A' | 'B';

/** What a developer may override while testing. */
interface DevFlags {
  getSimulatePermissionDenied: () => Promise<boolean>;
  setSimulatePermissionDenied: (on: boolean) => Promise<void>;
  /**
   * Three answers: true and false both override the setting, undefined leaves it alone. Test for
   * undefined, not for falsiness, or an override to false is lost.
   */
  getSearchSqlEnabledOverride: () => Promise<boolean | undefined>;
  setSearchSqlEnabledOverride: (on: boolean) => Promise<void>;
  getSearchDisableFirestoreFallbackOverride: () => Promise<boolean | undefined>;
  setSearchDisableFirestoreFallbackOverride: (on: boolean) => Promise<void>;
  /**
   * The boolean says whether the reset took place.
   */
  resetPlatesEducationModalPreference: (uid: string) => Promise<boolean>;
  resetProfilePlatesEducationModalPreference: (uid: string) => Promise<boolean>;
  resetReduceRecipeCostEducationModalPreference: (uid: string) => Promise<boolean>;
  setPostImportLandingPreviewOnHome: (on: boolean) => Promise<void>;
  getPostImportLandingPreviewOnHome: () => Promise<boolean>;
  /**
   * With no preview ever armed there is nothing to use up, so this answers false on each call,
   * like the getter above.
   */
  consumePostImportLandingPreviewOnHome: () => Promise<boolean>;
  getOnboardingVariantOverride: () => Promise<OnboardingVariant | undefined>;
  setOnboardingVariantOverride: (variant: OnboardingVariant) => Promise<boolean>;
  getImportOutcomeDevOverride: () => Promise<OutcomeCode | undefined>;
  /**
   * For callers that cannot wait, such as code in the middle of a render: the value itself, not a
   * promise.
   */
  getImportOutcomeDevOverrideCached: () => OutcomeCode | undefined;
  getImportOutcomeDevPlatformOverride: () => Promise<Platform | undefined>;
  getImportOutcomeDevPlatformOverrideCached: () => Platform | undefined;
  setImportOutcomeDevOverride: (code: OutcomeCode) => Promise<boolean>;
  setImportOutcomeDevPlatformOverride: (platform: Platform) => Promise<boolean>;
}

/**
 * Serves questions and changes alike: false reads as "off" from a getter and as "not done" from a
 * setter. It takes no parameters, which TypeScript accepts where a uid or a variant is passed.
 */
const refuse = async () => false;
/**
 * Resolves like a change that worked, so callers of these setters get no sign that nothing was
 * kept.
 */
const ignore = async () => {};
const none = async () => undefined;

/** Released builds override nothing: every question gets the plain answer, every change is refused. */
export const devFlags: DevFlags = {
  getSimulatePermissionDenied: refuse,
  setSimulatePermissionDenied: ignore,
  getSearchSqlEnabledOverride: none,
  setSearchSqlEnabledOverride: ignore,
  getSearchDisableFirestoreFallbackOverride: none,
  setSearchDisableFirestoreFallbackOverride: ignore,
  resetPlatesEducationModalPreference: refuse,
  resetProfilePlatesEducationModalPreference: refuse,
  resetReduceRecipeCostEducationModalPreference: refuse,
  setPostImportLandingPreviewOnHome: ignore,
  getPostImportLandingPreviewOnHome: refuse,
  consumePostImportLandingPreviewOnHome: refuse,
  getOnboardingVariantOverride: none,
  setOnboardingVariantOverride: refuse,
  getImportOutcomeDevOverride: none,
  // The helper none would not do here: it returns a promise, which is truthy and would pass for an
  // override.
  getImportOutcomeDevOverrideCached: () => undefined,
  getImportOutcomeDevPlatformOverride: none,
  getImportOutcomeDevPlatformOverrideCached: () => undefined,
  setImportOutcomeDevOverride: refuse,
  setImportOutcomeDevPlatformOverride: refuse,
};
