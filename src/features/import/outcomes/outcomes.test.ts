/*
 * Checks the way from a recipe to its context, from a URL to its platform, and from a context to
 * the words on the screen. The first two are tables of cases, mostly about which piece of evidence
 * wins when several disagree. The texts are compared with the real translations, so a change of
 * wording there can fail these tests.
 */
import type { Recipe } from '#/core/recipes/records';
import { t } from '#/i18n';

import { type ImportOutcomeContext, resolveImportOutcomeContext } from './importOutcomeContext';
import { deriveImportOutcomePlatformFromUrl } from './importSource';
import {
  getFailedImportDisplayName,
  getImportOutcomeSectionCopy,
  getImportOutcomeSeeWhyCopy,
  shouldUseFailedImportFallbackName,
} from './outcomeTexts';

const reel = 'https://www.instagram.com/reel/abc/';
const story = 'https://www.instagram.com/stories/anna/1/';
/**
 * Names another platform in its query, to show that only the host counts once there is a scheme.
 */
const blog = 'https://example.com/soup?from=instagram.com';
/**
 * One ingredient is enough for an import not to be empty.
 */
const body = { ingredients: [{ sentence: '1 onion' }] } as Partial<Recipe>;

/**
 * Leaves the overrides to their defaults, so the expectations hold only while no developer
 * override is set.
 */
const outcomeOf = (recipe: Partial<Recipe>) =>
  resolveImportOutcomeContext({ recipe: { uid: 'entry', ...recipe } });

// Each row has a title, a recipe and the fields that matter, or null for no context. RATE_LIMITED
// appears three times to show what outranks it: a known stored bucket does, an unknown one
// doesn't, and the URL of a story does.
test.each<[string, Partial<Recipe>, Partial<ImportOutcomeContext> | null]>([
  ['half a recipe and no reason', body, null],
  [
    'half a recipe and a reason',
    { ...body, error_code: 'EMPTY_RECIPE_CONTENT', url: blog },
    { bucket: 'NoRecipeDetected', platform: 'web', mediumLabel: 'blog', isEmptyImport: false },
  ],
  [
    'a stored class before its code',
    { import_outcome: { code: 'RATE_LIMITED', bucket: 'AccessBlocked' }, medium: 'tiktok' },
    { bucket: 'AccessBlocked', platform: 'tiktok', educationLink: 'Tiktok' },
  ],
  [
    'a stored class that nobody knows',
    { import_outcome: { code: 'RATE_LIMITED', bucket: 'accessblocked' } },
    { bucket: 'TransientRetry', platform: 'unknown', showReportMissingInfo: true },
  ],
  [
    'an unknown code, whose beginning still tells the platform',
    { error_code: 'INSTAGRAM_ON_FIRE', medium: 'web' },
    { bucket: 'SomethingWentWrong', platform: 'instagram' },
  ],
  [
    'an untidy code',
    { error_code: ' web_auth_wall ' },
    { bucket: 'AccessBlocked', platform: 'web' },
  ],
  ['a story', { error_code: 'RATE_LIMITED', url: story }, { bucket: 'UnsupportedFormat' }],
  ['an empty photo', { medium: 'scan' }, { bucket: 'NotARecipePhoto', mediumLabel: 'image' }],
  ['an empty text', { medium: 'notes' }, { bucket: 'NotRecipeText', mediumLabel: 'note' }],
  [
    'an empty pin',
    { url: 'https://pin.it/abc' },
    { bucket: 'NoRecipeDetected', platform: 'pinterest', mediumLabel: 'post', educationLink: null },
  ],
  ['an empty recipe written by hand', { medium: 'scratch' }, { platform: 'unknown' }],
])('%s', (_, recipe, expected) => {
  const outcome = outcomeOf(recipe);
  // Compares the listed fields only, so a row can leave out what it isn't about.
  if (expected) expect(outcome).toMatchObject(expected);
  else expect(outcome).toBeNull();
});

// The two addresses with instagram.com in the query differ in their scheme: with one, the host
// decides and gives web; without one, the whole text is searched and gives instagram.
test.each([
  [reel, 'instagram'],
  ['https://fb.watch/x', 'facebook'],
  ['https://vm.tiktok.com/x', 'tiktok'],
  ['https://youtu.be/x', 'youtube'],
  [blog, 'web'],
  ['example.com/?from=instagram.com', 'instagram'],
  ['  ', null],
])('%s is from %s', (url, platform) => {
  expect(deriveImportOutcomePlatformFromUrl(url)).toBe(platform);
});

test('an outcome is explained in the words of its source', () => {
  // With neither medium nor URL, the platform comes from the beginning of the code and the wording
  // falls back to 'post'. The cast drops null, which a recipe with a code can't give.
  const blocked = outcomeOf({ error_code: 'INSTAGRAM_AUTH_WALL' }) as ImportOutcomeContext;
  expect(getImportOutcomeSectionCopy(t, blocked, 'ingredients')).toEqual({
    title: 'Ingredients unavailable',
    subtitle: 'This Instagram post is private, restricted, or auth-walled.',
  });
  const { headline, reasonsBullets, nextStepsBullets } = getImportOutcomeSeeWhyCopy(t, blocked);
  expect(headline).toBe('What happened on Instagram');
  expect(reasonsBullets).toHaveLength(3);
  // A named platform has three next steps; the default has two.
  expect(nextStepsBullets).toHaveLength(3);

  // No prefix fits this code, so the platform is unknown, and its name 'source' stands in the
  // first reason.
  const broken = outcomeOf({ error_code: 'UNKNOWN_FAILURE' }) as ImportOutcomeContext;
  expect(getImportOutcomeSeeWhyCopy(t, broken).reasonsBullets).toEqual([
    'source may be rate-limiting requests right now.',
    'Wait a bit, then retry the same link.',
  ]);
});

test('a failed import is named after its source when the back end had no name for it', () => {
  const placeholders = [undefined, '  ', ' Failed IMPORT ', 'Soup import issue'];
  // Collects the names that were missed, so a failure shows which ones they are.
  expect(placeholders.filter((name) => !shouldUseFailedImportFallbackName(name))).toEqual([]);
  // One letter more at the end and it is a name like others.
  expect(shouldUseFailedImportFallbackName('Soup import issues')).toBe(false);

  expect(getFailedImportDisplayName({ uid: 'entry', url: reel }, t)).toBe('Instagram Import');
  // The translated name is 'website', so this also covers the capital letter.
  expect(getFailedImportDisplayName({ uid: 'entry', url: 'https://a.example' }, t)).toBe(
    'Website Import',
  );
  // A scan has a platform, but not one to name an import after.
  expect(getFailedImportDisplayName({ uid: 'entry', medium: 'scan' }, t)).toBe('Import');
});
