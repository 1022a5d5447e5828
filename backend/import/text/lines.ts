import { withLabels, withoutTabs, withRows } from './copied';
import { headingOf } from './headings';
import { brokenAtHeadings } from './lostLines';
import { plainLine } from './signs';

/** The lines of a text, each with one thing to say. */
export function linesOf(text: string): string[] {
  const lines = withoutChapters(brokenAtHeadings(text).map(plainLine));
  return withRows(withoutTabs(withLabels(lines.filter((line) => /[\p{L}\p{N}]/u.test(line)))));
}

const STAMP = /^[([]?\d{1,2}:\d{2}(?::\d{2})?[)\]]?[\s:–-]+(?=\D|\d{1,2}[.)])/;
/**
 * "0:35 Ingredients" leads to a place in a video, whose steps may have such times, too. Dough that is folded at
 * 8:30 and at 9:00 keeps them.
 */
function withoutChapters(lines: string[]): string[] {
  if (!/^\W?0?0:/.test(lines.find((line) => STAMP.test(line)) ?? '')) return lines;
  let isAmongSteps = false;
  return lines.flatMap((line) => {
    if (!STAMP.test(line)) {
      isAmongSteps = headingOf(line)?.block === 'directions';
      return [line];
    }
    return isAmongSteps ? [line.replace(STAMP, '')] : [];
  });
}
