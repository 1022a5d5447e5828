import { isFood } from '../../recipes/ingredients/aisles';
import { tidyLine, wordCount } from '../../recipes/words';
import { headingOf } from './headings';
import { tellsKitchenWork } from './kitchenWork';
import { hasAmount, isEdible } from './likeness';
import { isStep } from './lineShapes';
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
  const foods = lines.filter((line) => isMeasured(line) || (wordCount(line) < 7 && isFood(line)));
  return lines.length > 1 && foods.length > lines.length / 2 && !lines.some(isTold);
}

/** "Cheers," over "Karen" is no step, but "Dress." and "Parsley" are. */
const isGreeting = (line: string) =>
  wordCount(line) < 4 &&
  !/[.。]$/.test(line) &&
  !isFood(line) &&
  !isTold(line) &&
  !tellsKitchenWork(line, false);

/**
 * Where empty lines keep the list apart, all that stands in it is an ingredient: "Salt" above the first amount,
 * and "good oil for the pan" below the last. It gets the headings that it lacks.
 */
export function withListAnnounced(text: string): string {
  const announced = text.split('\n').map((line) => headingOf(line)?.block);
  if (announced.includes('ingredients')) return text;
  // The name may stand right above the list.
  const isNamedList = isMeasured(linesIn(text)[1] ?? '');
  const parts = (isNamedList ? text.replace('\n', '\n\n') : text).split(/\n\s*\n/);
  const lines = parts.map(linesIn);
  const lists = lines.map((part, i) => i > 0 && isList(part));
  const [first, end] = [lists.indexOf(true), lists.lastIndexOf(true) + 1];
  const steps = lines[end] ?? [];
  const hasSteps = headingOf(steps[0] ?? '')?.block === 'directions';
  const isApart =
    first > 0 &&
    lists.slice(first, end).every(Boolean) &&
    (hasSteps || steps.some((line) => tellsKitchenWork(line, false))) &&
    hasSteps === announced.includes('directions') &&
    !lines.some((part, i) => i > 0 && !lists[i] && part.some(isMeasured));
  if (!isApart) return text;
  const last = lines.findLastIndex((part) => part.length > 0);
  const isSigned = !hasSteps && last > end && lines[last]?.every(isGreeting);
  const told = isSigned ? parts.toSpliced(last, 0, 'Notes:') : parts;
  const whole = hasSteps ? told : told.toSpliced(end, 0, 'Directions:');
  return whole.toSpliced(first, 0, 'Ingredients:').join('\n\n');
}
