import { Directory, Paths } from 'expo-file-system';
import DocumentScanner from 'react-native-document-scanner-plugin';
import { inSystemWindow } from '../screen/systemWindow';
import { deleteFile } from './files';

/** Lets the person photograph up to that many pages; gives nothing when they leave. */
export async function scanPages(most: number): Promise<string[]> {
  const { scannedImages } = await inSystemWindow(() =>
    DocumentScanner.scanDocument({ maxNumDocuments: most }),
  );
  return (scannedImages ?? []).slice(0, most);
}

/**
 * For when the pages have been read. An iPhone puts them among the app's own documents, which nobody
 * else tidies up; those of an earlier run of the app go, too.
 */
export async function forgetScans(): Promise<void> {
  try {
    for (const { name, uri } of new Directory(Paths.document).list()) {
      if (name.startsWith('DOCUMENT_SCAN_')) await deleteFile(uri);
    }
  } catch {
    // The next scan tries again.
  }
}
