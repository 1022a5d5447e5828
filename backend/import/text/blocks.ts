import { hasMeasure } from '../../recipes/ingredients/numbers';
import { tidyLine, wordCount } from '../../recipes/words';
import { isFactLine, tellsServings } from './facts';
import { guess, isFoodList, isShortFood, type Seen } from './guess';
import {
  announcesPart,
  type Block,
  blockOfTitle,
  headingOf,
  isSectionTitle,
  saysRecipe,
  speaksOfRecipe,
} from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { hasAmount, isFigure, isNutrition } from './likeness';
import { endsSentence, isStep } from './lineShapes';
import { splitRun } from './lostLines';
import { saysFarewell } from './mail';
import { isNoDish } from './noDish';
import { isOrder } from './orders';
import { withNamesOfAll, withoutTranslation, withSecondNames } from './secondRecipe';
import { isOnlyServings, servingsIn } from './servings';
import { splitItems, splitOffSteps, splitSteps } from './splitting';
import { tellsHowLong } from './timed';

/** A part of the recipe; what stands above all others has its name and tells about it. */
export type Place = Block | 'about' | 'facts';
export type Placed = { text: string; place: Place; isHeading?: boolean };

/** Where each line belongs: by the headings, and without them by what the lines look like. */
export function placeLines(lines: string[]): Placed[] {
  const announced = new Set(lines.map((line) => headingOf(line)?.block));
  const story = endOfStory(lines);
  const parts = lines.flatMap((line, i) =>
    i < story ? [{ text: line }] : splitHeading(line, announced.has('directions')),
  );
  const lastList = parts.findLastIndex(({ heading }) => heading === 'ingredients');
  const seen: Seen = { about: 0, ingredients: 0, directions: 0 };
  let block: Block | undefined;
  let isSigned = false;
  const placed = parts.map(({ text, heading, place: known, isWhole }, i): Placed => {
    const next = parts[i + 1]?.text ?? '';
    const isBelowList = block === 'ingredients' && !announced.has('directions');
    // Above the list, "Macros: 520 cal, 45 g protein" is all that is said of them.
    if (isWhole && !block && seen.ingredients === 0 && !isFigure(next))
      return { text, place: heading ?? 'about' };
    // One line above may be the name of another list.
    const isBelowFoods = isBelowList
      ? seen.ingredients > 0
      : !(block || announced.has('directions') || seen.directions) &&
        seen.ingredients > 1 &&
        wordCount(text) < 8 &&
        !hasMeasure(next);
    const isHeading = heading !== undefined || (isBelowFoods && announcesSteps(text, next));
    if (isHeading) {
      block = heading ?? 'directions';
      seen.isServed ||= servingsIn(text) !== undefined;
      return { text, place: block, isHeading };
    }
    if (!known && seen.ingredients > 0 && isNutrition(text)) return { text, place: 'other' };
    const isBehindSteps = block === 'directions' && seen.directions > 0 && i > lastList;
    const isOfOther = isBehindSteps && isDishName(parts[i - 1]?.text ?? '');
    const isFact = !known && !isOfOther && isFactLine(text, seen, block);
    if (!known && !isFact && isBelowList && seen.ingredients > 0 && beginsSteps(text, next, seen))
      block = 'directions';
    const isGuessed = !known && !isFact && !block && !announced.has('ingredients');
    const guessed = isGuessed ? guess(text, next, seen) : undefined;
    const found = known ?? (isFact ? 'facts' : (block ?? guessed ?? 'about'));
    // "P.S. Brush it with egg before you bake it" goes on with the recipe.
    isSigned = (isSigned || (seen.directions > 0 && saysFarewell(text))) && !tellsWork(text);
    const place = isSigned && found === 'directions' ? 'about' : found;
    if (isCounted(place) && /\p{L}/u.test(text)) seen[place] += 1;
    seen.isInList = place === 'ingredients';
    seen.isServed ||= (place === 'facts' || place === 'about') && tellsServings(text);
    return { text, place };
  });
  const isAnnounced = announced.has('ingredients');
  const whole = isAnnounced ? placed : withShortSteps(withBareFoods(placed));
  const [list, steps] = [textsOf(whole, 'ingredients'), textsOf(whole, 'directions')];
  if (isNoDish(list, steps) || !(isAnnounced || isFoodList(list, steps)))
    return withShortSteps(placed.filter(({ place }) => place !== 'ingredients'));
  return isAnnounced ? withSecondNames(withoutTranslation(whole)) : withNamesOfAll(whole);
}

/** Nobody writes as many lines above a recipe, but a blog does. */
const LONG_STORY = 30;

/** A blog's story has headings like "Ingredients" and "How to make it", too. Only the recipe has amounts below. */
function endOfStory(lines: string[]): number {
  const list = lines.findIndex((line, i) => {
    const { block, rest } = headingOf(line) ?? {};
    if (block !== 'ingredients' && !announcesPart(line)) return false;
    const items = [rest, ...lines.slice(i + 1, i + 7)].flatMap((text) => text?.split(/[,;]/) ?? []);
    return items.filter(hasAmount).length > 1;
  });
  const hasSteps = lines.slice(list).some((line) => headingOf(line)?.block === 'directions');
  return list > LONG_STORY && hasSteps ? list : 0;
}

/** Behind the steps, "Serves 8" below "Lemon pie" is said of that one. */
const isDishName = (line: string) => !endsSentence(line) && !isOrder(tidyLine(line));

const tellsWork = (line: string) => isOrder(tidyLine(line)) || tellsKitchenWork(line, false);

const isCounted = (place: Place) =>
  place === 'about' || place === 'ingredients' || place === 'directions';

/** A line, or what it is if its own words say so. */
type Part = {
  text: string;
  heading?: Block;
  place?: Place;
  /** Whether a heading has what it announces in its own line. */
  isWhole?: boolean;
};

/** "Zutaten: 250 g Mehl, 2 Eier" as a heading and what stands below it. */
function splitHeading(line: string, hasSteps: boolean): Part[] {
  if (announcesPart(line)) return [{ text: line, heading: 'ingredients' }];
  const { block, rest = '' } = headingOf(line) ?? {};
  if (!block) return [{ text: line }];
  // A single remark, after which the list goes on.
  if (block === 'notes' && /^(?:tipp?|note):./i.test(line)) return [{ text: rest, place: block }];
  const heading = { text: line, heading: block };
  // "Ingredients: serves 4", "材料：2人分"
  if (!rest || isOnlyServings(rest)) return [heading];
  const below = (texts: string[], place: Place) => texts.map((text) => ({ text, place }));
  if (block === 'directions') return [heading, ...below(splitSteps(rest), block)];
  if (block === 'other') return [{ ...heading, isWhole: /[\d,]/.test(rest) }];
  if (block === 'notes') return [heading, ...below([rest], block)];
  const [list, steps] = hasSteps ? [rest] : splitOffSteps(rest);
  const items = splitItems(list);
  const parts = [heading, ...below(items.length > 1 ? items : splitRun(list), block)];
  if (!steps) return parts;
  return [...parts, { text: '', heading: 'directions' }, ...below(splitSteps(steps), 'directions')];
}

const isBareFood = ({ text, place }: Placed) => place === 'about' && isShortFood(text);

/**
 * "Feta", "olives" and "cucumber", one below the other, are ingredients where others stand below, or where the
 * next line cooks with them.
 */
function withBareFoods(lines: Placed[]): Placed[] {
  const end = lines.findIndex(({ place }) => place === 'ingredients' || place === 'directions');
  const start = Math.max(1, lines.slice(0, end).findLastIndex((line) => !isBareFood(line)) + 1);
  const next = lines[end];
  const isCooked = end - start > 2 && tellsKitchenWork(next?.text ?? '', false);
  const isList = isCooked || (end - start > 1 && next?.place === 'ingredients');
  return lines.map((line, i) =>
    isList && i >= start && i < end ? { ...line, place: 'ingredients' } : line,
  );
}

/**
 * "Frigo mezz'ora" between two steps is one as well; right above ingredients it would be a name. "cuajar" may
 * be the last one where none has a full stop.
 */
function withShortSteps(placed: Placed[]): Placed[] {
  const first = placed.findIndex(({ place }) => place === 'directions');
  const last = placed.findLastIndex(({ place }) => place === 'directions');
  const areNotes = placed.every(
    ({ text, place }) => place !== 'directions' || (!endsSentence(text) && wordCount(text) < 9),
  );
  const isShort = ({ text, place }: Placed, i: number) =>
    place === 'about' &&
    !saysFarewell(text) &&
    i > first &&
    (i < last
      ? placed[i + 1]?.place !== 'ingredients'
      : areNotes && first >= 0 && /^\p{Ll}[^!]*$/u.test(tidyLine(text)));
  return placed.map((line, i) => (isShort(line, i) ? { ...line, place: 'directions' } : line));
}

export const textsOf = (placed: Placed[], place: Place) =>
  placed.filter((line) => line.place === place && !line.isHeading).map(({ text }) => text);

/** "Recipe:" and "How to make pesto" have another meaning above the list, as "Sauce recipe:" has above more foods. */
const announcesSteps = (line: string, next: string) =>
  saysRecipe(line) ||
  (/[:：]$/.test(line) && speaksOfRecipe(line) && !hasMeasure(next)) ||
  (blockOfTitle(line) === 'directions' && !isSectionTitle(line, 'ingredients'));

/** Steps may have no heading but numbers, which the ingredients don't have then. */
function beginsSteps(line: string, next: string, { ingredients }: Seen): boolean {
  const isFirst = /^(?:1\s?[.)、．](?!\d)|①)/.test(line) && ingredients > 1;
  if (isStep(line) || isOrder(tidyLine(line))) return true;
  return (isFirst && !hasMeasure(line)) || (tellsHowLong(line) && !hasMeasure(next));
}
