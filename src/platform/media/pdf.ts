import { File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';

import { inSystemWindow } from '../screen/systemWindow';

export type Printout = {
  /** A whole page; it brings its pictures with it. */
  html: string;
  fileName: string;
  /** Heads the share sheet. */
  title: string;
};

const A4 = { width: 595, height: 842 };
const MARGINS = { top: 57, bottom: 57, left: 51, right: 51 };

/** Prints the page to a PDF file and offers that to other apps. */
export async function sharePdf({ html, fileName, title }: Printout): Promise<void> {
  const { uri } = await printToFileAsync({ html, ...A4, margins: MARGINS });
  const file = new File(Paths.document, fileName);
  if (file.exists) file.delete();
  await new File(uri).move(file);
  await inSystemWindow(() =>
    shareAsync(file.uri, {
      mimeType: 'application/pdf',
      UTI: 'com.adobe.pdf',
      dialogTitle: title,
    }),
  );
}
