import type { Line } from '../../recipes/draft';
import { hasMeasure, isBareAmount } from '../../recipes/ingredients/numbers';
import { comparable, wordCount } from '../../recipes/words';
import { sectionTitle } from '../text/headings';
import { speaksOfCooking } from '../text/kitchenWork';
import { hasAmount } from '../text/likeness';
import { endsSentence, withoutNumber } from '../text/lineShapes';
import { isListed, isTitle, type Row } from './row';
import { shareIn } from './shownRecipe';

const count = (lines: Line[], test: (text: string) => boolean) =>
  lines.filter(({ text }) => test(text)).length;
const amountsIn = (lines: Line[]) => count(lines, hasAmount);
const whole = (lines: Line[]) => comparable(lines.map(({ text }) => text).join(''));

/** The page's data holds, unless it has no list, all in one line, or only a part of each line. */
export function betterIngredients(given: Line[], shown: Line[]): Line[] {
  if (given.length === 0) return shown;
  const isBare =
    amountsIn(given) <= given.length / 4 &&
    amountsIn(shown) >= Math.max(2, amountsIn(given) * 2 + 1);
  if (isBare && shareIn(shown, given) >= 0.3) return shown;
  const isNameless = count(given, isBareAmount) > given.length / 2;
  if ((given.length === 1 || isNameless) && amountsIn(shown) > 1) return shown;
  // "225 butter"
  const names = given.map((line) => ({ ...line, text: line.text.replace(/^\P{L}+/u, '') }));
  const lacksUnits = count(given, hasMeasure) === 0 && count(shown, hasMeasure) > given.length / 3;
  if (lacksUnits && shareIn(shown, names) >= 0.8) return shown;
  // Data that was cut at every comma, or ends after a few lines
  const isPart = shown.length >= given.length * 2 && amountsIn(shown) >= shown.length * 0.7;
  return isPart && given.length <= 3 && shareIn(shown, given) === 1 ? shown : given;
}

/** The data holds here too, unless it has no steps, only their titles or beginning, or all of them in one. */
export function betterSteps(given: Line[], shown: Line[]): Line[] {
  if (shown.length === 0) return given;
  const [said, all] = [whole(given), whole(shown)];
  // "See the website."
  const isNone = given.length < 2 && said.length < 40 && !speaksOfCooking(given[0]?.text ?? '');
  if (isNone && all.length > said.length * 2) return shown;
  const isCut = count(given, (text) => /(?:\.\.\.|…)\]?$/.test(text)) > given.length / 2;
  const beginsAlike = all.includes(said.slice(0, 20));
  if (isCut && beginsAlike) return shown;
  const isTitles = given.every(({ text }) => wordCount(text) < 5 && !endsSentence(text));
  const isFirst = given.length === 1 && all.startsWith(said);
  const isMuchMore = all.length > said.length * 3 && count(shown, speaksOfCooking) > 2;
  if ((isTitles || isFirst) && isMuchMore) return shown;
  const isInOne = given.length === 1 && shown.length > 1 && shareIn(given, shown) >= 0.7;
  return isInOne && all.length >= said.length * 0.8 ? shown : given;
}

/**
 * Many pages show their lists in titled groups. Their data leaves the titles out, or has them as
 * lines like any other: the page tells which they are.
 */
export function withTitles(
  lines: Line[],
  rows: Row[],
  block: 'ingredients' | 'directions',
): Line[] {
  const shown = rows.map(({ text }) => comparable(withoutNumber(text.slice(0, 500))));
  const titleAt = (i: number) => {
    const row = rows[i];
    return row && !row.isPlainHeading && row.text.length <= 50 && isTitle(row, block)
      ? sectionTitle(row.text)
      : '';
  };
  const hasTitles = lines.some(({ section }) => section);
  // In the order of the page, because cake and frosting may both have "1 cup sugar".
  let place = -1;
  const places = lines.map(({ text }) => {
    const found = shown.indexOf(comparable(withoutNumber(text.slice(0, 500))), place + 1);
    place = Math.max(place, found);
    return found;
  });
  let section = '';
  const titled = lines.flatMap((line, i) => {
    const at = places[i] ?? -1;
    const [row, next] = [rows[at], rows[at + 1]];
    const standsOver = places[i + 1] === at + 1 && next && !isTitle(next, block);
    const isSetOff = row && (row.isBold || !isListed(row));
    if (isSetOff && standsOver && titleAt(at) && !/\d/.test(line.text)) {
      section = titleAt(at);
      return [];
    }
    const isFirst = row && isListed(row) && places[i - 1] !== at - 1;
    if (isFirst && !hasTitles && titleAt(at - 1)) section = titleAt(at - 1);
    return [{ text: line.text, section: line.section || section }];
  });
  const isGrouped = new Set(titled.map((line) => line.section)).size > 1;
  return isGrouped || titled.length < lines.length ? titled : lines;
}
