import { isBareAmount } from '../recipes/ingredients/numbers';
import { headingOf } from './text/headings';
import { AMOUNT, endsSentence, NUMBERED } from './text/lineShapes';

type Box = { x0: number; y0: number; x1: number; y1: number };
export type ScannedWord = { text: string; confidence: number; bbox: Box };
export type ScannedLine = { words: ScannedWord[]; bbox: Box };

/** Below it the reader has guessed: another script than it knows, or a page that lies on its side. */
const LEAST_CONFIDENCE = 55;

export const isLegible = (lines: ScannedLine[]) => clarityOf(lines) >= LEAST_CONFIDENCE;
/** None for a page on its side: some of its lines are read, but their places say nothing. */
export function clarityOf(lines: ScannedLine[]): number {
  const upright = lines.filter((line) => widthOf(line) > heightOf(line));
  if (upright.length < lines.length / 2) return 0;
  return confidenceOf(lines.flatMap(({ words }) => words)) || 0;
}

/** How sure the reader is of these letters, in per cent. */
function confidenceOf(words: ScannedWord[]): number {
  const letters = words.reduce((sum, { text }) => sum + text.length, 0);
  return words.reduce((sum, { text, confidence }) => sum + text.length * confidence, 0) / letters;
}

/** Where the ingredients begin, if nothing legible stands above: the reader overlooks light letters there. */
export function topToReadAgain(lines: ScannedLine[]): number | undefined {
  const begin = lines.findIndex((line) => headingOf(textOf(line)));
  const above = lines.slice(0, Math.max(0, begin)).flatMap(({ words }) => words);
  const top = lines[begin]?.bbox.y0 ?? 0;
  const letters = above.map(({ text }) => text).join('');
  const isTitle = letters.length > 7 && confidenceOf(above) >= 75;
  return top > 100 && !isTitle ? top : undefined;
}

/** With what a second reading has found above the ingredients. */
export function withTitle(lines: ScannedLine[], title: ScannedLine[]): ScannedLine[] {
  const sure = title.filter(({ words }) => confidenceOf(words) >= 75);
  if (sure.length === 0) return lines;
  return [...sure, ...lines.slice(lines.findIndex((line) => headingOf(textOf(line))))];
}

/** The lines of a photo in the order in which one reads them, without what a phone draws around them. */
export function photoText(lines: ScannedLine[]): string {
  const shown = withFractions(lines).filter(
    (line, i) => !(i === 0 && isStatusBar(line)) && !isDebris(line, i === lines.length - 1),
  );
  return withoutApp(withWholeLines(inColumns(shown)).map(textOf)).join('\n');
}

const textOf = ({ words }: ScannedLine) => words.map(({ text }) => text).join(' ');
const heightOf = ({ bbox }: ScannedLine) => bbox.y1 - bbox.y0;
const widthOf = ({ bbox }: { bbox: Box }) => bbox.x1 - bbox.x0;

/** The clock on the left, the battery on the right */
const isStatusBar = (line: ScannedLine) =>
  /^\W*\d{1,2}[:.]\d\d(?!\d)/.test(textOf(line)) &&
  (line.words.length === 1 || widestGap(line).width > 5 * heightOf(line));

/** Icons and torn off numbers, and the small print at the end that nobody could read. */
function isDebris(line: ScannedLine, isLast: boolean): boolean {
  const signs = textOf(line).replace(/[^\p{L}\p{N}]/gu, '');
  const confidence = confidenceOf(line.words);
  // "Ei" is an ingredient.
  if (signs.length < 3 && !/^\d+\p{L}?$/u.test(signs) && confidence < 80) return true;
  return isLast && confidence < 40;
}

const BULLET = /^[©®¢°«»*+•·○eo-]$/;
const FRACTIONS: Record<string, string> = { 2: '½', 4: '¼' };

/** The reader knows no "½" and "¼". Where it takes them for "2" and "4", these are too wide. */
function withFractions(lines: ScannedLine[]): ScannedLine[] {
  const shape = (word: ScannedWord) => widthOf(word) / (word.bbox.y1 - word.bbox.y0);
  const digits = lines.flatMap(({ words }) => words.filter(({ text }) => /^[2-9]$/.test(text)));
  const usual = digits.map(shape).sort((a, b) => a - b)[digits.length >> 1] ?? 0;
  if (digits.length < 4) return lines;
  return lines.map((line) => {
    const at = BULLET.test(line.words[0]?.text ?? '') ? 1 : 0;
    const word = line.words[at];
    const fraction = FRACTIONS[word?.text ?? ''];
    if (!word || !fraction || shape(word) < 1.35 * usual) return line;
    return { ...line, words: line.words.with(at, { ...word, text: fraction }) };
  });
}

function widestGap({ words }: ScannedLine) {
  let widest = { at: 0, width: 0 };
  for (const [i, { bbox }] of words.entries()) {
    const width = bbox.x0 - (words[i - 1]?.bbox.x1 ?? bbox.x0);
    if (width > widest.width) widest = { at: i, width };
  }
  return widest;
}

const lineOf = (words: ScannedWord[]): ScannedLine => ({
  words,
  bbox: {
    x0: Math.min(...words.map(({ bbox }) => bbox.x0)),
    y0: Math.min(...words.map(({ bbox }) => bbox.y0)),
    x1: Math.max(...words.map(({ bbox }) => bbox.x1)),
    y1: Math.max(...words.map(({ bbox }) => bbox.y1)),
  },
});

const beginsItem = (line: ScannedLine) =>
  BULLET.test(line.words[0]?.text ?? '') || AMOUNT.test(textOf(line));

/** Where two columns were read across, the right one comes behind the left one. */
function inColumns(lines: ScannedLine[]): ScannedLine[] {
  const ordered: ScannedLine[] = [];
  let open: ScannedLine[] = [];
  let left: ScannedLine[] = [];
  let right: ScannedLine[] = [];
  /** What stands on the left alone may already be below both. */
  let below: ScannedLine[] = [];
  const close = () => {
    const columns = [...left.sort(byHeight), ...right.sort(byHeight)];
    ordered.push(...(areColumns(left, right) ? columns : open), ...below);
    [open, left, right, below] = [[], [], [], []];
  };
  for (const line of lines) {
    const height = heightOf(line);
    const column = right[0]?.bbox.x0;
    const isAtColumn = ({ bbox }: { bbox: Box }) =>
      column === undefined || Math.abs(bbox.x0 - column) < 2 * height;
    const { at, width } = widestGap(line);
    const next = line.words[at];
    if (next && width > (column === undefined ? 2.5 : 1) * height && isAtColumn(next)) {
      left.push(...below, lineOf(line.words.slice(0, at)));
      right.push(lineOf(line.words.slice(at)));
      open.push(...below, line);
      below = [];
    } else if (column !== undefined && isAtColumn(line)) {
      left.push(...below);
      right.push(line);
      open.push(...below, line);
      below = [];
    } else if (column !== undefined && line.bbox.x1 < column) {
      below.push(line);
    } else {
      close();
      ordered.push(line);
    }
  }
  close();
  return ordered;
}

const byHeight = (a: ScannedLine, b: ScannedLine) => a.bbox.y0 - b.bbox.y0;

/** Two lists, or a list beside the steps; but no table of names and amounts. */
function areColumns(left: ScannedLine[], right: ScannedLine[]): boolean {
  const items = (lines: ScannedLine[]) =>
    lines.filter((line) => beginsItem(line) && !isBareAmount(textOf(line))).length;
  if (right.length < 2 || items(left) < 2 || items(left) < left.length / 2) return false;
  const words = right.reduce((sum, line) => sum + line.words.length, 0);
  return items(right) > right.length / 2 || words > 4 * right.length;
}

/** What was too wide for its column goes on in the next line. */
function withWholeLines(lines: ScannedLine[]): ScannedLine[] {
  const whole: ScannedLine[] = [];
  let above: ScannedLine | undefined;
  for (const line of lines) {
    const first = whole.at(-1);
    if (first && above && goesOn(first, above, line, lines))
      whole[whole.length - 1] = { ...first, words: [...first.words, ...line.words] };
    else whole.push(line);
    above = line;
  }
  return whole;
}

function goesOn(
  first: ScannedLine,
  above: ScannedLine,
  line: ScannedLine,
  lines: ScannedLine[],
): boolean {
  const height = heightOf(line);
  const text = textOf(line);
  const isBelow = line.bbox.y0 > above.bbox.y0 && line.bbox.y0 - above.bbox.y1 < 1.2 * height;
  if (!isBelow || beginsItem(line) || NUMBERED.test(text)) return false;
  if (first === lines[0] && isLarge(first, lines) && isLarge(line, lines)) return true;
  const column = paragraphOf(line, lines);
  const edge = Math.max(...column.map(({ bbox }) => bbox.x1));
  const [word] = line.words;
  // Its first word had no place above.
  if (!word || above.bbox.x1 + widthOf(word) + height / 4 < edge) return false;
  if (NUMBERED.test(textOf(first))) return true;
  if (!/^\p{Ll}/u.test(text) || endsSentence(textOf(above))) return false;
  if (!AMOUNT.test(textOf(first))) return above.words.length > 5;
  // A list may be all in small letters: "salt" is an ingredient there.
  const small = column.filter((other) => /^\p{Ll}/u.test(textOf(other)));
  return above.words.length > 4 && column.length > 3 && small.length === 1;
}

/** The lines around this one that stand as close to each other and begin at the same edge. */
function paragraphOf(line: ScannedLine, lines: ScannedLine[]): ScannedLine[] {
  const height = heightOf(line);
  const areClose = (a: ScannedLine | undefined, b: ScannedLine | undefined) =>
    a !== undefined &&
    b !== undefined &&
    Math.abs(a.bbox.x0 - b.bbox.x0) < 2 * height &&
    b.bbox.y0 > a.bbox.y0 &&
    b.bbox.y0 - a.bbox.y1 < 1.3 * Math.max(heightOf(a), heightOf(b));
  let begin = lines.indexOf(line);
  let end = begin;
  while (areClose(lines[begin - 1], lines[begin])) begin--;
  while (areClose(lines[end], lines[end + 1])) end++;
  return lines.slice(begin, end + 1);
}

/** A title, which may have two lines */
const isLarge = (line: ScannedLine, lines: ScannedLine[]) => {
  const heights = lines.map(heightOf).sort((a, b) => a - b);
  return heightOf(line) > 1.3 * (heights[heights.length >> 1] ?? 0);
};

const COMMENTS =
  /^\W*(?:view|alle|voir|ver|vedi|visualizza|bekijk|visa|se|vis|zobacz)\b.{0,20}\d.{0,12}\b(?:comments?|kommentare?|commentaires?|comentarios?|comentários?|commenti|reacties|kommentarer|komentarz\w*)\b/i;
const ADDRESS = /^\W*(?:[a-z\d-]+\.)+[a-z]{2,}(?:\/\S*)?\W*$/;

/** The lines without an app's or a browser's own: a post begins with the name of who wrote it. */
function withoutApp(lines: string[]): string[] {
  const end = lines.findIndex((line) => COMMENTS.test(line));
  const shown = end > 0 ? lines.slice(0, end) : lines;
  const name = /(?:^|\s)(\S{3,}) Follow(?:ing)?\b/.exec(shown.slice(0, 6).join('\n'))?.[1];
  const begin = name ? shown.findLastIndex((line) => line.startsWith(`${name} `)) : -1;
  const isPost = name !== undefined && begin > 0 && !shown[begin]?.startsWith(`${name} Follow`);
  const post = isPost
    ? [(shown[begin] ?? '').slice(name.length + 1), ...shown.slice(begin + 1)]
    : shown;
  return post.filter((line) => !ADDRESS.test(line));
}

/** Who photographs a screen in pieces has some lines twice, and the last one often cut in half. */
export function joinPages(pages: string[]): string {
  return pages.reduce((before, page) => {
    const above = before.split('\n');
    const below = page.split('\n');
    const begin = above.findIndex((_, i) => {
      const again = above.slice(i);
      const same = again.findIndex((line, k) => line !== below[k]);
      return same < 0 ? again.length > 1 : same > 1 && same === again.length - 1;
    });
    return [...(begin < 0 ? above : above.slice(0, begin)), ...below].join('\n');
  });
}
