import { speaksOfCooking } from '../text/lineShapes';
import { comparable } from '../text/words';
import type { Row } from './row';
import type { IngredientList } from './shownIngredients';
import type { StepList } from './shownSteps';

/** Headings that any craft has over its materials. */
const ANY_MATERIALS = /need|brauch|shopping|nodig|faut|necesit|gather|what/i;
const ON_A_LABEL =
  /\d ?%|\bE ?\d{3}|acid|emulsifier|preservative|flavou?rings?\b|contains|\baqua\b/i;

/** A jar's label lists ingredients too, a shelf has instructions, and a diary has amounts. */
export function isRecipeBeyondDoubt(
  rows: Row[],
  list: IngredientList,
  steps: StepList | undefined,
): boolean {
  const { lines, amounts, measures, edibles, isAnnounced, start, end } = list;
  const isMeasured = amounts >= 2 && amounts >= lines.length / 4;
  const isFood = edibles >= Math.max(2, lines.length / 2);
  if (!steps) return isAnnounced && amounts >= 3 && measures >= 2 && isFood;

  const cooking = steps.lines.filter(({ text }) => speaksOfCooking(text)).length;
  if (!isAnnounced) {
    // Conversions, a menu, a shop's shelf
    const isTable =
      rows.slice(start, end + 1).filter(({ text }) => /=|[$€£¥₹] ?\d|\d ?[€₽]/.test(text)).length >
      lines.length / 2;
    const isCooked = steps.isAnnounced || cooking >= Math.max(1, steps.lines.length / 3);
    return (
      isMeasured &&
      lines.length >= 3 &&
      measures >= (steps.isAnnounced ? 1 : 2) &&
      isFood &&
      isCooked &&
      !isTable
    );
  }
  if (
    ANY_MATERIALS.test(rows[start]?.text ?? '') &&
    !/ingredient/i.test(rows[start]?.text ?? '') &&
    !isFood
  )
    return false;
  if (isMeasured)
    return edibles > 0 ? steps.isAnnounced || cooking > 0 || measures >= 3 : steps.isAnnounced;
  // Without amounts it takes a list line by line, and steps under a heading of their own.
  const isLabel = end - start < lines.length || lines.some(({ text }) => ON_A_LABEL.test(text));
  const isEnglish = /ingredients/i.test(rows[start]?.text ?? '');
  return (
    lines.length >= 3 && !isLabel && steps.isAnnounced && (!isEnglish || (isFood && cooking > 1))
  );
}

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
