import {
  type DefaultTreeAdapterMap,
  type DefaultTreeAdapterTypes,
  defaultTreeAdapter,
  Parser,
} from 'parse5';

export type Node = DefaultTreeAdapterTypes.Node;
export type Element = DefaultTreeAdapterTypes.Element;

export type Page = DefaultTreeAdapterTypes.Document;

const SILENT = new Set(
  'script style noscript template svg button select head aside nav iframe figcaption'.split(' '),
);
const ADVERTISING = /(?:^|[\s_-])(?:ads?|advert\w*|adsbygoogle|sponsored|promo)(?:$|[\s_-])/i;
export const INLINE = new Set(
  'a abbr b bdi bdo big button cite code data em font i img input ins kbd label mark meta nobr output q s small span strong sub sup time u var wbr'.split(
    ' ',
  ),
);

/** Deeper than any browser nests. It also bounds every walk through the page. */
const MOST_DEPTH = 800;
const MOST_MS = 4000;
const PIECE = 65_536;

/** A page made to keep the parser busy ends where that begins. */
export function parseHtml(html: string): Page {
  let depth = 0;
  const treeAdapter = {
    ...defaultTreeAdapter,
    onItemPush() {
      if (++depth > MOST_DEPTH) throw new RangeError('The page is nested too deeply.');
    },
    onItemPop: () => void depth--,
  };
  const parser = new Parser<DefaultTreeAdapterMap>({ treeAdapter });
  const end = performance.now() + MOST_MS;
  try {
    for (let at = 0; at < html.length && performance.now() < end; at += PIECE) {
      parser.tokenizer.write(html.slice(at, at + PIECE), false);
    }
    parser.tokenizer.write('', true);
  } catch (error) {
    if (depth <= MOST_DEPTH) throw error;
  }
  return parser.document;
}

const childrenOf = (node: Node): Node[] => ('childNodes' in node ? node.childNodes : []);
export const isElement = (node: Node | null | undefined): node is Element =>
  node !== null && node !== undefined && 'tagName' in node;

/** All elements below a node, in the order of the page. */
export function elementsOf(node: Node, found: Element[] = []): Element[] {
  for (const child of childrenOf(node)) {
    if (!isElement(child)) continue;
    found.push(child);
    elementsOf(child, found);
  }
  return found;
}

export const attribute = (element: Element, name: string) =>
  element.attrs.find((attr) => attr.name === name)?.value;

const classOf = (node: Node) => (isElement(node) && attribute(node, 'class')) || '';
const firstText = (node: Node | undefined): string =>
  !node ? '' : 'value' in node ? node.value : firstText(childrenOf(node)[0]);

/** Whether two pieces of a line that touch in the source are set apart by the page's styles. */
export function standsApart(before: Node | undefined, node: Node): boolean {
  if (!before) return false;
  const text = firstText(node);
  // Punctuation and the "s" of a plural belong to what is before them.
  if (/^(?:[,.;:)/⁄]|(?:s|es|n|e|\(s\))\s*$)/.test(text)) return false;
  if (/amount|quantit|qty|unit|measure/i.test(classOf(before))) return true;
  if (!isElement(node)) return false;
  // The top of a fraction behind a whole number
  if (node.tagName === 'sup') return /^\d$/.test(text);
  if (!isElement(before)) return false;
  return (
    classOf(before) !== classOf(node) || (/\d/.test(firstText(before)) && /^\p{L}/u.test(text))
  );
}

/** Text that is there for screen readers, or for another choice of units. */
export const isUnseen = (element: Element) =>
  /sr-only|screen-?reader|visually-?hidden|tooltip-?(?:text|content)|material-(?:icons|symbols)/i.test(
    classOf(element),
  ) ||
  (INLINE.has(element.tagName) && isHidden(element));

export const isHidden = (element: Element) =>
  attribute(element, 'hidden') !== undefined ||
  /display:\s*none/i.test(attribute(element, 'style') ?? '') ||
  /(?:^|\s)(?:hidden|d-none|hide|is-hidden)(?!\S)(?!.*(?:\w:|d-\w\w-))/.test(
    classOf(element).slice(0, 300),
  );

/** What a person reads: each block on a line of its own. */
export function textOf(node: Node): string {
  const parts: string[] = [];
  collectBelow(node, parts);
  return parts
    .join('')
    .split('\n')
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join('\n');
}

function collectBelow(parent: Node, parts: string[]) {
  let before: Node | undefined;
  for (const node of childrenOf(parent)) {
    if (node.nodeName === '#comment') continue;
    if (standsApart(before, node)) parts.push(' ');
    before = node;
    if ('value' in node) parts.push(node.value.replace(/\s+/g, ' '));
    if (!isElement(node) || SILENT.has(node.tagName) || isUnseen(node)) continue;
    if (ADVERTISING.test(classOf(node))) continue;
    const edge = INLINE.has(node.tagName) ? '' : '\n';
    parts.push(edge);
    collectBelow(node, parts);
    parts.push(edge);
  }
}

const MARKUP =
  /&(?:#x?[\da-f]+|\w+);|<\/?(?:p|br|a|b|i|u|em|strong|span|div|[uo]l|li|h\d|img|su[bp])\b[^<>]*>/i;

/** Texts in a page's data may hold tags and entities of their own, and escape those once more. */
export function plainText(value: unknown): string {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string') return '';
  let text = value
    .slice(0, 50_000)
    .replace(/\\u([\da-f]{4})/gi, (_, code: string) =>
      String.fromCharCode(Number.parseInt(code, 16)),
    )
    .replace(/\r\n?|(?:\\r)?\\n/g, '\n');
  for (let round = 0; round < 4 && (round ? MARKUP : /[<&]/).test(text); round++) {
    text = textOf(parseHtml(text.replace(/\n|&#(?:10|13|xa);/gi, '<br>')));
  }
  return text.replace(/[^\S\n]+/g, ' ').trim();
}
