import { withoutSenders } from '#/core/copiedMessages';
import { INVISIBLE, LIST_SIGNS } from '#/core/listSigns';
import { inOurDigits } from '#/core/measurement/numberWords';

import { isThing } from './noThings';

/**
 * What was typed or pasted, as one line for each item. Where nobody can tell, it stays as it was written:
 * better one item too long than one torn in two.
 */
export function parseIngredientLines(text: string): string[] {
  const rows = withoutSenders(text.replace(INVISIBLE, '')).split(/[\n\u2028]/);
  const copied = copiedItems(rows);
  if (copied.length > 0) return copied;
  const listed = withoutMarks(rows.flatMap((row) => row.split(/•|(?=[☐☑□▢①-⑳])/)));
  return withoutMarks(listed.flatMap(itemsIn));
}

/** The app copies a list with its name on top, and each item in a line of its own. */
function copiedItems([title = '', ...others]: string[]): string[] {
  const isList = title.startsWith('# ') && !others.some((row) => row.startsWith('# '));
  return isList ? withoutMarks(others) : [];
}

const BULLET = new RegExp(
  String.raw`^(?:[${LIST_SIGNS}①-⑳]\uFE0F?\s*|\d\uFE0F?\u20E3\s*|\[[ x]?\]\s*|[-–—*+]\s+|\*(?=[^*]+$)|[-–—](?=\d* ?\p{L})|\p{Nd}{1,3}、(?=\p{L}))+`,
  'iu',
);
/** "2.", "2)", "2:", "2-" or "2 -", but neither that of "2.5 kg" nor that of "2 - 15 oz cans". */
const COUNTER = /^(\p{Nd}{1,3})(?:[.):．](?:\s+|(?=\p{L}))|[-–]\s+| [-–]\s+(?=\p{L}))/u;

/** Without what lists have in front of their lines, and without rows of signs, which nobody can buy. */
function withoutMarks(rows: string[]): string[] {
  const unmarked = rows
    .map((row) => row.trim().replace(BULLET, ''))
    .filter((row) => /[\p{L}\p{N}\p{Extended_Pictographic}]/u.test(row));
  const numbers = unmarked.flatMap((row) => {
    const [, number] = COUNTER.exec(row) ?? [];
    return number ? Number(inOurDigits(number)) : [];
  });
  // "1 - can corn" above "2 - cans peas" has an amount.
  const last = unmarked.some((row) => /^\p{Nd}+ /u.test(row) && COUNTER.test(row)) ? 3 : 2;
  // "2. eggs" are eggs only where the lines count on; below each heading they may begin anew.
  const isCounted =
    numbers.includes(last) &&
    numbers.every((number, at) => number === 1 || number - 1 === numbers[at - 1]);
  return isCounted ? unmarked.map((row) => row.replace(COUNTER, '')) : unmarked;
}

/** Up to a comma and with it, but not to one in brackets or in a number. */
const PART =
  /(?:[（(][^()（）]*[)）]|(?<=\p{Nd}),(?=\p{Nd})|[^()（）،、，,؛；;]+|[()（）])+[،、，,؛；;]?/gu;

/** "eggs 12,6 apples", but neither "milk 1,19 at Aldi" nor "pumpkin 4,2 kg" */
const TWO_AMOUNTS = /,(?<=\p{L} (?:[4-9]|\d{2,4}),)([2-46-9] \p{L}+)/gu;
const apart = (written: string, next: string) => (isThing(next) ? `, ${next}` : written);

/** Commas part things, but not a thing from what is said of it: "12 buns, large, milk" are two. */
function itemsIn(row: string): string[] {
  const parts = (row.replace(TWO_AMOUNTS, apart).match(PART) ?? []).filter((part) =>
    /[^\s،、，,؛；;]/.test(part),
  );
  const areThings = parts.map(isThing);
  const firstThing = areThings.indexOf(true);
  const items: string[] = [];
  for (const [at, part] of parts.entries()) {
    if (at === 0 || (areThings[at] && at > firstThing)) items.push(part);
    else items[items.length - 1] += part;
  }
  return items.map(withoutJoint);
}

const JOINT = /^(?:[Aa]nd|[Uu]nd|[Yy]|[Oo]g|[Oo]ch|[Șș]i|[Ии]|[Vv]e|dan|और|&) +/;

/** "and eggs" are eggs, but in Danish "And 3 kg" is a duck. */
function withoutJoint(item: string): string {
  const text = item.replace(/[،、，,؛；;]$/, '').trim();
  const rest = text.replace(JOINT, '');
  return isThing(rest) ? rest : text;
}
