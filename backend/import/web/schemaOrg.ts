import type { RecipeDraft } from '../../recipes/draft';
import { comparable } from '../../recipes/words';
import { completeTimes, readMinutes } from '../durations';
import { withoutCruft } from '../text/cruft';
import { servingsIn } from '../text/servings';
import { flatten, type Item, isA, isItem, listOf, type Resolve, textIn } from './items';
import { valuesIn } from './looseJson';
import { picturesIn } from './pictureAddresses';
import { readIngredients } from './schemaIngredients';
import { readNutrition } from './schemaNutrition';
import { readSteps } from './schemaSteps';

const MOST_RECIPES = 40;

/** Some leave out the type, or call a recipe an article, and give its fields all the same. */
const isRecipeItem = (item: Item) => isA(item, 'Recipe') || 'recipeIngredient' in item;

/** Whether a name is that of the page, which may say more around it. */
export function isNamedIn(titles: string[], name: string): boolean {
  const sought = comparable(name);
  const fits = (title: string) =>
    title.includes(sought) || (title.length > 5 && sought.includes(title));
  return sought !== '' && titles.map(comparable).some(fits);
}

/** The recipe that a page is about, among the things that it describes. */
export function readSchemaRecipe(items: Item[], titles: string[]): RecipeDraft | undefined {
  const known = items.filter((item) => '@id' in item && Object.keys(item).length > 2);
  const byId = new Map(known.map((item) => [item['@id'], item]));
  const resolve: Resolve = (value) =>
    isItem(value) && Object.keys(value).every((key) => key === '@id' || key === '@type')
      ? (byId.get(value['@id']) ?? value)
      : value;
  const listed = new Set(flatten(items.filter((item) => isA(item, 'ItemList'))));
  const recipes = items.filter(isRecipeItem);
  // What a page lists beside others is a teaser, however much it tells.
  const own = recipes.filter(
    (item) => recipes.length === 1 || !listed.has(item) || isNamedIn(titles, textIn(item.name)),
  );
  const drafts = own.slice(0, MOST_RECIPES).map((item) => toDraft(item, resolve));
  const worth = ({ name, ingredients, directions }: RecipeDraft) =>
    (ingredients.length > 0 ? 4000 : 0) +
    (directions.length > 0 ? 2000 : 0) +
    (isNamedIn(titles, name) ? 1000 : 0) +
    // The first is mostly the author's own, though it may be told again and better.
    (name === drafts[0]?.name ? 500 : 0) +
    ingredients.length;
  return [...drafts].sort((a, b) => worth(b) - worth(a))[0];
}

function toDraft(item: Item, resolve: Resolve): RecipeDraft {
  const fields = new Map(
    Object.entries(item).map(([key, value]) => [key.toLowerCase().replace(/^.*[:/]/, ''), value]),
  );
  const field = (...names: string[]) =>
    names.map((name) => fields.get(name)).find((value) => listOf(value).some(Boolean));
  const minutes = (...names: string[]) => readMinutes(textIn(field(...names)));
  const list = (...names: string[]) => asMeant(field(...names));
  const steps = list('recipeinstructions', 'recipeinstruction', 'instructions', 'step', 'steps');
  return {
    name: textIn(field('name', 'headline')).replace(/\s+/g, ' '),
    description: textIn(field('description', 'summary'))
      .split('\n')
      .map(withoutCruft)
      .filter(Boolean)
      .join('\n'),
    times: completeTimes(
      minutes('preptime'),
      minutes('cooktime'),
      minutes('totaltime', 'duration'),
    ),
    servings: readServings(field('recipeyield', 'yield')),
    ingredients: readIngredients(
      list('recipeingredient', 'recipeingredients', 'ingredients', 'ingredient'),
    ),
    directions: readSteps(steps, resolve),
    notes: flatten(steps)
      .filter((step) => isA(step, 'HowToTip'))
      .map(({ text }) => textIn(text)),
    pictures: picturesIn(listOf(field('image', 'photo', 'thumbnailurl')).map(resolve)),
    author: textIn(listOf(field('author', 'publisher')).map(resolve)),
    nutrition: readNutrition(resolve(listOf(field('nutrition'))[0])),
    language: /^[a-z]{2,3}(?:[-_]\w+)?$/i.exec(textIn(field('inlanguage')))?.[0],
  };
}

/** A list may be written into a text, or be there twice, for two sizes of screen. */
function asMeant(list: unknown): unknown {
  if (typeof list === 'string' && /^\s*\[\s*["{]/.test(list)) return valuesIn(list)[0] ?? list;
  if (!Array.isArray(list)) return list;
  const words = list.map((entry) => (isItem(entry) ? entry.text || undefined : entry));
  const half = list.length / 2;
  const isTwice = words.every((text, i) => typeof text === 'string' && text === words[i % half]);
  return isTwice && Number.isInteger(half) ? list.slice(0, half) : list;
}

function readServings(value: unknown): number | undefined {
  const all = listOf(value).map(textIn).join(' ').slice(0, 200);
  // Many pages give "2" beside "2 dozen".
  const text = all.replace(/^(\d+) (?=\1 dozen)/i, '');
  // "1 9-inch pie (8 servings)", "2 dozen", "4-6", "Four servings"
  const ways = [text, `makes ${text.replace(/^\D+/, '')}`, `makes ${text}`];
  return ways.map(servingsIn).find(Boolean);
}
