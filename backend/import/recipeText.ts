import { emptyDraft, type RecipeDraft } from '../recipes/draft';
import { isFood } from '../recipes/ingredients/aisles';
import { hasMeasure, isBareAmount } from '../recipes/ingredients/numbers';
import { tidyLine } from '../recipes/words';
import { plainLine, withNameApart } from './cruft';
import { beginsWithTime, isTimeInTwoLines, readFacts } from './text/facts';
import {
  type Block,
  headingOf,
  isSectionTitle,
  saysRecipe,
  sectionTitle,
  withHeadingsApart,
} from './text/headings';
import { AMOUNT, isParagraph, isStep, NUMBERED } from './text/lineShapes';
import { addIngredient, addStep, guess, isFoodList, isTranslated } from './text/lists';
import { isOnlyServings, isServingsInTwoLines, servingsIn } from './text/servings';
import { splitItems, splitList, splitSteps, withAmounts } from './text/splitting';

const INLINE_HEADING =
  /\s(?=(?:Ingredients|Directions|Instructions|Method|Steps|Zutaten|Zubereitung):)/gi;
/** Letters that posts use as bold ones: "𝗜𝗻𝗴𝗿𝗲𝗱𝗶𝗲𝗻𝘁𝘀". */
const STYLED = /[\u{1d400}-\u{1d7ff}]+/gu;
/** The first sentence of a paragraph is name enough. */
const LONG_BEGINNING = /^(?=.{81}).{7,76}?\p{L}{3}(?:[!?]+|\.)(?=\s)/u;
const ENGLISH_LIST = /ingredient(?:s|\b)|\b(?:what|your?|list|gather)\b/i;
/** Copied from a page, these stand on a line above what they announce. */
const LABEL = /^(?:servings|serves|yield|step \d+):?$/i;
/** No recipe is longer, but a shared text may be. */
const MOST_CHARACTERS = 30_000;

/** Reads a recipe from lines: by its headings, and without them by what the lines look like. */
export function readRecipeText(text: string): RecipeDraft {
  const draft = emptyDraft();
  const lines = withWholeItems(withoutTabs(linesOf(text)));
  const announced = new Set(lines.map((line) => headingOf(line)?.block));
  const description: string[] = [];
  let block: Block | undefined;
  let section = '';
  /** How long each list was when it was announced again. */
  const again: { ingredients?: number; directions?: number } = {};
  /** Whether the ingredients were announced in English, and whether in another language. */
  const languages = new Set<boolean>();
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
      if (block === 'ingredients' || block === 'directions')
        again[block] ??= draft[block].length || undefined;
      if (block === 'ingredients') languages.add(ENGLISH_LIST.test(line));
      if (block === 'ingredients') draft.servings ??= servingsIn(line.slice(0, 60));
      // "Ingredients: serves 4", "材料：2人分"
      const rest = isOnlyServings(heading.rest) ? '' : heading.rest;
      const [list = '', steps] = isAllBelow() ? withStepsApart(rest) : [rest];
      for (const item of splitRest(list, block)) keep(item, block);
      if (steps) {
        block = 'directions';
        for (const step of splitSteps(steps)) keep(step, block);
      }
    } else if (isAllBelow() && draft.ingredients.length > 0 && saysRecipe(line)) {
      block = 'directions';
    } else if (!isOnlyFacts(line, draft, block)) {
      if (isAllBelow() && beginsSteps(line)) block = 'directions';
      const isBeforeHeadings = announced.has('ingredients');
      keep(line, block ?? (isBeforeHeadings ? undefined : guess(line, lines[i + 1] ?? '', draft)));
    }
  }
  if (languages.size > 1 && isTranslated(draft.ingredients, again.ingredients)) {
    draft.ingredients.length = again.ingredients ?? 0;
    draft.directions.length = again.directions ?? draft.directions.length;
  }
  if (!announced.has('ingredients') && !isFoodList(draft.ingredients)) draft.ingredients = [];
  draft.description = description.join('\n');
  if (!draft.name) draft.name = 'Recipe';
  return draft;

  /** Whether the steps have no heading, and so follow the ingredients somewhere. */
  function isAllBelow(): boolean {
    return block === 'ingredients' && !announced.has('directions');
  }

  /** Steps may have no heading but numbers, which the ingredients don't have then. */
  function beginsSteps(line: string): boolean {
    const isFirst = /^(?:1\s?[.)、．]|①)/.test(line) && draft.ingredients.length > 1;
    return isStep(line) || isParagraph(line) || (isFirst && !hasMeasure(line));
  }

  function keep(line: string, into: Block | undefined) {
    if (into === undefined) {
      const plain = line.replace(/^#+ /, '');
      if (draft.name) {
        description.push(plain);
        return;
      }
      const [first = plain] = LONG_BEGINNING.exec(plain) ?? [];
      draft.name = first.replace(/^recipe:\s*/i, '').replace(/[:.]$/, '');
      if (first !== plain) description.push(plain.slice(first.length).trim());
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
    if (into === 'directions') {
      addStep(draft.directions, line, section);
      return;
    }
    // "Sauce: 3 tbsp soy sauce, 1 tbsp sugar, 1 cup water"
    const [, title = '', rest = ''] = /^([^\d:：]{2,30})[:：]\s*(.+)$/.exec(line) ?? [];
    const group = splitList(rest);
    const isGroup = group.length > 1 && !isBareAmount(group[0] ?? '');
    for (const item of isGroup ? group : splitList(line)) {
      addIngredient(draft.ingredients, item, isGroup ? sectionTitle(title) : section);
    }
  }
}

function linesOf(text: string): string[] {
  const plain = withNameApart(
    text
      .slice(0, MOST_CHARACTERS)
      .replace(STYLED, (letters) => letters.normalize('NFKC'))
      .normalize()
      .trimStart(),
  );
  const whole = plain.replace(INLINE_HEADING, (space, at: number) =>
    // "Dry ingredients:" is one title; "Garlic noodles 🍜 Ingredients: …" has lost its line breaks.
    /^\s\p{Lu}\S+ \S/u.test(plain.slice(at, at + 20)) ? '\n' : space,
  );
  const lines: string[] = [];
  const plainLines = withoutChapters(
    whole
      .split(/[\r\n]+/)
      .flatMap(withHeadingsApart)
      .map(plainLine),
  );
  let block: Block | undefined;
  for (const line of plainLines) {
    if (!/[\p{L}\p{N}]/u.test(line)) continue;
    const label = lines.at(-1) ?? '';
    const isLabelled =
      LABEL.test(label) || isTimeInTwoLines(label, line) || isServingsInTwoLines(label, line);
    const isInList = block === 'ingredients' && hasMeasure(line) && isFood(line);
    if (isInList && /^serv(?:ings|es):?$/i.test(label)) {
      // Their number was in a field, and the first ingredient follows.
      lines[lines.length - 1] = line;
    } else if (isLabelled) {
      lines[lines.length - 1] = `${label.replace(/:$/, '')}: ${line}`;
    } else {
      lines.push(line);
      block = headingOf(line)?.block ?? block;
    }
  }
  return lines;
}

const STAMP = /^[([]?\d{1,2}:\d{2}(?::\d{2})?[)\]]?[\s:–-]+(?=\D|\d{1,2}[.)])/;
/**
 * "0:35 Ingredients" leads to a place in a video, whose steps may have such times, too. Dough that is folded at
 * 8:30 and at 9:00 keeps them.
 */
function withoutChapters(lines: string[]): string[] {
  if (!/^\W?0?0:/.test(lines.find((line) => STAMP.test(line)) ?? '')) return lines;
  let isAmongSteps = false;
  return lines.flatMap((line) => {
    if (!STAMP.test(line)) {
      isAmongSteps = headingOf(line)?.block === 'directions';
      return [line];
    }
    return isAmongSteps ? [line.replace(STAMP, '')] : [];
  });
}

/** Many pages have their parts side by side: "Ingredients" and "Nutrition" stand over the ingredients then. */
function withoutTabs(lines: string[]): string[] {
  const titles = lines.map((line) => {
    const { block, rest } = headingOf(line) ?? {};
    return rest === '' ? block : undefined;
  });
  const tab = titles.indexOf('ingredients') + 1;
  const length = titles.slice(tab).findIndex((title) => !title || title === 'ingredients');
  const next = lines[tab + length] ?? '';
  const isList = AMOUNT.test(next) && isFood(next) && !titles[tab + length + 1];
  return tab > 0 && length > 0 && isList ? lines.toSpliced(tab, length) : lines;
}

function withWholeItems(lines: string[]): string[] {
  const begin = lines.findIndex((line) => headingOf(line)?.block === 'ingredients') + 1;
  const length = lines.slice(begin).findIndex((line) => headingOf(line));
  if (begin === 0 || length < 0) return lines;
  const first = isOnlyServings(lines[begin] ?? '') ? begin + 1 : begin;
  const end = begin + length;
  return [...lines.slice(0, first), ...withAmounts(lines.slice(first, end)), ...lines.slice(end)];
}

/** "2 eggs, 1 cup milk, salt. Whisk it all. Fry." */
function withStepsApart(rest: string): string[] {
  const [list = ''] =
    /^(?:[^,，、،]+[,，、،]){2}.*?\p{L}{3}\)?(?:[.!] (?=\P{Ll})|。)/u.exec(rest) ?? [];
  return list ? [list.trim(), rest.slice(list.length)] : [rest];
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
