import type { Line } from '../draft';
import { speaksOfCooking } from '../text/lineShapes';
import { comparable, fold, wordsPattern } from '../text/words';
import type { Row } from './row';
import type { IngredientList } from './shownIngredients';
import type { StepList } from './shownSteps';

/** Headings that any craft has over its materials. */
const ANY_MATERIALS = /^(?!.*ingredient).*(?:need|brauch|shopping|nodig|faut|necesit|gather|what)/i;
const ON_A_LABEL =
  /\d ?%|\bE ?\d{3}|acid|emulsifier|preservative|flavou?rings?\b|contains|\baqua\b/i;
const NOT_EATEN = wordsPattern(`
mg, mcg, glue, borax, shaving foam, shaving cream, essential oil, essential oils, fragrance, epsom, beeswax, soy wax, shea butter, soap, detergent, washing soda, rubbing alcohol, spray bottle, paint, varnish, cement, compost, fertilizer, fertiliser, fabric dye, potting soil, yarn
kleber, ätherisches öl, bienenwachs, sheabutter, seife, waschsoda, colle, huile essentielle, cire, karité, savon, pegamento, aceite esencial, cera, jabón, olio essenziale, sapone, óleo essencial, sabão, lijm, zeep, клей, мыло`);
const FOR_THE_BODY = /\byour (?:face|skin|hair|scalp|bath)\b/i;
/** Verbs that tell the way to a shop as well as what to do in a kitchen. */
const ANY_ORDER =
  /\b(?:add|bring|combine|cool|cover|let|place|put|reduce|serve|transfer|turn|minutes?)\b/gi;

const count = (lines: { text: string }[], test: (text: string) => boolean) =>
  lines.filter(({ text }) => test(text)).length;

/** A jar's label lists ingredients too, a shelf has instructions, and a diary has amounts. */
export function isRecipeBeyondDoubt(
  rows: Row[],
  list: IngredientList,
  steps: StepList | undefined,
): boolean {
  const { lines, amounts, measures, edibles, isAnnounced, start, end } = list;
  if (isSomethingElse(lines, steps?.lines ?? [])) return false;
  const heading = rows[start]?.text ?? '';
  const isMeasured = amounts >= 2 && amounts >= lines.length / 4;
  const isFood = edibles >= Math.max(2, lines.length / 2);
  const isOfIngredients = isAnnounced && !ANY_MATERIALS.test(heading);
  if (!steps) return isOfIngredients && amounts >= 3 && measures >= 2 && isFood;

  const cooking = count(steps.lines, speaksOfCooking);
  const used = countUsed(lines, steps.lines);
  const isCooked =
    used >= 2 || steps.lines.some(({ text }) => speaksOfCooking(text.replace(ANY_ORDER, '')));
  if (!isAnnounced) {
    // A menu, a shop's shelf
    const prices = count(rows.slice(start, end + 1), (text) => /[$€£¥₹] ?\d|\d ?[€₽]/.test(text));
    const isTold = steps.isAnnounced || used >= 3 || cooking >= steps.lines.length / 3;
    const isList = isMeasured && lines.length >= 3 && measures >= (steps.isAnnounced ? 1 : 2);
    return isList && isFood && isCooked && isTold && prices <= lines.length / 2;
  }
  if (!isOfIngredients && !(isFood && isCooked)) return false;
  if (isMeasured) {
    if (measures === 0 && !isCooked && used === 0) return false;
    return steps.isAnnounced || (edibles > 0 && (cooking > 0 || isCooked || measures >= 3));
  }
  // Without amounts it takes a list line by line, and steps under a heading of their own.
  const isLabel = end - start < lines.length || count(lines, (text) => ON_A_LABEL.test(text)) > 0;
  const isProven = !/ingredients/i.test(heading) || (isFood && cooking > 1 && used > 0);
  return lines.length >= 3 && !isLabel && steps.isAnnounced && isProven;
}

/** Soap, slime and face masks are made like dishes, and a table of conversions has their lines. */
const isSomethingElse = (lines: Line[], steps: Line[]) =>
  count(lines, (text) => NOT_EATEN.test(fold(text))) > lines.length / 6 ||
  count(lines, (text) => text.includes('=')) > lines.length * 0.8 ||
  steps.some(({ text }) => FOR_THE_BODY.test(text) && /\b(?:apply|massage|soak)\b/i.test(text));

/** How many of the things the steps speak of. Words count by their beginning, as endings change. */
function countUsed(lines: Line[], steps: Line[]): number {
  const stemsOf = (text: string) =>
    fold(text).match(/[\u3040-\ud7af]{2}|(?<!\p{L})\p{L}{4}/gu) ?? [];
  const told = comparable(steps.map(({ text }) => text).join(' '));
  return count(lines, (text) => stemsOf(text).some((stem) => told.includes(stem)));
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
