import { runInNewContext } from 'node:vm';
import { pathInApp } from '#/app/links/linkAddress';
import { showIngredient } from '#/core/measurement/shownIngredient';
import { withStatedWeight } from '#/core/measurement/statedWeight';
import { normalizeUrl } from '#/core/normalizeUrl';
import { getReviewProfanityError } from '#/core/reviews/profanity';
import { parseIngredientLines } from '#/features/grocery/adding/typedText';
import { GROUP_BY_ENUM } from '#/features/grocery/items/grouping';
import { getSectionTitle } from '#/features/grocery/items/sectionTitle';
import { parseClipboardUrl } from '#/features/home/clipboardLink/parseClipboardUrl';
import { analyzeRecipeUrl } from '#/features/import/browser/recipeUrl';
import { checkIfURLIsAllowed, isDomainLike } from '#/features/import/browser/safeBrowsing';
import { extractUrlFromText } from '#/features/import/link/extractUrlFromText';
import { resolveDirectionTimerSeconds } from '#/features/recipe/directions/directionTime';
import { usernameProblem } from '#/features/settings/personal/usernameRules';
import { t } from '#/i18n';
import { getUserInitials } from '#/ui/avatars/getUserInitials';
import { getUsernameSlurError } from '#/ui/forms/usernameCheck';
import { readGroceryLine } from '../../backend/api/groceryLines';
import { checkLink } from '../../backend/import/links';
import { readRecipePage } from '../../backend/import/page';
import { mendScan } from '../../backend/import/photo/lookAlikes';
import { readRecipeText } from '../../backend/import/recipeText';
import { readPost } from '../../backend/import/web/post';
import { readIngredient } from '../../backend/recipes/ingredientLine';

jest.mock('#/platform/device/links', () => ({ ownUrl: (path: string) => `tavorecipes://${path}` }));

const ADDRESS = 'https://example.com/';
const inData = (text: string) => {
  const recipe = { '@type': 'Recipe', name: text, recipeIngredient: [text], cookTime: text };
  return `<script type="application/ld+json">${JSON.stringify(recipe)}</script>`;
};

const readers: Record<string, (text: string) => unknown> = {
  'an ingredient': (text) => showIngredient(withStatedWeight(readIngredient(text)), 2, 'Metric'),
  'a grocery line': readGroceryLine,
  'typed groceries': parseIngredientLines,
  'a section of the list': (text) => getSectionTitle(text, GROUP_BY_ENUM.BY_AISLE, t),
  'a pasted recipe': readRecipeText,
  'the text of a photo': mendScan,
  'a page': (text) => readRecipePage(`<h1>Soup</h1><ul><li>${text}</ul>`, ADDRESS),
  "a page's data": (text) => readRecipePage(inData(text), ADDRESS),
  "a page's script": (text) => readRecipePage(`<script>a = ${text}</script>`, ADDRESS),
  'a post': (text) => readPost(`<meta name=description content='${text}'>`, ADDRESS),
  'the time of a step': resolveDirectionTimerSeconds,
  'a review': getReviewProfanityError,
  'a name': (text) => [usernameProblem(text), getUsernameSlurError(text), getUserInitials(text)],
  'a link': (text) =>
    [text, ADDRESS + text].map((link) => [
      normalizeUrl(link),
      pathInApp(link),
      analyzeRecipeUrl(link),
      checkIfURLIsAllowed(link),
      isDomainLike(link),
      URL.canParse(link) && checkLink(link, 'web'),
    ]),
  'a link in a text': (text) =>
    [text, ADDRESS + text, `Soup: ${ADDRESS}${text}`].map((one) => [
      extractUrlFromText(one),
      parseClipboardUrl(one),
    ]),
};

const LENGTH = 100_000;
const full = (part: string) => part.repeat(Math.ceil(LENGTH / part.length));
const texts = [
  `200 g Zartbitterschokoladenkuvertüre, gehackt`,
  `2 cups ${'a'.repeat(200)}, ${'1'.repeat(50)}! (${'ü'.repeat(200)})`,
  `1 ${'a-'.repeat(100)}:`,
  `${`${'a'.repeat(200)}, `.repeat(500)}\n`.repeat(2),
  ...['a', 'Ab ', '1', '1 ', '1/', '1 g, ', '砂糖', '1 cup flour\n', '1. Mix. ', 'a@a.'].map(full),
  ...[
    '(',
    '[',
    '{',
    '<',
    '<a ',
    '"a',
    "'",
    '\\',
    '.',
    ', ',
    ' -',
    ':',
    '/',
    '#',
    '*',
    '&',
    '%',
  ].map(full),
  ...[' ', '\n', ' \n'].map((gap) => `1 a${full(gap)}b`),
];

const LIMIT_MS = 10_000;
jest.setTimeout(texts.length * LIMIT_MS);

/** An expression that never ends would stop the test as well, but not work in a context of its own. */
function isLate(read: (text: string) => unknown, text: string): boolean {
  try {
    runInNewContext('read(text)', { read, text }, { timeout: LIMIT_MS });
    return false;
  } catch (error) {
    if (Object(error).code === 'ERR_SCRIPT_EXECUTION_TIMEOUT') return true;
    throw error;
  }
}

test.each(Object.entries(readers))('%s is read in time, however long', (_, read) => {
  const late = texts.filter((text) => isLate(read, text));
  expect(late.map((text) => text.slice(0, 50))).toEqual([]);
});
