import { emptyDraft, isRecipe, type RecipeDraft } from '../recipes/draft';
import { appRecipes } from './web/appRecipes';
import { type Element, elementsOf, parseHtml } from './web/html';
import { flatten } from './web/items';
import { betterIngredients, betterSteps, withTitles } from './web/mending';
import { readMicrodata } from './web/microdata';
import { meta, pageLanguage, readNotes, titlesOf, withPageFacts } from './web/pageFacts';
import { rowsOf } from './web/rows';
import { isNamedIn, readSchemaRecipe } from './web/schemaOrg';
import { readAppData, readJsonData } from './web/scripts';
import { readShownRecipe } from './web/shownRecipe';

const isWhole = (draft: RecipeDraft | undefined) =>
  draft !== undefined && draft.ingredients.length > 1 && draft.directions.length > 0;

/**
 * The recipe of a web page. What its data tells machines holds; what that lacks is read from what
 * the page shows, and last from the data that its scripts would draw.
 */
export function readRecipePage(html: string, url: string): RecipeDraft | undefined {
  // Plain text has its lines without any tags.
  const page = parseHtml(/<[a-z!]/i.test(html) ? html : `<pre>${html}`);
  const elements = elementsOf(page);
  const titles = titlesOf(elements);
  const rows = rowsOf(page);
  const given = readData(elements, titles);
  const shown = readShownRecipe(
    rows,
    titles[0] ?? '',
    pageLanguage(elements),
    given?.ingredients ?? [],
  );

  // A page that calls itself a recipe needs no further proof; a teaser's data is none.
  const isDeclared = given && (given.ingredients.length > 0 || isNamedIn(titles, given.name));
  const seen = shown.isCertain || (isDeclared && shown.isLikely) ? shown.draft : emptyDraft();
  const directions = isDeclared ? shown.draft.directions : seen.directions;
  const base = isDeclared ? given : { ...seen, description: meta(elements, 'og:description') };
  let draft: RecipeDraft = {
    ...base,
    // "1 loaf" says nothing of those who eat it.
    servings: base.servings === 1 ? (seen.servings ?? 1) : (base.servings ?? seen.servings),
    times: base.times.total_time ? base.times : { ...base.times, ...seen.times },
    ingredients: betterIngredients(
      withTitles(base.ingredients, rows, 'ingredients'),
      seen.ingredients,
    ),
    directions: betterSteps(withTitles(base.directions, rows, 'directions'), directions),
  };
  if (!isWhole(draft)) draft = withAppData(draft, elements, titles);
  if (!isRecipe(draft)) return undefined;
  return {
    ...withPageFacts(draft, elements, url),
    name: draft.name || titles[0] || rows[0]?.text.slice(0, 100) || 'Recipe',
    notes: [...draft.notes, ...readNotes(elements)],
  };
}

/** A page may describe its recipe twice, and each time leave out something else. */
function readData(elements: Element[], titles: string[]): RecipeDraft | undefined {
  const linked = readSchemaRecipe(flatten(readJsonData(elements)), titles);
  if (isWhole(linked)) return linked;
  const marked = readSchemaRecipe(readMicrodata(elements), titles);
  return linked && marked ? filled(linked, marked) : (linked ?? marked);
}

function withAppData(draft: RecipeDraft, elements: Element[], titles: string[]): RecipeDraft {
  const recipes = appRecipes(readAppData(elements));
  const found = readSchemaRecipe(recipes, titles);
  // The application of a page that lists recipes knows them all.
  const isOwn =
    found &&
    (isNamedIn(titles, found.name) ||
      (recipes.length === 1 && !elements.some(({ tagName }) => tagName === 'h1')));
  return isOwn ? filled(draft, found) : draft;
}

const filled = (draft: RecipeDraft, other: RecipeDraft): RecipeDraft => ({
  ...draft,
  name: draft.name || other.name,
  description: draft.description || other.description,
  author: draft.author || other.author,
  servings: draft.servings ?? other.servings,
  nutrition: draft.nutrition ?? other.nutrition,
  times: draft.times.total_time ? draft.times : other.times,
  pictures: draft.pictures.length > 0 ? draft.pictures : other.pictures,
  ingredients: betterIngredients(draft.ingredients, other.ingredients),
  directions: betterSteps(draft.directions, other.directions),
});
