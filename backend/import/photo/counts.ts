import { isFood } from '../../recipes/ingredients/aisles';
import { isBareAmount } from '../../recipes/ingredients/numbers';
import { tellsKitchenWork } from '../text/kitchenWork';
import { heightOf, isLong, overlap, type Word } from './scan';

/** Of figures that stand alone the reader takes some for others: a "2" for "7" or "75". */
const SURE = 65;

/** Whether lines begin with a measure: of "2   cups flour" the reader overlooks the figure that stands apart. */
export const lacksCounts = (scan: Word[][]) =>
  !isLong(scan) &&
  scan.filter(([word]) => word && /^\p{L}/u.test(word.text) && isBareAmount(word.text)).length > 1;

/** The lines with the figures in front of them, which it finds when it goes along whole `rows`. */
export function withCounts(scan: Word[][], rows: Word[][]): Word[][] {
  const known = scan.flat();
  // "1   Flour", "2   Water", "3   Salt": figures that rise with the rows only count them.
  const begins = rows.map(([word], i) => Number(word?.text) - i);
  const isNumbered = (at: number) =>
    [at - 2, at - 1, at].some((from) =>
      [0, 1, 2].every((next) => begins[from + next] === begins[at]),
    );
  const isNew = ({ bbox }: Word) => !known.some((other) => overlap(other.bbox, bbox));
  return scan.map((words) => {
    const [first] = words;
    if (!first || !mayBeCounted(words.map(({ text }) => text).join(' '))) return words;
    const place = rows.findIndex((row) => row.some(({ bbox }) => overlap(bbox, first.bbox)));
    const row = isNumbered(place) ? [] : (rows[place] ?? []);
    const at = row.findIndex(({ bbox }) => overlap(bbox, first.bbox));
    const counts: Word[] = [];
    for (const word of row.slice(0, at).reverse()) {
      const [next] = counts;
      // A list's dot is lower than a figure, and "1 ½" has no wide gap.
      const isCount = /^[\d%¥]\S{0,3}$/.test(word.text) && heightOf(word) > 0.7 * heightOf(first);
      const isNear = !next || next.bbox.x0 - word.bbox.x1 < heightOf(first);
      if (!isCount || !isNear || !isNew(word)) break;
      // A wrong amount spoils the dish: what isn't sure becomes a strange sign.
      counts.unshift(word.confidence < SURE ? { ...word, text: '%' } : word);
    }
    return [...counts, ...words];
  });
}

/** The figures in front of steps only count them. */
const mayBeCounted = (line: string) =>
  /^\p{L}/u.test(line) && isFood(line) && !tellsKitchenWork(line, false);
