import { emptyDraft, type Line, type RecipeDraft } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { comparable } from '../../recipes/words';
import { readFacts } from '../text/facts';
import { isOnlyServings, servingsIn } from '../text/servings';
import { isCollection, isRecipeBeyondDoubt } from './proof';
import type { Row } from './row';
import { type IngredientList, ingredientLists } from './shownIngredients';
import { findSteps } from './shownSteps';

export type Shown = {
  draft: RecipeDraft;
  /** It is a recipe beyond doubt, even on a page whose data says nothing of one. */
  isCertain: boolean;
  /** Its ingredients are good enough where the data says that there is a recipe. */
  isLikely: boolean;
};

/** The recipe as a person finds it on the page. `known` are its ingredients by the page's data. */
export function readShownRecipe(
  rows: Row[],
  title: string,
  language: string | undefined,
  known: Line[],
): Shown {
  const lists = ingredientLists(rows);
  const worth = ({ lines, amounts, edibles, isAnnounced }: IngredientList) =>
    amounts +
    Math.min(edibles, amounts + 5) * 2 -
    lines.length / 2 +
    (isAnnounced ? 6 : 0) +
    shareIn(lines, known) * 50;
  const [best] = [...lists].sort((a, b) => worth(b) - worth(a));
  const steps = findSteps(rows, best);
  const draft = { ...emptyDraft(), ingredients: best?.lines ?? [], directions: steps?.lines ?? [] };
  if (!best) return { draft, isCertain: false, isLikely: false };

  const parts = partsAround(rows, lists, best);
  if (parts.length > 1) {
    draft.ingredients = parts.flatMap(({ list, title }) => titled(list.lines, title));
    draft.directions = parts.flatMap(({ steps, title }) => titled(steps.lines, title));
  }
  const near = rows.slice(Math.max(0, best.start - 25), best.start + 4).map(({ text }) => text);
  for (const [i, text] of near.entries()) {
    const next = near[i + 1] ?? '';
    // The value may be in a field, and "Personen" right above "1 Brokkoli".
    const isIngredient =
      isFood(next, language?.slice(0, 2)) && best.lines.some((line) => line.text === next);
    // A label and its value may stand in two boxes.
    if (!readFacts(text, draft) && text.length < 20 && !isIngredient)
      readFacts(`${text} ${next}`, draft);
  }
  // Others say it below the list, or above their story.
  const said = rows.find(({ text }) => text.length < 40 && isOnlyServings(text));
  draft.servings ??= said && servingsIn(said.text);
  const recipes = lists.filter((list) => list.amounts >= 2 && list.edibles >= 2);
  return {
    draft,
    isCertain:
      isRecipeBeyondDoubt(rows, best, steps, language) && !isCollection(rows, title, recipes),
    isLikely: best.isAnnounced || (best.amounts >= 2 && best.edibles >= 2),
  };
}

/** How many of the known lines are among these, from 0 to 1. */
export function shareIn(lines: Line[], known: Line[]): number {
  const all = comparable(lines.map(({ text }) => text).join(' '));
  return known.filter(({ text }) => all.includes(comparable(text))).length / (known.length || 1);
}

/** A cake and its frosting may each have their ingredients and their steps, one after the other. */
function partsAround(rows: Row[], lists: IngredientList[], best: IngredientList) {
  const measured = lists.filter((list) => list.amounts >= 2 && list.edibles >= 2).slice(0, 12);
  const parts = measured.flatMap((list, i) => {
    const own = rows.slice(0, measured[i + 1]?.start ?? rows.length);
    const steps = findSteps(own, list, list.end);
    const title = rows
      .slice(Math.max(0, list.start - 1), list.start + 1)
      .find((row) => !row.isPlainHeading && (row.isBold || (row.box.rank ?? 0) > 1));
    return steps ? [{ list, steps, title: title?.text.replace(/:$/, '') ?? '' }] : [];
  });
  const follows = (i: number) => {
    const [before, part] = [parts[i - 1], parts[i]];
    if (!before || !part || part.list.start - before.steps.end > 2) return false;
    const isAlike = rows[part.list.end - 1]?.box.path === rows[before.list.end - 1]?.box.path;
    return isAlike && shareIn(part.list.lines, before.list.lines) < 0.5;
  };
  let from = parts.findIndex(({ list }) => list === best);
  if (from < 0) return [];
  let to = from + 1;
  while (follows(from)) from--;
  while (follows(to)) to++;
  return parts.slice(from, to);
}

const titled = (lines: Line[], title: string) =>
  lines.map(({ text, section }) => ({ text, section: section || title }));
