import { plainLine } from './cruft';
import type { Line, RecipeDraft } from './draft';
import { completeTimes, readMinutes } from './durations';
import { findFood } from './foods';
import { readIngredient, tidyLine } from './ingredientLine';

/** What stands under a heading; "other" is what recipes have no place for. */
const BLOCKS = ['ingredients', 'directions', 'notes', 'other'] as const;
type Block = (typeof BLOCKS)[number];

/** Headings in the languages that people paste. */
const HEADINGS: Record<Block, RegExp> = {
  ingredients:
    /^(?:(?:what )?you(?:['’]ll| will)? need|(?:the )?ingredients?(?: list)?|zutaten|ingr[ée]dients?|ingredientes|ingredienti|ingredi[ëe]nten|ingredienser|składniki|malzemeler)\b/i,
  directions:
    /^(?:how to(?: make(?: it)?)?|what to do|(?:the )?(?:directions?|instructions?|method|steps|preparation|procedure)|zubereitung|anleitung|pr[ée]paration|preparaci[óo]n|elaboraci[óo]n|preparazione|procedimento|modo de preparo|bereiding(?:swijze)?|gör så här|przygotowanie|yapılışı)(?!\p{L})/iu,
  notes:
    /^(?:(?:recipe |cook['’]?s )?(?:notes?|tips?)|hinweise?|tipps?|notas?|notes? et astuces|consigli)\b/i,
  other:
    /^(?:(?:special )?equipment|tools|(?:nutrition(?:al)?|macros)(?: facts| info(?:rmation)?)?(?: per serving)?|nährwerte)\b/i,
};
const INLINE_HEADING =
  /\s(?=(?:Ingredients|Directions|Instructions|Method|Steps|Zutaten|Zubereitung):)/gi;
/** Parts of a dish, which stand over their ingredients even without a colon. */
const PARTS =
  /^(?:the )?(?:base|batter|crust|dough|dressing|filling|frosting|garnish|glaze|marinade|sauce|toppings?|to serve|teig|belag|füllung|guss)$/i;
const SERVINGS =
  /\b(?:serves|(?<!per )servings?|makes|yields?|portions?|für|pour|para)\b\s*:?\s*(?:about )?(\d+)|(\d+)\s*(?:servings|portions?|portionen|personen|personnes|personas|porciones|people)\b/i;
const TIMES =
  /\b(prep(?:aration)?|cook(?:ing)?|bak(?:e|ing)|total|ready in)\b(?:\s*time)?\s*:?\s*([\d¼½¾](?:(?!\b(?:prep|cook|bak|total))[^,;|•·\n])*)/gi;
/** Copied from a page, these stand on a line above what they announce. */
const LABEL = /^(?:(?:prep|cook|total) time|servings|serves|yield|step \d+):?$/i;
const NUMBERED =
  /^(?:step\s*\d{1,2}\s*[.):\-–]?\s+|\d{1,2}\s*(?:[.):]\s+|[.):](?=\D)|[-–]\s+(?=\D)))/i;
const AMOUNT =
  /^(?:(?:about|approx\.?|~)\s*)?(?:[\d¼-¾⅐-⅞]|(?:one|two|three|half|an?|pinch|handful)\s)/i;
const VERBS =
  /\b(?:add|bake|beat|blend|boil|bring|chill|chop|combine|cook|cool|cover|drain|fold|fry|grill|heat|knead|let|mash|melt|mix|place|pour|preheat|put|reduce|roast|roll|season|serve|simmer|slice|sprinkle|stir|toss|transfer|turn|whisk)\b/i;
/** No recipe is longer, but a shared text may be. */
const MOST_CHARACTERS = 30_000;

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
    } else if (!readFacts(line, draft, block)) {
      if (block === 'ingredients' && !announced.has('directions') && isStep(line)) {
        block = 'directions';
      }
      const isBeforeHeadings = announced.has('ingredients');
      keep(line, block ?? (isBeforeHeadings ? undefined : guess(line, lines[i + 1] ?? '', draft)));
    }
  }
  // Any list has lines that begin with a number.
  if (!announced.has('ingredients') && !draft.ingredients.some(isEdible)) draft.ingredients = [];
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
    if (LABEL.test(label)) lines[lines.length - 1] = `${label} ${line}`;
    else lines.push(line);
  }
  return lines;
}

function headingOf(line: string): { block: Block; rest: string } | undefined {
  const plain = line.replace(/^[^\p{L}\p{N}]+/u, '');
  for (const block of BLOCKS) {
    const found = HEADINGS[block].exec(plain);
    if (!found) continue;
    const rest = plain
      .slice(found[0].length)
      .replace(/^\s*(?:\([^)]*\)|(?:for|für|pour|para|per)\s+\d+(?:\s+\p{L}+)?)/iu, '');
    // "Ingredients", "Ingredients:", "Ingredients: eggs, milk", but not "Instructions are easy"
    if (/^\s*$/.test(rest)) return { block, rest: '' };
    // "Preparation: 10 min" is a time.
    if (/^\s*[:\-–](?!\s*\d+\s*(?:min|h))/.test(rest)) {
      return { block, rest: rest.replace(/^\s*[:\-–]\s*/, '') };
    }
  }
  return undefined;
}

/** What stands behind a heading in the same line is the whole list. */
function splitRest(rest: string, block: Block): string[] {
  if (!rest) return [];
  if (block === 'directions') return splitSteps(rest);
  const items = rest.replace(/\.$/, '').split(/\s*[,;•]\s+(?![^()]*\))/);
  return block === 'ingredients' && items.length > 2 ? items : [rest];
}

/** "1. Mix. 2. Bake." and "Mix.Bake." were lines once. */
export const splitSteps = (text: string) =>
  text.split(/\n|(?<=[.!:])\s(?=\d{1,2}[.)]\s+\p{Lu})|(?<=\p{Ll}{2}[.!])(?=\p{Lu}\p{Ll})/u);

export const withoutNumber = (line: string) => tidyLine(tidyLine(line).replace(NUMBERED, ''));

function servingsIn(line: string): number | undefined {
  const found = SERVINGS.exec(line);
  return found ? Number(found[1] ?? found[2]) : undefined;
}

/** Servings and times stand in short lines of their own. */
function readFacts(line: string, draft: RecipeDraft, block: Block | undefined): boolean {
  if (block === 'directions' || block === 'notes' || line.length > 120) return false;
  // Behind the first ingredient, "2 servings rice" is another and "Bake 12 minutes" a step.
  const isInList = block === 'ingredients' || draft.ingredients.length > 0;
  const isLabelled = /^(?:serves|servings|makes|yields?)\b|^\w+(?: time\b|:)/i.test(tidyLine(line));
  if (isInList && !isLabelled) return false;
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

/** Whether a line behind ingredients tells what to do with them. */
function isStep(line: string): boolean {
  const plain = withoutNumber(line);
  const words = plain.split(' ');
  if (AMOUNT.test(plain) || plain.endsWith(':')) return false;
  return (
    (words.length > 5 && /[.!]$/.test(plain)) || (words.length > 3 && VERBS.test(words[0] ?? ''))
  );
}

function guess(line: string, next: string, draft: RecipeDraft): Block | undefined {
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

function isEdible({ text }: Line): boolean {
  const { name = '', amount } = readIngredient(text);
  return Boolean(amount?.[0]?.unit || findFood(name));
}

export function isSectionTitle(line: string, block: Block): boolean {
  const plain = tidyLine(line);
  if (plain.length > 50 || AMOUNT.test(plain) || NUMBERED.test(plain)) return false;
  if (plain.endsWith(':') || /^#+ /.test(plain)) return true;
  if (block !== 'ingredients') return false;
  return PARTS.test(plain) || /^for the [\p{L}\s'’&-]+$/iu.test(plain);
}

export const sectionTitle = (line: string) => tidyLine(line).replace(/^#+ |\s*:\s*$/g, '');

/** "2 eggs, 1 cup milk, 1 tsp salt" in one line is three ingredients; "2 eggs, beaten" is one. */
export function splitList(line: string): string[] {
  const items = line.split(/\s*[,;•]\s+(?=[\d¼-¾⅐-⅞])/);
  return items.length > 2 ? items : [line];
}

function addIngredient(list: Line[], line: string, section: string) {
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
