import { findTimes } from '#/core/measurement/times/findTimes';
import { UNIT } from '../../recipes/ingredients/numbers';
import { englishUnit } from '../../recipes/ingredients/unitWords';
import { anyOf, fold, WORD_END, WORD_START } from '../../recipes/words';
import { HEADING_WORDS } from './headingWords';

/** What recipes call those who eat, or what these get: "4 servings", "Portionen: 4". */
const SERVINGS = anyOf(`
serving, servings, serves, portion, portions, people, persons, guests, portionen, personen, personnes, pers, parts, convives, personas, porciones, raciones, comensales
persone, porzioni, dosi, pessoas, porções, doses, porties, portioner, porsjoner, personer, annosta, porcji, porcje, osoby, osób, osob, osoba, persoane, porții
kişilik, kişi, kişi sayısı, porsiyon, porsiyon sayısı, porce, adag, порции, порций, порція, персоны, персон, человека, человек, μερίδες, άτομα
porsi, orang, hidangan, sajian, katao, tao, מנות, נפש, נפשות, סועדים, אנשים, أشخاص, الأشخاص, اشخاص, شخص, أفراد, الأفراد, حصص, الحصص, نفر, نفرات
लोग, लोगों, व्यक्ति, व्यक्तियों, सर्विंग, सर्विंग्स, 人分, 人前, 人份, 人数, 份数, 份量, 分量, 인분, 인분 수`);
const MAKES = anyOf(
  'serves, makes, yield, yields, ergibt, rinde, rende, rendimento, rendement, opbrengst, يكفي, تكفي, يقدم',
);
const FOR = anyOf('fur, pour, para');
/** Too common to say it unless nothing else is there: "Voor 4", "Ingredients (for 4)". */
const ALONE = anyOf(
  'for, voor, per, til, till, dla, na, pentru, untuk, para sa, для, на, עבור, ל, ל-, לـ, ل, لـ, برای',
);

const COUNT = String.raw`(?<!\d|\d[.,])(\d+)(?:\s?(?:[-–—~〜/]|to|or|bis|oder|a|ou?|u|tot|till?|do|до)\s?\d+)?(?![.,/]?\d)`;
const LED = String.raw`\s*[:：=–—-]?\s*(?:(?:about|approx\.?|ca\.?|circa|لـ?)\s*)?${COUNT}(?:\s*${SERVINGS}${WORD_END})?`;
/** "Kcal per serving: 350" says nothing of how many there are. */
const OF_EACH = String.raw`(?<!(?:(?<!\p{L})(?:per|pro|par|por|pr\.?|je|al|na|на)\s|/)\s*)`;
const WAYS = new RegExp(
  [
    `${WORD_START}(${MAKES})${WORD_END}${LED}`,
    `${WORD_START}(?:${FOR}|${OF_EACH}${SERVINGS})${WORD_END}${LED}`,
    String.raw`(?:${WORD_START}${ALONE}\s?)?${COUNT}\s*(?:(?:de|na)\s)?${SERVINGS}${WORD_END}`,
    String.raw`^\P{L}*(?:${anyOf(HEADING_WORDS.ingredients)}\P{L}*)?${ALONE}\s?${COUNT}[^\p{L}\p{N}]*$`,
  ].join('|'),
  'gu',
);

const UNIT_BEHIND = new RegExp(`^ ?${UNIT}`, 'u');
const SIZE_BEHIND =
  /^[ -]?(?:[%°"″x×]|inch|in\b|[cm]m\b|см|k?cal|kj|kalor|к?кал|кдж|[大千]?卡|キロ|カロリー|칼로리|קלור|سعر|کالری|कैलोरी)/u;

/** A weight, an energy or a time is no count, though a sauce may make two cups. */
function isMeasured(number: string, behind: string, isMade: boolean): boolean {
  const unit = englishUnit(UNIT_BEHIND.exec(behind)?.[1] ?? '');
  return (
    (unit !== undefined && !(isMade && unit === 'cup')) ||
    SIZE_BEHIND.test(behind) ||
    findTimes(`${number}${behind.slice(0, 20)}`).some(({ start }) => start === 0)
  );
}

/** Nobody cooks for more, and a page may count its readers. */
const MOST = 200;

/** How many a recipe is for, or how many pieces it makes, and where the line says so. */
function findServings(line: string) {
  const text = fold(line);
  for (const match of text.matchAll(WAYS)) {
    const [found, makes, ...numbers] = match;
    const number = numbers.find(Boolean) ?? '';
    const behind = text.slice(match.index + found.length);
    // "1 portion = 300 kcal"
    const [, of = '', rest = ''] = /^[\s:：=(]*(\d+)(.*)/u.exec(behind) ?? [];
    const isOne = number === '1' && of !== '' && isMeasured(of, rest, false);
    const count = Number(number) * (/^ dozen/.test(behind) ? 12 : 1);
    if (count > 0 && count < MOST && !isOne && !isMeasured(number, behind, makes !== undefined))
      return { count, found, before: text.slice(0, match.index), behind };
  }
  return undefined;
}

export const servingsIn = (line: string): number | undefined => findServings(line)?.count;

/** "Liczba porcji: 4" says nothing else, unlike "Soup for 4 people" and "2 servings rice". */
export function isOnlyServings(line: string): boolean {
  const said = findServings(line);
  if (!said || /\p{L}/u.test(said.behind)) return false;
  return !/\p{L}/u.test(said.before) || /^\P{N}+[:：]/u.test(said.found);
}

/** "Porcje" over "4" */
export const isServingsInTwoLines = (label: string, line: string) =>
  label.length < 40 &&
  !/\p{N}/u.test(label) &&
  /^\p{Nd}/u.test(line) &&
  isOnlyServings(`${label}: ${line}`);
