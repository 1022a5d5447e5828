import { emptyDraft, type RecipeDraft } from '../recipes/draft';
import { isFood } from '../recipes/ingredients/aisles';
import { tidyLine } from '../recipes/words';
import { plainLine } from './cruft';
import { beginsWithTime, isTimeInTwoLines, readFacts } from './text/facts';
import { type Block, headingOf, isSectionTitle, sectionTitle } from './text/headings';
import { isEdible } from './text/likeness';
import { AMOUNT, isStep, NUMBERED } from './text/lineShapes';
import { addIngredient, addStep, guess } from './text/lists';
import { isOnlyServings, isServingsInTwoLines, servingsIn } from './text/servings';
import { splitItems, splitList, splitSteps } from './text/splitting';

const INLINE_HEADING =
  /\s(?=(?:Ingredients|Directions|Instructions|Method|Steps|Zutaten|Zubereitung):)/gi;
/** Copied from a page, these stand on a line above what they announce. */
const LABEL = /^(?:servings|serves|yield|step \d+):?$/i;
/** No recipe is longer, but a shared text may be. */
const MOST_CHARACTERS = 30_000;

/** Reads a recipe from lines: by its headings, and without them by what the lines look like. */
export function readRecipeText(text: string): RecipeDraft {
  const draft = emptyDraft();
  const lines = linesOf(text);
  const announced = new Set(lines.map((line) => headingOf(line)?.block));
  const description: string[] = [];
  let block: Block | undefined;
  let section = '';
  /** The list to which `section` belongs, once a line has come under it. */
  let sectionOf: Block | undefined;

  for (const [i, line] of lines.entries()) {
    const heading = headingOf(line);
    if (heading?.block === 'notes' && /^(?:tipp?|note):./i.test(line)) {
      // A single remark, after which the list goes on.
      keep(heading.rest, 'notes');
    } else if (heading) {
      block = heading.block;
      section = '';
      if (block === 'ingredients') draft.servings ??= servingsIn(line.slice(0, 60));
      for (const item of splitRest(heading.rest, block)) keep(item, block);
    } else if (!isOnlyFacts(line, draft, block)) {
      if (block === 'ingredients' && !announced.has('directions') && isStep(line)) {
        block = 'directions';
      }
      const isBeforeHeadings = announced.has('ingredients');
      keep(line, block ?? (isBeforeHeadings ? undefined : guess(line, lines[i + 1] ?? '', draft)));
    }
  }
  // Any list has lines that begin with a number.
  if (!announced.has('ingredients') && !draft.ingredients.some(({ text }) => isEdible(text)))
    draft.ingredients = [];
  draft.description = description.join('\n');
  if (!draft.name) draft.name = 'Recipe';
  return draft;

  function keep(line: string, into: Block | undefined) {
    if (into === undefined) {
      const plain = line.replace(/^#+ /, '');
      if (!draft.name) draft.name = plain.replace(/^recipe:\s*/i, '').replace(/[:.]$/, '');
      else description.push(plain);
    } else if (into === 'notes') {
      draft.notes.push(tidyLine(line).replace(NUMBERED, ''));
    } else if (into !== 'other') {
      keepInList(line, into);
    }
  }

  function keepInList(line: string, into: 'ingredients' | 'directions') {
    if (isSectionTitle(line, into)) {
      [section, sectionOf] = [sectionTitle(line), undefined];
      return;
    }
    if (sectionOf && sectionOf !== into) section = '';
    sectionOf = into;
    if (into === 'directions') addStep(draft.directions, line, section);
    else for (const item of splitList(line)) addIngredient(draft.ingredients, item, section);
  }
}

function linesOf(text: string): string[] {
  const whole = text.slice(0, MOST_CHARACTERS).replace(INLINE_HEADING, (space, at: number) =>
    // "Dry ingredients:" is one title; "Garlic noodles 🍜 Ingredients: …" has lost its line breaks.
    /^\s\p{Lu}\S+ \S/u.test(text.slice(at, at + 20)) ? '\n' : space,
  );
  const lines: string[] = [];
  for (const line of whole.split(/[\r\n]+/).map(plainLine)) {
    if (!/[\p{L}\p{N}]/u.test(line)) continue;
    const label = lines.at(-1) ?? '';
    if (LABEL.test(label) || isTimeInTwoLines(label, line) || isServingsInTwoLines(label, line))
      lines[lines.length - 1] = `${label.replace(/:$/, '')}: ${line}`;
    else lines.push(line);
  }
  return lines;
}

/** What stands behind a heading in the same line is the whole list. */
function splitRest(rest: string, block: Block): string[] {
  if (!rest) return [];
  if (block === 'directions') return splitSteps(rest);
  return block === 'ingredients' ? splitItems(rest) : [rest];
}

/** Servings and times stand in short lines of their own. */
function isOnlyFacts(line: string, draft: RecipeDraft, block: Block | undefined): boolean {
  if (block === 'directions' || block === 'notes') return false;
  const plain = tidyLine(line);
  const isIngredient = draft.name !== '' && AMOUNT.test(plain) && isFood(plain);
  // Behind the first ingredient, "2 servings rice" is another and "Bake 12 minutes" a step.
  const isInList = block === 'ingredients' || draft.ingredients.length > 0 || isIngredient;
  const isLabelled =
    /^(?:serves|servings|makes|yields?)\b|^\w+(?: time\b|:)/i.test(plain) ||
    beginsWithTime(plain) ||
    isOnlyServings(plain);
  if (isInList && !isLabelled) return false;
  if (!readFacts(line, draft)) return false;
  // "Soup for 4 people" is the name.
  if (!draft.name && !isLabelled && !draft.times.total_time) return false;
  // "Ready in twenty minutes, and nobody will believe you." belongs to the description.
  return line.length < 40 || !/[.!]$/.test(line);
}
