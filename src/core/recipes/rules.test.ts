/*
 * Pins down the rules that turn an import's error code into what people are told, and those that
 * decide how a recipe's source, names and nutrition are shown. The cases call plain functions with
 * literal values and need no back end. State is shared in one place: the getter registered for the
 * developer's override is not taken out again, so a test that expects no override has to run
 * before it.
 */
import {
  getOriginalRecipeUrl,
  getRecipeCreatorName,
  getTruncatedRecipeName,
  isValidRecipe,
  scaleNutrition,
} from './helpers';
import {
  applyKitchenImportOutcomeDevOverride,
  buildImportOutcomeFromErrorCode,
  errorCodeToImportOutcomeBucket,
  registerImportOutcomeDevOverrideGetter,
  shouldShowReportMissingInfoForBucket,
  shouldShowSeeWhyForBucket,
} from './importOutcomes';
import { UNKNOWN_RECIPE } from './records';

/**
 * The capitals are on purpose: host and path have to match whatever their case.
 */
const story = 'https://www.INSTAGRAM.com/Stories/cook/1';

// Codes match without regard to case and outer spaces. 'toString' is a name every plain object
// inherits, so a bare property lookup would find a function instead of falling back. A story's
// address outweighs RATE_LIMITED, but a /stories/ path on another host changes nothing.
test.each([
  [' rate_limited ', undefined, 'TransientRetry'],
  ['toString', undefined, 'SomethingWentWrong'],
  ['', undefined, 'SomethingWentWrong'],
  [undefined, story, 'UnsupportedFormat'],
  ['RATE_LIMITED', story, 'UnsupportedFormat'],
  ['INSTAGRAM_AUTH_WALL', 'https://instagram.com/p/1', 'AccessBlocked'],
  ['PRIVATE_CONTENT', 'https://example.com/stories/1', 'AccessBlocked'],
])('the error code %p at %p', (code, url, bucket) => {
  expect(errorCodeToImportOutcomeBucket(code, { url })).toBe(bucket);
});

test.each([
  ['ContentGone', false, true],
  ['TransientRetry', true, true],
  ['SomethingWentWrong', true, true],
  ['Other', true, false],
])('%s: report what is missing %p, see why %p', (bucket, report, seeWhy) => {
  expect(shouldShowReportMissingInfoForBucket(bucket)).toBe(report);
  expect(shouldShowSeeWhyForBucket(bucket)).toBe(seeWhy);
});

test('a developer can make every entry show one outcome', () => {
  const item = { url: story, error_code: 'IMPORT_TIMEOUT' };
  // With no getter registered the very same object comes back, hence toBe and not toEqual.
  expect(applyKitchenImportOutcomeDevOverride(item)).toBe(item);
  registerImportOutcomeDevOverrideGetter(() => 'content_unavailable');
  expect(applyKitchenImportOutcomeDevOverride({ url: null })).toMatchObject({
    error_code: 'content_unavailable',
    import_outcome: {
      code: 'content_unavailable',
      bucket: 'ContentGone',
      is_user_actionable: true,
    },
  });
  // The key has to be absent altogether; a stage that is present but undefined would fail here.
  expect(buildImportOutcomeFromErrorCode('X')).not.toHaveProperty('stage');
});

test('a recipe is real when it has an id and a name of its own', () => {
  // An id alone doesn't make the placeholder real, yet an owner does, even though the name is
  // still the placeholder's.
  expect(isValidRecipe({ ...UNKNOWN_RECIPE, uid: '1' })).toBe(false);
  expect(isValidRecipe({ ...UNKNOWN_RECIPE, uid: '1', owner_uid: 'anna' })).toBe(true);
  expect(isValidRecipe({ uid: '  ', name: 'Soup' })).toBe(false);
});

// Only a missing parent_url falls back to the recipe's own address. An empty one gives undefined,
// and without the type 'fork' the parent is ignored.
test.each([
  [{ type: 'fork', url: 'own', fork: { parent_url: 'parent' } }, 'parent'],
  [{ type: 'fork', url: 'own', fork: {} }, 'own'],
  [{ type: 'fork', url: 'own', fork: { parent_url: '' } }, undefined],
  [{ url: 'own', fork: { parent_url: 'parent' } }, 'own'],
])('the source of %j', (recipe, url) => {
  expect(getOriginalRecipeUrl({ uid: '1', ...recipe })).toBe(url);
});

test('names as they are shown', () => {
  expect(getRecipeCreatorName({ uid: '1', creator: { name: '' }, creator_name: ' Anna ' })).toBe(
    'Anna',
  );
  expect(getRecipeCreatorName({ uid: '1', creator_name: ' ' })).toBe('Unknown');
  expect(getTruncatedRecipeName('x'.repeat(50))).toHaveLength(50);
  // The limit counts the characters kept, so 51 of them become 50 and three dots, 53 in all.
  expect(getTruncatedRecipeName('x'.repeat(51))).toBe(`${'x'.repeat(50)}...`);
});

test('a quarter of a meal has a quarter of its nutrition', () => {
  const whole = { nutrients: [{ name: 'Fat', amount: 800, percent_of_daily_needs: 40 }] };
  expect(scaleNutrition(whole, 4).nutrients).toEqual([
    { name: 'Fat', amount: 200, percent_of_daily_needs: 10 },
  ]);
  // Zero portions can't be divided by, so the whole comes back as the same object.
  expect(scaleNutrition(whole, 0)).toBe(whole);
});
