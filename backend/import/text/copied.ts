import { isFood } from '../../recipes/ingredients/aisles';
import { hasMeasure, isBareAmount } from '../../recipes/ingredients/numbers';
import { anyOf, fold } from '../../recipes/words';
import { isTimeInTwoLines } from './facts';
import { type Block, blockOfTitle, headingOf } from './headings';
import { AMOUNT, STEP_LABEL } from './lineShapes';
import { isOnlyServings, isServingsInTwoLines } from './servings';

const CELL_BORDER = /\s*\|\s*/;
const BELOW_TITLES = /^\|(?:\s*:?-+:?\s*\|)+$/;
const AMOUNTS = new RegExp(
  `^${anyOf(`
amount, quantity, qty, weight, menge, gewicht, quantité, cantidad, quantità, quantidade, hoeveelheid, mängd, mængde, mengde
ilość, cantitate, количество, кол-во, miktar, jumlah, الكمية, مقدار, כמות, मात्रा, 分量, 数量, 用量, 분량`)}$`,
  'u',
);
const COLUMNS = new RegExp(
  `^${anyOf(`
#, no, item, items, name, food, product, unit, units, zutat, lebensmittel, einheit, produit, unité, producto, unidad, prodotto, unità, produto, unidade, ingrediënt, eenheid
ingrediens, vara, enhet, enhed, produkt, składnik, jednostka, produs, ингредиент, продукт, ед, ürün, birim, nama, satuan, מוצר, יחידה, الصنف, الوحدة, 食品, 名称, 品名, 单位, 이름, 단위`)}$`,
  'u',
);
/**
 * "Ingredient" beside "Amount" over a table that was copied with its tabs. In the very first line it may be the
 * dish that stands there.
 */
function withoutTitles(line: string, isFirst: boolean): string[] {
  const cells = line.split('\t').map((cell) => cell.trim());
  if (cells.length < 2 || !cells.some((cell) => AMOUNTS.test(fold(cell)))) return [line];
  return cells.filter(
    (cell) =>
      headingOf(cell)?.block === 'ingredients' ||
      (isFirst && !AMOUNTS.test(fold(cell)) && !COLUMNS.test(fold(cell))),
  );
}

/** "| flour | 200 g |", as a machine writes a table, without its border and the titles of its columns. */
export const withoutBorders = (lines: string[]) =>
  lines.flatMap((line, i) => {
    if (!/^\|.*\|$/.test(line.trim())) return withoutTitles(line, i === 0);
    const isTitle = BELOW_TITLES.test(lines[i + 1]?.trim() ?? '');
    return isTitle ? [] : [line.split(CELL_BORDER).join(' ').trim()];
  });

/** Copied from a page, these stand on a line above what they announce. */
const LABEL = /^(?:servings|serves|yield):?$/i;
/** "Étape 1"; among ingredients a lone number is an amount. */
const countsStep = (label: string, line: string, block: Block | undefined) =>
  STEP_LABEL.test(label) &&
  (/\p{L}/u.test(label) || (block === 'directions' && headingOf(line)?.rest !== ''));

/** "Cook time" and "20 min" in one line. */
export function joinLabels(lines: string[]): string[] {
  const whole: string[] = [];
  let block: Block | undefined;
  for (const line of lines) {
    const label = whole.at(-1) ?? '';
    const isLabelled =
      LABEL.test(label) ||
      countsStep(label, line, block) ||
      isTimeInTwoLines(label, line) ||
      isServingsInTwoLines(label, line);
    const isInList = block === 'ingredients' && hasMeasure(line) && isFood(line);
    if (isInList && /^serv(?:ings|es):?$/i.test(label)) {
      // Their number was in a field, and the first ingredient follows.
      whole[whole.length - 1] = line;
    } else if (/\d$/.test(label) && !/[\d:]/.test(line) && isOnlyServings(`4 ${line}`)) {
      // "Zutaten für", "4" and "Portionen"
      whole[whole.length - 1] = `${label} ${line}`;
    } else if (isLabelled) {
      whole[whole.length - 1] = `${label.replace(/:$/, '')}: ${line}`;
    } else {
      whole.push(line);
      block = headingOf(line)?.block ?? block;
    }
  }
  return whole;
}

/** Many pages have their parts side by side: "Ingredients" and "Nutrition" stand over the ingredients then. */
export function withoutTabs(lines: string[]): string[] {
  const titles = lines.map((line) => {
    const { block, rest } = headingOf(line) ?? {};
    return rest === '' ? block : undefined;
  });
  // A menu may have such a title as well.
  const tab =
    titles.findIndex(
      (title, i) => title === 'ingredients' && (titles[i + 1] || AMOUNT.test(lines[i + 1] ?? '')),
    ) + 1;
  const length = titles.slice(tab).findIndex((title) => !title || title === 'ingredients');
  const next = lines[tab + length] ?? '';
  const isList = AMOUNT.test(next) && isFood(next) && !titles[tab + length + 1];
  return tab > 0 && length > 0 && isList ? lines.toSpliced(tab, length) : lines;
}

/** The cells of a table of ingredients come in lines of their own. */
export function joinCells(lines: string[]): string[] {
  const whole: string[] = [];
  let list: string[] | undefined;
  for (const line of lines) {
    const block = headingOf(line)?.block;
    if (list && (block || blockOfTitle(line) === 'directions')) {
      whole.push(...joinAmounts(list));
      list = undefined;
    }
    if (list && (list.length > 0 || !isOnlyServings(line))) list.push(line);
    else whole.push(line);
    if (block === 'ingredients') list = [];
  }
  return [...whole, ...(list ?? [])];
}

/** So many lines of nothing but an amount mean that a table was copied. */
const FEW = 3;

/** "1かけ", "1/4포기", "小さじ1弱", "一小把": where names and amounts take turns, these are amounts as well. */
const COUNTED =
  /^[約约약]?\s?[大小]?(?:さじ)?[\d/.~〜-]+\s?[\u3040-\ud7af]{1,4}$|^[一二两三半][\u4e00-\u9fff]{1,2}$/u;

/** "豚こま" over "200g": the last line is an amount, so that each belongs to the name above it. */
function joinAmountsBelow(list: string[]): string[] | undefined {
  const isAmount = list.map((line) => isBareAmount(line) || COUNTED.test(line));
  const isSure =
    !isAmount[0] && isAmount.at(-1) && !isAmount.some((is, i) => is && isAmount[i + 1]);
  if (!isSure || isAmount.filter(Boolean).length < FEW) return undefined;
  return list.flatMap((line, i) => {
    if (isAmount[i]) return [];
    return [isAmount[i + 1] ? `${line} ${list[i + 1]}` : line];
  });
}

/**
 * "150 g" over "Zuckerschoten" is one ingredient. Where a name comes first and last, nobody can tell whether the
 * amount below it belongs to it or to the next one.
 */
function joinAmounts(list: string[]): string[] {
  const named = joinAmountsBelow(list);
  if (named) return named;
  const isAmount = list.map((line) => /[\d¼-¾⅐-⅞]/.test(line) && isBareAmount(line));
  const first = isAmount.indexOf(true);
  // "1 pâte brisée" has its own already.
  const isInFront = list.slice(0, first).every((line) => /^\d+ \p{L}/u.test(line));
  if (!isInFront || isAmount[first + 1] || isAmount.filter(Boolean).length < FEW) return list;
  const items: string[] = [];
  let amount = '';
  for (const [i, line] of list.entries()) {
    if (i < first) {
      items.push(line);
      continue;
    }
    amount = `${amount} ${line}`.trim();
    if (isAmount[i] && i < list.length - 1) continue;
    items.push(amount);
    amount = '';
  }
  return items;
}
