/*
 * Reduces a recipe to one context that says why its import failed or came back empty. Bucket and
 * platform are each found by going from the most explicit evidence to the weakest: an override for
 * developers, then what was stored or coded, then the medium or the URL. The flags for the buttons
 * follow from the bucket, the wording and the guide from the medium.
 */
import {
  errorCodeToImportOutcomeBucket,
  getImportOutcomeDevOverrideCode,
  getImportOutcomeDevOverridePlatform,
  ImportOutcomeBucket,
  isInstagramStoryUrl,
  shouldShowReportMissingInfoForBucket,
  shouldShowSeeWhyForBucket,
} from '#/core/recipes/importOutcomes';
import type { Recipe } from '#/core/recipes/records';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import {
  deriveImportOutcomePlatformFromErrorCode,
  deriveImportOutcomePlatformFromUrl,
  type ImportOutcomePlatform,
  isImportOutcomePlatform,
  mediumToEducationLink,
  type OutcomeMediumLabel,
  recipeMediumToImportOutcomePlatform,
  recipeMediumToOutcomeMediumLabel,
} from './importSource';

/** What is known of an import that failed or brought an empty recipe. */
export type ImportOutcomeContext = {
  bucket: ImportOutcomeBucket;
  errorCode: string | null;
  /**
   * Comes from the medium and not from the platform, so the two can differ: medium web with an
   * INSTAGRAM_ code gives blog and instagram.
   */
  mediumLabel: OutcomeMediumLabel;
  platform: ImportOutcomePlatform;
  showReportMissingInfo: boolean;
  showSeeWhy: boolean;
  /** The import guide that fits. */
  educationLink: UserPreferenceSaveRecipesFrom | null;
  /** There are neither ingredients nor directions. */
  isEmptyImport: boolean;
};

/**
 * For the overrides, undefined and null differ: undefined reads the developer setting, null
 * switches the override off.
 */
type Input = {
  recipe: Recipe;
  devOverrideCode?: string | null;
  devOverridePlatform?: string | null;
};

/** Null when there is nothing to explain. */
export function resolveImportOutcomeContext({
  recipe,
  devOverrideCode = getImportOutcomeDevOverrideCode(),
  devOverridePlatform = getImportOutcomeDevOverridePlatform(),
}: Input): ImportOutcomeContext | null {
  const { import_outcome: outcome, url } = recipe;
  const errorCode = devOverrideCode ?? outcome?.code ?? recipe.error_code ?? null;
  const isEmptyImport = !recipe.ingredients?.length && !recipe.directions?.length;
  // A recipe with contents is still explained if it has a code or an outcome, and an empty one is
  // explained even without either.
  if (!isEmptyImport && !errorCode && !outcome) return null;

  const medium = recipe.medium || mediumOfUrl(url);
  // A simulated code has to decide the bucket, so a stored one is set aside.
  const stored = devOverrideCode ? undefined : outcome?.bucket;
  // An unknown stored bucket counts as none: 'accessblocked' with the code RATE_LIMITED ends as
  // TransientRetry, by way of the code.
  const bucket = isBucket(stored)
    ? stored
    : errorCode
      ? errorCodeToImportOutcomeBucket(errorCode, { url })
      : inferBucketFromHeuristics({ url, medium, isEmptyImport });
  // A medium that the table lacks gives 'unknown', which is truthy and ends the platform chain.
  // The URL is therefore asked only when there is no medium, which is how a pin becomes
  // 'pinterest'.
  return {
    bucket,
    errorCode,
    mediumLabel: recipeMediumToOutcomeMediumLabel(medium),
    platform:
      (isImportOutcomePlatform(devOverridePlatform) && devOverridePlatform) ||
      deriveImportOutcomePlatformFromErrorCode(errorCode) ||
      (medium && recipeMediumToImportOutcomePlatform(medium)) ||
      deriveImportOutcomePlatformFromUrl(url) ||
      'unknown',
    showReportMissingInfo: shouldShowReportMissingInfoForBucket(bucket),
    showSeeWhy: shouldShowSeeWhyForBucket(bucket),
    educationLink: mediumToEducationLink(medium),
    isEmptyImport,
  };
}

/**
 * Case counts. Inherited names such as 'toString' don't pass, as they would with the in operator.
 */
const isBucket = (text: string | undefined): text is ImportOutcomeBucket =>
  text !== undefined && Object.hasOwn(ImportOutcomeBucket, text);

/** Recipes have no medium for pins. */
function mediumOfUrl(url: string | undefined): string | undefined {
  const platform = deriveImportOutcomePlatformFromUrl(url);
  return platform && platform !== 'pinterest' ? platform : undefined;
}

function inferBucketFromHeuristics({
  url,
  medium,
  isEmptyImport,
}: {
  url?: string;
  medium?: string;
  isEmptyImport: boolean;
}): ImportOutcomeBucket {
  // Comes before the medium, so a story is an unsupported format even if the import isn't empty.
  if (isInstagramStoryUrl(url)) return 'UnsupportedFormat';
  if (isEmptyImport && medium === 'scan') return 'NotARecipePhoto';
  if (isEmptyImport && medium === 'notes') return 'NotRecipeText';
  return 'NoRecipeDetected';
}

/** Whether ready recipes are made to look like failed imports, which no released build does. */
export const checkImportOutcomeDevSimulationActive = (): boolean =>
  Boolean(getImportOutcomeDevOverrideCode());

export const isImportOutcomeDevSimulationActive = checkImportOutcomeDevSimulationActive;
