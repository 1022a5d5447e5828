import { plainLine, withoutCruft } from './cruft';
import type { Line, RecipeDraft } from './draft';
import { completeTimes, readMinutes } from './durations';
import { tidyLine } from './ingredientLine';

type Block = 'ingredients' | 'directions' | 'notes';

/** Headings in the languages that people paste. */
const HEADINGS: Record<Block, RegExp> = {
  ingredients:
    /^(?:what you(?:['’]ll)? need|(?:the )?ingredients?(?: list)?|zutaten|ingr[ée]dients?|ingredientes|ingredienti|ingredi[ëe]nten|ingredienser|składniki|malzemeler)\b/i,
  directions:
    /^(?:how to make(?: it)?|(?:the )?(?:directions?|instructions?|method|steps|preparation)|zubereitung|pr[ée]paration|preparaci[óo]n|elaboraci[óo]n|preparazione|procedimento|modo de preparo|bereiding(?:swijze)?|gör så här|przygotowanie|yapılışı)\b/i,
  notes:
    /^(?:(?:recipe |cook['’]?s )?(?:notes?|tips?)|hinweise?|tipps?|notas?|notes? et astuces|consigli)\b/i,
};
const SERVINGS =
  /\b(?:serves|servings?|makes|yields?|portions?|für|pour|para)\b\s*:?\s*(?:about )?(\d+)|(\d+)\s*(?:servings|portions?|portionen|personen|personnes|personas|porciones|people)\b/i;
const TIMES =
  /\b(prep(?:aration)?|cook(?:ing)?|bak(?:e|ing)|total|ready in)\b(?:\s*time)?\s*:?\s*([\d¼½¾][^,;|•·\n]*)/gi;
const NUMBERED = /^(?:step\s*)?(\d{1,2})\s*(?:[.):]|[-–]\s)\s*(?=\D)/i;
const AMOUNT =
  /^(?:(?:about|approx\.?|~)\s*)?(?:[\d¼-¾⅐-⅞]|(?:one|two|three|half|an?|pinch|handful)\s)/i;
const VERBS =
  /\b(?:add|bake|beat|blend|boil|bring|chill|combine|cook|cover|drain|fold|fry|grill|heat|knead|let|melt|mix|place|pour|preheat|put|reduce|roast|roll|season|serve|simmer|slice|sprinkle|stir|toss|transfer|turn|whisk)\b/i;

/** Reads a recipe from lines: by its headings, and without them by what the lines look like. */
export function readRecipeText(text: string): RecipeDraft {
  const draft: RecipeDraft = {
    name: '',
    description: '',
    times: {},
    servings: undefined,
    ingredients: [],
    directions: [],
    notes: [],
    pictures: [],
    author: '',
    nutrition: undefined,
    language: undefined,
  };
  const lines = text.replace(/\r/g, '').split('\n').map(plainLine).map(withoutCruft);
  const hasHeadings = lines.some((line) => headingOf(line)?.block === 'ingredients');
  const description: string[] = [];
  let block: Block | undefined;
  let section = '';

  for (const line of lines.filter(Boolean)) {
    const heading = headingOf(line);
    if (heading) {
      block = heading.block;
      section = '';
      if (block === 'ingredients') draft.servings ??= servingsIn(line.slice(0, 60));
      if (heading.rest) keep(heading.rest, block);
    } else if (!readFacts(line, draft, block)) {
      keep(line, block ?? (hasHeadings ? undefined : guess(line, draft)));
    }
  }
  draft.description = description.join('\n');
  if (!draft.name) draft.name = 'Recipe';
  return draft;

  function keep(line: string, into: Block | undefined) {
    if (into === undefined) {
      if (!draft.name) draft.name = line.replace(/^recipe:\s*/i, '').replace(/[:.]$/, '');
      else description.push(line);
    } else if (into === 'notes') {
      draft.notes.push(tidyLine(line).replace(NUMBERED, ''));
    } else if (isSectionTitle(line, into)) {
      section = sectionTitle(line);
    } else if (into === 'ingredients') {
      for (const item of splitList(line)) addIngredient(draft.ingredients, item, section);
    } else {
      addStep(draft.directions, line, section);
    }
  }
}

function headingOf(line: string): { block: Block; rest: string } | undefined {
  const plain = line.replace(/^[^\p{L}]+/u, '');
  for (const block of ['ingredients', 'directions', 'notes'] as const) {
    const found = HEADINGS[block].exec(plain);
    if (!found) continue;
    const rest = plain
      .slice(found[0].length)
      .replace(/^\s*(?:\([^)]*\)|(?:for|für|pour|para|per)\s+\d+(?:\s+\p{L}+)?)/iu, '');
    // "Ingredients", "Ingredients:", "Ingredients: eggs, milk", but not "Instructions are easy"
    if (/^\s*$/.test(rest)) return { block, rest: '' };
    if (/^\s*[:\-–]/.test(rest)) return { block, rest: rest.replace(/^\s*[:\-–]\s*/, '') };
  }
  return undefined;
}

function servingsIn(line: string): number | undefined {
  const found = SERVINGS.exec(line);
  return found ? Number(found[1] ?? found[2]) : undefined;
}

/** Servings and times stand in short lines of their own. */
function readFacts(line: string, draft: RecipeDraft, block: Block | undefined): boolean {
  if (block === 'directions' || block === 'notes' || line.length > 120) return false;
  if (block === 'ingredients' && AMOUNT.test(tidyLine(line))) return false;
  const times: Record<string, number> = {};
  for (const [, kind = '', value = ''] of line.matchAll(TIMES)) {
    const minutes = readMinutes(value);
    if (minutes) times[kind.toLowerCase().slice(0, 3)] = minutes;
  }
  const servings = servingsIn(line);
  const hasTimes = Object.keys(times).length > 0;
  if (!hasTimes && (!servings || line.length > 60)) return false;
  draft.servings ??= servings;
  if (hasTimes) {
    const { prep_time: prep = 0, cook_time: cook = 0, total_time: total = 0 } = draft.times;
    const all = times.tot ?? times.rea ?? (times.pre || times.coo || times.bak ? 0 : total);
    draft.times = completeTimes(times.pre ?? prep, times.coo ?? times.bak ?? cook, all);
  }
  // "Ready in twenty minutes, and nobody will believe you." belongs to the description.
  return line.length < 40 || !/[.!]$/.test(line);
}

function guess(line: string, draft: RecipeDraft): Block | undefined {
  if (!draft.name && !AMOUNT.test(tidyLine(line))) return undefined;
  const numbered = NUMBERED.test(line);
  const words = line.split(' ').length;
  const orders = VERBS.test(line.split(' ').slice(0, 4).join(' '));
  if (AMOUNT.test(tidyLine(line)) && !numbered && words <= 14) return 'ingredients';
  const isSentence = words > 2 && /[.!]$/.test(line) && draft.ingredients.length > 0;
  if (numbered || isSentence || (orders && words > 3)) return 'directions';
  if (draft.directions.length > 0) return words > 3 ? 'directions' : undefined;
  return draft.ingredients.length > 0 && words <= 6 ? 'ingredients' : undefined;
}

function isSectionTitle(line: string, block: Block): boolean {
  const plain = tidyLine(line);
  if (plain.length > 50 || AMOUNT.test(plain) || NUMBERED.test(plain)) return false;
  if (plain.endsWith(':')) return true;
  return block === 'ingredients' && /^for the [\w\s'’-]+$/i.test(plain) && !/ing$/i.test(plain);
}

export const sectionTitle = (line: string) => tidyLine(line).replace(/\s*:\s*$/, '');

/** "2 eggs, 1 cup milk, salt" in one line is three ingredients; "2 eggs, beaten" is one. */
function splitList(line: string): string[] {
  const items = line.split(/\s*[,;•]\s+(?=[\d¼-¾⅐-⅞])/);
  return items.length > 2 ? items : [line];
}

function addIngredient(list: Line[], line: string, section: string) {
  const text = tidyLine(line);
  const last = list.at(-1);
  // A line that was too wide for its page goes on in the next one.
  const open = /(?:,|\band|\bor|\([^)]*)$/.test(last?.text ?? '') && !AMOUNT.test(text);
  if (last && open) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}

function addStep(list: Line[], line: string, section: string) {
  const text = tidyLine(line.replace(NUMBERED, ''));
  const last = list.at(-1);
  const goesOn =
    last && !NUMBERED.test(line) && !/[.!?)]$/.test(last.text) && /^[\p{Ll}\d(]/u.test(text);
  if (goesOn) last.text += ` ${text}`;
  else if (/\p{L}/u.test(text)) list.push({ text, section });
}
