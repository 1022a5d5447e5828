import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure } from '../../recipes/ingredients/numbers';
import { tidyLine, wordCount } from '../../recipes/words';
import { isSectionTitle } from './headings';
import { countsNoFood, hasAmount, isEdible } from './likeness';
import { AMOUNT, isParagraph, isStep, NUMBERED, VERBS } from './lineShapes';

/** How many lines of each kind stand above. */
export type Seen = { about: number; ingredients: number; directions: number };

/** "sale e pepe q.b.", "сахар - 1 ст.л." */
const ABBREVIATED = /(?:\.\s?\p{L}{1,2}|\d\s?(?!min|st|h)\p{L}{1,5})\.$/iu;

const FOR_WHOM = /\bto serve\b|\bpour (?=l[ae]s?\b|l['’]|une?\b|vos\b|votre\b)/gi;

/** The list to which a line belongs in a text without headings. */
export function guess(
  line: string,
  next: string,
  { about, ingredients, directions }: Seen,
): 'ingredients' | 'directions' | undefined {
  const plain = tidyLine(line);
  // "10-minute noodles" and "One pot pasta" are names.
  if (
    about === 0 &&
    (!AMOUNT.test(plain) || countsNoFood(plain) || (/^\p{L}/u.test(plain) && !hasMeasure(plain)))
  )
    return undefined;
  // "Чеснок - 2 зубчика", "豆腐 150g"
  const isMeasured = directions === 0 && hasAmount(plain) && isEdible(plain);
  const isListed = AMOUNT.test(plain) || isMeasured;
  if (about > 0 && isSectionTitle(line, 'ingredients')) {
    if (AMOUNT.test(tidyLine(next)) && !NUMBERED.test(next)) return 'ingredients';
  }
  const numbered = NUMBERED.test(line);
  const words = plain.split(' ');
  const isSentence =
    ingredients > 0 &&
    ((words.length > 2 && /[.!]$/.test(line) && !ABBREVIATED.test(line)) ||
      isStep(line) ||
      isParagraph(line));
  const isAmongSteps = isSentence && directions > 0;
  if (isListed && !numbered && words.length <= 14 && !isAmongSteps) return 'ingredients';
  // The French "pour" is "for".
  const [beginning = ''] = /^(?:\S+ ?){1,4}/.exec(plain.replace(FOR_WHOM, '')) ?? [];
  const orders = VERBS.test(beginning);
  if (numbered || isSentence || (orders && words.length > 3)) return 'directions';
  if (directions > 0) return wordCount(plain) > 3 || orders ? 'directions' : undefined;
  return ingredients > 0 && words.length <= 6 ? 'ingredients' : undefined;
}

/** Where amounts end the line, these alone measure nothing but food. */
const SPOONS = /さじ|[匙勺]|스푼|숟|큰술|작은술|[счСЧ][тТ]?\. ?л|قاشق|ملعق|כפית|כפות/;
/** Any list has lines that begin with a number, and many end with an amount: "Акку 4500 г". */
export function isFoodList(list: string[]): boolean {
  const foods = list.filter((line) => SPOONS.test(line) || isFood(line.slice(0, 250)));
  return (
    list.some((line) => AMOUNT.test(tidyLine(line)) && isEdible(line)) ||
    (foods.length > 1 && foods.length >= list.length / 2)
  );
}
