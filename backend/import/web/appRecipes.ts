import { plainText } from './html';
import { flatten, type Item, isItem, listOf } from './items';

/** The names that applications give to the fields of a recipe, without `_` and in lower case. */
const KEYS = {
  ingredients: /^(?:recipe)?ingredients?(?:groups?|sections?|lists?|lines|array|blocks|sets)?$/,
  steps:
    /^(?:recipe|cooking|preparation)?(?:instructions?|directions?|steps?|method|preparation)(?:groups?|sections?|lists?|steps|array|blocks)?$/,
  name: /^(?:title|name|heading|headline|label|hed|header|(?:group|section|recipe)(?:title|name))$/,
  line: /^(?:raw|full|display|original|formatted|ingredient)?(?:text|line|string|sentence)$|^(?:raw|display|original)$/,
  amount: /^(?:display)?(?:amount|quantity|qty)$/,
  unit: /^(?:unit|measure|measurement|uom)(?:name|text)?$/,
  food: /^(?:ingredient|food|product|item)?(?:name|title)?$|^(?:description|label|content|value)$/,
  remark: /^(?:notes?|comment|preparation|suffix)$/,
  text: /^(?:step|instruction)?(?:text|description|body|content|instructions?|directions?|step|html|value)$/,
  parts: /^(?:items|list|entries|children|lines)$/,
  servings: /^(?:servings?|serves|yields?|portions?)$/,
};

const fieldsOf = (item: Item, ...keys: RegExp[]) =>
  Object.entries(item)
    .filter(
      ([key, value]) =>
        value && keys.some((known) => known.test(key.toLowerCase().replace(/[_-]/g, ''))),
    )
    .map(([, value]) => value);

/** A text, or the texts in a record that wraps one: a unit with its name, a rich text. */
function wordsOf(value: unknown, depth = 0): string {
  if (typeof value !== 'object') return plainText(value);
  if (depth > 8) return '';
  if (!isItem(value))
    return listOf(value)
      .map((part) => wordsOf(part, depth + 1))
      .join(' ')
      .trim();
  const inner =
    value.text ?? value.name ?? value.title ?? value.value ?? value.children ?? value.content;
  return wordsOf(inner, depth + 1);
}

const textOf = (item: Item, key: RegExp) =>
  fieldsOf(item, key)
    .map((value) => wordsOf(value))
    .find(Boolean) ?? '';

/** The entries of a list with groups as lines, each group's title in front with a colon. */
function linesOf(list: unknown, key: RegExp, lineOf: (item: Item) => string, depth = 0): string[] {
  return listOf(list).flatMap((entry) => {
    if (!isItem(entry)) return [plainText(entry)];
    const parts = depth < 3 && fieldsOf(entry, key, KEYS.parts).find(Array.isArray);
    if (!parts || 'style' in entry) return [lineOf(entry)];
    const title = textOf(entry, KEYS.name);
    return [...(title ? [`${title}:`] : []), ...linesOf(parts, key, lineOf, depth + 1)];
  });
}

function ingredientOf(item: Item): string {
  const [amount, unit, food, remark, line] = [
    KEYS.amount,
    KEYS.unit,
    KEYS.food,
    KEYS.remark,
    KEYS.line,
  ].map((key) => textOf(item, key));
  if (line && (!amount || /^[\d¼-¾]/.test(line))) return line;
  return `${amount} ${unit} ${food || line}${remark ? `, ${remark}` : ''}`.trim();
}

const stepOf = (item: Item) =>
  fieldsOf(item, KEYS.text)
    .map((value) => wordsOf(value))
    .find((text) => /\p{L}/u.test(text)) ?? wordsOf(item);

/** The recipes in an application's own data, in the words of the data for search engines. */
export function appRecipes(data: unknown): Item[] {
  return flatten(data).flatMap((item) => {
    if ('recipeIngredient' in item) return [item];
    const [ingredients] = fieldsOf(item, KEYS.ingredients).filter(
      (list) => listOf(list).length > 0,
    );
    const [steps] = ingredients
      ? fieldsOf(item, KEYS.steps).filter((list) => listOf(list).length > 0)
      : [];
    if (!steps) return [];
    return {
      name: textOf(item, KEYS.name),
      description: wordsOf(item.description),
      recipeYield: textOf(item, KEYS.servings),
      prepTime: item.prepTime ?? item.prep_time,
      cookTime: item.cookTime ?? item.cook_time,
      totalTime: item.totalTime ?? item.total_time,
      recipeIngredient: linesOf(ingredients, KEYS.ingredients, ingredientOf),
      recipeInstructions: linesOf(steps, KEYS.steps, stepOf),
    };
  });
}
