import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure, isBareAmount } from '../../recipes/ingredients/numbers';
import { wordCount } from '../../recipes/words';
import { tellsKitchenWork } from './kitchenWork';
import { endsSentence, STEP } from './lineShapes';
import { isOrder } from './orders';

const STEP_NUMBER = new RegExp(
  String.raw`(?<![\p{L}\d,/–(-]|\d[.:])(?:(${STEP})\s*(\d{1,2})(?!\d)\s*[.):\-–]?|(\d{1,2})\s?(?:[.)]-?|[、．]))\s*(?=[\p{L}¡(]|(?<=\s)\d)`,
  'giu',
);
const ABBREVIATION = /\b(?:ca|approx|aprox|env|th|therm|no|nr|fig|bzw|ggf|evtl)\.\s*$/i;

/** "1. Mix.2. Bake." is two steps. Only numbers that count up divide: "gas mark 4. Bake" doesn't. */
export function splitNumbered(text: string): string[] {
  const starts: number[] = [];
  let last: number | undefined;
  for (const { index, 0: whole, 2: named, 3: bare } of text.matchAll(STEP_NUMBER)) {
    const number = Number(named ?? bare);
    const before = text.slice(Math.max(0, index - 60), index);
    const behind = text.slice(index, index + 60);
    // "(th. 6) et beurrez", "(Gas: 3) backen"
    const isInBrackets = /\([^()]*$/.test(before) && /^[^()]*\)/.test(behind);
    if (isInBrackets || ABBREVIATION.test(before)) continue;
    const isNext = last !== undefined && number === last + 1;
    const isBehindSentence =
      /[.!?)。\n]\s*$/.test(before) || ((isNext || number === 1) && /\D:\s*$/.test(before));
    const isLowerCase = /\p{Ll}/u.test(text.charAt(index + whole.length));
    // "Steg 2 løg" fries two onions.
    if (named !== undefined && isLowerCase && /[\d\s]$/.test(whole)) continue;
    const goesOn = named !== undefined || isLowerCase;
    const isStart = isNext
      ? isBehindSentence || !goesOn || isCountedInLowerCase(text)
      : isBehindSentence && !isLowerCase;
    if (index > 0 && !isStart) continue;
    if (index > 0) starts.push(index);
    last = number;
  }
  return [0, ...starts].map((start, i) => text.slice(start, starts[i]).trim()).filter(Boolean);
}

const isCountedInLowerCase = (text: string) => /^1[.)] ?\p{Ll}/u.test(text);

/** "1. Mix. 2. Bake." and "Mix.Bake." were lines once. */
export const splitSteps = (text: string) =>
  unwrapped(text)
    .split('\n')
    .flatMap(splitNumbered)
    .flatMap((part) =>
      part.split(/(?<=(?:\p{Ll}{2}|\))[.!]),?(?=\p{Lu}\p{Ll})|(?<=[.!]),(?=\p{Lu})/u),
    );

/** A sentence that was too wide for its line goes on in the next one. */
const unwrapped = (text: string) =>
  endsSentence(text) && /^\P{Ll}/u.test(text)
    ? text.replace(/(?<=.{19}[\p{L}\d,]) ?\n ?(?=\p{Ll})/gu, ' ')
    : text;

/**
 * "2 eggs, 1 cup milk, 1 tsp salt" in one line is three ingredients, and so is "간장 3T, 설탕 1T, 물 2컵";
 * "2 eggs, beaten" is one, and so is "Cheddar, 12 months old, 100 g".
 */
export function splitList(line: string, least = 3): string[] {
  const items = line
    .split(/[,;•،]\s+(?=[\p{Nd}¼-¾⅐-⅞])(?![^()]{0,200}\))/u)
    .map((item) => item.trim());
  if (items.length > 2 && !items.some(isBareAmount)) return items.flatMap(splitFoods);
  const named = line.split(/[,，、،](?!\d)(?![^()（）]{0,200}[)）])/).map((item) => item.trim());
  // "목살 300g", "간장 3T", "물 3스푼(약 30ml)"
  const measured = named.filter((item) =>
    /^[^\d¼-¾⅐-⅞]{1,40}[\d¼-¾⅐-⅞][\d./~-]*\s?\p{L}{0,6}\.?\s?\p{L}?\.?(?:[(（][^)）]*[)）]?)?$/u.test(
      item,
    ),
  );
  return measured.length >= least && measured.length > named.length / 2 ? named : [line];
}

/** "1 tomato, salt" at the end of a list is two, unlike "2 eggs, beaten". */
function splitFoods(item: string): string[] {
  const [first = '', ...more] = item.split(/[,،] /);
  return more.every((food) => wordCount(food) < 4 && isFood(food)) ? [first, ...more] : [item];
}

/** "양념: 간장 3T, 설탕 1T" is a group in one line; "Oil: 2 tbsp for frying, 1 tbsp to serve" is not. */
export function splitGroup(line: string): { title: string; items: string[] } | undefined {
  const [, title, rest = ''] = /^([^\d:：]{2,30})[:：]\s*(.+)$/.exec(line) ?? [];
  if (!title) return undefined;
  const items = splitList(rest, 2);
  if (items.length > 1) return isBareAmount(items[0] ?? '') ? undefined : { title, items };
  const foods = rest.split(/[，、،]|,(?!(?<=\d,)\d)/).map((item) => item.trim());
  const areFoods =
    foods.every((item) => item.length < 100 && isFood(item)) && foods.filter(hasMeasure).length > 1;
  return areFoods ? { title, items: foods } : undefined;
}

/** The items of what is known to be a whole list in one line. */
export function splitItems(line: string): string[] {
  const bullet = /^[-–*] /.exec(line)?.[0];
  if (bullet) return joinOwnAmounts(line.slice(2).split(` ${bullet}`));
  const items = line
    .replace(/\.$/, '')
    .split(/(?:[;•|、，،؛]|,(?!(?<=\d,)\d))(?![^()]{0,200}\))/)
    .map((item) => item.trim())
    .filter(Boolean);
  if (items.length <= 2) return [line];
  // "2 onions, finely chopped" stays together.
  return items
    .join('\n')
    .replace(/\n(?=(?:\w+ly )?(?:\w+ed|beaten|to \w+|for \w+ing|optional)$)/gm, ', ')
    .split('\n');
}

/** Where a sentence ends, and no word is cut short: "1 Pck. Backpulver", "мука 100 г. Смешать" */
const SENTENCE_END =
  /(?:\p{L}{3}(?<!\d [^\W\d_aeiou]{2,5})\)?|\p{L} \d+ ?\p{L}{1,4}|\d\p{L}{1,2}(?=。))(?:[.!] |。)/gu;

/** "2 eggs, 1 cup milk, salt. Whisk it all. Fry.", in a hurry also "… salt. whisk it all" */
export function splitOffSteps(line: string): [list: string, steps: string] {
  const [list] = /^(?:[^,，、،]+[,，、،]){2}./u.exec(line) ?? [];
  if (!list) return [line, ''];
  for (const { index, 0: end } of line.matchAll(SENTENCE_END)) {
    const start = index + end.length;
    const steps = line.slice(start);
    if (start >= list.length && (/^\P{Ll}/u.test(steps) || beginsToCook(steps)))
      return [line.slice(0, start).trim(), steps];
  }
  return [line, ''];
}

const beginsToCook = (steps: string) =>
  isOrder(steps) || tellsKitchenWork(steps.split(' ', 2).join(' '), false);

/** "- flour - 100 g - sugar - 50 g" */
function joinOwnAmounts(parts: string[]): string[] {
  const items: string[] = [];
  for (const part of parts) {
    const name = isBareAmount(part) ? items.pop() : undefined;
    items.push(name ? `${name} - ${part}` : part);
  }
  return items;
}
