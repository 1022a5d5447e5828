import type { Line, RecipeDraft } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure } from '../../recipes/ingredients/numbers';
import { comparable, fold, tidyLine, wordCount } from '../../recipes/words';
import { type Block, isSectionTitle } from './headings';
import { countsNoFood, hasAmount, isEdible } from './likeness';
import { AMOUNT, isParagraph, isStep, NUMBERED, VERBS, withoutNumber } from './lineShapes';

/** "sale e pepe q.b.", "сахар - 1 ст.л." */
const ABBREVIATED = /(?:\.\s?\p{L}{1,2}|\d\s?(?!min|st|h)\p{L}{1,5})\.$/iu;

const FOR_WHOM = /\bto serve\b|\bpour (?=l[ae]s?\b|l['’]|une?\b|vos\b|votre\b)/gi;

/** The list to which a line belongs in a text without headings. */
export function guess(line: string, next: string, draft: RecipeDraft): Block | undefined {
  const { name, ingredients, directions } = draft;
  const plain = tidyLine(line);
  // "10-minute noodles" and "One pot pasta" are names.
  if (
    !name &&
    (!AMOUNT.test(plain) || countsNoFood(plain) || (/^\p{L}/u.test(plain) && !hasMeasure(plain)))
  )
    return undefined;
  // "Чеснок - 2 зубчика", "豆腐 150g"
  const isMeasured = directions.length === 0 && hasAmount(plain) && isEdible(plain);
  const isListed = AMOUNT.test(plain) || isMeasured;
  if (name && isSectionTitle(line, 'ingredients')) {
    if (AMOUNT.test(tidyLine(next)) && !NUMBERED.test(next)) return 'ingredients';
  }
  const numbered = NUMBERED.test(line);
  const words = plain.split(' ');
  const isSentence =
    ingredients.length > 0 &&
    ((words.length > 2 && /[.!]$/.test(line) && !ABBREVIATED.test(line)) ||
      isStep(line) ||
      isParagraph(line));
  const isAmongSteps = isSentence && directions.length > 0;
  if (isListed && !numbered && words.length <= 14 && !isAmongSteps) return 'ingredients';
  // The French "pour" is "for".
  const [beginning = ''] = /^(?:\S+ ?){1,4}/.exec(plain.replace(FOR_WHOM, '')) ?? [];
  const orders = VERBS.test(beginning);
  if (numbered || isSentence || (orders && words.length > 3)) return 'directions';
  if (directions.length > 0) return wordCount(plain) > 3 || orders ? 'directions' : undefined;
  return ingredients.length > 0 && words.length <= 6 ? 'ingredients' : undefined;
}

/** Where amounts end the line, these alone measure nothing but food. */
const SPOONS = /さじ|[匙勺]|스푼|숟|큰술|작은술|[счСЧ][тТ]?\. ?л|قاشق|ملعق|כפית|כפות/;
/** Any list has lines that begin with a number, and many end with an amount: "Акку 4500 г". */
export function isFoodList(list: Line[]): boolean {
  const foods = list.filter(({ text }) => SPOONS.test(text) || isFood(text.slice(0, 250)));
  return (
    list.some(({ text }) => AMOUNT.test(text) && isEdible(text)) ||
    (foods.length > 1 && foods.length >= list.length / 2)
  );
}

export function addIngredient(list: Line[], line: string, section: string) {
  const text = tidyLine(line).replace(/^\d{1,2}[.)]\s+/, '');
  const last = list.at(-1);
  // A line that was too wide for its page goes on in the next one.
  const open = /(?:,|\band|\bor|\([^()]*)$/.test(last?.text ?? '') && !AMOUNT.test(text);
  if (last && open) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}

export function addStep(list: Line[], line: string, section: string) {
  const text = withoutNumber(line);
  const last = list.at(-1);
  // Only a line that filled its page goes on; a bullet or a number begins a step.
  const isOpen = last && !/[.!?)]$/.test(last.text) && last.text.length > 20;
  if (isOpen && text === line && /^[\p{Ll}\d(]/u.test(text)) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}

const figuresIn = ({ text }: Line) =>
  fold(text)
    .match(/[\d¼-¾⅐-⅞]+/g)
    ?.join(' ') ?? '';

/** Whether the lines from `start` on have the figures of those before: posts tell the same in two languages. */
export function isTranslated(lines: Line[], start = 0): boolean {
  const [first, second] = [lines.slice(0, start), lines.slice(start)].map((list) =>
    list.map(figuresIn),
  );
  const alike = first?.filter((figures, i) => figures === second?.[i]).length ?? 0;
  return start > 2 && lines.length === start * 2 && alike >= start / 2;
}

/** Pages hold their lists twice: for phones and for large screens, in cups and in grams. */
export function withoutRepeat(lines: Line[]): Line[] {
  const half = lines.length / 2;
  const ending = (line: Line | undefined) => comparable(line?.text.split(' ').pop() ?? '');
  const isAgain = (line: Line, i: number) => ending(line) === ending(lines[half + i]);
  const first = lines.slice(0, half);
  // Two doughs may well be of the same things, but then they have titles of their own.
  const isAlike = first.filter(isAgain).length >= (half < 5 ? half : half * 0.7);
  const isTwice = half >= 2 && isAlike && lines[0]?.section === lines[half]?.section;
  return isTwice ? first : lines;
}
