import { fold } from '../../recipes/words';
import type { Placed } from './blocks';
import { isSectionTitle } from './headings';
import { endsSentence, NUMBERED } from './lineShapes';
import { isOrder } from './orders';

const ENGLISH_LIST = /ingredient(?:s|\b)|\b(?:what|your?|list|gather)\b/i;

/** Posts tell a recipe in two languages, one below the other. The first one stays. */
export function withoutTranslation(placed: Placed[]): Placed[] {
  const headings = placed.filter(({ place, isHeading }) => isHeading && place === 'ingredients');
  if (new Set(headings.map(({ text }) => ENGLISH_LIST.test(text))).size < 2) return placed;
  const again = secondPart(placed, 'ingredients');
  const items = placed.filter(({ place, isHeading }) => place === 'ingredients' && !isHeading);
  if (!isTranslated(items, items.filter((line) => !again.has(line)).length)) return placed;
  const steps = secondPart(placed, 'directions');
  const name = nameAbove(
    placed,
    placed.findIndex((line) => again.has(line)),
  );
  return placed.filter((line) => !again.has(line) && !steps.has(line) && line !== name);
}

/** Another recipe in the same text keeps its name over what it needs and what to do. */
export function withSecondNames(placed: Placed[]): Placed[] {
  const told: Placed[] = [];
  let title = '';
  for (const line of placed) {
    const isList = line.isHeading && line.place === 'ingredients';
    const name = isList ? nameAbove(told, told.length)?.text : undefined;
    if (name && isSectionTitle(`${name}:`, 'ingredients')) {
      told.pop();
      title = `${name}:`;
    }
    told.push(line);
    if (title && (isList || (line.isHeading && line.place === 'directions')))
      told.push({ text: title, place: line.place });
  }
  return told;
}

/** The same without headings: "Pesto", what it needs and what to do, then "Tiramisu". */
export function withNamesOfAll(placed: Placed[]): Placed[] {
  const isBelowSteps = (i: number) => placed[i - 1]?.place === 'directions';
  const isName = ({ text, place, isHeading }: Placed, i: number) =>
    i > 0 &&
    !isHeading &&
    placed[i + 1]?.place === 'ingredients' &&
    (place === 'about'
      ? !/\d/.test(text) && isSectionTitle(`${text}:`, 'ingredients')
      : isBelowSteps(i) && place === 'ingredients' && isSectionTitle(text, 'ingredients'));
  const isSecond = (line: Placed, i: number) => isBelowSteps(i) && isName(line, i);
  if (!placed.some(isSecond)) return placed;
  const told: Placed[] = [];
  let title = '';
  for (const [i, line] of placed.entries()) {
    if (isName(line, i)) {
      title = `${line.text.replace(/[:：]$/, '')}:`;
      told.push({ text: title, place: 'ingredients' });
      continue;
    }
    if (title && line.place === 'directions') {
      told.push({ text: title, place: 'directions' });
      title = '';
    }
    told.push(line);
  }
  return told;
}

/** A second recipe has its name below the steps of the first, which have numbers or full stops. */
function nameAbove(placed: Placed[], start: number): Placed | undefined {
  const steps = placed.slice(0, start).filter(({ place }) => place === 'directions');
  const isWhole = ({ text, isHeading }: Placed) =>
    isHeading || endsSentence(text) || NUMBERED.test(text) || isOrder(text);
  const last = steps.pop();
  return last && last === placed[start - 1] && !isWhole(last) && steps.every(isWhole)
    ? last
    : undefined;
}

/** The lines of a list from where it is announced again. */
function secondPart(placed: Placed[], list: 'ingredients' | 'directions'): Set<Placed> {
  const lines = placed.filter(({ place }) => place === list);
  const second = lines.findIndex(({ isHeading }, i) => i > 0 && isHeading);
  return new Set(second < 0 ? [] : lines.slice(second));
}

const figuresIn = ({ text }: Placed) =>
  fold(text)
    .match(/[\d¼-¾⅐-⅞]+/g)
    ?.join(' ') ?? '';

/** Whether the lines from `start` on have the figures of those before. */
function isTranslated(lines: Placed[], start: number): boolean {
  const [first, second] = [lines.slice(0, start), lines.slice(start)].map((list) =>
    list.map(figuresIn),
  );
  const alike = first?.filter((figures, i) => figures === second?.[i]).length ?? 0;
  return start > 2 && lines.length === start * 2 && alike >= start / 2;
}
