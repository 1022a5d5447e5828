/*
 * Turns HTML into the text a reader would see, and lets callers walk its elements and attributes.
 * textOf has the recursive collect push pieces into one shared array in page order, and only then
 * splits them into lines and drops the empty ones. plainText takes the same path for strings with
 * markup or entities.
 */
import { type DefaultTreeAdapterTypes, parse } from 'parse5';

type Node = DefaultTreeAdapterTypes.Node;
export type Element = DefaultTreeAdapterTypes.Element;

const SILENT = new Set(
  'script style noscript template svg button head aside nav iframe'.split(' '),
);
/**
 * The word must stand between spaces, hyphens or underscores: "ad-banner" matches, "shadow" and
 * "header" don't.
 */
const ADVERTISING = /(?:^|[\s_-])(?:ads?|advert\w*|adsbygoogle|sponsored|promo)(?:$|[\s_-])/i;
const INLINE = new Set(
  'a abbr b bdi bdo cite code em font i kbd label mark q s small span strong sub sup time u var'.split(
    ' ',
  ),
);

export const parseHtml = (html: string) => parse(html);

const childrenOf = (node: Node): Node[] => ('childNodes' in node ? node.childNodes : []);
export const isElement = (node: Node | null | undefined): node is Element =>
  node !== null && node !== undefined && 'tagName' in node;

/** All elements below a node, in the order of the page. */
export function* elementsOf(node: Node): Generator<Element> {
  for (const child of childrenOf(node)) {
    if (isElement(child)) yield child;
    yield* elementsOf(child);
  }
}

export const attribute = (element: Element, name: string) =>
  element.attrs.find((attr) => attr.name === name)?.value;

/** What a person reads: each block on a line of its own. */
export function textOf(node: Node): string {
  const parts: string[] = [];
  for (const child of childrenOf(node)) collect(child, parts);
  return parts
    .join('')
    .split('\n')
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join('\n');
}

function collect(node: Node, parts: string[]) {
  if (node.nodeName === '#text' && 'value' in node) {
    // Line breaks in the source become spaces, so that only br and block tags start a new line in
    // textOf.
    parts.push(node.value.replace(/\s+/g, ' '));
  } else if (!isElement(node)) {
    for (const child of childrenOf(node)) collect(child, parts);
  } else if (node.tagName === 'br') {
    parts.push('\n');
  } else if (!SILENT.has(node.tagName) && !ADVERTISING.test(attribute(node, 'class') ?? '')) {
    // A tag missing from INLINE counts as a block, so table cells and unknown tags split lines.
    const block = !INLINE.has(node.tagName);
    if (block) parts.push('\n');
    for (const child of childrenOf(node)) collect(child, parts);
    if (block) parts.push('\n');
  }
}

/** Texts in a page's data may hold tags and entities of their own. */
export function plainText(value: unknown): string {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string') return '';
  if (!/[<&]/.test(value)) return value.replace(/[^\S\n]+/g, ' ').trim();
  // Breaks go in as br, since collect would flatten them. "&amp;frac12;" becomes "&frac12;" here
  // and "½" in the second pass.
  const once = textOf(parseHtml(value.replace(/\n/g, '<br>')));
  // Some write the entities of entities.
  return /&(?:#\d+|\w+);/.test(once) ? textOf(parseHtml(once.replace(/\n/g, '<br>'))) : once;
}
