import { emptyDraft, type Line, type RecipeDraft } from '../../recipes/draft';
import { isBareAmount } from '../../recipes/ingredients/numbers';
import { comparable, tidyLine } from '../../recipes/words';
import { type Placed, textsOf } from './blocks';
import { readFacts } from './facts';
import { isSectionTitle, sectionTitle } from './headings';
import { AMOUNT, NUMBERED, withoutNumber } from './lineShapes';
import { servingsIn } from './servings';
import { splitList } from './splitting';

/** The recipe that the lines make. */
export function draftOf(placed: Placed[]): RecipeDraft {
  const draft = { ...emptyDraft(), ...readAbout(textsOf(placed, 'about')) };
  for (const { text, place, isHeading } of placed) {
    if (place === 'facts') readFacts(text, draft);
    else if (place === 'ingredients' && isHeading) draft.servings ??= servingsIn(text.slice(0, 60));
  }
  for (const { text, place, section } of withSections(placed)) {
    if (place === 'directions') addStep(draft.directions, text, section);
    else for (const item of groupIn(text, section)) addIngredient(draft.ingredients, item);
  }
  draft.notes = textsOf(placed, 'notes').map((note) => tidyLine(note).replace(NUMBERED, ''));
  return draft;
}

/** The first sentence of a paragraph is name enough. */
const LONG_BEGINNING = /^(?=.{81}).{7,76}?\p{L}{3}(?:[!?]+|\.)(?=\s)/u;

/** The first line is the name, and those below tell about it. */
function readAbout(lines: string[]): Pick<RecipeDraft, 'name' | 'description'> {
  const [beginning = '', ...more] = lines.map((line) => line.replace(/^#+ /, ''));
  const [first = beginning] = LONG_BEGINNING.exec(beginning) ?? [];
  const name = first.replace(/^recipe:\s*/i, '').replace(/[:.]$/, '');
  const story = beginning.slice(first.length).trim();
  return { name: name || 'Recipe', description: [...(story ? [story] : []), ...more].join('\n') };
}

/** The lines of both lists with the titles of their groups. */
function withSections(placed: Placed[]): (Placed & Line)[] {
  const lines: (Placed & Line)[] = [];
  let section = '';
  /** The list to which `section` belongs, once a line has come under it. */
  let sectionOf: string | undefined;
  for (const line of placed) {
    const { text, place, isHeading } = line;
    if (isHeading) section = '';
    if (isHeading || (place !== 'ingredients' && place !== 'directions')) continue;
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

/** "Sauce: 3 tbsp soy sauce, 1 tbsp sugar, 1 cup water" is a group in one line. */
function groupIn(line: string, section: string): Line[] {
  const [, title = '', rest = ''] = /^([^\d:：]{2,30})[:：]\s*(.+)$/.exec(line) ?? [];
  const group = splitList(rest);
  return group.length > 1 && !isBareAmount(group[0] ?? '')
    ? group.map((text) => ({ text, section: sectionTitle(title) }))
    : splitList(line).map((text) => ({ text, section }));
}

function addIngredient(list: Line[], { text: line, section }: Line) {
  const text = tidyLine(line).replace(/^\d{1,2}[.)]\s+/, '');
  const last = list.at(-1);
  // A line that was too wide for its page goes on in the next one.
  const open = /(?:,|\band|\bor|\([^()]*)$/.test(last?.text ?? '') && !AMOUNT.test(text);
  if (last && open) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}

function addStep(list: Line[], line: string, section: string) {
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
