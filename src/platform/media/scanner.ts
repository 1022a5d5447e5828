import DocumentScanner from 'react-native-document-scanner-plugin';

/** Lets the person photograph up to that many pages; gives nothing when they leave. */
export async function scanPages(most: number): Promise<string[]> {
  const { scannedImages } = await DocumentScanner.scanDocument({ maxNumDocuments: most });
  return (scannedImages ?? []).slice(0, most);
}
