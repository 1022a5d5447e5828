import pluralize from 'pluralize';

import { COUNTED, convertStringToUnit } from '#/core/measurement/units';
import { getLanguage } from '#/i18n';

/** Copied messages have it in front: "[10:32, 12/3/2025] Anna: milk". */
const SENDER = /^\[(?=[^\]\n]*\d:\d\d)[^\]\n]{8,30}\] [^:\n]{1,40}: /gm;
const HEADING = /^#+(?=\s)/;
const BULLET =
  /^(?:(?:[·・▪◦●○‣☐□☑☒✓✔✅⬜①-⑳]\uFE0F?|\[[ x]?\])\s*|[-–—―*+→](?:\s+|(?=\d* ?\p{L})))+(?=\S|$)/iu;
const COUNTER = /^(\d{1,3})(?:[.)] +(?=\S)|[.)、](?=\p{L}))/u;

/** What was typed or pasted, as one line for each item. */
export function parseIngredientLines(text: string): string[] {
  const rows = withoutBullets(text.replace(SENDER, '').split(/[\n•]/));
  // A shared list has its name on top; in "# milk" and "# eggs" the sign is a bullet.
  const [title, ...others] = rows.map((row) => HEADING.exec(row)?.[0]);
  const isNamed = title && others.length > 0 && !others.includes(title);
  const listed = withoutCounters(isNamed ? rows.slice(1) : rows);
  const items = listed.flatMap((row) => itemsIn(row, listed.length > 2));
  return withoutCounters(withoutBullets(items));
}

/** Nor is there anything to buy in a row of signs. */
const withoutBullets = (rows: string[]) =>
  rows
    .map((row) => row.trim().replace(BULLET, ''))
    .filter((row) => /[\p{L}\p{N}\p{Extended_Pictographic}]/u.test(row));

/** "2. eggs" are eggs only where another line counts on. */
function withoutCounters(rows: string[]): string[] {
  const numbers = rows.flatMap((row) => Number(COUNTER.exec(row)?.[1]) || []);
  const [first = 0] = numbers;
  const isCounted = numbers.length > 1 && numbers.every((number, at) => number === first + at);
  return isCounted ? rows.map((row) => row.replace(COUNTER, '')) : rows;
}

/** Everything up to a comma that parts two items; those in brackets and in numbers don't. */
const ITEM = /(?:[（(][^()（）]*[)）]|(?<=\d),(?=\d)|[^،、，,؛；;()（）]+|[()（）])+/gu;
const CURRENCY = /^(?:[€£$₽₺]|(?:eur|euros?|zł|kr|руб|tl|lei|reais|chf)\.?$)/i;

function itemsIn(row: string, isOfMany: boolean): string[] {
  // In "eggs 12,6 apples" the comma stands between two items, although it looks like that of "1,5 kg".
  const parted = row.replace(
    /([^\d\s]\s+)(\d+),(\d+)(?=\s+([^\s,]+))/g,
    (written, name, first, second, word) => {
      const isPart = Number(first) < 4 && /^(?:\d?5|50)$/.test(second);
      const isPrice = second.length === 2 && CURRENCY.test(word);
      const isOne = isPart || isPrice || convertStringToUnit(word);
      return isOne ? written : `${name}${first}、${second}`;
    },
  );
  const items: string[] = [];
  for (const part of parted.match(ITEM) ?? []) {
    const item = part.trim();
    const before = items.at(-1);
    if (before && isAmount(item)) items[items.length - 1] = `${before}, ${item}`;
    else if (item) items.push(item);
  }
  const [, second = ''] = items;
  // "2 onions, chopped" among other lines
  if (isOfMany && items.length === 2 && /^\d/.test(row) && !/\d/.test(second)) return [row];
  return items.length > 1 ? [...items.slice(0, -1), ...lastOf(items)] : items;
}

/** "Cherries, 1 jar (10 oz)" and "eggs, 12" are one thing each. */
function isAmount(item: string): boolean {
  const [, unit] = /^\d+(?:[.,/]\d+)? ?([^\d\s()]*)(?: \([^()]*\))?$/.exec(item) ?? [];
  if (unit === undefined) return false;
  return (
    !unit ||
    Boolean(convertStringToUnit(unit)) ||
    COUNTED.has(pluralize.singular(unit.toLowerCase()))
  );
}

const AND = 'and|&|und|et|y|e|och|og|ve|dan|и|și|şi|و|और';
/** Elsewhere these mean something else, as in the Danish "tun i vand". */
const OWN_AND: Record<string, string> = { nl: 'en', pl: 'i', ro: 'si', fil: 'at' };
const THING = String.raw`(?:\d+ )?[\p{L}\p{M}'’-]+`;
/** What begins so is one thing in a shop: "mac and cheese". */
const PAIR = /^(?:mac|macaroni|fish|half|pork|sweet|gin|rum|head|ben) /i;

/** "Milk, eggs and bread." ends with two things, but "2 onions, peeled and chopped" with none. */
function lastOf(items: string[]): string[] {
  const and = [AND, OWN_AND[getLanguage() ?? '']].filter(Boolean).join('|');
  const last = (items.at(-1) ?? '')
    .replace(/(?<=\p{L}{3})\.$/u, '')
    .replace(new RegExp(`^(?:${and}) +(?=\\S)`, 'iu'), '');
  const both = new RegExp(`^(${THING}) (?:${and}) (${THING})$`, 'iu').exec(last)?.slice(1);
  const isList = /\d/.test(last) || !items.some((item) => /^\d/.test(item));
  return both && isList && !PAIR.test(last) ? both : [last];
}
