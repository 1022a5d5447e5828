import { hasMeasure } from '../../recipes/ingredients/numbers';
import { type Block, headingOf } from '../text/headings';
import { type Element, isHidden, textOf } from './html';
import { CONTROLS, FOREIGN, FURNITURE, type markOf, TITLE } from './marks';
import type { Box, Row } from './row';

export function boxOf(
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
    names,
    outer,
    start,
    end: start,
    mark,
    marked: mark === outer.mark ? outer.marked : undefined,
    item: outer.item,
    path: `${outer.path} ${tag}`.slice(-120),
    rank: /^h[1-6]$/.test(tag) ? Number(tag[1]) : outer.rank,
    isTitle: TITLE.test(names),
    isHidden: outer.isHidden || isHidden(element),
  };
  if (mark) box.marked ??= box;
  if (tag === 'li') box.item = box;
  return box;
}

/** Buttons open the parts of a recipe, start its timers and tick its lines. */
export function isContent(button: Element, mark: ReturnType<typeof markOf>): boolean {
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

/** Whether a box is left out, by its names and by what turned out to be in it. */
export function isNoise({ tag, names, mark, outer }: Box, inside: Row[]): boolean {
  const isForeign = FOREIGN.test(names) && !/\bcomments (?:open|closed|enabled)/.test(names);
  const isControls =
    inside.length < 8 && CONTROLS.test(names) && inside.every(({ text }) => text.length < 60);
  if (!isForeign && !isControls && tag !== 'footer' && !FURNITURE.test(names)) return false;
  if (inside.some(({ box }) => box.rank === 1)) return false;
  const hasHeading = inside.some(
    ({ block, isPlainHeading, isLink }) => isPlainHeading && !isLink && isList(block),
  );
  if (isForeign) {
    const isRemark = mark === 'ingredients' && outer?.mark === mark && inside.length === 1;
    return !isRemark && (!hasHeading || /comment|related/.test(names));
  }
  // A box that holds a list of the recipe is none of the furniture, whatever its name.
  const measured = inside.slice(0, 100).filter(({ text }) => text.length < 100 && hasMeasure(text));
  const isLine = ({ text, box }: Row) =>
    isList(box.mark) && text.length > 60 && !/ads?\b|advert|newsletter|promo/.test(names);
  return !(hasHeading || measured.length >= (isList(mark) ? 1 : 3) || inside.some(isLine));
}

const isList = (block: Block | undefined) => block === 'ingredients' || block === 'directions';
