import { isFood } from '../../recipes/ingredients/aisles';
import { isBareAmount } from '../../recipes/ingredients/numbers';
import { wordCount } from '../../recipes/words';
import { endsSentence, STEP_LABEL } from '../text/lineShapes';
import { groupOf, isListed, type Row } from './row';

const NEEDS = /need/i;
const TOOL = /\b(?:tins?|pans?|dish|trays?|moulds?|paper)$/i;

/** Whether something else begins with a row, behind the ingredients from `heading` to `last`. */
export function endsList(
  row: Row,
  heading: Row | undefined,
  last: Row | undefined,
  next: Row | undefined,
): boolean {
  const { block, box, text } = row;
  if (last && isListed(row) && groupOf(row) === groupOf(last) && !row.isPlainHeading) return false;
  if (block === 'ingredients') return last !== undefined && isOverOtherList(row, heading, next);
  // "To make the sauce:" may stand over more ingredients.
  const isOverAmount =
    next?.hasAmount && !(/^1 \P{Ll}/u.test(next.text) && endsSentence(next.text));
  if (block)
    return row.rest ? block === 'directions' : Boolean(row.isPlainHeading || !isOverAmount);
  if (!last) return false;
  const isStepNumber = STEP_LABEL.test(text) && !isBareAmount(text);
  return isStepNumber || (box.mark === 'directions' && last.box.mark !== 'directions');
}

/** A second heading may be over the rest of the list, or over the same one for another screen. */
function isOverOtherList(row: Row, heading: Row | undefined, next: Row | undefined): boolean {
  if (!heading || !next || row.text === heading.text) return true;
  const isOverFood = wordCount(next.text) < 5 && isFood(next.text) && !TOOL.test(next.text);
  // Beside "Ingredients", "You will need" is mostly over the tools.
  if (
    heading.isPlainHeading &&
    row.isPlainHeading &&
    NEEDS.test(heading.text) !== NEEDS.test(row.text)
  ) {
    return !(NEEDS.test(row.text) && isOverFood);
  }
  const isBeside = (row.box.rank ?? 9) <= (heading.box.rank ?? 0);
  return isBeside && !next.hasAmount && !isOverFood;
}
