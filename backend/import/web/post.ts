import { isRecipe, type RecipeDraft } from '../../recipes/draft';
import { readRecipeText } from '../recipeText';
import { plainLine } from '../text/signs';
import { type Element, elementsOf, parseHtml, plainText, textOf } from './html';
import { flatten } from './items';
import { meta, withPageFacts } from './pageFacts';
import { picturesIn } from './pictureAddresses';
import { type Posted, readPosted } from './posted';
import { readJsonData } from './scripts';

export type Post = {
  draft?: RecipeDraft;
  /** Why there is none, if the page tells. */
  code?: string;
  /** The page of which a pin was made. */
  leadsTo?: string;
};

/** A post with a video or a picture: whatever it says in words is all there is to read. */
export function readPost(html: string, url: string): Post {
  const page = parseHtml(html);
  const elements = elementsOf(page);
  const posted = readPosted(html, elements);
  const previews = ['og:description', 'description'].map((name) =>
    readPreview(meta(elements, name)),
  );
  const texts = posted ? [posted] : announcedIn(elements, previews);
  const isTold = posted || previews.some(({ author }) => author);
  const leadsTo = meta(elements, 'pinterestapp:source');
  return {
    draft: firstRecipe(texts, elements, url),
    code: isTold ? 'EMPTY_RECIPE_CONTENT' : problemOf(html, textOf(page), elements),
    leadsTo: leadsTo && URL.canParse(leadsTo, url) ? new URL(leadsTo, url).href : undefined,
  };
}

function firstRecipe(texts: Posted[], elements: Element[], url: string): RecipeDraft | undefined {
  for (const { caption, author, title, picture } of texts) {
    const draft = readRecipeText(caption);
    if (!isRecipe(draft)) continue;
    const repeated = draft.name.length > LONGEST_NAME ? meta(elements, 'og:title') : '';
    const name = (title && plainLine(title)) || repeated || draft.name;
    const pictures = picturesIn([picture]);
    const post = withPageFacts({ ...draft, name, author, pictures }, elements, url);
    // The platform's page speaks its visitor's language, not the post's.
    return { ...post, language: undefined };
  }
  return undefined;
}

/** A caption that begins with its story has a better name in the page's title. */
const LONGEST_NAME = 80;

/** What a page tells others of its post, the likeliest to be whole first. */
function announcedIn(elements: Element[], previews: Preview[]): Posted[] {
  const items = flatten(readJsonData(elements));
  const poster = items
    .map(({ author, creator }) => plainText(Object(author ?? creator).name))
    .find(Boolean);
  const texts = [
    ...previews.filter(({ isCut }) => !isCut),
    ...items
      .flatMap(({ articleBody, caption, description }) => [articleBody, caption, description])
      .map((text) => ({ caption: plainText(text), author: '' })),
  ];
  // Some have lost their line breaks.
  const linesIn = ({ caption }: Posted) => caption.split('\n').length;
  return texts
    .map(({ caption, author }) => ({ caption, author: author || (poster ?? '') }))
    .sort((a, b) => linesIn(b) - linesIn(a) || b.caption.length - a.caption.length);
}

type Preview = Posted & { isCut: boolean };

/**
 * Some sites put numbers and the account in front: `12 likes, 3 comments - ana on May 1, 2026: "…"`. A long text is cut
 * short in the middle of a word: half a recipe would pass for a whole one.
 */
function readPreview(text: string): Preview {
  const preview = text.replace(/[\u200e\u200f]/g, '').trim();
  const [, author = '', quoted] =
    /^(?:[^"“]{0,80} - )?(\S+) on \w+ \d+, \d{4}: ["“]([\s\S]*)$/.exec(preview) ?? [];
  const caption = (quoted ?? preview).replace(/["”]\.?$/, '');
  const isOpen = quoted !== undefined && caption === quoted;
  return { author, caption, isCut: isOpen || /(?:\.\.\.|…)$/.test(caption) };
}

const LOGIN = /^(?:log ?in|sign in)/i;
const PRIVATE = /\bthis (?:account|post|video|content|profile) is private\b/i;
/** What platforms tell their scripts, with the status of a page that is there. */
const STATES: [code: string, sign: RegExp][] = [
  ['PRIVATE_CONTENT', /"statusCode":(?:10216|10222)\b/],
  ['SOCIAL_AUTH_WALL', /"playabilityStatus":\{"status":"LOGIN_REQUIRED"/],
  [
    'CONTENT_UNAVAILABLE',
    /class="EmbedBrokenMedia"|PolarisErrorRoute|"statusCode":10204\b|"playabilityStatus":\{"status":"ERROR"/,
  ],
];

function problemOf(html: string, shown: string, elements: Element[]): string | undefined {
  if (PRIVATE.test(shown)) return 'PRIVATE_CONTENT';
  const title = elements.find(({ tagName }) => tagName === 'title');
  if (title && LOGIN.test(textOf(title))) return 'SOCIAL_AUTH_WALL';
  return STATES.find(([, sign]) => sign.test(html))?.[0];
}
