import { attribute, type Element, elementsOf, isElement, textOf } from './html';
import type { Item } from './items';
import { addressOf } from './pictureAddresses';

const MOST_RECIPES = 10;
const MOST_PROPERTIES = 500;

const typeOf = (element: Element) => attribute(element, 'itemtype') ?? attribute(element, 'typeof');
const isScope = (element: Element) =>
  attribute(element, 'itemscope') !== undefined || typeOf(element) !== undefined;
const namesOf = (element: Element) =>
  (attribute(element, 'itemprop') ?? attribute(element, 'property') ?? '')
    .split(/\s+/, 5)
    .filter((name) => name && !name.startsWith('og:'))
    .map((name) => name.replace(/^.*[:/#]/, ''));
const LIST = /^(?:recipeIngredients?|ingredients?|recipeInstructions?)$/i;

/** The recipes that a page describes in microdata or RDFa, shaped like its JSON data. */
export function readMicrodata(elements: Element[]): Item[] {
  const scopes = elements.filter((element) => /\bRecipe\b/i.test(typeOf(element) ?? ''));
  const recipes = scopes.slice(0, MOST_RECIPES).map((scope) => readItem(scope, 0));
  if (scopes.length > 1) return recipes;
  // A tag that closes too early leaves the lists outside of their recipe.
  const [page] = elements;
  const lists = page && recipes.length > 0 ? listsIn(page) : [];
  const stray = itemOf(lists.slice(0, MOST_PROPERTIES), 0);
  return recipes.map((recipe) => ({ ...stray, ...recipe, '@type': 'Recipe' }));
}

const listsIn = (element: Element): Element[] =>
  namesOf(element).some((name) => LIST.test(name))
    ? [element]
    : element.childNodes.filter(isElement).flatMap(listsIn);

const readItem = (scope: Element, depth: number): Item => ({
  ...itemOf(propertiesOf(scope), depth),
  '@type': typeOf(scope),
});

function itemOf(properties: Element[], depth: number): Item {
  const values = new Map<string, unknown[]>();
  for (const element of properties) {
    const value = valueFrom(element, depth);
    if (value === '') continue;
    for (const name of namesOf(element)) values.set(name, [...(values.get(name) ?? []), value]);
  }
  return Object.fromEntries(
    [...values].map(([name, all]) => [name, all.length > 1 ? all : all[0]]),
  );
}

/** Properties inside another thing belong to that one. */
function propertiesOf(node: Element, found: Element[] = [], depth = 0): Element[] {
  for (const child of node.childNodes) {
    if (!isElement(child) || found.length > MOST_PROPERTIES) continue;
    const count = found.length;
    const [name] = namesOf(child);
    // Each property is read whole, so those inside one another cost their text again and again.
    if (!isScope(child) && depth < 3) propertiesOf(child, found, depth + (name ? 1 : 0));
    // A list that is marked as a whole and in its items would count twice.
    const isRepeated = found.slice(count).some((inner) => namesOf(inner)[0] === name);
    if (name && !isRepeated) found.splice(count, 0, child);
  }
  return found;
}

function valueFrom(element: Element, depth: number): unknown {
  const name = namesOf(element).join(' ');
  if (isScope(element) && depth < 4) {
    const item = readItem(element, depth + 1);
    if (Object.keys(item).some((key) => !/^(?:@type|position)$/.test(key))) return item;
  }
  // Names and ingredients are often links; only of a picture is the address wanted.
  if (/image|url|photo/i.test(name)) {
    const inner = elementsOf(element).find(({ tagName }) => tagName === 'img');
    return addressOf(element) || (inner ? addressOf(inner) : '');
  }
  const given = attribute(element, 'content') || attribute(element, 'datetime');
  if (given) return given;
  const text = textOf(element);
  if (/instruction/i.test(name) && element.tagName === 'li') return { text };
  const isWholeList =
    text.split('\n').length > 4 ||
    elementsOf(element).some(({ tagName }) => /^(?:li|br|tr)$/.test(tagName));
  const isOne = /^(?:li|tr)$/.test(element.tagName) || !isWholeList;
  return /ingredient/i.test(name) && isOne ? text.replaceAll('\n', ' ') : text;
}
