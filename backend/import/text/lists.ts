import type { Line, RecipeDraft } from '../../recipes/draft';
import { comparable, tidyLine } from '../../recipes/words';
import { type Block, isSectionTitle } from './headings';
import { AMOUNT, NUMBERED, VERBS, withoutNumber } from './lineShapes';

/** The list to which a line belongs in a text without headings. */
export function guess(line: string, next: string, draft: RecipeDraft): Block | undefined {
  const { name, ingredients, directions } = draft;
  const hasAmount = AMOUNT.test(tidyLine(line));
  if (!name && !hasAmount) return undefined;
  if (name && isSectionTitle(line, 'ingredients')) {
    if (AMOUNT.test(tidyLine(next)) && !NUMBERED.test(next)) return 'ingredients';
  }
  const numbered = NUMBERED.test(line);
  const words = line.split(' ');
  const isSentence = words.length > 2 && /[.!]$/.test(line) && ingredients.length > 0;
  const isAmongSteps = isSentence && directions.length > 0;
  if (hasAmount && !numbered && words.length <= 14 && !isAmongSteps) return 'ingredients';
  const orders = VERBS.test(
    words
      .slice(0, 4)
      .join(' ')
      .replace(/\bto serve\b/i, ''),
  );
  if (numbered || isSentence || (orders && words.length > 3)) return 'directions';
  if (directions.length > 0) return words.length > 3 || orders ? 'directions' : undefined;
  return ingredients.length > 0 && words.length <= 6 ? 'ingredients' : undefined;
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
