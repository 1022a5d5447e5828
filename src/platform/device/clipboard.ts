import * as Clipboard from 'expo-clipboard';

/** The text on the clipboard; empty when there is none or reading is refused. */
export async function readClipboard(): Promise<string> {
  try {
    return await Clipboard.getStringAsync();
  } catch {
    return '';
  }
}

/** Fails when the system refuses. */
export async function writeClipboard(text: string): Promise<void> {
  if (!(await Clipboard.setStringAsync(text))) throw new Error('The clipboard refused the text');
}
