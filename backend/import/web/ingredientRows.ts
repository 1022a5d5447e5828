import { wordCount } from '../../recipes/words';
import { readFacts } from '../text/facts';
import { speaksOfCooking } from '../text/kitchenWork';
import { isEdible } from '../text/likeness';
import { endsSentence, isStep, NUMBERED } from '../text/lineShapes';
import { groupOf, isAlike, isListed, isProse, isTeaser, type Row } from './row';

/** "Serves 4", "Prep: 10 min" */
export const isFact = (text: string) =>
  wordCount(text) < 9 &&
  readFacts(text, { servings: undefined, times: {} }) &&
  (!isEdible(text) || /^(?:makes|serves|yield)/i.test(text));

function shareOfAmounts(rows: Row[], row: Row): number {
  const { start = 0, end = 0 } = groupOf(row) ?? {};
  const group = rows.slice(start, Math.min(end, start + 100));
  return group.filter(({ hasAmount }) => hasAmount).length / (group.length || 1);
}

/**
 * Whether a row is an ingredient, given the last one. A line with an amount speaks for itself;
 * "salt" is known by the company it keeps.
 */
export function belongs(
  rows: Row[],
  at: number,
  last: Row | undefined,
  isAnnounced: boolean,
): boolean {
  const row = rows[at] as Row;
  const { text, box } = row;
  if (!/\p{L}/u.test(text)) return false;
  const isMarked = box.mark === 'ingredients';
  const isLikeLast = !last || isAlike(row, last);
  if (box.mark && !isMarked && (last ? box.mark !== last.box.mark : !row.hasAmount)) return false;
  if (last?.box.mark === 'ingredients' && !isMarked && !(isLikeLast && shareOfAmounts(rows, row)))
    return false;
  if (last && isListed(row) && groupOf(row) === groupOf(last)) return true;
  if (isTeaser(row) && !isMarked && !(isAnnounced && isLikeLast)) return false;
  if (isListed(row)) {
    if (shareOfAmounts(rows, row) >= 0.3) return !last || isLikeLast || isMarked || isEdible(text);
    const { start = at, end = at } = groupOf(row) ?? {};
    const isOfSteps = !isMarked && rows.slice(start, Math.min(end, start + 30)).some(isProse);
    return (
      !isOfSteps &&
      (isMarked ||
        (rows[at - 1]?.block === 'ingredients' && !row.isLink) ||
        (isLikeLast &&
          (last ? !row.isLink && box.outer?.tag === last.box.outer?.tag : isAnnounced)))
    );
  }
  // "8 pieces" over a list is what the recipe makes.
  const below = rows[at + 1];
  if (!last && below?.hasAmount && isListed(below) && !isEdible(text)) return false;
  if (row.hasAmount) return isLikeLast || isMarked || isEdible(text);

  return isNameAlone(rows, at, last, isAnnounced);
}

/** Whether a line outside a list and without an amount is an ingredient all the same. */
function isNameAlone(rows: Row[], at: number, last: Row | undefined, isAnnounced: boolean) {
  const row = rows[at] as Row;
  const { text, box } = row;
  const words = wordCount(text);
  const leads = rows.slice(at + 1, at + 3).some((next) => next.hasAmount && isAlike(row, next));
  const isSentence = endsSentence(text) && !/\bto (?:serve|taste)|\bfor\b/i.test(text);
  // In any language, the first full stop behind lines that have none is that of a step.
  const isFirstSentence = last && !endsSentence(last.text) && words > 3 && !leads;
  if (NUMBERED.test(text) || (isSentence && (isFirstSentence || speaksOfCooking(text))))
    return false;
  const isBetween = leads && rows[at - 1] === last && !isStep(text) && isEdible(text);
  if ((words > 12 || isProse(row)) && !isBetween) return false;
  if (!last) return isAnnounced && !endsSentence(text) && (leads || (isEdible(text) && words < 5));
  const follows = rows[at - 1] === last || !isProse(rows[at - 1] ?? row);
  return isAlike(row, last) && !isListed(last) && (box.mark === 'ingredients' || follows);
}
