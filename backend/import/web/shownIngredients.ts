import { type Line, MOST_LINES } from '../../recipes/draft';
import { hasMeasure, isBareAmount, needsName } from '../../recipes/ingredients/numbers';
import { sectionTitle } from '../text/headings';
import { speaksOfCooking } from '../text/kitchenWork';
import { hasAmount, isEdible, isFigure } from '../text/likeness';
import { isStep } from '../text/lineShapes';
import { withoutRepeat } from '../text/lists';
import { splitItems } from '../text/splitting';
import { belongs, isFact } from './ingredientRows';
import { endsList } from './ingredientsEnd';
import { groupOf, isControl, isListed, isProse, isTeaser, isTitle, type Row } from './row';
import type { Step } from './stepLines';
import type { Range } from './stepSpan';

/** A run of rows that may be the ingredients. */
export type IngredientList = Range & {
  lines: Line[];
  /** What to do with one group may stand before the next. */
  steps: Line[];
  /** A heading or the name of its box says what it is. */
  isAnnounced: boolean;
  /** How many of the lines have an amount, a kitchen's unit, and a unit or a known food. */
  amounts: number;
  measures: number;
  edibles: number;
};

/** Rows of other things, one after the other, before a list counts as ended. */
const PATIENCE = 4;
const PATIENCE_AT_FIRST = 12;
const MOST_LISTS = 80;

/** Every list on the page that is announced as ingredients or looks like them. */
export function ingredientLists(rows: Row[]): IngredientList[] {
  const lists: IngredientList[] = [];
  for (let i = 0; i < rows.length && lists.length < MOST_LISTS; i++) {
    const row = rows[i] as Row;
    const { block, box } = row;
    const isAnnounced = block === 'ingredients' || (box.mark === 'ingredients' && !block);
    if (!isAnnounced && (!row.hasAmount || isTeaser(row) || box.mark === 'other')) continue;
    const list = readList(rows, isAnnounced ? i : beginningOf(rows, i), isAnnounced);
    if (list.lines.length > (isAnnounced ? 0 : 1)) lists.push(list);
    // A story's "Ingredients" may have run on into the recipe's own.
    const inner = rows.slice(i + 1, list.end).findIndex((next) => next.isPlainHeading);
    i = inner < 0 || row.isPlainHeading ? Math.max(i, list.end - 1) : i + inner;
  }
  return lists;
}

/** A list may begin with lines that have no amount, and with a title. */
function beginningOf(rows: Row[], first: number): number {
  const row = rows[first] as Row;
  const start = isListed(row) ? Math.max(groupOf(row)?.start ?? first, first - 10) : first;
  const before = rows[start - 1];
  return before && !before.block && (before.box.rank ?? 6) > 2 && isTitle(before, 'ingredients')
    ? start - 1
    : start;
}

function readList(rows: Row[], start: number, isAnnounced: boolean): IngredientList {
  const lines: Line[] = [];
  const steps: Step[] = [];
  let last: Row | undefined;
  let [end, misses, section, amount] = [start, 0, '', ''];

  for (
    let at = start;
    lines.length < MOST_LINES && misses < (last ? PATIENCE : PATIENCE_AT_FIRST);
    at++
  ) {
    const row = rows[at];
    if (!row || at > start + 2 * MOST_LINES || endsList(row, rows[start], last, rows[at + 1]))
      break;
    const { text, block, box } = row;
    if (block === 'ingredients') {
      section = row.isPlainHeading || row.rest || at === start ? '' : sectionTitle(text);
      if (!row.rest || isFact(row.rest)) continue;
      for (const item of splitItems(row.rest)) lines.push({ text: item, section });
      end = at + 1;
    } else if (
      needsName(text, rows[at + 1]?.text) ||
      (amount && isBareAmount(text) && !/\d/.test(text))
    ) {
      // Its name is in the next box.
      amount = /^[\d¼-¾]/.test(text) ? text : `${amount} ${text}`;
    } else if (
      block ||
      isControl(row) ||
      isFigure(text) ||
      isFact(text) ||
      (box.isHidden && last && !last.box.isHidden)
    ) {
      amount = '';
      if (block && !row.rest) section = sectionTitle(text);
    } else {
      const isOver = isTitle(row, 'ingredients');
      const isNamed = amount !== '' && !isOver && !isProse(row) && !row.hasAmount;
      if (isOver) section = sectionTitle(text);
      if (isNamed || (!isOver && belongs(rows, at, last, isAnnounced))) {
        lines.push({
          text: isNamed ? `${amount} ${text}` : text.replace(/^\d{1,2}[.)] /, ''),
          section,
        });
        [last, end, misses] = [row, at + 1, 0];
      } else misses++;
      if (last && last !== row && isStep(text) && speaksOfCooking(text))
        steps.push({ text, section, at });
      amount = '';
    }
  }
  const once = withoutRepeat(lines);
  const count = (test: (text: string) => boolean) => once.filter(({ text }) => test(text)).length;
  return {
    lines: once,
    steps: steps.filter(({ at }) => at < end).map(({ text, section }) => ({ text, section })),
    start,
    end,
    isAnnounced,
    amounts: count(hasAmount),
    measures: count(hasMeasure),
    edibles: count(isEdible),
  };
}
