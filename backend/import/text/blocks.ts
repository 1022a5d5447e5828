import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure } from '../../recipes/ingredients/numbers';
import { tidyLine } from '../../recipes/words';
import { beginsWithTime, isOnlyTime, readFacts } from './facts';
import { guess, isFoodList, type Seen } from './guess';
import { type Block, headingOf, saysRecipe } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { AMOUNT, endsSentence, isParagraph, isStep } from './lineShapes';
import { splitRun } from './lostLines';
import { isOrder } from './orders';
import { isOnlyServings } from './servings';
import { splitItems, splitSteps } from './splitting';
import { withoutTranslation } from './translation';

/** A part of the recipe; what stands above all others has its name and tells about it. */
export type Place = Block | 'about' | 'facts';
export type Placed = { text: string; place: Place; isHeading?: boolean };

/** Where each line belongs: by the headings, and without them by what the lines look like. */
export function placeLines(lines: string[]): Placed[] {
  const announced = new Set(lines.map((line) => headingOf(line)?.block));
  const placed: Placed[] = [];
  const seen: Seen = { about: 0, ingredients: 0, directions: 0 };
  let block: Block | undefined;
  const place = (text: string, into: Place) => {
    placed.push({ text, place: into });
    if (into in seen && /\p{L}/u.test(text)) seen[into as keyof Seen] += 1;
  };

  for (const [i, line] of lines.entries()) {
    const heading = headingOf(line);
    /** Whether the steps have no heading, and so follow the ingredients somewhere. */
    const isAllBelow = (heading?.block ?? block) === 'ingredients' && !announced.has('directions');
    if (heading?.block === 'notes' && /^(?:tipp?|note):./i.test(line)) {
      // A single remark, after which the list goes on.
      place(heading.rest, 'notes');
    } else if (heading) {
      block = heading.block;
      placed.push({ text: line, place: block, isHeading: true });
      // "Ingredients: serves 4", "材料：2人分"
      const rest = isOnlyServings(heading.rest) ? '' : heading.rest;
      const [list = '', steps = ''] = isAllBelow ? withStepsApart(rest) : [rest];
      for (const item of splitRest(list, block)) place(item, block);
      if (steps) block = 'directions';
      for (const step of splitSteps(steps)) place(step, 'directions');
    } else if (isAllBelow && seen.ingredients > 0 && saysRecipe(line)) {
      block = 'directions';
    } else {
      const hasFacts = tellsFacts(line, seen, block);
      if (hasFacts) place(line, 'facts');
      if (hasFacts && saysNoMore(line, seen)) continue;
      if (isAllBelow && beginsSteps(line, seen)) block = 'directions';
      const guessed = announced.has('ingredients')
        ? undefined
        : guess(line, lines[i + 1] ?? '', seen);
      place(line, block ?? guessed ?? 'about');
    }
  }
  const isSure =
    announced.has('ingredients') ||
    isFoodList(textsOf(placed, 'ingredients'), textsOf(placed, 'directions'));
  return isSure ? withoutTranslation(placed) : withBareFoods(placed);
}

/** "Feta", "olives" and "cucumber", one below the other, are ingredients where the next line cooks with them. */
function withBareFoods(placed: Placed[]): Placed[] {
  const others = placed.filter(({ place }) => place !== 'ingredients');
  const end = others.findIndex(({ place }) => place === 'directions');
  const isBareFood = ({ text, place }: Placed) =>
    place === 'about' && text.split(' ').length < 4 && !endsSentence(text) && isFood(text);
  const start = others.slice(0, end).findLastIndex((line) => !isBareFood(line)) + 1;
  const isCooked = end - start > 2 && tellsKitchenWork(others[end]?.text ?? '', false);
  return others.map((line, i) =>
    isCooked && i >= Math.max(1, start) && i < end ? { ...line, place: 'ingredients' } : line,
  );
}

export const textsOf = (placed: Placed[], place: Place) =>
  placed.filter((line) => line.place === place && !line.isHeading).map(({ text }) => text);

/** Steps may have no heading but numbers, which the ingredients don't have then. */
function beginsSteps(line: string, { ingredients }: Seen): boolean {
  const isFirst = /^(?:1\s?[.)、．](?!\d)|①)/.test(line) && ingredients > 1;
  return (
    isStep(line) || isOrder(tidyLine(line)) || isParagraph(line) || (isFirst && !hasMeasure(line))
  );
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
  if (block !== 'ingredients') return [rest];
  const items = splitItems(rest);
  return items.length > 1 ? items : splitRun(rest);
}

const isLabelled = (line: string) =>
  /^(?:serves|servings|makes|yields?)\b|^\w+(?: time\b|:)/i.test(line) ||
  beginsWithTime(line) ||
  isOnlyServings(line);

/** Servings and times stand in short lines of their own. */
function tellsFacts(line: string, seen: Seen, block: Block | undefined): boolean {
  // Some pages have their times below the heading of the steps.
  if (block === 'directions' && seen.directions === 0 && isOnlyTime(line)) return true;
  if (block === 'directions' || block === 'notes') return false;
  const plain = tidyLine(line);
  const isIngredient = seen.about > 0 && AMOUNT.test(plain) && isFood(plain);
  // Behind the first ingredient, "2 servings rice" is another and "Bake 12 minutes" a step.
  const isInList = block === 'ingredients' || seen.ingredients > 0 || isIngredient;
  return (!isInList || isLabelled(plain)) && readFacts(line, { servings: undefined, times: {} });
}

function saysNoMore(line: string, { about }: Seen): boolean {
  const facts = { servings: undefined, times: {} };
  readFacts(line, facts);
  // "Soup for 4 people" is the name.
  if (about === 0 && !isLabelled(tidyLine(line)) && !('total_time' in facts.times)) return false;
  // "Ready in twenty minutes, and nobody will believe you." belongs to the description.
  return line.length < 40 || !/[.!]$/.test(line);
}
