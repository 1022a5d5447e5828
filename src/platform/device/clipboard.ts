import * as Clipboard from 'expo-clipboard';
import { Platform } from 'react-native';

/** An iPhone keeps some copied links without a text. It asks the person at each read, so one has to do. */
const isReadAsLink = async (wanted: 'text' | 'link') =>
  Platform.OS === 'ios' &&
  (await Clipboard.hasUrlAsync()) &&
  (wanted === 'link' || !(await Clipboard.hasStringAsync()));

/** What is on the clipboard, as a text; empty when there is none or reading is refused. */
export async function readClipboard(wanted: 'text' | 'link' = 'text'): Promise<string> {
  try {
    if (await isReadAsLink(wanted)) return (await Clipboard.getUrlAsync()) ?? '';
    return await Clipboard.getStringAsync();
  } catch {
    return '';
  }
}

/** Fails when the system refuses. */
export async function writeClipboard(text: string): Promise<void> {
  if (!(await Clipboard.setStringAsync(text))) throw new Error('The clipboard refused the text');
}
