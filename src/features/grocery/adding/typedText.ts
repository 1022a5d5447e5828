import { inOurDigits } from '#/core/measurement/numberWords';

import { isThing } from './noThings';
import { withoutSenders } from './senders';

/**
 * What was typed or pasted, as one line for each item. Where nobody can tell, it stays as it was written:
 * better one item too long than one torn in two.
 */
export function parseIngredientLines(text: string): string[] {
  const rows = withoutSenders(text).split(/[\n\u2028]/);
  const copied = copiedItems(rows);
  if (copied.length > 0) return copied;
  const listed = withoutMarks(rows.flatMap((row) => row.split('•')));
  return withoutMarks(listed.flatMap((row) => itemsIn(row, listed.length > 2)));
}

/** The app copies a list with its name on top, and each item in a line of its own. */
function copiedItems([title = '', ...others]: string[]): string[] {
  const isList = title.startsWith('# ') && !others.some((row) => row.startsWith('# '));
  return isList ? withoutMarks(others) : [];
}

const BULLET =
  /^(?:[·・▪◦●○‣☐□☑☒✓✔✅⬜①-⑳]\uFE0F?\s*|\d\uFE0F?\u20E3\s*|\[[ x]?\]\s*|[-–—*+→]\s+|[-–—](?=\d* ?\p{L})|\p{Nd}{1,3}、(?=\p{L}))+/iu;
/** "2.", "2)", "2-" or "2 -", but neither that of "2.5 kg" nor that of "2 - 15 oz cans". */
const COUNTER = /^(\p{Nd}{1,3})(?:[.)．](?:\s+|(?=\p{L}))|[-–]\s+| [-–]\s+(?=\p{L}))/u;

/** Without what lists have in front of their lines, and without rows of signs, which nobody can buy. */
function withoutMarks(rows: string[]): string[] {
  const unmarked = rows
    .map((row) => row.trim().replace(BULLET, ''))
    .filter((row) => /[\p{L}\p{N}\p{Extended_Pictographic}]/u.test(row));
  const numbers = unmarked.flatMap((row) => {
    const [, number] = COUNTER.exec(row) ?? [];
    return number ? Number(inOurDigits(number)) : [];
  });
  // "2. eggs" are eggs only where the lines count on; below each heading they may begin anew.
  const isCounted =
    numbers.includes(2) &&
    numbers.every((number, at) => number === 1 || number - 1 === numbers[at - 1]);
  return isCounted ? unmarked.map((row) => row.replace(COUNTER, '')) : unmarked;
}

/** Up to a comma and with it, but not to one in brackets or in a number. */
const PART =
  /(?:[（(][^()（）]*[)）]|(?<=\p{Nd}),(?=\p{Nd})|[^()（）،、，,؛；;]+|[()（）])+[،、，,؛；;]?/gu;

/** Commas part things, but not a thing from what is said of it: "12 buns, large, milk" are two. */
function itemsIn(row: string, isOfList: boolean): string[] {
  const parts = (row.match(PART) ?? []).filter((part) => /[^\s،、，,؛；;]/.test(part));
  const areThings = parts.map(isThing);
  const firstThing = areThings.indexOf(true);
  const items: string[] = [];
  for (const [at, part] of parts.entries()) {
    if (at === 0 || (areThings[at] && at > firstThing)) items.push(part);
    else items[items.length - 1] += part;
  }
  return isOfList && isRemarked(items) ? [row] : items.map(withoutJoints);
}

/**
 * "1 lb beef, cut into 1 inch strips" in a list with a line for each thing: another one would have its amount
 * at the same place.
 */
function isRemarked([thing = '', other = '', ...more]: string[]): boolean {
  const amount = /^\p{N}/u.test(thing) ? /^\s*\p{N}/u : /\p{N}/u;
  return other !== '' && more.length === 0 && amount.test(thing) && !amount.test(other);
}

const withoutJoints = (item: string) =>
  item
    .replace(/[،、，,؛；;]$/, '')
    .trim()
    .replace(/^(?:and|&) +/i, '');
