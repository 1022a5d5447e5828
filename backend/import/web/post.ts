import { isRecipe, type RecipeDraft } from '../../recipes/draft';
import { readRecipeText } from '../recipeText';
import { elementsOf, parseHtml, plainText } from './html';
import { flatten } from './items';
import { valuesIn } from './looseJson';
import { meta, withPageFacts } from './pageFacts';
import { readJsonData } from './scripts';

/** A post with a video or a picture: whatever it says in words is all there is to read. */
export function readPost(html: string, url: string): RecipeDraft | undefined {
  const elements = elementsOf(parseHtml(html));
  const items = flatten(readJsonData(elements));
  const poster = items
    .map(({ author, creator }) => plainText(Object(author ?? creator).name))
    .find(Boolean);
  const descriptions = items.flatMap(({ description, articleBody, caption }) => [
    plainText(articleBody),
    plainText(caption),
    plainText(description),
  ]);
  const embedded = /"shortDescription":("(?:[^"\\]|\\.){0,30000}")/.exec(html)?.[1];
  const described = [meta(elements, 'og:description'), meta(elements, 'description')];
  const captions = [...described, ...descriptions, String(valuesIn(`[${embedded ?? ''}]`)[0] ?? '')]
    .map(readCaption)
    .sort((a, b) => b.text.length - a.text.length);
  for (const { text, author } of captions) {
    const draft = readRecipeText(text);
    if (!isRecipe(draft)) continue;
    const title = meta(elements, 'og:title');
    const name = draft.name.length > 80 && title ? title : draft.name;
    return withPageFacts({ ...draft, name, author: author || (poster ?? '') }, elements, url);
  }
  return undefined;
}

/** Some sites put numbers and the account in front: `12 likes, 3 comments - ana on May 1: "…"`. */
function readCaption(text: string) {
  const framed = /^[^"“]{0,80} - (\S+) on [^:"“]{4,40}: ["“]([\s\S]*?)["”]?\.?\s*$/.exec(text);
  return { author: framed?.[1] ?? '', text: framed?.[2] ?? text };
}
