import { attribute, type Element, plainText } from './html';
import { valuesIn } from './looseJson';

const isLinkedData = (script: Element) =>
  /ld(?:\+|&#x2b;| )json/i.test(attribute(script, 'type') ?? '');
export const scriptsOf = (elements: Element[]) =>
  elements.filter(({ tagName }) => tagName === 'script');
export const sourceOf = ({ childNodes: [text] }: Element) =>
  text && 'value' in text ? text.value : '';

/** What the page tells search engines. */
export const readJsonData = (elements: Element[]): unknown[] =>
  scriptsOf(elements)
    .filter(isLinkedData)
    .map(sourceOf)
    // Some templates escape the whole of it as if it were text.
    .map((source) => (/^[\s[{]*&quot;/.test(source) ? plainText(source) : source))
    .flatMap((source) => withInnerData(valuesIn(source), 1));

const SPEAKS_OF_INGREDIENTS = /ingredient\w{0,12}\\{0,3}["']?\s?:/i;

/** The data from which a page's scripts draw it, as far as it may hold a recipe. */
export function readAppData(elements: Element[]): unknown[] {
  const sources = scriptsOf(elements)
    .filter((script) => !isLinkedData(script))
    .map(sourceOf);
  const inAttributes = elements.flatMap(({ attrs }) =>
    attrs.map(({ value }) => value).filter((value) => value.startsWith('{')),
  );
  // A page that is streamed sends one long text in pieces: `push([1,"…"])`.
  const streamed = sources
    .flatMap((source) => /^[^(]{1,60}\.push\((\[\d,"[\s\S]*"\])\)/.exec(source)?.[1] ?? [])
    .map((piece) => Object(valuesIn(piece)[0])[1])
    .filter((piece) => typeof piece === 'string')
    .join('');
  return [...sources, ...inAttributes, streamed]
    .filter((source) => SPEAKS_OF_INGREDIENTS.test(source))
    .flatMap((source) => {
      const [, quoted] = source.split(/JSON\.parse\((?=["'][[{])/, 2);
      const end = quoted?.search(/[}\]]["']\)/) ?? -1;
      return withInnerData(valuesIn(end < 0 ? source : `["",${quoted?.slice(0, end + 2)}]`), 2);
    });
}

/** Data is also handed on as a text inside other data. */
function withInnerData(values: unknown[], rounds: number): unknown[] {
  if (rounds === 0) return values;
  const texts: string[] = [];
  const open = [...values];
  while (open.length > 0) {
    const value = open.pop();
    if (typeof value === 'object') for (const part of Object.values(value ?? {})) open.push(part);
    else if (typeof value === 'string' && /ingredient\w{0,12}\\?":/i.test(value)) texts.push(value);
  }
  return [values, withInnerData(texts.flatMap(valuesIn), rounds - 1)];
}
