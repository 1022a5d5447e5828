import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure } from '../../recipes/ingredients/numbers';
import { tidyLine, wordCount } from '../../recipes/words';
import { isSectionTitle, speaksOfRecipe } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { countsNoFood, hasAmount, isEdible, isFigure } from './likeness';
import { AMOUNT, endsSentence, isStep, NUMBERED, tellsSentence, VERBS } from './lineShapes';
import { isOrder } from './orders';
import { servingsIn } from './servings';
import { splitGroup } from './splitting';
import { tellsHowLong } from './timed';

/** How many lines of each kind stand above, whether the last one is an ingredient, and whether servings are told. */
export type Seen = {
  about: number;
  ingredients: number;
  directions: number;
  isInList?: boolean;
  isServed?: boolean;
};

/** The list to which a line belongs in a text without headings. */
export function guess(
  line: string,
  next: string,
  seen: Seen,
): 'ingredients' | 'directions' | undefined {
  const plain = tidyLine(line);
  const isNumbered = NUMBERED.test(line);
  const isNextListed = () =>
    (AMOUNT.test(tidyLine(next)) && !NUMBERED.test(next) && !tellsHowLong(next)) ||
    isMeasuredBehind(tidyLine(next));
  const isItem = line !== plain && next !== tidyLine(next) && hasAmount(plain);
  if (seen.about + seen.ingredients === 0 && !isItem && isName(plain, tidyLine(next)))
    return undefined;
  // "A family favorite!" tells about the dish, unlike "One can of beans." and the step "A minute later, stir."
  const isRemark =
    /^(?:an?|one) /i.test(plain) &&
    !hasMeasure(plain.replace(/^\S+/, '1')) &&
    (!isEdible(plain) || (endsSentence(plain) && !endsSentence(next)));
  if (seen.ingredients + seen.directions === 0 && isRemark) return undefined;
  if (isNumbered && seen.directions === 0 && isNumberedFood(plain.replace(NUMBERED, ''), seen))
    return 'ingredients';
  const isGroup = seen.ingredients > 0 || (seen.about > 0 && !speaksOfRecipe(line));
  if (isGroup && isSectionTitle(line, 'ingredients') && isNextListed()) return 'ingredients';
  const isTimed = seen.ingredients > 0 && tellsHowLong(plain) && !isNextListed();
  const isTold = isTimed || (seen.ingredients > 0 && tellsStep(line, plain));
  const isAmongSteps = seen.directions > 0;
  const isSurelyTold = isTimed || (isTold && (isAmongSteps || isOrder(plain)));
  if (!isNumbered && !isSurelyTold && isListed(plain, isAmongSteps)) return 'ingredients';
  if (isNumbered || isTold || (beginsWithVerb(plain) && wordCount(plain) > 3)) return 'directions';
  // "Cilantro" in the list of the next recipe
  if (isAmongSteps && seen.isInList && isShortFood(plain)) return 'ingredients';
  if (isAmongSteps)
    // "Дать настояться." is a step, "Kram mormor" and "Enjoy!" are none.
    return wordCount(plain) > 3 || /\S .*[.。]$/.test(plain) || beginsWithVerb(plain)
      ? 'directions'
      : undefined;
  if (seen.ingredients === 0)
    return isFirstOfAll(plain, tidyLine(next)) ? 'ingredients' : undefined;
  return isBareFood(plain) || isNextListed() ? 'ingredients' : 'directions';
}

/** "1. 2 cups rice", "2. 2 eggs", "3. salt" */
const isNumberedFood = (line: string, { isInList }: Seen) =>
  !isOrder(line) &&
  !endsSentence(line) &&
  (isInList ? isShortFood(line) : AMOUNT.test(line) && hasMeasure(line) && wordCount(line) < 7);

const isMeasuredBehind = (line: string) =>
  !AMOUNT.test(line) && hasAmount(line) && hasMeasure(line);

const COUNTED = /^\D+ \d[\d.,/]*(?: ?\p{L}{1,5}\.?)?$/u;
/** "Telur 3 btr" over "Gula 250 g": the amount is surely one, though its unit isn't known. */
const isFirstOfAll = (line: string, next: string) =>
  COUNTED.test(line) && COUNTED.test(next) && isFood(line) && hasAmount(next) && !servingsIn(line);

/** "10-minute noodles" and "One pot pasta" are names; "flour 200 g" over "butter 100 g" is not. */
function isName(line: string, next: string): boolean {
  if (!AMOUNT.test(line)) return !(isMeasuredBehind(line) && !AMOUNT.test(next) && hasAmount(next));
  return countsNoFood(line) || (/^\p{L}/u.test(line) && !hasMeasure(line));
}

function isListed(line: string, isAmongSteps: boolean): boolean {
  // "Чеснок - 2 зубчика", "豆腐 150g"
  const isMeasured = !isAmongSteps && hasAmount(line) && isEdible(line);
  if (isFigure(line)) return false;
  const isShort = line.split(' ').length <= 14 || (hasAmount(line) && !endsSentence(line));
  const isShare = BAKERS_SHARE.test(line) && isFood(line);
  return (
    splitGroup(line) !== undefined || (isShort && (AMOUNT.test(line) || isMeasured || isShare))
  );
}

/** "Water 75%": bakers measure by the flour. */
const BAKERS_SHARE = /^\p{L}.* \d[\d.,]* ?%$/u;

const tellsStep = (line: string, plain: string) =>
  (plain.split(' ').length > 2 && tellsSentence(line)) || isStep(line) || isOrder(plain);

export const isShortFood = (line: string) =>
  line.split(' ').length < 4 && !endsSentence(line) && isFood(line);

export const beginsWithVerb = (line: string) => VERBS.test(line.split(' ')[0] ?? '');

/** "Salt", and "Kosher salt and freshly ground black pepper" */
function isBareFood(line: string): boolean {
  const words = line.split(' ').length;
  // Chinese and Japanese steps are one word long, and end with a full stop that no food has.
  if (line.endsWith('。')) return false;
  return words < 7 || (words < 10 && isFood(line) && !tellsKitchenWork(line, false));
}

const PRICE = /(?:[€$£₽₺¥₩円元원]|руб\.?|TL|\d[.,]\d\d)$/;
/** Where amounts end the line, these alone measure little but food. */
const SPOONS =
  /さじ|[匙勺]|스푼|숟|큰술|작은술|[счСЧ][тТ]?\. ?л|قاشق|پیمانه|ملعق|כפית|כפות|kaşığı|bardağı|\d ?(?:컵|カップ|杯|стакан|كوب|لیوان|כוס)/;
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
