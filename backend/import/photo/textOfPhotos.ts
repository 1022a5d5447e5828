import { columnsOf } from './columns';
import { mendScan } from './lookAlikes';
import { joinPages, type Page } from './pages';
import type { Word } from './scan';
import { withoutApp, withoutBars } from './screen';
import { straightened } from './straight';
import { wholeLinesOf } from './wrapped';

/** What the reader has found in a photo: its words, line by line. */
export type Scan = Word[][];

/** The text of one recipe's photos, as a person reads them. */
export const textOfPhotos = (scans: Scan[]): string =>
  mendScan(wholeLinesOf(joinPages(scans.map(pageOf))).join('\n'));

const pageOf = (scan: Scan): Page => columnsOf(withoutBars(straightened(scan))).map(withoutApp);
