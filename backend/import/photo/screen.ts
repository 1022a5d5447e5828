import { isItem } from './items';
import { heightOf, type Line, lineOf, middleOf, textOf, type Word } from './scan';

const CLOCK = /^\D?(?:[01]?\d|2[0-3])[:.][0-5]\d$/;

/** The words without what a phone draws above them: the clock and the battery, and the way back. */
export function withoutBars(words: Word[]): Word[] {
  const [top] = words.toSorted((a, b) => a.bbox.y0 - b.bbox.y0);
  const [bar, shown] = top ? cutBelow(top, words) : [[], []];
  if (!isStatusBar(bar)) return words;
  const arrow = shown.find(({ text }) => /^[<‹«←]/.test(text));
  const [header, rest] = arrow ? cutBelow(arrow, shown) : [[], shown];
  return header.length < 5 ? rest : shown;
}

function cutBelow(word: Word, words: Word[]): [Word[], Word[]] {
  const bottom = word.bbox.y1 + heightOf(word) / 2;
  const isAbove = (other: Word) => middleOf(other) < bottom;
  return [words.filter(isAbove), words.filter((other) => !isAbove(other))];
}

/** A clock and few letters, and a gap between them; a table's first amount may look like a clock. */
function isStatusBar(words: Word[]): boolean {
  const sorted = words.toSorted((a, b) => a.bbox.x0 - b.bbox.x0);
  const clock = sorted.findIndex(({ text }) => CLOCK.test(text));
  if (clock < 0 || (clock > 0 && sorted[clock]?.text.includes('.'))) return false;
  const names = words.filter(({ text }) => /^\p{L}{3,}/u.test(text));
  const gaps = sorted.map(({ bbox }, i) => bbox.x0 - (sorted[i - 1]?.bbox.x1 ?? bbox.x0));
  const height = Math.max(...words.map(heightOf));
  return names.length < 4 && (words.length === 1 || Math.max(...gaps) > 4 * height);
}

const COMMENTS =
  /^\W*(?:view|alle|voir|ver|vedi|visualizza|bekijk|visa|se|vis|zobacz)\b.{0,20}\d.{0,12}\b(?:comments?|kommentare?|commentaires?|comentarios?|comentários?|commenti|reacties|kommentarer|komentarz\w*)\b/i;
const ADDRESS = /^\W*(?:[a-z][a-z\d-]*\.)+[a-z]{2,}(?:\/\S*)?\W*$/;
const AUTHOR =
  /([\w.]{3,})\W+(?:Follow(?:ing)?|Folgen|Suivre|Seguir|Segui|Volgen|Följ|Følg|Obserwuj)\b\W*$/m;
/** When a message was sent, with its ticks */
const SENT = /^\d{1,2}:\d\d(?: [AP]M)?[\WvV]*$/;

/** The lines without an app's or a browser's own: a post begins with the name of who wrote it. */
export function withoutApp(column: Line[]): Line[] {
  const texts = column.map(textOf);
  const itemsAbove = (i: number) => texts.slice(0, i).filter(isItem).length;
  const author = AUTHOR.exec(texts.slice(0, 6).join('\n'))?.[1];
  // Above it only the likes begin with a number; a blog names its author below the recipe, too.
  const begin = texts.findIndex(
    (text, i) => author && text.startsWith(`${author} `) && !AUTHOR.test(text) && itemsAbove(i) < 2,
  );
  // A blog has the number of its comments above the recipe.
  const end = texts.findIndex((text, i) => COMMENTS.test(text) && itemsAbove(i) > 1);
  return column
    .slice(Math.max(0, begin), end > 0 ? end : undefined)
    .map((line, i) => (i === 0 && begin >= 0 ? lineOf(line.words.slice(1)) : line))
    .filter((line) => !ADDRESS.test(textOf(line)) && !SENT.test(textOf(line)));
}
