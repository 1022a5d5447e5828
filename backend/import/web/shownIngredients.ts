import { type Line, MOST_LINES } from '../draft';
import { hasAmount, isEdible, isFigure } from '../ingredients/likeness';
import { isBareAmount } from '../ingredients/numbers';
import { readFacts } from '../text/facts';
import { sectionTitle } from '../text/headings';
import { NUMBERED, STEP_LABEL, splitItems } from '../text/lineShapes';
import { comparable, wordCount } from '../text/words';
import { groupOf, isControl, isListed, isProse, isTitle, type Row } from './row';

/** A run of rows that may be the ingredients. */
export type IngredientList = {
  lines: Line[];
  start: number;
  /** The row behind its last line. */
  end: number;
  /** A heading or the name of its box says what it is. */
  isAnnounced: boolean;
  amounts: number;
  edibles: number;
};

/** Rows in a row that are no ingredients, before a list counts as ended. */
const PATIENCE = 3;
const PATIENCE_AT_FIRST = 12;
const MOST_LISTS = 60;

/** Every list on the page that is announced as ingredients or looks like them. */
export function ingredientLists(rows: Row[]): IngredientList[] {
  const amounts = rows.map(({ text }) => hasAmount(text) && !isFact(text));
  const lists: IngredientList[] = [];
  for (let i = 0; i < rows.length && lists.length < MOST_LISTS; i++) {
    const { block, box, isLink } = rows[i] as Row;
    const isAnnounced = block === 'ingredients' || (box.mark === 'ingredients' && !block);
    if (!isAnnounced && (!amounts[i] || isLink || box.mark === 'other')) continue;
    const list = readList(rows, amounts, isAnnounced ? i : beginningOf(rows, i), isAnnounced);
    if (list.lines.length === 0) continue;
    lists.push(list);
    i = Math.max(i, list.end - 1);
  }
  return lists;
}

const isFact = (text: string) =>
  wordCount(text) < 9 && !isEdible(text) && readFacts(text, { servings: undefined, times: {} });

/** A list may begin with lines that have no amount, and with a title. */
function beginningOf(rows: Row[], first: number): number {
  const row = rows[first] as Row;
  const start = isListed(row) ? Math.max(groupOf(row)?.start ?? first, first - 10) : first;
  const before = rows[start - 1];
  const isGroupTitle =
    before && !before.block && (before.box.rank ?? 6) > 2 && /^for |:$/i.test(before.text);
  return isGroupTitle ? start - 1 : start;
}

function readList(
  rows: Row[],
  amounts: boolean[],
  start: number,
  isAnnounced: boolean,
): IngredientList {
  const lines: Line[] = [];
  let last: Row | undefined;
  let [end, misses, section, amount] = [start, 0, '', ''];
  const sharesOfAmounts = (row: Row) => {
    const { start: from = 0, end: to = 0 } = groupOf(row) ?? {};
    return amounts.slice(from, to).filter(Boolean).length / Math.max(1, to - from);
  };
  const belongs = (row: Row, i: number) => {
    const isMarked = row.box.mark === 'ingredients';
    if (
      last?.box.mark === 'ingredients' &&
      !isMarked &&
      (row.box.path !== last.box.path || !sharesOfAmounts(row))
    )
      return false;
    const isAlike = !last || row.box.path === last.box.path;
    if (amounts[i]) return isAlike || isMarked || !isListed(last as Row) || isListed(row);
    if (!isListed(row)) {
      const isBeside = last
        ? isAlike && !isListed(last)
        : amounts[i + 1] && rows[i + 1]?.box.path === row.box.path;
      const isShort = wordCount(row.text) <= 12 && !isProse(row) && !NUMBERED.test(row.text);
      return (
        isShort &&
        Boolean(isBeside || (!last && isAnnounced && isEdible(row.text) && wordCount(row.text) < 5))
      );
    }
    if (last && groupOf(row) === groupOf(last)) return true;
    if (sharesOfAmounts(row) >= 0.3) return true;
    return !isProse(row) && (isMarked || (isAlike && (last ? !row.isLink : isAnnounced)));
  };

  for (let i = start; i < rows.length && lines.length < MOST_LINES; i++) {
    const row = rows[i] as Row;
    const { text, block, box } = row;
    if (block === 'ingredients') {
      // The same heading again is over the same list, for another screen or other units.
      if (last && row.isPlainHeading && text === rows[start]?.text) break;
      if (last && (box.rank ?? 9) <= (rows[start]?.box.rank ?? 0) && !amounts[i + 1]) break;
      section = row.isPlainHeading || row.rest || i === start ? '' : sectionTitle(text);
      if (!row.rest || isFact(row.rest)) continue;
      for (const item of splitItems(row.rest)) lines.push({ text: item, section });
      end = i + 1;
      continue;
    }
    if (
      block &&
      (row.rest
        ? !isListed(row) && block === 'directions'
        : !(isListed(row) && last && groupOf(row) === groupOf(last)))
    )
      break;
    if (
      box.mark &&
      box.mark !== 'ingredients' &&
      (last ? box.mark !== last.box.mark : !amounts[i])
    ) {
      if (last && box.mark === 'directions') break;
      if (++misses > PATIENCE_AT_FIRST) break;
      continue;
    }
    if (last && !isBareAmount(text) && STEP_LABEL.test(text)) break;
    if (
      block ||
      isControl(row) ||
      isFigure(text) ||
      isFact(text) ||
      (box.isHidden && last && !last.box.isHidden)
    )
      continue;
    if (isBareAmount(text) && !isListed(row) && /[\d¼-¾]/.test(amount + text)) {
      amount = /^[\d¼-¾]/.test(text) ? text : `${amount} ${text}`;
      continue;
    }
    const isNamed = amount !== '' && !isProse(row) && !amounts[i] && !isTitle(row, 'ingredients');
    if (!isNamed && isTitle(row, 'ingredients')) {
      section = sectionTitle(text);
      if (++misses > (last ? PATIENCE : PATIENCE_AT_FIRST)) break;
    } else if (/\p{L}/u.test(text) && (isNamed || belongs(row, i))) {
      lines.push({
        text: isNamed ? `${amount} ${text}` : text.replace(/^\d{1,2}[.)] /, ''),
        section,
      });
      [last, end, misses] = [row, i + 1, 0];
    } else if (
      last &&
      isProse(row) &&
      box.mark !== 'ingredients' &&
      !amounts[i + 1] &&
      !amounts[i + 2]
    )
      break;
    else if (++misses > (last ? PATIENCE : PATIENCE_AT_FIRST)) break;
    amount = '';
  }
  const once = withoutRepeat(lines);
  const count = (test: (text: string) => boolean) => once.filter(({ text }) => test(text)).length;
  return {
    lines: once,
    start,
    end,
    isAnnounced,
    amounts: count(hasAmount),
    edibles: count(isEdible),
  };
}

/** Pages hold their list twice: for phones and for large screens, in cups and in grams. */
function withoutRepeat(lines: Line[]): Line[] {
  const half = lines.length / 2;
  const lastWord = (line: Line | undefined) => comparable(line?.text.split(' ').pop() ?? '');
  const isTwice =
    half >= 2 &&
    lines.slice(0, half).every((line, i) => lastWord(line) === lastWord(lines[half + i]));
  return isTwice ? lines.slice(0, half) : lines;
}
