import { columnsOf } from './columns';
import { mendScan } from './lookAlikes';
import { joinPages, type Page } from './pages';
import { type Line, textOf, type Word } from './scan';
import { withoutApp, withoutBars } from './screen';
import { straightened } from './straight';
import { withTitleFirst } from './title';
import { wholeLinesOf } from './wrapped';

/** What the reader has found in a photo: its words, line by line. */
export type Scan = Word[][];

/** The text of one recipe's photos, as a person reads them. */
export function textOfPhotos(scans: Scan[]): string {
  const pages = scans.map(pageOf).filter((page) => !hasPrices(page.flat()));
  return mendScan(wholeLinesOf(withTitleFirst(joinPages(pages))).join('\n'));
}

const pageOf = (scan: Scan): Page => columnsOf(withoutBars(straightened(scan))).map(withoutApp);

/** A menu or a receipt: its lines name foods, too. */
function hasPrices(lines: Line[]): boolean {
  const priced = lines.filter((line) => /\s\D?\d{1,3}[.,]\d\d\D?$/.test(textOf(line)));
  return priced.length > 2 && priced.length > lines.length / 4;
}
