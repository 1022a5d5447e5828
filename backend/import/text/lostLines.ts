import { hasMeasure, isBareAmount } from '../../recipes/ingredients/numbers';
import { wordCount } from '../../recipes/words';
import { headingOf, splitAtHeadings } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { hasAmount, isEdible, isFigure } from './likeness';
import { AMOUNT, joinsOn, VERBS } from './lineShapes';
import { isOrder } from './orders';
import { splitItems, splitOffSteps } from './splitting';

const INLINE_HEADING =
  /\s(?=(?:Ingredients|Directions|Instructions|Method|Steps|Zutaten|Zubereitung):)/gi;
/** Its pictures can be read in one way only: with two, a row of them takes twice as long with each more. */
const NAME_IN_FRONT =
  /^(\P{L}*\p{L}(?:[^\n]{7,60}?|[\u3040-\u9fff\uac00-\ud7af ]{1,20}))\s*[\p{Extended_Pictographic}\p{RI}][\p{Extended_Pictographic}\p{RI}\p{EMod}\p{Join_C}\p{VS}]*\s*(?=[^\n]{30})/u;

/** "FETA PASTA 🍝 My kids love it. Ingredients: … Method: …" in lines, as far as its own words show them. */
export const splitText = (text: string) =>
  text
    .replace(NAME_IN_FRONT, '$1\n')
    .replace(INLINE_HEADING, (space, at: number, whole: string) =>
      // "Dry ingredients:" is one title; "Garlic noodles 🍜 Ingredients: …" has lost its line breaks.
      /^\s\p{Lu}\S+ \S/u.test(whole.slice(at, at + 20)) ? '\n' : space,
    )
    .split(/[\r\n]+/)
    .flatMap(splitAtHeadings);

/** A bullet, or a picture that stands for one. */
const BULLET =
  / (?=(?:[\p{Extended_Pictographic}•▪◦★①-⑳【][^\p{L}\d]{0,8}|\d\ufe0f?\u20e3 ?)[\P{Ll}¼-¾])/gu;

/** Where spaces are rare, they set a heading apart as well: "材料 もやし1袋 作り方 混ぜるだけ". */
const BARE_HEADINGS =
  /^(.{0,200}?) ?(材料|食材|用料|재료) (.+) (作り方|作りかた|做法|步骤|步驟|만드는 ?법|만들기) (?=.)/u;

/** A caption that came in one line, with a new one where its parts begin beyond doubt. */
export const withLineBreaks = (text: string) =>
  splitText(text.replace(BARE_HEADINGS, '$1\n$2: $3\n$4: '))
    .flatMap((part) => part.split(BULLET))
    .flatMap((part) => (headingOf(part) ? [part] : splitNamedList(part)))
    .join('\n');

/** "Quick dip: quark 400 g, 1 egg, salt. Mix it all." The steps may be in the next line already. */
export function splitNamedList(line: string, next = ''): string[] {
  const [, name = '', rest = line] = /^([^\d,،，、.:：!]{2,60}[:：!]+)\s*(.+)$/u.exec(line) ?? [];
  const [list, steps] = splitOffSteps(rest);
  const items = splitItems(list.replace(/[.。]$/, '')).flatMap(splitName);
  const isList =
    items.length > 2 &&
    items.filter(hasAmount).length > items.length / 2 &&
    !items.some(isFigure) &&
    // "Whisk 2 cups flour, 1 cup milk, 2 eggs. Fry." is a step.
    !items.some(isOrder) &&
    tellsKitchenWork(steps || next, false);
  return isList ? [name, ...items, steps].filter(Boolean) : [line];
}

/** "Kladdkaka 100 g smör", where all others begin with their amounts as well. */
function splitName(item: string, i: number, items: string[]): string[] {
  const amount = item.search(/\d/);
  const isNamed = i === 0 && amount > 2 && items.slice(1).every((other) => AMOUNT.test(other));
  return isNamed && !isBareAmount(item.slice(amount))
    ? [item.slice(0, amount).trim(), item.slice(amount)]
    : [item];
}

const NEXT_AMOUNT =
  /(?<=[\p{L})!]) (?=[\d¼-¾⅐-⅞][\d.,/¼-¾⅐-⅞–-]* ?(?!(?:min|sec|sek|hour|hr|st|h|c|f|x|мин)\b|[°º%]|דק)\p{L})/iu;
const isItem = (text: string) =>
  AMOUNT.test(text) &&
  wordCount(text) < 7 &&
  !isBareAmount(text) &&
  !joinsOn(text) &&
  !/\([^)]*$/.test(text) &&
  !/[.!?:,;] /.test(text);

/** Ingredients that follow each other without any sign, and what follows them. */
export function splitRun(line: string): string[] {
  const named = splitNamedRun(line);
  if (named.length > 1 || /[\u3040-\u9fff\uac00-\ud7af]/.test(line)) return named;
  const parts = line.split(NEXT_AMOUNT);
  // "High protein pancakes 1 banana 2 eggs"
  const name = AMOUNT.test(line) || VERBS.test(parts[0] ?? '') ? [] : parts.splice(0, 1);
  const end = parts.findIndex((part) => !isItem(part));
  const items = parts.splice(0, end < 0 ? parts.length : end);
  const rest = parts.join(' ');
  const last = lastItem(rest, items);
  if (last) items.push(last);
  const steps = rest.slice(last.length).trim();
  const areFoods = items.filter(isEdible).length >= items.length / 2;
  const isList = items.length > 2 || (items.length > 1 && steps && items.every(hasMeasure));
  return isList && areFoods ? [...name, ...items, steps].filter(Boolean) : [line];
}

/** "2 tbsp oil Bake it": where no food has a capital, one begins the steps; German ones begin with few words. */
function lastItem(rest: string, items: string[]): string {
  const end = items.some((item) => /\p{Lu}/u.test(item))
    ? /^[^.!]+?(?= (?:Alles?|Das|Den|Der|Die|Zuerst|Dann) )/
    : /^\P{Lu}+(?= \p{Lu})/u;
  const [item = ''] = end.exec(rest) ?? [];
  return isItem(item) ? item : '';
}

const NEXT_NAME = /(?<=\d[\p{L}]{1,4}|さじ[\d/.]{1,4}) (?=\p{L})/u;
/** "김치 150g 밥 2공기 고추장 1큰술" */
function splitNamedRun(line: string): string[] {
  const parts = line.split(NEXT_NAME);
  // "• 200g flour (100g white, 100g rye)" begins with its amount.
  const isNamed = /^(?=[^\d\p{L}]*\p{L})[^\d，。；、]+\d[\d/.]*\p{L}{0,4}$/u;
  const end = parts.findIndex((part) => !isNamed.test(part));
  const items = parts.splice(0, end < 0 ? parts.length : end);
  return items.length > 2 ? [...items, parts.join(' ')].filter(Boolean) : [line];
}
