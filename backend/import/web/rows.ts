import { type Block, blockOfTitle, headingOf } from '../text/headings';
import { tidyLine } from '../text/words';
import {
  attribute,
  type Element,
  INLINE,
  isElement,
  isHidden,
  isUnseen,
  type Node,
  standsApart,
  textOf,
} from './html';
import { joinItem } from './joinItems';
import { FOREIGN, FURNITURE, markOf, namesOf, TITLE } from './marks';
import type { Box, Row } from './row';

const SILENT = new Set(
  'script style noscript template svg head nav iframe select textarea figcaption video audio del dialog'.split(
    ' ',
  ),
);
/** A recipe with its story and its comments has a few hundred. */
const MOST_ROWS = 6000;

type Style = { isBold: boolean; isLink: boolean; isPre: boolean };

/** What a page shows, line by line, without its menus, comments and advertising. */
export function rowsOf(page: Node): Row[] {
  const rows: Row[] = [];
  let line = { text: '', plain: 0, linked: 0 };
  const top: Box = { tag: '', path: '', start: 0, end: MOST_ROWS, isHidden: false };
  visitChildren(page, top, { isBold: false, isLink: false, isPre: false });
  return rows;

  function write(text: string, { isBold, isLink }: Style) {
    const letters = text.replace(/[^\p{L}\p{N}]/gu, '').length;
    line.text += text;
    if (!isBold) line.plain += letters;
    if (isLink) line.linked += letters;
  }

  function endLine(box: Box) {
    if (!line.text) return;
    const text = tidyLine(line.text.slice(0, 5000)).normalize();
    const letters = text.replace(/[^\p{L}\p{N}]/gu, '').length;
    if (letters > 0) {
      const isBold = line.plain === 0 || Boolean(box.isTitle);
      const isTitle = box.rank !== undefined || isBold;
      const heading = headingOf(text);
      const block =
        heading?.block ?? (isTitle || text.endsWith(':') ? blockOfTitle(text) : undefined);
      const isLink = line.linked >= letters * 0.9;
      rows.push({
        text,
        box,
        isBold,
        isLink,
        block,
        isPlainHeading: heading?.rest === '',
        rest: heading?.rest,
      });
    }
    line = { text: '', plain: 0, linked: 0 };
  }

  function visitChildren(parent: Node, box: Box, style: Style) {
    let before: Node | undefined;
    for (const node of 'childNodes' in parent ? parent.childNodes : []) {
      if (rows.length >= MOST_ROWS) return;
      if (node.nodeName === '#comment') continue;
      if (standsApart(before, node)) line.text += ' ';
      before = node;
      if (isElement(node)) visit(node, box, style);
      if (!('value' in node)) continue;
      for (const [i, text] of (style.isPre
        ? node.value.split('\n', MOST_ROWS)
        : [node.value]
      ).entries()) {
        if (i > 0) endLine(box);
        write(text, style);
      }
    }
  }

  function visit(element: Element, outer: Box, outerStyle: Style) {
    const tag = element.tagName;
    if (SILENT.has(tag) || isUnseen(element)) return;
    if (tag === 'br') return endLine(outer);
    const css = `${attribute(element, 'style') ?? ''} ${attribute(element, 'class') ?? ''}`;
    const style = {
      isBold:
        outerStyle.isBold ||
        /^(?:b|strong|u|th|summary|legend|caption)$/.test(tag) ||
        /bold|weight:\s?[6-9]00/.test(css),
      isLink: outerStyle.isLink || tag === 'a',
      isPre: outerStyle.isPre || tag === 'pre' || /pre-line/.test(css),
    };
    const names = /^(?:html|body|main)$/.test(tag) ? '' : namesOf(element);
    const mark = markOf(names);
    if (tag === 'button' && !isContent(element, mark)) return;
    const isOwnLine =
      /(?:^| )(?:d-)?block(?: |$)/.test(css) ||
      (/(?:^|\s)ingredient(?:\s|$)/.test(css) && !outer.item);
    if (INLINE.has(tag) && !isOwnLine) {
      if (tag === 'a' && /\b(?:btn|button)\b/.test(names) && !isContent(element, mark)) return;
      return visitChildren(element, outer, style);
    }
    endLine(outer);
    const box = boxOf(element, outer, names, mark, rows.length);
    visitChildren(element, box, style);
    endLine(box);
    const inside = rows.slice(box.start);
    if (isNoise(tag, names, mark, inside)) rows.length = box.start;
    else {
      const joined = joinItem(box, inside);
      if (joined) rows.splice(box.start, inside.length, ...joined);
    }
    box.end = rows.length;
  }
}

function boxOf(
  element: Element,
  outer: Box,
  names: string,
  named: ReturnType<typeof markOf>,
  start: number,
): Box {
  const tag = element.tagName;
  // The notes on an ingredient are part of its line, and a step's ingredients are not the list.
  const isDetail = outer.item !== undefined && outer.mark === 'ingredients';
  const mark: Block | undefined =
    named === 'mixed' ? undefined : isDetail ? outer.mark : (named ?? outer.mark);
  const box: Box = {
    tag,
    outer,
    start,
    end: start,
    mark,
    marked: mark === outer.mark ? outer.marked : undefined,
    item: outer.item,
    path: `${outer.path} ${tag}`.slice(-120),
    rank: /^h[1-6]$/.test(tag) ? Number(tag[1]) : outer.rank,
    isTitle: TITLE.test(names) && element.childNodes.length < 4,
    isHidden: outer.isHidden || isHidden(element),
  };
  if (mark) box.marked ??= box;
  if (tag === 'li') box.item = box;
  return box;
}

/** Buttons open the parts of a recipe, start its timers and tick its lines. */
function isContent(button: Element, mark: ReturnType<typeof markOf>): boolean {
  const text = textOf(button);
  return (
    headingOf(text)?.rest === '' ||
    /^\d[\d\s/.,-]* ?\p{L}{2}|^\d+ ?g\b/u.test(text) ||
    text.length > 40 ||
    (mark === 'ingredients' &&
      button.parentNode?.nodeName === 'li' &&
      button.parentNode.childNodes.length < 3)
  );
}

function isNoise(
  tag: string,
  names: string,
  mark: ReturnType<typeof markOf>,
  inside: Row[],
): boolean {
  const isForeign = FOREIGN.test(names) && !/\bcomments (?:open|closed|enabled)/.test(names);
  if (!isForeign && tag !== 'footer' && !FURNITURE.test(names)) return false;
  if (inside.some(({ box }) => box.rank === 1)) return false;
  if (isForeign)
    return (
      mark !== 'ingredients' && !(inside.length === 1 && inside[0]?.box.mark === 'ingredients')
    );
  // A box that holds a list of the recipe is none of the furniture, whatever its name.
  const isOfRecipe = ({ block, box }: Row) =>
    [block, box.mark].some((part) => part === 'ingredients' || part === 'directions');
  const isLine = ({ text, isPlainHeading }: Row) =>
    isPlainHeading || text.length > 60 || /^\d.* \p{L}{3}/u.test(text.slice(0, 60));
  return !(inside.some(isOfRecipe) && inside.some(isLine));
}
