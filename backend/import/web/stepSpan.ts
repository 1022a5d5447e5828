import { MOST_LINES } from '../../recipes/draft';
import { wordCount } from '../../recipes/words';
import { isSectionTitle } from '../text/headings';
import { speaksOfCooking } from '../text/kitchenWork';
import { isFigure } from '../text/likeness';
import { isNumbered, STEP_LABEL, VERBS } from '../text/lineShapes';
import { type Box, groupOf, isControl, isListed, isTitle, type Row } from './row';

/** A row among which the steps are, with what it is there. */
export type Entry = { row: Row; at: number; text: string; role: 'number' | 'title' | 'words' };
export type Range = { start: number; end: number };

/** Rows of other things, one after the other, before the steps count as ended. */
const PATIENCE = 6;
const PATIENCE_AT_FIRST = 25;

/** The rows from `start` to where something else than steps begins, without what lies between. */
export function stepSpan(rows: Row[], start: number, ingredients: Range | undefined): Entry[] {
  const entries: Entry[] = [];
  const heading = rows[start]?.block === 'directions' ? rows[start] : undefined;
  let last: Row | undefined;
  let limit = Math.min(rows.length, start + 2 * MOST_LINES);
  let misses = 0;
  const listed = ingredients ? rows.slice(ingredients.start, ingredients.end) : [];
  const needed = new Set(listed.filter((row) => row.hasAmount).map((row) => row.text));

  for (let at = start; at < limit && misses < (last ? PATIENCE : PATIENCE_AT_FIRST); at++) {
    const row = rows[at] as Row;
    const isIngredient = ingredients && at >= ingredients.start && at < ingredients.end;
    if (isIngredient ? last : ends(row, rows.slice(at + 1, at + 4), heading, last)) break;
    // A step may show again what it needs.
    if (isIngredient || needed.has(row.text)) continue;
    const text = (row.block === 'directions' && row.rest) || row.text;
    const role =
      at === start && heading && !row.rest ? undefined : roleOf(row, text, last, heading);
    misses = role ? 0 : misses + 1;
    if (role) entries.push({ row, at, text, role });
    if (role !== 'words') continue;
    if (!last && row.box.mark !== 'directions') {
      limit = Math.min(limit, endOfBox(row, at, heading ? start : start - 1));
    }
    last = row;
  }
  return entries;
}

const continuesList = (row: Row, last: Row | undefined) =>
  last !== undefined && isListed(row) && groupOf(row) === groupOf(last);

function ends(row: Row, next: Row[], heading: Row | undefined, last: Row | undefined): boolean {
  const { block, box, text } = row;
  if (continuesList(row, last)) return false;
  const isInside = box.mark === 'directions' && box.marked === last?.box.marked;
  const isCountedOn = isNumbered(text) || next.some((other) => isNumbered(other.text));
  // The same heading again is over the same steps, for another screen.
  if (block === 'directions') return Boolean(last) && text === heading?.text;
  // A tip between two steps doesn't end them, and neither do a step's own ingredients.
  if (block && row.rest) return Boolean(last) && !isInside && !isCountedOn;
  const isGroupTitle = block === 'ingredients' && !row.isPlainHeading && !next[0]?.hasAmount;
  if (block && !isGroupTitle)
    return !(box.marked?.outer?.mark === 'directions' && block === 'ingredients');
  if (!last || isInside || (box.rank ?? 9) > (heading?.box.rank ?? 3)) return false;
  const isPart = isSectionTitle(text, 'ingredients') || VERBS.test(text.split(' ')[0] ?? '');
  const isStage =
    wordCount(text) < 4 &&
    speaksOfCooking(next[0]?.text ?? '') &&
    next[0]?.box.path === last.box.path;
  const isListedOn = isListed(last) && next[0]?.box.path === last.box.path && !next[0].isLink;
  return (
    text.endsWith('?') || !(isPart || isStage || isCountedOn || isListedOn || /^make /i.test(text))
  );
}

function roleOf(
  row: Row,
  text: string,
  last: Row | undefined,
  heading: Row | undefined,
): Entry['role'] | undefined {
  const { block, box } = row;
  if (STEP_LABEL.test(text)) return 'number';
  if (isControl(row) || isFigure(text) || !/\p{L}/u.test(text)) return undefined;
  if (continuesList(row, last) && !row.isBold) return 'words';
  if (row.isPlainHeading || (block && block !== 'directions')) return undefined;
  if (row.isLink && text.length < 100) return undefined;
  // A box may be named after the ingredients and hold the whole recipe.
  const isMisnamed = box.mark === 'ingredients' && !last && wordCount(text) > 8;
  if (
    box.mark &&
    box.mark !== 'directions' &&
    box.mark !== (last ?? heading)?.box.mark &&
    !isMisnamed
  ) {
    return undefined;
  }
  if (!row.rest && isTitle(row, 'directions')) return 'title';
  const isOutside = last?.box.mark === 'directions' && box.mark !== 'directions';
  return isOutside && !(isListed(row) && box.path === last.box.path) ? undefined : 'words';
}

/** Steps stay in the box that holds the first of them together with what announced it. */
function endOfBox(first: Row, at: number, announcer: number): number {
  let box: Box = first.box;
  while (box.outer && box.start > announcer) box = box.outer;
  // A box of a heading and one step is the first of several.
  return box.end > at + 1 ? box.end : (box.outer?.end ?? box.end);
}
