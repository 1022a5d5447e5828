import type { Line } from '../../recipes/draft';
import { comparable, fold } from '../../recipes/words';
import { tellsCooking, tellsKitchenWork } from '../text/kitchenWork';
import { endsSentence } from '../text/lineShapes';
import { MEAL_OR_DAY } from '../text/noDish';
import { languageIn, namesFoods, usesMost } from './evidence';
import { isTeaser, isTitle, type Row } from './row';
import type { IngredientList } from './shownIngredients';
import type { StepList } from './shownSteps';

/** Headings that any craft has over its materials. */
const ANY_MATERIALS =
  /^(?!.*ingredient).*(?:need|brauch|shopping|einkauf|nodig|behov|trenger|bruge|faut|necesit|gather|what)/;
const ON_A_LABEL = /\d ?%|\bE ?\d{3}|\bacid\b|emulsifier|preservative|contains/i;
const PRICE = /[$€£¥₹] ?\d|\d ?[€₽]/;
const NOT_FOR_THE_TABLE =
  /\b(?:apply|massage|soak|rub)\b[^.]{0,60}\b(?:(?<!angel )hair|scalp|your (?:face|skin|lips))\b|\b(?:feed|serve)(?: \w+){0,3} your (?:dog|cat|pup|pet)\b/i;

const textOf = (lines: Line[]) => lines.map(({ text }) => text).join('\n');

/**
 * A recipe lists foods, and its steps prepare those foods. The less its headings and measures say
 * that it is one, the more its steps have to show it.
 */
export function isRecipeBeyondDoubt(
  rows: Row[],
  list: IngredientList,
  steps: StepList | undefined,
  pageLanguage: string | undefined,
): boolean {
  const { lines, amounts, measures, isAnnounced, start, end } = list;
  const told = textOf(steps?.lines ?? []);
  const language = languageIn(`${textOf(lines)}\n${told}`, pageLanguage);
  const isOfIngredients = isAnnounced && !ANY_MATERIALS.test(fold(rows[start]?.text ?? ''));
  const hasAmounts = amounts >= 2 && amounts >= lines.length / 4;
  const isMeasured = hasAmounts && measures > 0;
  // No table knows kokum and kombu, but an ingredient that is simmered is food.
  const isCooked = isOfIngredients && hasAmounts && tellsCooking(told);
  if (!(namesFoods(lines, language) || (isCooked && isMeasured))) return false;
  if (isNoDish(rows, list, told)) return false;
  if (!steps) return isOfIngredients && amounts >= 3 && measures >= 2;

  const isPrepared = tellsKitchenWork(told, language === 'en');
  const isUsed = usesMost(told, lines);
  if (isOfIngredients && isMeasured) return steps.isAnnounced || isPrepared || isUsed;
  if (isForSale(rows, list, steps)) return false;
  if (!isAnnounced || !steps.isAnnounced) {
    const isRightBehind = rows[end]?.box.rank === undefined && steps.start === end;
    return (isMeasured || isCooked) && isPrepared && (isUsed || (isRightBehind && measures > 1));
  }
  if (isMeasured) return isPrepared;
  // Only of English are the kitchen's verbs known well enough to be missed.
  const isShown = language === 'en' ? isPrepared && isUsed : isPrepared || isUsed;
  return isPlainList(list) && (isCooked || isShown);
}

/** Real food, and yet an index, a meal plan, a table of conversions, a hair mask, a dog's dinner. */
function isNoDish(rows: Row[], { lines, start, end }: IngredientList, told: string): boolean {
  const own = rows.slice(Math.max(0, start - 1), end);
  const titles = own.filter((row) => isTitle(row, 'ingredients'));
  const meals = new Set(titles.flatMap(({ text }) => fold(text).match(MEAL_OR_DAY) ?? []));
  const others = own.filter((row) => isTeaser(row) || row.text.includes('='));
  return meals.size > 1 || others.length > lines.length * 0.8 || NOT_FOR_THE_TABLE.test(told);
}

/** A menu, a hamper, a jar on a shelf. The story before a recipe may tell what it costs. */
function isForSale(rows: Row[], { start }: IngredientList, { end }: StepList): boolean {
  const tags = rows.slice(Math.max(0, start - 3), start).filter(({ text }) => !endsSentence(text));
  return [...tags, ...rows.slice(start, end + 1)].some(({ text }) => PRICE.test(text));
}

/** Names one below the other, unlike a label's small print or a list of advice. */
const isPlainList = ({ lines, start, end }: IngredientList) =>
  end - start >= lines.length &&
  !ON_A_LABEL.test(textOf(lines)) &&
  lines.filter(({ text }) => endsSentence(text)).length < lines.length / 2;

/** "12 soups for winter", or a blog's front page with its latest posts in full. */
export function isCollection(rows: Row[], title: string, lists: IngredientList[]): boolean {
  const different = new Set(lists.map(({ lines }) => comparable(lines[0]?.text ?? '')));
  if (different.size < 3) return false;
  const articles = lists.map(({ start }) => {
    let box = rows[start]?.box;
    while (box && box.tag !== 'article') box = box.outer;
    return box;
  });
  const isCounted =
    /(?:^|\b(?:top|best|the) )(?:[3-9]|\d\d) (?!min|hour|ingredient|layer)|\b(?:recipes|rezepte|recettes|recetas|ricette)\b/i;
  return new Set(articles).size >= 3 || isCounted.test(title);
}
