import { attribute, type Element, elementsOf, isElement, type parseHtml, textOf } from './html';

type Item = Record<string, unknown>;

/** The things that a page describes in the attributes of its elements, shaped like its JSON data. */
export function readMicrodata(page: ReturnType<typeof parseHtml>): Item[] {
  return [...elementsOf(page)]
    .filter((element) => attribute(element, 'itemscope') !== undefined)
    .filter((element) => /Recipe\b/i.test(attribute(element, 'itemtype') ?? ''))
    .map(readItem);
}

function readItem(scope: Element): Item {
  const type = attribute(scope, 'itemtype')?.split('/').pop();
  const item: Item = { '@type': type };
  for (const element of propertiesOf(scope)) {
    const value = valueFrom(element);
    for (const name of (attribute(element, 'itemprop') ?? '').split(/\s+/)) {
      const known = item[name];
      item[name] = known === undefined ? value : [known, value].flat();
    }
  }
  return item;
}

/** Properties inside another thing belong to that one. */
function* propertiesOf(node: Element): Generator<Element> {
  for (const child of node.childNodes) {
    if (!isElement(child)) continue;
    if (attribute(child, 'itemprop') !== undefined) yield child;
    if (attribute(child, 'itemscope') === undefined) yield* propertiesOf(child);
  }
}

function valueFrom(element: Element): unknown {
  if (attribute(element, 'itemscope') !== undefined) return readItem(element);
  const given =
    attribute(element, 'content') ??
    attribute(element, 'datetime') ??
    (element.tagName === 'img'
      ? (attribute(element, 'data-src') ?? attribute(element, 'src'))
      : undefined);
  if (given !== undefined) return given;
  const name = attribute(element, 'itemprop') ?? '';
  // Names and ingredients are often links; only of a picture is the address wanted.
  if (/image|url/i.test(name)) return attribute(element, 'href') ?? textOf(element);
  const text = textOf(element);
  const isOneIngredient = /ingredient/i.test(name) && /^(?:li|tr)$/.test(element.tagName);
  return isOneIngredient ? text.replaceAll('\n', ' ') : text;
}
