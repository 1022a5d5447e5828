import { type Line, MOST_LINES } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { needsName } from '../../recipes/ingredients/numbers';
import { tidyLine } from '../../recipes/words';
import { isCruft } from '../text/cruft';
import { headingOf, isSectionTitle, sectionTitle } from '../text/headings';
import { hasAmount } from '../text/likeness';
import { splitItems, splitList } from '../text/splitting';
import { plainText } from './html';
import { type Item, isItem, listOf, textIn } from './items';

/** The lines of a recipe's data: texts, records with amounts, groups, or all in one text. */
export function readIngredients(value: unknown): Line[] {
  const written = withAmountsJoined(linesOf(value, 0)).slice(0, MOST_LINES);
  const [only = ''] = written;
  const isOneText = written.length === 1 && typeof value === 'string';
  const texts = isOneText ? splitItems(only) : written.length === 1 ? splitList(only) : written;
  const isQuiet = texts.filter(isShouting).length < texts.length / 3;
  let section = '';
  const lines: Line[] = [];
  for (const [i, line] of texts.entries()) {
    // Templates print what they lack.
    const text = tidyLine(line.slice(0, 500).replace(/\*\*|\b(?:undefined|null|NaN)\b/g, ''));
    const heading = headingOf(text);
    if (heading?.block === 'ingredients' && heading.rest === '') continue;
    if (isTitle(line, texts[i + 1], isQuiet)) section = sectionTitle(text);
    else if (text && (!isCruft(text) || hasAmount(text))) lines.push({ text, section });
  }
  return lines;
}

const isShouting = (text: string) =>
  /\p{Lu}{3}/u.test(text) && !/[\p{Ll}\d]|^(?:MSG|EVOO)$/u.test(text);

/** A title stands over something, and capitals mean one only among small letters. */
function isTitle(line: string, next: string | undefined, isQuiet: boolean): boolean {
  if (next === undefined && !line.endsWith(':')) return false;
  const isOverAmount = hasAmount(next ?? '');
  // "Dressing" may as well come from a bottle.
  if (/^\p{L}+$/u.test(line) && isFood(line) && !isOverAmount) return false;
  return isSectionTitle(line, 'ingredients') || (isQuiet && isShouting(line) && isOverAmount);
}

function linesOf(value: unknown, depth: number): string[] {
  const entries = listOf(value).slice(0, MOST_LINES);
  return entries.flatMap((entry) => {
    if (isItem(entry)) return depth < 3 ? linesOfItem(entry, depth) : [];
    const text = plainText(entry);
    const isBold = /^\s*<(b|strong|h\d)\b[^<>]*>[^<\d]{1,50}<\/\1>\s*$/i.test(String(entry));
    if (isBold) return [`${sectionTitle(text)}:`];
    const lines = text.split('\n').filter((line) => line.trim());
    // In a list of ingredients, a line break inside one is only the template's.
    const isWrapped =
      entries.length > 2 && lines.slice(1).every((line) => !/^\s*[\d¼-¾]/.test(line));
    return isWrapped && !lines[0]?.endsWith(':') ? [lines.join(' ')] : lines;
  });
}

function linesOfItem(item: Item, depth: number): string[] {
  const parts = item.itemListElement ?? item.ingredients ?? item.recipeIngredient ?? item.item;
  const name = textIn(item.name ?? item.text ?? item.ingredient ?? item['@value']);
  if (typeof parts === 'object')
    return [...(name ? [`${name}:`] : []), ...linesOf(parts, depth + 1)];
  const amount = textIn(item.value ?? item.amount ?? item.quantity ?? item.requiredQuantity);
  const unit = textIn(item.unitText ?? item.unit);
  return [(name.startsWith(`${amount} `) ? name : `${amount} ${unit} ${name}`).trim()];
}

/** Amount and name come as two lines where the page has them in two cells. */
function withAmountsJoined(lines: string[]): string[] {
  const joined: string[] = [];
  for (const line of lines.map((text) => text.trim()).filter(Boolean)) {
    const last = joined.at(-1);
    if (last && needsName(last, line) && !/^[\d¼-¾]/.test(line))
      joined[joined.length - 1] = `${last} ${line}`;
    else joined.push(line);
  }
  return joined;
}
