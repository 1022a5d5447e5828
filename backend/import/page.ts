import { isCruft } from './cruft';
import { isRecipe, type Line, type RecipeDraft } from './draft';
import {
  attribute,
  type Element,
  elementsOf,
  isElement,
  parseHtml,
  plainText,
  textOf,
} from './html';
import { tidyLine } from './ingredientLine';
import { readMicrodata } from './microdata';
import { readRecipeText, sectionTitle } from './recipeText';
import { flatten, readSchemaRecipe } from './schemaOrg';

type Page = ReturnType<typeof parseHtml>;

/** The recipe of a web page, from the data that the page holds for machines. */
export function readRecipePage(html: string, url: string): RecipeDraft | undefined {
  const page = parseHtml(html);
  const data = [...readJsonData(page), ...readMicrodata(page)];
  const draft = readSchemaRecipe(flatten(data));
  if (!draft || !isRecipe(draft)) return undefined;
  const elements = [...elementsOf(page)];
  return {
    ...complete(draft, page, url),
    name: draft.name || titleOf(page, elements),
    ingredients: withTitles(draft.ingredients, elements),
    directions: withTitles(draft.directions, elements),
    notes: [...draft.notes, ...readNotes(elements)],
  };
}

/** A post with a video or a picture: whatever it says in words is all there is to read. */
export function readPost(html: string, url: string): RecipeDraft | undefined {
  const page = parseHtml(html);
  const items = flatten(readJsonData(page));
  const poster = items
    .map(({ author, creator }) => plainText(Object(author ?? creator).name))
    .find(Boolean);
  const descriptions = items.flatMap(({ description, articleBody, caption }) => [
    plainText(articleBody),
    plainText(caption),
    plainText(description),
  ]);
  const embedded = /"shortDescription":("(?:[^"\\]|\\.)*")/.exec(html)?.[1];
  const described = [meta(page, 'og:description'), meta(page, 'description')];
  const captions = [...described, ...descriptions, embedded ? String(JSON.parse(embedded)) : '']
    .map(readCaption)
    .sort((a, b) => b.text.length - a.text.length);
  for (const { text, author } of captions) {
    const draft = readRecipeText(text);
    if (!isRecipe(draft)) continue;
    const title = meta(page, 'og:title');
    const name = draft.name.length > 80 && title ? title : draft.name;
    return complete({ ...draft, name, author: author || (poster ?? '') }, page, url);
  }
  return undefined;
}

/** Some sites put numbers and the account in front: `12 likes, 3 comments - ana on May 1: "…"`. */
function readCaption(text: string) {
  const framed = /^[^"“]{0,80} - (\S+) on [^:"“]{4,40}: ["“]([\s\S]*?)["”]?\.?\s*$/.exec(text);
  return { author: framed?.[1] ?? '', text: framed?.[2] ?? text };
}

function complete(draft: RecipeDraft, page: Page, url: string): RecipeDraft {
  const html = [...elementsOf(page)].find(({ tagName }) => tagName === 'html');
  const pictures = draft.pictures.length > 0 ? draft.pictures : [meta(page, 'og:image')];
  return {
    ...draft,
    author: draft.author || meta(page, 'author') || meta(page, 'og:site_name'),
    language: draft.language ?? (html && attribute(html, 'lang')),
    pictures: pictures
      .filter((picture) => picture && URL.canParse(picture, url))
      .map((picture) => new URL(picture, url).href),
  };
}

function titleOf(page: Page, elements: Element[]): string {
  const heading = elements.find(({ tagName }) => tagName === 'h1');
  return (heading && textOf(heading)) || meta(page, 'og:title') || 'Recipe';
}

function meta(page: Page, name: string): string {
  for (const element of elementsOf(page)) {
    if (element.tagName !== 'meta') continue;
    const key = attribute(element, 'property') ?? attribute(element, 'name');
    if (key === name) return plainText(attribute(element, 'content'));
  }
  return '';
}

function readJsonData(page: Page): unknown[] {
  return [...elementsOf(page)]
    .filter(({ tagName }) => tagName === 'script')
    .filter((script) => /ld\+json/i.test(attribute(script, 'type') ?? ''))
    .flatMap(({ childNodes: [text] }) => {
      const written = text && 'value' in text ? text.value : '';
      // Whatever is wrapped around it: comment signs, CDATA, a semicolon.
      const json = written
        .replace(/^[\s/*]*(?:<!--|<!\[CDATA\[)[\s/*]*/, '')
        .replace(/(?<=[}\]])[\s/*;]*(?:-->|\]\]>)?[\s/*]*$/, '');
      // Line breaks inside texts and a comma behind the last item are common faults.
      const mended = json.replace(/"(?:[^"\\]|\\.)*"?|,(?=\s*[}\]])/gs, (part) =>
        part === ',' ? '' : part.replace(/\r?\n/g, '\\n').replace(/\t/g, ' '),
      );
      for (const attempt of [json, mended]) {
        try {
          return [JSON.parse(attempt)];
        } catch {
          // The next attempt may read it, or the page has more to offer.
        }
      }
      return [];
    });
}

/**
 * Many pages show their lists in titled groups and leave the titles out of their data. The titles
 * are taken from the page, from right before the list in which a line stands.
 */
function withTitles(lines: Line[], elements: Element[]): Line[] {
  if (lines.some(({ section }) => section)) return lines;
  const wanted = new Set(lines.map(({ text }) => comparable(text)));
  const shown = elements
    .filter(({ tagName }) => tagName === 'ul' || tagName === 'ol')
    .flatMap((list) =>
      list.childNodes.filter(isElement).map((item) => ({ list, text: comparable(textOf(item)) })),
    )
    .filter(({ text }) => wanted.has(text));
  // In the order of the page, because cake and frosting may both have "1 cup sugar".
  let place = -1;
  let section = '';
  const titled = lines.map(({ text }) => {
    const sought = comparable(text);
    const found = shown.findIndex((item, i) => i > place && item.text === sought);
    const list = shown[found]?.list;
    if (list) [place, section] = [found, titleBefore(list)];
    return { text, section };
  });
  return new Set(titled.map((line) => line.section)).size > 1 ? titled : lines;
}

const comparable = (text: string) =>
  tidyLine(text)
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]/gu, '');

function titleBefore(list: Element): string {
  const siblings = list.parentNode?.childNodes.filter(isElement) ?? [];
  const before = siblings[siblings.indexOf(list) - 1];
  const text = before && /^(?:h\d|p|div|strong|span|b)$/.test(before.tagName) ? textOf(before) : '';
  const isTitle = text.length > 0 && text.length <= 50 && !text.includes('\n');
  return isTitle && !/^(?:ingredients?|directions?|instructions?|method)\b/i.test(text)
    ? sectionTitle(text)
    : '';
}

function readNotes(elements: Element[]): string[] {
  const block = elements.find((element) =>
    /recipe[\w-]*notes?\b|notes?[\w-]*recipe/i.test(attribute(element, 'class') ?? ''),
  );
  const lines = block ? textOf(block).split('\n') : [];
  return lines
    .map(tidyLine)
    .filter((line) => !/^(?:recipe )?notes?:?$/i.test(line) && !isCruft(line));
}
