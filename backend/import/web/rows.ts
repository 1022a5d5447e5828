import { boxOf, isContent, isNoise } from './boxes';
import {
  attribute,
  type Element,
  INLINE,
  isElement,
  isUnseen,
  type Node,
  standsApart,
} from './html';
import { joinItem } from './joinItems';
import { markOf, namesOf } from './marks';
import type { Box, Row } from './row';
import { emptyLine, lettersIn, rowOf, withAmounts, withLooseHeadings } from './rowOfLine';

const SILENT = new Set(
  'script style noscript template svg head nav iframe select textarea figcaption video audio del dialog'.split(
    ' ',
  ),
);
/** A recipe with its story and its comments has a few hundred. */
const MOST_ROWS = 6000;

type Style = { isBold: boolean; link?: 'away' | 'within'; isPre: boolean; isColumn?: boolean };

/** What a page shows, line by line, without its menus, comments and advertising. */
export function rowsOf(page: Node): Row[] {
  const rows: Row[] = [];
  let line = emptyLine();
  const top: Box = { tag: '', path: '', names: '', start: 0, end: MOST_ROWS, isHidden: false };
  visitChildren(page, top, { isBold: false, isPre: false });
  top.end = rows.length;
  return withLooseHeadings(withAmounts(rows));

  function write(text: string, { isBold, link }: Style) {
    const letters = lettersIn(text);
    line.text += text;
    line.letters += letters;
    if (isBold) line.bold += letters;
    if (link) line[link] += letters;
  }

  function endLine(box: Box) {
    if (line.letters > 0) rows.push(rowOf(line, box));
    line = emptyLine();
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
    if (tag === 'input' && (outer.item || outer.tag === 'td'))
      return write(amountIn(element), outerStyle);
    const css = `${attribute(element, 'style') ?? ''} ${attribute(element, 'class') ?? ''}`;
    const style = {
      isBold:
        outerStyle.isBold ||
        /^(?:b|strong|u|th|summary|legend|caption)$/.test(tag) ||
        /bold|weight:\s?[6-9]00/.test(css),
      link: outerStyle.link ?? linkOf(element),
      isPre: outerStyle.isPre || tag === 'pre' || /pre-(?:line|wrap)/.test(css),
      isColumn: /(?:^| )flex-col(?:umn)?(?: |$)/.test(css) && !/flex-row/.test(css),
    };
    const names = /^(?:html|body|main)$/.test(tag) ? '' : namesOf(element);
    const mark = markOf(names);
    if (tag === 'button' && !isContent(element, mark)) return;
    const isOwnLine =
      /(?:^| )(?:d-)?block(?: |$)/.test(css) ||
      (!outer.item &&
        (outerStyle.isColumn || isTicked(element) || /(?:^|\s)ingredient(?:\s|$)/.test(css)));
    if (INLINE.has(tag) && !isOwnLine) {
      if (tag === 'a' && /\b(?:btn|button)\b/.test(names) && !isContent(element, mark)) return;
      return visitChildren(element, outer, style);
    }
    endLine(outer);
    const box = boxOf(element, outer, names, mark, rows.length);
    visitChildren(element, box, style);
    endLine(box);
    const inside = rows.slice(box.start);
    if (isNoise(box, inside)) rows.length = box.start;
    else {
      const joined = joinItem(box, inside);
      if (joined) rows.splice(box.start, inside.length, ...joined);
    }
    box.end = rows.length;
    const only = box.end === box.start + 1 && rows[box.start];
    if (only) only.slot = box;
  }
}

const isTicked = (element: Element) =>
  element.tagName === 'label' &&
  (attribute(element, 'for') !== undefined ||
    element.childNodes.some(({ nodeName }) => nodeName === 'input'));

/** Pages that scale their recipe show its amounts in fields. */
function amountIn(input: Element): string {
  const value = attribute(input, 'value') ?? '';
  const isShown = /^(?:text|number)$/.test(attribute(input, 'type') ?? 'text');
  return isShown && /^\d[\d ./,]*$/.test(value) ? ` ${value} ` : '';
}

function linkOf(element: Element): Style['link'] {
  const address = element.tagName === 'a' ? attribute(element, 'href') : undefined;
  if (address === undefined) return undefined;
  return /^(?:#|javascript:|$)/.test(address) ? 'within' : 'away';
}
