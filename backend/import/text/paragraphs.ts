import { isFood } from '../../recipes/ingredients/aisles';
import { tidyLine, wordCount } from '../../recipes/words';
import { beginsWithVerb, isShortFood } from './guess';
import { headingOf, isSectionTitle, speaksOfRecipe } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { hasAmount, isEdible } from './likeness';
import { endsSentence, isStep } from './lineShapes';
import { isOrder } from './orders';
import { plainLine } from './signs';

const linesIn = (part: string) =>
  part
    .split('\n')
    .map((line) => tidyLine(plainLine(line)))
    .filter((line) => /[\p{L}\p{N}]/u.test(line));

const isTold = (line: string) => isStep(line) || isOrder(line);
const isMeasured = (line: string) => hasAmount(line) && isEdible(line) && !isTold(line);

/** Whether a paragraph holds ingredients and nothing else. */
function isList(lines: string[]): boolean {
  const isBare = (line: string) => wordCount(line) < 7 && isFood(line) && !endsSentence(line);
  const foods = lines.filter((line) => isMeasured(line) || isBare(line));
  return lines.length > 1 && foods.length > lines.length / 2 && !lines.some(isTold);
}

/** "For the dough:", but not "Here is the recipe:" */
const isTitle = (line: string) => isSectionTitle(line, 'ingredients') && !speaksOfRecipe(line);

/** "Salt, to taste" may begin a list, but below "Hi Anna," or a link "Chicken soup" is the name of the dish. */
const beginsList = (line: string, name: string) =>
  isMeasured(line) ||
  isTitle(line) ||
  (isShortFood(line.replace(/[,(].*/, '')) && /[^.,:!?]$/.test(name));

/** "Cheers," over "Karen" is no step, but "Dress." and "Parsley" are, and "Serves 4" tells the servings. */
const isGreeting = (line: string) =>
  wordCount(line) < 4 &&
  !/\d|[.。]$/.test(line) &&
  !isFood(line) &&
  !isTold(line) &&
  !tellsKitchenWork(line, false);

/** The paragraphs that are the list, if empty lines keep it apart from all else. */
function listIn(lines: string[][]): [first: number, end: number] | undefined {
  const lists = lines.map((part, i) => i > 0 && isList(part));
  const [top, end] = [lists.indexOf(true), lists.lastIndexOf(true) + 1];
  // A title may stand apart from its list.
  const first = top > 1 && lines[top - 1]?.every(isTitle) ? top - 1 : top;
  const foods = lines.slice(top, end).flat();
  const isApart =
    top > 0 &&
    lists.slice(top, end).every(Boolean) &&
    beginsList(foods[0] ?? '', lines[0]?.[0] ?? '') &&
    // Without any amount, it may be what to buy.
    foods.some(isMeasured) &&
    // "Preheat the oven" is a step there, too.
    !lines.slice(1, first).flat().some(beginsWithVerb) &&
    // The very first line may be "Soup with 2 onions".
    !lines.some((part, i) => !lists[i] && part.slice(i === 0 ? 1 : 0).some(isMeasured));
  return isApart ? [first, end] : undefined;
}

/**
 * Where empty lines keep the list apart, all that stands in it is an ingredient: "Salt" above the first amount,
 * and "good oil for the pan" below the last. It gets the headings that it lacks.
 */
export function withListAnnounced(text: string): string {
  const announced = text.split('\n').map((line) => headingOf(line)?.block);
  if (announced.includes('ingredients')) return text;
  // The name may stand right above the list.
  const isNamedList = isMeasured(linesIn(text.split('\n', 2).join('\n'))[1] ?? '');
  const parts = (isNamedList ? text.replace('\n', '\n\n') : text).split(/\n\s*\n/);
  const lines = parts.map(linesIn);
  const [first, end] = listIn(lines) ?? [];
  if (!first || !end) return text;
  const steps = lines[end] ?? [];
  const hasSteps = headingOf(steps[0] ?? '')?.block === 'directions';
  const isCooked = hasSteps || steps.some((line) => tellsKitchenWork(line, false));
  if (!isCooked || hasSteps !== announced.includes('directions')) return text;
  const last = lines.findLastIndex((part) => part.length > 0);
  const isSigned = !hasSteps && last > end && lines[last]?.every(isGreeting);
  const told = isSigned ? parts.toSpliced(last, 0, 'Notes:') : parts;
  const whole = hasSteps ? told : told.toSpliced(end, 0, 'Directions:');
  return whole.toSpliced(first, 0, 'Ingredients:').join('\n\n');
}
