import { isFood } from '../../recipes/ingredients/aisles';
import { tidyLine } from '../../recipes/words';
import { beginsWithTime, isOnlyTime, readFacts } from './facts';
import type { Seen } from './guess';
import type { Block } from './headings';
import { AMOUNT, endsSentence } from './lineShapes';
import { isOnlyServings } from './servings';

const isLabelled = (line: string) =>
  /^(?:serves|servings|makes|yields?)\b|^\w+(?: time\b|:)/i.test(line) ||
  beginsWithTime(line) ||
  isOnlyServings(line);

/** Whether a line only tells the servings and times: they stand in short lines of their own. */
export function isFactLine(line: string, seen: Seen, block: Block | undefined): boolean {
  // Some pages have their times below the heading of the steps.
  if (block === 'directions') return seen.directions === 0 && isOnlyTime(line);
  if (block === 'notes') return false;
  const plain = tidyLine(line);
  const isIngredient = seen.about > 0 && AMOUNT.test(plain) && isFood(plain);
  // Behind the first ingredient, "2 servings rice" is another and "Bake 12 minutes" a step.
  const isInList = block === 'ingredients' || seen.ingredients > 0 || isIngredient;
  if (isInList && !isLabelled(plain)) return false;
  const facts = { servings: undefined, times: {} };
  if (!readFacts(line, facts)) return false;
  // "Soup for 4 people" is the name.
  if (seen.about === 0 && !isLabelled(plain) && !('total_time' in facts.times)) return false;
  // "Ready in twenty minutes, and nobody will believe you." belongs to the description.
  return line.length < 40 || !endsSentence(line);
}
