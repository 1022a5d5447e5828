import type { Nutrition } from '#/core/recipes/records';
import { isCruft, withoutCruft } from './cruft';
import type { Line, RecipeDraft } from './draft';
import { completeTimes, readMinutes } from './durations';
import { plainText } from './html';
import { tidyLine } from './ingredientLine';
import { type NutrientName, nutritionOf } from './nutrients';
import { isSectionTitle, sectionTitle, splitList, splitSteps, withoutNumber } from './recipeText';

type Item = Record<string, unknown>;

const isItem = (value: unknown): value is Item =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const listOf = (value: unknown): unknown[] =>
  value === undefined || value === null ? [] : [value].flat(3);
const typesOf = ({ '@type': type }: Item) =>
  listOf(type).map((name) => String(name).split(/[/:]/).pop());

const isTip = (item: Item) => typesOf(item).includes('HowToTip');

/** Every thing in a page's data, however deep it lies. */
export function flatten(data: unknown): Item[] {
  if (Array.isArray(data)) return data.flatMap(flatten);
  if (!isItem(data)) return [];
  return [data, ...Object.values(data).flatMap(flatten)];
}

/** The recipe among the things that a page describes; the fullest where there are several. */
export function readSchemaRecipe(items: Item[]): RecipeDraft | undefined {
  const byId = new Map(
    items.filter((item) => Object.keys(item).length > 1).map((item) => [item['@id'], item]),
  );
  const resolve = (value: unknown): unknown =>
    isItem(value) && Object.keys(value).length === 1 ? (byId.get(value['@id']) ?? value) : value;
  const drafts = items
    .filter((item) => typesOf(item).includes('Recipe'))
    .map((item) => toDraft(item, resolve));
  const size = ({ ingredients, directions }: RecipeDraft) => ingredients.length + directions.length;
  return drafts.sort((a, b) => size(b) - size(a))[0];
}

function toDraft(recipe: Item, resolve: (value: unknown) => unknown): RecipeDraft {
  const minutes = (value: unknown) => readMinutes(plainText(listOf(value)[0]));
  const [author] = listOf(recipe.author ?? recipe.publisher).map(resolve);
  return {
    name: plainText(listOf(recipe.name ?? recipe.headline)[0]).replace(/\s+/g, ' '),
    description: plainText(listOf(recipe.description)[0])
      .split('\n')
      .map(withoutCruft)
      .filter(Boolean)
      .join('\n'),
    times: completeTimes(
      minutes(recipe.prepTime),
      minutes(recipe.cookTime),
      minutes(recipe.totalTime),
    ),
    servings: readServings(recipe.recipeYield ?? recipe.yield),
    ingredients: readIngredients(recipe.recipeIngredient ?? recipe.ingredients),
    directions: readSteps(recipe.recipeInstructions, '', resolve),
    notes: flatten(recipe.recipeInstructions)
      .filter(isTip)
      .map(({ text }) => plainText(text)),
    pictures: readPictures(recipe.image, resolve),
    author: plainText(isItem(author) ? author.name : author),
    nutrition: readNutrition(resolve(recipe.nutrition)),
    language: plainText(recipe.inLanguage) || undefined,
  };
}

function readServings(value: unknown): number | undefined {
  const text = listOf(value).map(plainText).join(' ');
  // "1 9-inch pie (8 servings)", "2 dozen", "4-6"
  const named = /(\d+)(?:\s*(?:[-–]|to)\s*\d+)?\s*(?:servings|portions|people)|serves (\d+)/i.exec(
    text,
  );
  const [, first, dozens] = /(\d+)( dozen)?/i.exec(text) ?? [];
  const count = named ? Number(named[1] ?? named[2]) : Number(first) * (dozens ? 12 : 1);
  return count > 0 && count < 200 ? count : undefined;
}

const ingredientText = (entry: unknown) =>
  isItem(entry)
    ? [entry.value, entry.unitText, entry.name].map(plainText).join(' ')
    : plainText(entry);

function readIngredients(value: unknown): Line[] {
  let section = '';
  const lines: Line[] = [];
  const written = listOf(value).flatMap((entry) => ingredientText(entry).split('\n'));
  for (const line of written.length === 1 ? written.flatMap(splitList) : written) {
    const text = tidyLine(line.replaceAll('**', ''));
    if (isSectionTitle(text, 'ingredients')) section = sectionTitle(text);
    else if (text && !isCruft(text)) lines.push({ text, section });
  }
  return lines;
}

/** Instructions come as one text, as texts, as steps, and as sections with steps of their own. */
function readSteps(value: unknown, section: string, resolve: (value: unknown) => unknown): Line[] {
  let current = section;
  const linesIn = (texts: string[]): Line[] =>
    texts.flatMap((text) => {
      if (!isSectionTitle(text, 'directions'))
        return [{ text: withoutNumber(text), section: current }];
      current = sectionTitle(text);
      return [];
    });
  return listOf(value)
    .map(resolve)
    .flatMap((step) => {
      if (!isItem(step)) return linesIn(splitSteps(plainText(step)));
      if (isTip(step)) return [];
      const types = typesOf(step);
      const parts = step.itemListElement ?? step.steps ?? step.item;
      if (types.includes('HowToSection')) {
        return readSteps(parts, sectionTitle(plainText(step.name)), resolve);
      }
      if (types.includes('ItemList')) return readSteps(parts, current, resolve);
      const text = plainText(step.text ?? step.description);
      if (!text && parts !== undefined) {
        const directions = readSteps(parts, section, resolve).map((line) => line.text);
        return [{ text: directions.join(' '), section: current }];
      }
      return linesIn([(text || plainText(step.name)).replace(/\s+/g, ' ')]);
    })
    .map((line) => ({ ...line, text: withoutCruft(line.text) }))
    .filter(({ text }) => text);
}

/** Pages list one picture in several shapes and sizes: of each picture the largest counts. */
function readPictures(value: unknown, resolve: (value: unknown) => unknown): string[] {
  const widest = new Map<string, { url: string; width: number }>();
  for (const image of listOf(value).map(resolve)) {
    const url = plainText(isItem(image) ? (image.url ?? image.contentUrl ?? image['@id']) : image);
    if (!url) continue;
    const size = /(\d{2,4})x(\d{2,4})(?!\d)/.exec(url);
    // The one that names no size is what the others were cut from.
    const width = Number((isItem(image) && image.width) || size?.[1]) || Number.MAX_VALUE;
    const name = url.replace(/[?#].*$/, '').replace(/[-_]?\d{1,4}x\d{1,4}(?!\d)/, '');
    const known = widest.get(name);
    if (!known || width > known.width) widest.set(name, { url, width });
  }
  return [...widest.values()].map(({ url }) => url);
}

const SCHEMA_NUTRIENTS: [field: string, name: NutrientName][] = [
  ['calories', 'Calories'],
  ['fatContent', 'Fat'],
  ['saturatedFatContent', 'Saturated Fat'],
  ['carbohydrateContent', 'Carbohydrates'],
  ['fiberContent', 'Fiber'],
  ['sugarContent', 'Sugar'],
  ['cholesterolContent', 'Cholesterol'],
  ['sodiumContent', 'Sodium'],
  ['transFatContent', 'Trans Fat'],
  ['unsaturatedFatContent', 'Unsaturated Fat'],
  ['proteinContent', 'Protein'],
];

function readNutrition(value: unknown): Nutrition | undefined {
  if (!isItem(value)) return undefined;
  const amounts: Partial<Record<NutrientName, number>> = {};
  for (const [field, name] of SCHEMA_NUTRIENTS) {
    const text = plainText(value[field]).replace(/(\d),(\d{3})(?!\d)/g, '$1$2');
    const [, number, unit = ''] = /([\d.]+)\s*(\p{L}*)/u.exec(text.replace(',', '.')) ?? [];
    if (number === undefined) continue;
    const inMilligrams = name === 'Sodium' || name === 'Cholesterol';
    const factor =
      inMilligrams && /^(?:g|grams?)$/i.test(unit) ? 1000 : unit === 'kJ' ? 1 / 4.184 : 1;
    amounts[name] = Number(number) * factor;
  }
  const serving = /([\d.]+)\s*g\b/.exec(plainText(value.servingSize))?.[1];
  return amounts.Calories ? nutritionOf(amounts, Number(serving ?? 0)) : undefined;
}
