import { isBareAmount } from '../../recipes/ingredients/numbers';
import { headingOf } from '../text/headings';
import { withoutDots } from './dots';
import { isCounted, isItem } from './items';
import { confidenceOf, heightOf, type Line, lineOf, middleOf, textOf, type Word } from './scan';

/** The columns of a page in the order in which one reads them, each with its lines. */
export const columnsOf = (words: Word[]): Line[][] =>
  inOrder(withoutDots(partsOf(words.slice(0, MOST_WORDS))).filter((part) => !isDebris(part)));

/** A page of small print has a thousand. */
const MOST_WORDS = 3000;

/** Icons, and what the reader sees in pictures. "Ei" is an ingredient. */
function isDebris(part: Line): boolean {
  const text = textOf(part);
  if (/[\p{N}%¥]/u.test(text) || text.length > 5) return false;
  return confidenceOf(part.words) < (text.length < 3 ? 80 : 50);
}

/** What the reader takes for a line may run across columns: only what stands close belongs together. */
function partsOf(words: Word[]): Line[] {
  const parts: Word[][] = [];
  for (const word of words.toSorted((a, b) => a.bbox.x0 - b.bbox.x0)) {
    const height = heightOf(word);
    const before = parts.find((part) => {
      const last = part.at(-1) as Word;
      const high = Math.max(height, heightOf(last));
      const gap = word.bbox.x0 - last.bbox.x1;
      return gap < high && Math.abs(middleOf(word) - middleOf(last)) < high / 2;
    });
    if (before) before.push(word);
    else parts.push([word]);
  }
  return parts.map(lineOf);
}

function inOrder(parts: Line[]): Line[][] {
  const found = largestPair(parts);
  if (!found) return parts.length > 0 ? [inRows(parts)] : [];
  const pair = aboveSteps(found);
  const both = [...pair.left, ...pair.right];
  const top = Math.min(...both.map(middleOf));
  const taken = new Set(both);
  const rest = parts.filter((part) => !taken.has(part));
  return [
    rest.filter((part) => middleOf(part) < top),
    ...readInTurn(pair),
    rest.filter((part) => middleOf(part) >= top),
  ].flatMap(inOrder);
}

const isStepsHeading = (part: Line) => headingOf(textOf(part))?.block === 'directions';

/** Below two columns of ingredients, the steps may have columns of their own. */
function aboveSteps(pair: Pair): Pair {
  const steps = pair.left.find(isStepsHeading);
  // Two recipes beside each other have a heading each.
  if (!steps || pair.right.some(isStepsHeading)) return pair;
  const isAbove = (part: Line) => part.bbox.y1 < steps.bbox.y0;
  const [left, right] = [pair.left.filter(isAbove), pair.right.filter(isAbove)];
  return right.length > 1 && isList(left) && isList(right) ? { left, right } : pair;
}

function readInTurn({ left, right }: Pair): Line[][] {
  if (isList(left) || !isList(right)) return [left, right];
  // The list comes first, but for what stands above it: the title.
  const top = Math.min(...right.map(({ bbox }) => bbox.y0));
  const isAbove = (part: Line) => part.bbox.y1 < top && !headingOf(textOf(part));
  return [left.filter(isAbove), right, left.filter((part) => !isAbove(part))];
}

type Pair = { left: Line[]; right: Line[] };

/** The two columns beside each other that hold most of these lines. */
function largestPair(parts: Line[]): Pair | undefined {
  const sorted = parts.toSorted((a, b) => middleOf(a) - middleOf(b));
  // Lines of one column begin nearly at the same place: one of them will do.
  const firsts = new Map(parts.map((part) => [Math.round(part.bbox.x0 / 8), part]));
  const sizeOf = ({ left, right }: Pair) => left.length + right.length;
  return [...firsts.values()]
    .flatMap((first) => pairsAt(first, sorted))
    .sort((a, b) => sizeOf(b) - sizeOf(a))[0];
}

/** Columns of which the right one begins where this line does. Lines across both end them. */
function pairsAt(first: Line, sorted: Line[]): Pair[] {
  const edge = first.bbox.x0;
  const near = heightOf(first);
  let pair: Pair = { left: [], right: [] };
  const pairs = [pair];
  for (const part of sorted) {
    const { x0, x1 } = part.bbox;
    if (x0 >= edge - (standsOut(textOf(part)) ? 3 : 1) * near) pair.right.push(part);
    else if (x1 <= edge + near / 2) pair.left.push(part);
    else {
      pair = { left: [], right: [] };
      pairs.push(pair);
    }
  }
  return pairs.filter((found) => areColumns(found, edge + near));
}

/** "2.", "2. Stir in the milk" and "Method:" may begin further left than the lines of their column. */
const standsOut = (text: string) =>
  belongsBeside(text) || isCounted(text) || headingOf(text) !== undefined;

function areColumns({ left, right }: Pair, edge: number): boolean {
  if (![left, right].every((column) => column.length > 1 && lettersOf(column) > 30)) return false;
  const lines = right.filter((part) => !belongsBeside(textOf(part)));
  const aligned = lines.filter(({ bbox }) => bbox.x0 < edge);
  if (aligned.length <= lines.length / 2) return false;
  return ![left, right].some((column) => {
    const bare = column.filter((part) => belongsBeside(textOf(part)));
    return bare.length > column.length / 2;
  });
}

const lettersOf = (column: Line[]) => column.map(textOf).join('').length;

/** A table's amounts, the numbers of steps and a list's dots are no column of their own. */
const belongsBeside = (text: string) => !/\p{L}{2}/u.test(text) || isBareAmount(text);

/** Some ingredients have no amount, and there are headings. */
const isList = (column: Line[]) =>
  column.filter((part) => isItem(textOf(part))).length > column.length / 3;

/** How far one is below the other. The lines of a bent page slope: what counts there is where they meet. */
function offsetOf(a: Line, b: Line): number {
  const [left, right] = a.bbox.x0 < b.bbox.x0 ? [a, b] : [b, a];
  const where = middleOf(left.words.at(-1) as Word) - middleOf(right.words[0] as Word);
  return Math.min(Math.abs(where), Math.abs(middleOf(a) - middleOf(b)));
}

/** What stands at the same height is one line. */
function inRows(parts: Line[]): Line[] {
  const rows: Line[][] = [];
  for (const part of parts.toSorted((a, b) => middleOf(a) - middleOf(b))) {
    const row = rows.at(-1);
    const isBeside = row?.every(
      (other) => offsetOf(other, part) < Math.min(heightOf(other), heightOf(part)) / 2,
    );
    if (row && isBeside) row.push(part);
    else rows.push([part]);
  }
  return rows.map((row) =>
    lineOf(row.sort((a, b) => a.bbox.x0 - b.bbox.x0).flatMap(({ words }) => words)),
  );
}
