import { emptyDraft, type Line, type RecipeDraft } from '../../recipes/draft';
import { comparable, tidyLine } from '../../recipes/words';
import { readAbout } from './about';
import { type Placed, textsOf } from './blocks';
import { readFacts } from './facts';
import { announcesPart, isSectionTitle, sectionTitle } from './headings';
import { AMOUNT, joinsOn, NUMBERED, withoutCounting, withoutNumber } from './lineShapes';
import { isOrder } from './orders';
import { servingsIn } from './servings';
import { splitGroup, splitList } from './splitting';

const COMMA = /[,，、،;]$/;

/** The recipe that the lines make. */
export function draftOf(placed: Placed[]): RecipeDraft {
  const top = placed.findIndex(({ place }) => place === 'ingredients');
  const above = textsOf(placed.slice(0, Math.max(0, top)), 'about').length;
  const draft = { ...emptyDraft(), ...readAbout(textsOf(placed, 'about'), above) };
  for (const { text, place, isHeading } of placed) {
    if (place === 'facts' || place === 'about') readFacts(text, draft);
    else if (place === 'ingredients' && isHeading) draft.servings ??= servingsIn(text.slice(0, 60));
  }
  const list = textsOf(placed, 'ingredients');
  // Most lines have one, so that none goes on in the next.
  const hasCommas = list.filter((line) => COMMA.test(line)).length > list.length / 2;
  const isWrapped = areWrapped(textsOf(placed, 'directions'));
  for (const { text, place, section } of withSections(placed)) {
    if (place === 'directions') addStep(draft.directions, text, section, isWrapped);
    else {
      const group = splitGroup(text);
      const title = group ? sectionTitle(group.title) : section;
      for (const item of group?.items ?? splitList(text))
        addIngredient(draft.ingredients, hasCommas ? item.replace(COMMA, '') : item, title);
    }
  }
  draft.directions = withoutCounting(draft.directions);
  draft.notes = textsOf(placed, 'notes').map((note) => tidyLine(note).replace(NUMBERED, ''));
  return draft;
}

/** In a mail or a book, each line ends a sentence or is so full that the next word had no place there. */
function areWrapped(steps: string[]): boolean {
  const [width = 0, next = 0] = steps.map(({ length }) => length).sort((a, b) => b - a);
  const isFull = (line: string, i: number) => {
    const [word = ''] = /^[^\s\u3040-\ud7af]*/.exec(steps[i + 1] ?? '') ?? [];
    return i === steps.length - 1 || line.length + word.length >= width * 0.95;
  };
  return next > width * 0.8 && steps.every((line, i) => /[.!?):。]$/.test(line) || isFull(line, i));
}

/** The lines of both lists with the titles of their groups. */
function withSections(placed: Placed[]): (Placed & Line)[] {
  const lines: (Placed & Line)[] = [];
  let section = '';
  /** The list to which `section` belongs, once a line has come under it. */
  let sectionOf: string | undefined;
  for (const line of placed) {
    const { text, place, isHeading } = line;
    if (isHeading) {
      [section, sectionOf] = [announcesPart(text) ? sectionTitle(text) : '', undefined];
      continue;
    }
    if (place !== 'ingredients' && place !== 'directions') continue;
    if (isSectionTitle(text, place)) {
      [section, sectionOf] = [sectionTitle(text), undefined];
      continue;
    }
    if (sectionOf && sectionOf !== place) section = '';
    sectionOf = place;
    lines.push({ ...line, section });
  }
  return lines;
}

function addIngredient(list: Line[], line: string, section: string) {
  const text = tidyLine(line).replace(/^\d{1,2}[.)]\s+/, '');
  const last = list.at(-1);
  // A line that was too wide for its page goes on in the next one.
  const open = /(?:,|\band|\bor|\([^()]*)$/.test(last?.text ?? '') && !AMOUNT.test(text);
  if (last && open) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}

function addStep(list: Line[], line: string, section: string, isWrapped: boolean) {
  const text = withoutNumber(line);
  const last = list.at(-1);
  // Only a line that filled its page goes on; a bullet or a number begins a step, and some use no capitals.
  const isOpen = /^\P{Ll}.{20,}(?<![.!?)。])$/su.test(last?.text ?? '');
  const isRest = text === line && /^[\p{Ll}\d(]/u.test(text);
  if (last && isOpen && isRest && (isWrapped || joinsOn(last.text) || !isOrder(text)))
    last.text += ` ${text}`;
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
