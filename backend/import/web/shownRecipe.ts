import { emptyDraft, type Line, type RecipeDraft } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { comparable } from '../../recipes/words';
import { besideTimes, readFacts } from '../text/facts';
import { endsSentence } from '../text/lineShapes';
import { isOnlyServings, servingsIn } from '../text/servings';
import { isCollection, isRecipeBeyondDoubt } from './proof';
import type { Row } from './row';
import { isNamedIn } from './schemaOrg';
import { type IngredientList, ingredientLists } from './shownIngredients';
import { findSteps, type StepList } from './shownSteps';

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

  const all = partsIn(rows, lists);
  const parts = partsAround(rows, all, best);
  if (parts.length > 1) {
    const names = dishNames(rows, parts);
    draft.ingredients = parts.flatMap(({ list, title }, i) =>
      titled(list.lines, title || names[i]),
    );
    draft.directions = parts.flatMap(({ steps, title }, i) =>
      titled(steps.lines, title || names[i]),
    );
  }
  // Some pages have their steps above the ingredients.
  const end = Math.max(best.end, steps?.end ?? 0);
  const behind = rows.slice(end, end + BEHIND);
  // A link there leads to another dish, which may say what it serves.
  const next = behind.findIndex(({ isLink }) => isLink);
  const own = rows.slice(beginningOf(best, all, parts), next < 0 ? end + BEHIND : end + next);
  const start = own.indexOf(rows[best.start] as Row);
  const near = own
    .slice(Math.max(0, start - 25), start + 4)
    .map(({ text }) => text)
    .filter((text) => !isOfOthers(text) && !steps?.lines.some((step) => text.endsWith(step.text)));
  for (const [i, text] of near.entries()) {
    const next = near[i + 1] ?? '';
    // The value may be in a field, and "Personen" right above "1 Brokkoli".
    const isIngredient =
      isFood(next, language?.slice(0, 2)) && best.lines.some((line) => line.text === next);
    // A label and its value may stand in two boxes.
    if (!readFacts(text, draft) && text.length < 20 && !isIngredient)
      readFacts(`${text} ${next}`, draft);
  }
  draft.servings ??= servingsAmong(own, title);
  const recipes = lists.filter((list) => list.amounts >= 2 && list.edibles >= 2);
  return {
    draft,
    isCertain:
      isRecipeBeyondDoubt(rows, best, steps, language) && !isCollection(rows, title, recipes),
    isLikely: best.isAnnounced || (best.amounts >= 2 && best.edibles >= 2),
  };
}

/** Behind the steps, as many lines may still belong to the recipe. */
const BEHIND = 3;

/** Where the recipe before this one ends. */
function beginningOf(best: IngredientList, all: Part[], own: Part[]): number {
  const before = all.filter(
    (part) =>
      part.list.end <= best.start &&
      !own.includes(part) &&
      // The story may list the ingredients, too.
      shareIn(part.list.lines, best.lines) < 0.5,
  );
  return Math.max(0, ...before.map(({ steps }) => steps.end));
}

/** "25 Personen gefällt das", but not "4 kişi için" */
const VISITORS =
  /\b(?:by|from) \d+ people\b|\d people (?!as |or |with )\p{L}|^\P{L}*\d+ (?:personen|personnes|personas|persone|pessoas|personer|osób|osoby|человека?|kişi|orang) (?!için)\p{L}/iu;

/** "12 people made this", or a story of how many came, says nothing of the recipe. */
function isOfOthers(text: string): boolean {
  if (VISITORS.test(text)) return true;
  const beginnings = text.split(/[.!?,;|•·]\s+/).map((part) => part.split(' ', 4).join(' '));
  return endsSentence(text) && servingsIn(text) !== undefined && !beginnings.some(servingsIn);
}

/** Some pages say it above their story, or below the list. Two numbers are none. */
function servingsAmong(rows: Row[], title: string): number | undefined {
  const found = new Set<number | undefined>();
  let isOwn = true;
  for (const { text, box, block, isLink } of rows) {
    // Other dishes have titles of their own.
    if (box.rank !== undefined)
      isOwn = block === 'ingredients' || block === 'directions' || isNamedIn([title], text);
    if (!isOwn || isLink) continue;
    for (const fact of besideTimes(text.slice(0, 200)))
      if (fact.length < 40 && isOnlyServings(fact)) found.add(servingsIn(fact));
  }
  return found.size === 1 ? [...found][0] : undefined;
}

/** How many of the known lines are among these, from 0 to 1. */
export function shareIn(lines: Line[], known: Line[]): number {
  const all = comparable(lines.map(({ text }) => text).join(' '));
  return known.filter(({ text }) => all.includes(comparable(text))).length / (known.length || 1);
}

type Part = { list: IngredientList; steps: StepList; title: string };

/** The lists that have steps of their own. */
function partsIn(rows: Row[], lists: IngredientList[]): Part[] {
  const measured = lists.filter((list) => list.amounts >= 2 && list.edibles >= 2).slice(0, 12);
  return measured.flatMap((list, i) => {
    const own = rows.slice(0, measured[i + 1]?.start ?? rows.length);
    const steps = findSteps(own, list, list.end);
    const title = rows
      .slice(Math.max(0, list.start - 1), list.start + 1)
      .find((row) => !row.isPlainHeading && (row.isBold || (row.box.rank ?? 0) > 1));
    return steps ? [{ list, steps, title: title?.text.replace(/:$/, '') ?? '' }] : [];
  });
}

/** A cake and its frosting may each have their ingredients and their steps, one after the other. */
function partsAround(rows: Row[], parts: Part[], best: IngredientList): Part[] {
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

/** "Hummus", "Serves 4", "Ingredients": where each part has such a heading, they are dishes of their own. */
function dishNames(rows: Row[], parts: Part[]): string[] {
  const over = parts.map(({ list }) =>
    rows
      .slice(0, list.start)
      .findLast(({ isPlainHeading, text }) => !isPlainHeading && !isOnlyServings(text)),
  );
  const rank = over[0]?.box.rank;
  const areAlike = rank !== undefined && over.every((row) => row?.box.rank === rank);
  return areAlike ? over.map((row) => row?.text ?? '') : [];
}

const titled = (lines: Line[], title = '') =>
  lines.map(({ text, section }) => ({ text, section: section || title }));
