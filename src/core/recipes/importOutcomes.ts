// No screen calls registerImportOutcomeDevOverrideGetter,
// registerImportOutcomeDevPlatformOverrideGetter and isImportOutcomeDevOverrideActive yet.

/** Why an import gave no recipe, in the classes that the app explains to people. */
export const ImportOutcomeBucket = {
  AccessBlocked: 'AccessBlocked',
  ContentGone: 'ContentGone',
  NoRecipeDetected: 'NoRecipeDetected',
  NotARecipePhoto: 'NotARecipePhoto',
  NotRecipeText: 'NotRecipeText',
  UnsupportedFormat: 'UnsupportedFormat',
  LinkDidNotWork: 'LinkDidNotWork',
  TransientRetry: 'TransientRetry',
  SomethingWentWrong: 'SomethingWentWrong',
} as const;
export type ImportOutcomeBucket = keyof typeof ImportOutcomeBucket;

export const ERROR_CODE_TO_BUCKET = {
  PRIVATE_CONTENT: 'AccessBlocked',
  CONTENT_UNAVAILABLE: 'ContentGone',
  EMPTY_RECIPE_CONTENT: 'NoRecipeDetected',
  INSTAGRAM_SHORTCODE_PARSE_FAILED: 'LinkDidNotWork',
  INSTAGRAM_NON_POST_URL: 'LinkDidNotWork',
  INSTAGRAM_STORY_UNSUPPORTED: 'UnsupportedFormat',
  TIKTOK_POST_ID_PARSE_FAILED: 'LinkDidNotWork',
  GEMINI_SAFETY_BLOCKED: 'SomethingWentWrong',
  IMAGE_STORAGE_MISSING: 'SomethingWentWrong',
  FACEBOOK_AUTH_WALL: 'AccessBlocked',
  INSTAGRAM_AUTH_WALL: 'AccessBlocked',
  TIKTOK_AUTH_WALL: 'AccessBlocked',
  PINTEREST_AUTH_WALL: 'AccessBlocked',
  YOUTUBE_AUTH_WALL: 'AccessBlocked',
  WEB_AUTH_WALL: 'AccessBlocked',
  SOCIAL_AUTH_WALL: 'AccessBlocked',
  NO_PROVIDER_DATA: 'TransientRetry',
  PROVIDER_FETCH_FAILED: 'TransientRetry',
  CREATOR_RESOLUTION_FAILED: 'TransientRetry',
  BLOG_FETCH_FAILED: 'TransientRetry',
  IMPORT_TIMEOUT: 'TransientRetry',
  RATE_LIMITED: 'TransientRetry',
  PROXY_EXHAUSTED: 'TransientRetry',
  RAPIDAPI_FAILED: 'TransientRetry',
  GEMINI_RESOURCE_EXHAUSTED: 'TransientRetry',
  UPSTREAM_UNAVAILABLE: 'TransientRetry',
  UPSTREAM_BAD_GATEWAY: 'TransientRetry',
  LINK_IMPORT_FAILED: 'SomethingWentWrong',
  IMPORT_PROCESSING_FAILED: 'SomethingWentWrong',
  PYTHON_NONETYPE_SUBSCRIPT: 'SomethingWentWrong',
  UNKNOWN_FAILURE: 'SomethingWentWrong',
} as const satisfies Record<string, ImportOutcomeBucket>;

/** The back end may send codes that this version of the app doesn't know. */
export type ImportErrorCode = keyof typeof ERROR_CODE_TO_BUCKET | (string & {});

/** Why an import failed, as stored on its kitchen entry. */
export interface ImportOutcome {
  code?: ImportErrorCode;
  /** Another back end may leave it out or send a class of its own. */
  bucket?: ImportOutcomeBucket | (string & {});
  stage?: string;
  is_user_actionable?: boolean;
  detected_at?: string;
}

type Source = { url?: string | null };

export function isInstagramStoryUrl(url: string | null | undefined): boolean {
  const text = url?.toLowerCase() ?? '';
  return text.includes('instagram.com') && text.includes('/stories/');
}

export function errorCodeToImportOutcomeBucket(
  code: ImportErrorCode | null | undefined,
  { url }: Source = {},
): ImportOutcomeBucket {
  if (isInstagramStoryUrl(url)) return 'UnsupportedFormat';
  const known = code?.trim().toUpperCase() ?? '';
  return Object.hasOwn(ERROR_CODE_TO_BUCKET, known)
    ? ERROR_CODE_TO_BUCKET[known as keyof typeof ERROR_CODE_TO_BUCKET]
    : 'SomethingWentWrong';
}

const USER_FAULTS: readonly unknown[] = [
  'AccessBlocked',
  'ContentGone',
  'NoRecipeDetected',
  'NotARecipePhoto',
  'NotRecipeText',
  'UnsupportedFormat',
  'LinkDidNotWork',
] satisfies ImportOutcomeBucket[];

type AnyBucket = ImportOutcome['bucket'] | null;

export const isUserFaultImportOutcomeBucket = (bucket: AnyBucket) => USER_FAULTS.includes(bucket);

export const shouldShowReportMissingInfoForBucket = (bucket: AnyBucket) =>
  !isUserFaultImportOutcomeBucket(bucket);

export const shouldShowSeeWhyForBucket = (bucket: AnyBucket) =>
  isUserFaultImportOutcomeBucket(bucket) ||
  bucket === 'TransientRetry' ||
  bucket === 'SomethingWentWrong';

export function buildImportOutcomeFromErrorCode(
  code: ImportErrorCode,
  { url, stage }: Source & { stage?: string } = {},
): ImportOutcome {
  const bucket = errorCodeToImportOutcomeBucket(code, { url });
  return {
    code,
    bucket,
    ...(stage !== undefined && { stage }),
    is_user_actionable: isUserFaultImportOutcomeBucket(bucket),
    detected_at: new Date().toISOString(),
  };
}

// A developer setting may make every kitchen entry show one outcome.

type Getter = () => string | null;
let codeGetter: Getter = () => null;
let platformGetter: Getter = () => null;

export function registerImportOutcomeDevOverrideGetter(getter: Getter): void {
  codeGetter = getter;
}

export function registerImportOutcomeDevPlatformOverrideGetter(getter: Getter): void {
  platformGetter = getter;
}

export const getImportOutcomeDevOverrideCode = () => codeGetter();

export const getImportOutcomeDevOverridePlatform = () => platformGetter();

export const isImportOutcomeDevOverrideActive = () => getImportOutcomeDevOverrideCode() !== null;

export function applyKitchenImportOutcomeDevOverride<T extends Source>(item: T): T {
  const code = getImportOutcomeDevOverrideCode();
  if (!code) return item;
  const outcome = buildImportOutcomeFromErrorCode(code, { url: item.url });
  return { ...item, import_outcome: outcome, error_code: code };
}
