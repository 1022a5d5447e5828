import * as Clipboard from 'expo-clipboard';

/** The text on the clipboard; empty when there is none or reading is refused. */
export async function readClipboard(): Promise<string> {
  try {
    return await Clipboard.getStringAsync();
  } catch {
    return '';
  }
}

export async function writeClipboard(text: string): Promise<void> {
  await Clipboard.setStringAsync(text);
}
