import type { RecipeDraft } from '../../recipes/draft';
import { tidyLine } from '../../recipes/words';
import { isCruft } from '../text/cruft';
import { attribute, type Element, plainText, textOf } from './html';
import { picturesIn } from './pictureAddresses';

export function meta(elements: Element[], name: string): string {
  const found = elements.find(
    (element) =>
      element.tagName === 'meta' &&
      (attribute(element, 'property') ?? attribute(element, 'name')) === name,
  );
  return plainText(found && attribute(found, 'content'));
}

/** What the page calls itself, the likeliest name of its recipe first. */
export function titlesOf(elements: Element[]): string[] {
  const textsOf = (tag: string) =>
    elements
      .filter(({ tagName }) => tagName === tag)
      .slice(0, 5)
      .map((element) => textOf(element).replaceAll('\n', ' ').slice(0, 300))
      .filter(Boolean);
  const full = meta(elements, 'og:title').slice(0, 300) || (textsOf('title')[0] ?? '');
  const site = meta(elements, 'og:site_name');
  // Blogs often set their own name as the first heading, and in front of the title.
  const parts = full.split(/ [|–—•·»-] |: /).filter((part) => part !== site);
  const blog = full.includes(': ') && textsOf('h1').length === 1 ? full.split(': ')[0] : undefined;
  const headings = textsOf('h1').filter((text) => text !== site && text !== blog);
  const isSite = (text: string) => parts.length > 1 && text === parts.at(-1) && !blog;
  const named = parts.filter((part) => part !== blog || part !== textsOf('h1')[0]);
  return [...headings.filter((text) => !isSite(text)), ...named.slice(0, 1), full].filter(Boolean);
}

export function pageLanguage(elements: Element[]): string | undefined {
  const html = elements.find(({ tagName }) => tagName === 'html');
  return html && attribute(html, 'lang');
}

/** The draft with what the page says of itself where the recipe says nothing. */
export function withPageFacts(draft: RecipeDraft, elements: Element[], url: string): RecipeDraft {
  const pictures =
    draft.pictures.length > 0
      ? draft.pictures
      : picturesIn([meta(elements, 'og:image') || meta(elements, 'twitter:image')]);
  return {
    ...draft,
    author: draft.author || meta(elements, 'author') || meta(elements, 'og:site_name'),
    language: draft.language ?? pageLanguage(elements),
    pictures: pictures
      .filter((picture) => URL.canParse(picture, url))
      .map((picture) => new URL(picture, url).href),
  };
}

export function readNotes(elements: Element[]): string[] {
  const block = elements.find((element) =>
    /recipe[\w-]*notes?\b|notes?[\w-]*recipe/i.test(
      (attribute(element, 'class') ?? '').slice(0, 200),
    ),
  );
  const lines = block ? textOf(block).split('\n') : [];
  return lines
    .map(tidyLine)
    .filter((line) => !/^(?:recipe )?notes?:?$/i.test(line) && !isCruft(line));
}
