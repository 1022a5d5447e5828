/*
 * Turns an outcome into words: the copy for an empty section, the longer explanation with reasons
 * and next steps, and the names of failed imports. Bucket, section, medium and platform are mapped
 * to parts of a translation key, and the key is then translated with the platform's name filled
 * in. The keys are typed, so a combination without a text is caught when compiling and not on the
 * screen. Names of imports resolve the context themselves, while the other texts are given one.
 */
import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import type { ImportOutcomeBucket } from '#/core/recipes/importOutcomes';
import { isImport } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import type { TextKey, Translate } from '#/i18n';

import { type ImportOutcomeContext, resolveImportOutcomeContext } from './importOutcomeContext';
import type { ImportOutcomePlatform, OutcomeMediumLabel } from './importSource';

export type ImportOutcomeSection = 'general' | 'ingredients' | 'directions';

/**
 * The values of these three tables are parts of translation keys, not texts to show, and some
 * differ from their codes: post becomes Social, scan becomes Photo. Without the const assertions
 * they would be plain strings, and the keys built from them would no longer be checked.
 */
const SECTIONS = {
  general: 'General',
  ingredients: 'Ingredients',
  directions: 'Directions',
} as const;
const MEDIA = { blog: 'Blog', image: 'Image', note: 'Note', post: 'Social' } as const;
const PLATFORMS = {
  instagram: 'Instagram',
  tiktok: 'TikTok',
  youtube: 'YouTube',
  facebook: 'Facebook',
  pinterest: 'Pinterest',
  web: 'Web',
  scan: 'Photo',
  notes: 'Text',
  unknown: 'Source',
} as const satisfies Record<ImportOutcomePlatform, string>;

type CopyOf = [
  bucket: ImportOutcomeBucket,
  section: ImportOutcomeSection,
  mediumLabel: OutcomeMediumLabel,
];

/**
 * For example, NoRecipeDetected, ingredients and blog give
 * RecipePreview.ImportOutcome.NoRecipeDetected.Blog.IngredientsTitle.
 */
export const getImportOutcomeCopyKey = (...outcome: CopyOf): TextKey =>
  `RecipePreview.ImportOutcome.${copyGroup(...outcome)}Title`;

export const getImportOutcomeSubtextKey = (...outcome: CopyOf): TextKey =>
  `RecipePreview.ImportOutcome.${copyGroup(...outcome)}Subtext`;

/**
 * Finds the part of the key that title and subtext share. Buckets differ in how finely their texts
 * are divided, so section and medium count only where a case uses them.
 */
function copyGroup(...[bucket, section, mediumLabel]: CopyOf) {
  switch (bucket) {
    case 'AccessBlocked':
    case 'ContentGone':
      return `${bucket}.${SECTIONS[section]}` as const;
    case 'NotARecipePhoto':
    case 'NotRecipeText':
      // Ingredients and directions share one text here.
      return `${bucket}.${section === 'general' ? 'General' : 'Section'}` as const;
    case 'NoRecipeDetected':
      return `${bucket}.${MEDIA[mediumLabel]}.${SECTIONS[section]}` as const;
    case 'UnsupportedFormat':
    case 'LinkDidNotWork':
    case 'TransientRetry':
    case 'SomethingWentWrong':
      // One text serves everywhere, so the section makes no difference.
      return `${bucket}.General` as const;
    default:
      return exhaustiveCheck(bucket, `Unknown bucket ${bucket}`);
  }
}

export const getImportOutcomePlatformName = (
  translate: Translate,
  platform: ImportOutcomePlatform,
): string => translate(`RecipePreview.ImportOutcome.Platform.${PLATFORMS[platform]}`);

/** What stands in place of the ingredients or the directions. */
export function getImportOutcomeSectionCopy(
  translate: Translate,
  { bucket, platform, mediumLabel }: ImportOutcomeContext,
  section: ImportOutcomeSection,
) {
  const names = { platform: getImportOutcomePlatformName(translate, platform) };
  return {
    title: translate(getImportOutcomeCopyKey(bucket, section, mediumLabel), names),
    subtitle: translate(getImportOutcomeSubtextKey(bucket, section, mediumLabel), names),
  };
}

/** The explanation of an outcome, with what to try next. */
export function getImportOutcomeSeeWhyCopy(translate: Translate, context: ImportOutcomeContext) {
  const names = { platform: getImportOutcomePlatformName(translate, context.platform) };
  // Takes the key alone, so that map can call it: map also passes an index, which would land in
  // the place of the names if translate were used directly.
  const text = (key: TextKey) => translate(key, names);
  return {
    title: text('RecipePreview.ImportOutcome.SeeWhy.Title'),
    headline: text('RecipePreview.ImportOutcome.SeeWhy.Headline'),
    reasonsTitle: text('RecipePreview.ImportOutcome.SeeWhy.ReasonsTitle'),
    reasonsBullets: getImportOutcomeSeeWhyReasonBullets(context).map(text),
    nextStepsTitle: text('RecipePreview.ImportOutcome.SeeWhy.NextStepsTitle'),
    nextStepsBullets: getImportOutcomeSeeWhyTryNextBullets(context).map(text),
  };
}

/**
 * Collects the groups that have a given bullet, such as 'NoRecipeDetected.Social' for Bullet3. Key
 * is a type parameter because only then does the condition go through the keys one by one.
 */
type GroupWith<
  Bullet extends string,
  Key = TextKey,
> = Key extends `RecipePreview.ImportOutcome.SeeWhy.${infer Group}.${Bullet}` ? Group : never;

const two = (group: GroupWith<'Bullet2'>): TextKey[] => [
  `RecipePreview.ImportOutcome.SeeWhy.${group}.Bullet1`,
  `RecipePreview.ImportOutcome.SeeWhy.${group}.Bullet2`,
];
/**
 * Accepts only groups with a third bullet, so asking for three where there are two doesn't
 * compile.
 */
const three = (group: GroupWith<'Bullet3'>): TextKey[] => [
  ...two(group),
  `RecipePreview.ImportOutcome.SeeWhy.${group}.Bullet3`,
];

function getImportOutcomeSeeWhyReasonBullets({ bucket, mediumLabel }: ImportOutcomeContext) {
  switch (bucket) {
    case 'AccessBlocked':
      return three(bucket);
    case 'NoRecipeDetected':
      return mediumLabel === 'post'
        ? three('NoRecipeDetected.Social')
        : two(`NoRecipeDetected.${MEDIA[mediumLabel]}`);
    case 'SomethingWentWrong':
      // Has no reasons of its own and borrows those of a passing failure.
      return two('TransientRetry');
    default:
      return two(bucket);
  }
}

/**
 * What to try next depends on the platform alone, whatever went wrong.
 */
function getImportOutcomeSeeWhyTryNextBullets({ platform }: ImportOutcomeContext) {
  return isNamed(platform) ? three(`TryNext.${PLATFORMS[platform]}`) : two('TryNext.Default');
}

type NamedPlatform = Exclude<ImportOutcomePlatform, 'scan' | 'notes' | 'unknown'>;

/**
 * Has to leave out the same three as NamedPlatform, since the compiler doesn't compare a type
 * guard with its body.
 */
const isNamed = (platform: ImportOutcomePlatform): platform is NamedPlatform =>
  platform !== 'scan' && platform !== 'notes' && platform !== 'unknown';

/**
 * The question mark lets an empty name match, and the s flag lets the dot cross line breaks. The
 * input must already be trimmed and in lower case.
 */
const PLACEHOLDERS = /^(failed recipe|failed import|facebook import details|.*import issue)?$/s;

/** The back end names some failed imports after nothing in particular. */
export const shouldUseFailedImportFallbackName = (name: string | undefined): boolean =>
  PLACEHOLDERS.test((name ?? '').trim().toLowerCase());

/** Such as "Instagram Import". */
export function getFailedImportDisplayName(recipe: Recipe, translate: Translate): string {
  // A recipe with nothing to explain has no context and ends up as plain 'Import', like a scan or
  // a note.
  const platform = resolveImportOutcomeContext({ recipe })?.platform ?? 'unknown';
  if (!isNamed(platform)) return 'Import';
  // The names are written for the middle of a sentence: "website".
  const name = getImportOutcomePlatformName(translate, platform);
  return `${name.charAt(0).toUpperCase()}${name.slice(1)} Import`;
}

/** The name under which a kitchen lists a recipe, or an import that runs or has failed. */
export function getKitchenItemName(item: Recipe, translate: Translate): string {
  const { name = '', processing_status: status } = item;
  // Comes before the name, so a running import shows its state even if it already has one.
  if (status === 'processing') return translate('RecipeProcessing.processing');
  // A failed import keeps a name that says something; only a placeholder is replaced.
  return status === 'failed' && shouldUseFailedImportFallbackName(name)
    ? getFailedImportDisplayName(item, translate)
    : name;
}

/** Whoever wrote what is being imported isn't known before it is there. */
export const getImportAuthor = (item: Recipe): string | undefined =>
  isImport(item) ? 'Tavo' : undefined;
