import { withoutCruft } from '../cruft';
import { type Line, MOST_LINES } from '../draft';
import { isFigure } from '../ingredients/likeness';
import { sectionTitle } from '../text/headings';
import {
  endsSentence,
  NUMBERED,
  STEP_LABEL,
  speaksOfCooking,
  splitNumbered,
  withoutNumber,
} from '../text/lineShapes';
import { wordCount } from '../text/words';
import { type Box, groupOf, isControl, isListed, isTitle, type Row } from './row';
import type { IngredientList } from './shownIngredients';

export type StepList = { lines: Line[]; start: number; end: number; isAnnounced: boolean };

const PATIENCE = 4;
const PATIENCE_AT_FIRST = 10;
const MOST_LISTS = 40;

/** The steps that go with the ingredients: announced ones, or else what follows them. */
export function findSteps(
  rows: Row[],
  ingredients: IngredientList | undefined,
  from = 0,
): StepList | undefined {
  const lists: StepList[] = [];
  for (let i = from; i < rows.length && lists.length < MOST_LISTS; i++) {
    const { block, box } = rows[i] as Row;
    if (block !== 'directions' && (block || box.mark !== 'directions')) continue;
    const list = readSteps(rows, i, true, ingredients);
    if (list.lines.length > 0) lists.push(list);
    i = Math.max(i, list.end - 1);
  }
  if (ingredients) lists.push(readSteps(rows, ingredients.end, false, ingredients));
  const worth = ({ lines, start, isAnnounced }: StepList) => {
    const cooking = lines.filter(({ text }) => speaksOfCooking(text)).length;
    const length = lines.reduce((sum, { text }) => sum + wordCount(text), 0);
    const way = ingredients ? start - ingredients.end : 0;
    // A blog tells its steps in the story first, and again in the card that has the ingredients.
    const distance = way >= 0 ? Math.min(way / 10, 3) : 3;
    const heading = isAnnounced
      ? rows[start]?.isPlainHeading || rows[start]?.box.mark
        ? 5
        : 4
      : 0;
    return heading + Math.min(cooking, 2) + Math.min(length / 10, 4) - distance;
  };
  return lists.filter(({ lines }) => lines.length > 0).sort((a, b) => worth(b) - worth(a))[0];
}

const isNumbered = ({ text }: Row) => STEP_LABEL.test(text) || NUMBERED.test(text);

/** The smallest box around a row that also holds an earlier one. */
function boxAround(row: Row, earlier: number): Box {
  let { box } = row;
  while (box.outer && box.start > earlier) box = box.outer;
  return box;
}

function readSteps(
  rows: Row[],
  start: number,
  isAnnounced: boolean,
  ingredients: IngredientList | undefined,
): StepList {
  const lines: Line[] = [];
  const heading = rows[start]?.block === 'directions' ? rows[start] : undefined;
  let first: Row | undefined;
  let last: Row | undefined;
  let limit = rows.length;
  let [end, misses, section] = [start, 0, ''];
  /** Steps have their numbers written out; "open" from a number until its first words. */
  let numbering: 'none' | 'open' | 'begun' = 'none';
  let hasLabels = false;
  const comesSoon = (i: number, test: (row: Row) => boolean) => {
    const next = rows.slice(i + 1, Math.min(i + 5, limit));
    const stop = next.findIndex(({ block, rest }) => block && block !== 'directions' && !rest);
    return next.slice(0, stop < 0 ? undefined : stop).some(test);
  };
  const isAlike = (row: Row) =>
    row.box.path === (last ?? row).box.path || row.box.path === first?.box.path;

  for (let i = start; i < limit && lines.length < MOST_LINES; i++) {
    const row = rows[i] as Row;
    const { block, box } = row;
    const text = block === 'directions' && row.rest ? row.rest : row.text;
    if (ingredients && i >= ingredients.start && i < ingredients.end) {
      if (last) break;
      continue;
    }
    const isInMarked = box.mark === 'directions' && box.marked === last?.box.marked;
    if (block === 'directions' && !row.rest && !(last && isListed(row))) {
      if (last && row.text === heading?.text) break;
      if (last && row.isPlainHeading && !heading) break;
      section = row.isPlainHeading || i === start ? '' : sectionTitle(text);
      continue;
    }
    if (block && block !== 'directions' && !(last && isListed(row) && isAlike(row))) {
      // A tip between two steps doesn't end them.
      if (
        row.rest
          ? !last || isInMarked || comesSoon(i, isNumbered)
          : !isAnnounced && !last && block === 'other' && box.mark
      )
        continue;
      break;
    }
    if (STEP_LABEL.test(text)) {
      [numbering, hasLabels] = ['open', true];
      continue;
    }
    if (
      isControl(row) ||
      isFigure(text) ||
      (row.isLink && text.length < 100) ||
      !/\p{L}/u.test(text)
    )
      continue;
    if (
      box.mark &&
      box.mark !== 'directions' &&
      box.mark !== last?.box.mark &&
      (box.mark !== 'ingredients' || last || wordCount(text) < 9)
    )
      continue;
    if (
      last?.box.mark === 'directions' &&
      box.mark !== 'directions' &&
      !isTitle(row, 'directions') &&
      !(isListed(row) && isAlike(row))
    ) {
      if (++misses > PATIENCE) break;
      continue;
    }
    if (isTitle(row, 'directions') && !(NUMBERED.test(text) && !row.box.rank && !row.isBold)) {
      if (NUMBERED.test(text)) [numbering, hasLabels] = ['open', true];
      const isAbove = (box.rank ?? 9) <= (heading?.box.rank ?? 2);
      const goesOn =
        numbering === 'open' ||
        comesSoon(i, (next) => isNumbered(next) || (isListed(next) && isAlike(next)));
      if (last && isAbove && !isInMarked && (!goesOn || /\?$/.test(text))) break;
      section = sectionTitle(withoutNumber(text));
      if (++misses > (last ? PATIENCE : PATIENCE_AT_FIRST)) break;
      continue;
    }

    const hasNumber = NUMBERED.test(text);
    const isSentence =
      wordCount(text) > 5 || (endsSentence(text) && (last !== undefined || speaksOfCooking(text)));
    let fits: boolean;
    if (!last) {
      // Some words lead in to the list.
      const leadsIn =
        !isListed(row) &&
        !hasNumber &&
        numbering === 'none' &&
        !speaksOfCooking(text) &&
        comesSoon(i, (next) => isNumbered(next) || next.box.outer?.tag === 'ol');
      fits = !leadsIn && (isSentence || hasNumber || (isAnnounced && isListed(row)));
    } else if (hasNumber || numbering === 'open') fits = true;
    else if (isListed(last) && !hasLabels) {
      const isSameList = groupOf(row) === groupOf(last) || box.item?.outer === last.box.item?.outer;
      const isBetween =
        isSentence &&
        comesSoon(i, (next) => isListed(next) && isAlike(next)) &&
        speaksOfCooking(text);
      fits = isListed(row)
        ? isSameList || ((isAlike(row) || isInMarked) && misses < 3 && isSentence)
        : isBetween || Boolean(box.item && isInMarked);
    } else if (numbering === 'begun') {
      fits =
        isInMarked ||
        comesSoon(i, isNumbered) ||
        (hasLabels
          ? isAlike(row) && groupOf(row) === groupOf(last) && speaksOfCooking(text)
          : false);
    } else
      fits =
        (isAlike(row) || isInMarked || (isListed(row) && box.outer?.outer === last.box.outer)) &&
        (isSentence || isListed(row) || speaksOfCooking(text));
    if (!fits) {
      if (++misses > (last ? PATIENCE : PATIENCE_AT_FIRST)) break;
      continue;
    }

    const open = lines.at(-1);
    const isBroken = last?.box === box && open && !endsSentence(open.text) && /^\p{Ll}/u.test(text);
    if (open && !hasNumber && (isBroken || (numbering === 'begun' && !isListed(row))))
      open.text += ` ${withoutCruft(text)}`;
    else {
      const texts = splitNumbered(text).map((part) => withoutCruft(withoutNumber(part)));
      for (const part of texts.filter(Boolean)) lines.push({ text: part, section });
    }
    if (hasNumber || numbering === 'open') numbering = 'begun';
    if (!first && box.mark !== 'directions') {
      const around = boxAround(row, heading ? start : Math.max(0, start - 1));
      // A box of heading and one step is one of several.
      limit = around.end > i + 1 ? around.end : (around.outer?.end ?? limit);
    }
    first ??= row;
    [last, end, misses] = [row, i + 1, 0];
  }
  return {
    lines: last && isListed(last) ? lines : withoutFarewell(lines),
    start,
    end,
    isAnnounced,
  };
}

const FAREWELL =
  /\b(?:comments?|instagram|pinterest|facebook|thanks for|thank you|posted (?:by|in|on)|adapted from|recipe (?:by|from|courtesy)|source:|copyright|i hope you|if you (?:like|love|try|tried|make|made|enjoy)\w* this)|©/i;

/** Paragraphs run on into what the author has to say after the last step. */
function withoutFarewell(lines: Line[]): Line[] {
  const end = lines.findIndex(({ text }, i) => i > 0 && FAREWELL.test(text.slice(0, 200)));
  return end < 0 ? lines : lines.slice(0, end);
}
