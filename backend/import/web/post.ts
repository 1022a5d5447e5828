import { isRecipe, type RecipeDraft } from '../../recipes/draft';
import { readRecipeText } from '../recipeText';
import { elementsOf, parseHtml, plainText } from './html';
import { flatten } from './items';
import { valuesIn } from './looseJson';
import { meta, withPageFacts } from './pageFacts';
import { picturesIn } from './pictureAddresses';
import { readPosted } from './posted';
import { readJsonData } from './scripts';

/** A post with a video or a picture: whatever it says in words is all there is to read. */
export function readPost(html: string, url: string): RecipeDraft | undefined {
  const elements = elementsOf(parseHtml(html));
  const posted = readPosted(html, elements);
  const items = posted ? [posted] : flatten(readJsonData(elements));
  const poster = items
    .map(({ author, creator }) => plainText(Object(author ?? creator).name))
    .find(Boolean);
  const descriptions = items.flatMap(({ description, articleBody, caption }) => [
    plainText(articleBody),
    plainText(caption),
    plainText(description),
  ]);
  const inPlayer = (name: string) => {
    const text = new RegExp(`"${name}":("(?:[^"\\\\]|\\\\.){0,30000}")`).exec(html)?.[1];
    return String(valuesIn(`[${text ?? ''}]`)[0] ?? '');
  };
  const ofVideo = inPlayer('shortDescription');
  const described = [meta(elements, 'og:description'), meta(elements, 'description')];
  const captions = [ofVideo, ...descriptions, ...(posted ? [] : described)]
    .map(readCaption)
    .sort((a, b) => linesIn(b.text) - linesIn(a.text) || b.text.length - a.text.length);
  for (const { text, author } of captions) {
    const draft = readRecipeText(text);
    if (!isRecipe(draft)) continue;
    const title = meta(elements, 'og:title');
    // A video has a name of its own, other posts repeat their text there.
    const isNamed = title && title.length <= LONGEST_TITLE;
    const name = isNamed && (text === ofVideo || draft.name.length > 80) ? title : draft.name;
    const pictures = picturesIn([posted?.image]);
    const post = {
      ...draft,
      name,
      pictures,
      author: author || (poster ?? inPlayer('ownerChannelName')),
    };
    return withPageFacts(post, elements, url);
  }
  return undefined;
}

const LONGEST_TITLE = 100;
/** What a page tells search engines has often lost its line breaks. */
const linesIn = (text: string) => text.split('\n').length;

/** Some sites put numbers and the account in front: `12 likes, 3 comments - ana on May 1: "…"`. */
function readCaption(text: string) {
  const framed = /^[^"“]{0,80} - (\S+) on [^:"“]{4,40}: ["“]([\s\S]*?)["”]?\.?[\s\u200e]*$/.exec(
    text,
  );
  return { author: framed?.[1] ?? '', text: framed?.[2] ?? text };
}
