import DocumentScanner from 'react-native-document-scanner-plugin';

import { asErrand } from '../device/appState';

/** Lets the person photograph up to that many pages; gives nothing when they leave. */
export async function scanPages(most: number): Promise<string[]> {
  const { scannedImages } = await asErrand(() =>
    DocumentScanner.scanDocument({ maxNumDocuments: most }),
  );
  return (scannedImages ?? []).slice(0, most);
}
