import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure, plainNumbers, withNumberInFront } from '../../recipes/ingredients/numbers';
import { anyOf, fold, wordCount } from '../../recipes/words';
import { endsSentence, NUMBERED, tellsSentence, VERBS } from './lineShapes';

const NO_FOOD = anyOf(`
min, mins, minute, minutes, minuten, minuti, minutos, minuter, minutter, minut, мин, минут, h, hr, hrs, hour, hours, std, stunden, heure, heures, horas, ore, uur, day, days, weeks, months, years
kcal, cal, cals, calories, kj, ккал, comment, comments, review, reviews, ratings, votes, stars, likes, shares, views, recipes, ingredient, ingredients, steps, times, tips, tipps, ways, reasons, mistakes, kommentare, bewertungen, avis, commentaires, comentarios, x, %`);
const COUNTS_NO_FOOD = new RegExp(String.raw`^[\d\s.,/–-]+${NO_FOOD}(?!\p{L}| \p{L}{3})`, 'u');
const COUNTS = new RegExp(String.raw`^[\d\s.,/–-]+${NO_FOOD}(?!\p{L})`, 'u');
/** "10-minute noodles", "3 ingredient cookies" */
export const countsNoFood = (line: string) => COUNTS.test(fold(line.slice(0, 40)));
const NUTRIENT = anyOf(`
kcal, kcals, cal, cals, calories, energy, protein, proteins, fat, total fat, saturated fat, saturates, trans fat, carbs, carbohydrate, carbohydrates, total carbohydrate, net carbs, fiber, fibre, dietary fiber, sugars, sodium, cholesterol
kalorien, energie, fett, kohlenhydrate, ballaststoffe, protéines, lipides, glucides, calorías, proteínas, grasas, carbohidratos, carboidrati, proteine, grassi, eiwit, koolhydraten, vet, kolhydrater, białko, tłuszcz, węglowodany, белки, жиры, углеводы`);
const NUTRITION = new RegExp(
  String.raw`^(?:${NUTRIENT}:? ?[\d.,]+ ?\p{L}*(?: ?\d+ ?%)?|[\d.,]+ ?(?:m?g|г)? ?${NUTRIENT})$`,
  'u',
);
const EACH = String.raw`(?:per|pro|par|por|pr\.?|je|na|на) \p{L}+(?: \([^)]*\))?`;
const OF_EACH = new RegExp(
  String.raw`^${EACH}:? |(?<=\p{L}) (?:${EACH}|for the (?:entire|whole) .*)$`,
  'u',
);
/** "Per serving 210 kcal, fat 14g, salt 0.9g", "46g protein per serving"; "50 g Fett" may be for the pan. */
export function isNutrition(line: string): boolean {
  const folded = fold(line.slice(0, 300)).replace(/\.$/, '');
  const parts = folded.replace(OF_EACH, '').split(/\s?[|•·/;]\s?|, /);
  const known = parts.filter((part) => NUTRITION.test(part)).length;
  const isOne = parts.length === 1 && known === 1 && OF_EACH.test(folded);
  return isOne ? /cal|prot/.test(folded) : known > 1 && known > parts.length / 2;
}

const TIME =
  /^(?:\p{L}*(?:time|zeit|tijd|tid)|(?:\p{L}+ ){1,2}time|temps|tiempo|tempo|czas|время|preparation|cuisson|repos|cottura|total)(?!\p{L})[\p{L} .:]{0,30}\d[\d\p{L} .–-]{0,20}$/u;

/** A time, a count of comments, a nutrient, or a row of them: nobody cooks with these numbers. */
export const isFigure = (line: string) => line.split(/ [|•·] /).every(isOneFigure);

function isOneFigure(line: string): boolean {
  const folded = fold(line.slice(0, 80));
  return (
    (COUNTS_NO_FOOD.test(folded) && !hasMeasure(line)) ||
    /\b(?:hour|day|week|month|year)s? ago\b/.test(folded) ||
    NUTRITION.test(folded) ||
    TIME.test(folded)
  );
}

/** "두부 1모", "鲈鱼 1条" and "しめじ 1パック": each thing has a word of its own to count it, but times have no share. */
const COUNTED_BEHIND =
  /[\u3040-\ud7af] ?\d[\d./~〜]*(?![時时分日月年回次秒歳시분일월년회초번])[\u3040-\ud7af]{1,3}$/u;

/** Whether the line says how much of something is needed. */
export function hasAmount(line: string): boolean {
  if (line.length > 250 || !/\p{L}/u.test(line) || isFigure(line)) return false;
  const words = wordCount(line);
  const plain = plainNumbers(line).replace(/^(?:about|approx\.?|ca\.?|~) ?/i, '');
  if (NUMBERED.test(plain) && !/^\d+ [-–] \p{Ll}/u.test(plain)) {
    return words < 9 && hasAmount(plain.replace(NUMBERED, ''));
  }
  if (/^[\d¼-¾⅐-⅞]/.test(plain)) {
    if (/^\d{4}\b|^\d+[./]\d+[./]\d/.test(plain) && !hasMeasure(plain)) return false;
    // "2 Stir in the flour." is a step that has lost its full stop.
    if (/^\d+ ?\p{Lu}\p{Ll}/u.test(plain) && words > 5 && endsSentence(plain)) {
      return hasMeasure(plain.slice(0, 16));
    }
    return words <= 14 || hasMeasure(plain.slice(0, 25));
  }
  if (words > 12 || /。./.test(line) || (words > 5 && tellsSentence(line))) return false;
  if (VERBS.test(line.split(' ')[0] ?? '') && words > 3) return false;
  const isCounted = /^[\d¼-¾]/.test(withNumberInFront(plain)) || COUNTED_BEHIND.test(plain);
  return hasMeasure(plain) || (words <= 6 && isCounted);
}

/** Any list has lines that begin with a number; this one has a kitchen's unit or a known food. */
export const isEdible = (line: string) =>
  hasMeasure(line.slice(0, 250)) || isFood(line.slice(0, 250));
