import type { Line } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { namedLanguage, shownLanguage } from '../../recipes/language';
import { fold, wordsPattern } from '../../recipes/words';

const WATER = wordsPattern(
  'water, wasser, eau, agua, acqua, vatten, vand, vann, woda, wody, apă, вода, воды, su, 水',
);
/** The things all at once, or what they have become. */
const ALL_OF_THEM = wordsPattern(`
everything, ingredients, the rest, remaining, together, dough, batter, mixture, alles, zutaten, teig, pâte, masa, massa, impasto, tout, todo, todos, tudo, tutto, tutti, ingredientes, ingredienti, ingrediënten, allt, resten, ingredienser, ingredienserna, składniki, ингредиенты, 材料, 調味料, 食材, 调料, 재료`);
const STEMS = /[\u4e00-\u9fff]|[\u3040-\ud7af]{2}|(?<![\p{L}\p{M}])[\p{L}\p{M}]{3,4}/gu;

/** Undefined for one that the app doesn't have. Pages claim English whatever they are written in. */
export function languageIn(text: string, claimed: string | undefined): string | undefined {
  const named = namedLanguage(claimed);
  return !claimed || named === 'en' ? shownLanguage(text) : named;
}

/** Most foods are known in English, the everyday ones in the app's other languages, else none. */
export function namesFoods(lines: Line[], language: string | undefined): boolean {
  if (!language) return true;
  // Mortar is made with water too.
  const things = lines.filter(({ text }) => !WATER.test(fold(text)));
  const foods = things.filter(({ text }) => isFood(text.slice(0, 250))).length;
  return language === 'en'
    ? foods > Math.min(things.length / 2, 5)
    : foods > Math.min(things.length / 6, 1);
}

/** Whether the steps speak of half of the things, or of six of a long list. */
export function usesMost(told: string, lines: Line[]): boolean {
  const folded = fold(told);
  const used = lines.filter(({ text }) => stemsOf(text).some((stem) => folded.includes(stem)));
  return used.length >= Math.min(lines.length / 2, 6) || ALL_OF_THEM.test(folded);
}

/** The beginnings of words, as endings change. Of those as short as "and" only foods count. */
const stemsOf = (text: string) =>
  (fold(text).match(STEMS) ?? []).filter((stem) => !/^[a-z]{3}$/.test(stem) || isFood(stem));
