import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure } from '../../recipes/ingredients/numbers';
import { tidyLine, wordCount } from '../../recipes/words';
import { isSectionTitle } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { countsNoFood, hasAmount, isEdible } from './likeness';
import { AMOUNT, endsSentence, isParagraph, isStep, NUMBERED, VERBS } from './lineShapes';
import { isOrder } from './orders';
import { splitGroup } from './splitting';

/** How many lines of each kind stand above. */
export type Seen = { about: number; ingredients: number; directions: number };

/** "sale e pepe q.b.", "сахар - 1 ст.л." */
const ABBREVIATED = /(?:\.\s?\p{L}{1,2}|\d\s?(?!min|st|h)\p{L}{1,5})\.$/iu;

const FOR_WHOM = /\bto serve\b|\bpour (?=l[ae]s?\b|l['’]|une?\b|vos\b|votre\b)/gi;

const isMeasuredBehind = (line: string) =>
  !AMOUNT.test(line) && hasAmount(line) && hasMeasure(line);

/** The list to which a line belongs in a text without headings. */
export function guess(
  line: string,
  next: string,
  { about, ingredients, directions }: Seen,
): 'ingredients' | 'directions' | undefined {
  const plain = tidyLine(line);
  // "10-minute noodles" and "One pot pasta" are names; "flour 200 g" over "butter 100 g" is not.
  if (
    about + ingredients === 0 &&
    !(isMeasuredBehind(plain) && isMeasuredBehind(tidyLine(next))) &&
    (!AMOUNT.test(plain) || countsNoFood(plain) || (/^\p{L}/u.test(plain) && !hasMeasure(plain)))
  )
    return undefined;
  // "Чеснок - 2 зубчика", "豆腐 150g"
  const isMeasured = directions === 0 && hasAmount(plain) && isEdible(plain);
  const isListed = AMOUNT.test(plain) || isMeasured || splitGroup(plain) !== undefined;
  const isNextListed = AMOUNT.test(tidyLine(next)) && !NUMBERED.test(next);
  if (about > 0 && isNextListed && isSectionTitle(line, 'ingredients')) return 'ingredients';
  const numbered = NUMBERED.test(line);
  const words = plain.split(' ');
  const isSentence =
    ingredients > 0 &&
    ((words.length > 2 && /[.!]$/.test(line) && !ABBREVIATED.test(line)) ||
      isStep(line) ||
      isOrder(plain) ||
      isParagraph(line));
  const isAmongSteps = isSentence && directions > 0;
  const isShort = words.length <= 14 || (hasAmount(plain) && !endsSentence(plain));
  if (isListed && !numbered && isShort && !isAmongSteps) return 'ingredients';
  // The French "pour" is "for".
  const [beginning = ''] = /^(?:\S+ ?){1,4}/.exec(plain.replace(FOR_WHOM, '')) ?? [];
  const orders = VERBS.test(beginning);
  if (numbered || isSentence || (orders && words.length > 3)) return 'directions';
  if (directions > 0)
    return wordCount(plain) > 3 || orders || isOrder(plain) ? 'directions' : undefined;
  if (ingredients === 0) return undefined;
  return words.length <= 6 || isNextListed ? 'ingredients' : 'directions';
}

const PRICE = /(?:[€$£₽₺¥₩円元원]|руб\.?|TL|\d[.,]\d\d)$/;
/** Where amounts end the line, these alone measure nothing but food. */
const SPOONS = /さじ|[匙勺]|스푼|숟|큰술|작은술|[счСЧ][тТ]?\. ?л|قاشق|ملعق|כפית|כפות/;
/**
 * Any list has lines that begin with a number, and many end with an amount: "Акку 4500 г". Where few of its
 * foods are known, the steps have to cook them.
 */
export function isFoodList(list: string[], steps: string[]): boolean {
  const lines = list.map((line) => line.slice(0, 250));
  if (lines.some((line) => AMOUNT.test(tidyLine(line)) && isEdible(line))) return true;
  const isCooked = steps.some((step) => tellsKitchenWork(step, false));
  // "Burger 12" and "Cola 0,2 l 2,50" are on a menu.
  if (!isCooked && (!lines.some(hasMeasure) || lines.some((line) => PRICE.test(line))))
    return false;
  const foods = lines.filter((line) => SPOONS.test(line) || isFood(line)).length;
  return isCooked ? foods > 0 && foods >= list.length / 5 : foods > 1 && foods >= list.length / 2;
}
