import type { Line } from '../../recipes/draft';
import { wordCount } from '../../recipes/words';
import { speaksOfCooking } from '../text/kitchenWork';
import { withoutCounting } from '../text/lineShapes';
import type { Row } from './row';
import type { IngredientList } from './shownIngredients';
import { stepsOf } from './stepLines';
import { type Range, stepSpan } from './stepSpan';

export type StepList = Range & { lines: Line[]; isAnnounced: boolean };

const MOST_LISTS = 40;

/** The steps that go with the ingredients: announced ones, or else what follows them. */
export function findSteps(
  rows: Row[],
  ingredients: IngredientList | undefined,
  from = 0,
): StepList | undefined {
  const read = (start: number, isAnnounced: boolean): StepList => {
    const steps = stepsOf(stepSpan(rows, start, ingredients));
    const lines = withoutCounting(steps.map(({ text, section }) => ({ text, section })));
    return { lines, start, end: (steps.at(-1)?.at ?? start) + 1, isAnnounced };
  };
  const lists: StepList[] = [];
  for (let i = from; i < rows.length && lists.length < MOST_LISTS; i++) {
    const { block, box } = rows[i] as Row;
    const beginsBox = !block && box.mark === 'directions' && rows[i - 1]?.box.marked !== box.marked;
    if (block !== 'directions' && !beginsBox) continue;
    const list = read(i, true);
    lists.push(list);
    // A plain heading may stand inside what a looser one began.
    const plain = rows.slice(i + 1, list.end).findIndex((row) => row.isPlainHeading);
    i = plain < 0 ? list.end - 1 : i + plain;
  }
  if (ingredients) {
    const behind = read(ingredients.end, false);
    lists.push({ ...behind, lines: [...ingredients.steps, ...behind.lines] });
  }
  const worth = ({ lines, start, isAnnounced }: StepList) => {
    const cooking = lines.filter(({ text }) => speaksOfCooking(text)).length;
    const length = lines.reduce((sum, { text }) => sum + wordCount(text), 0);
    const way = ingredients ? start - ingredients.end : 0;
    // A blog tells its steps in the story first, and again in the card that has the ingredients.
    const distance = way >= 0 ? Math.min(way / 10, 2) : 2;
    const heading = rows[start]?.isPlainHeading || rows[start]?.box.mark ? 5 : way < 0 ? 0 : 4;
    return (
      (isAnnounced ? heading : 0) +
      Math.min(cooking, 2) +
      Math.min(length / 10, 4) +
      Math.min(lines.length, 10) / 10 -
      distance
    );
  };
  return lists.filter(({ lines }) => lines.length > 0).sort((a, b) => worth(b) - worth(a))[0];
}
