import { type Line, textOf } from './scan';

/** A page's columns, in the order in which one reads them. */
export type Page = Line[][];

const lettersOf = (line: Line) => textOf(line).replace(/[^\p{L}]/gu, '');

/** Who takes a screen in several pictures has some lines twice, those at the edges cut in half. */
export const joinPages = (pages: Page[]): Page => pages.reduce(joinTwo, []);

function joinTwo(before: Page, page: Page): Page {
  const [above, below] = [before.flat(), page.flat()];
  const [first, second] = [above.map(lettersOf), below.map(lettersOf)];
  for (let begin = Math.max(0, above.length - below.length); begin < above.length; begin++) {
    const same = first.slice(begin).map((line, i) => line !== '' && line === second[i]);
    const count = same.filter(Boolean).length;
    // The reader doesn't see each line the same way twice.
    if (count < 2 || count < (same.length - 2) * 0.6) continue;
    const last = same.lastIndexOf(true);
    return [...only(before, above.slice(0, begin + last)), ...only(page, below.slice(last))];
  }
  return [...before, ...page];
}

function only(page: Page, lines: Line[]): Page {
  const kept = new Set(lines);
  return page.map((column) => column.filter((line) => kept.has(line)));
}
