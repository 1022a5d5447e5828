import { readClipboard } from '#/platform/device/clipboard';

/** Replaces the whole text, unless there is nothing to paste or the clipboard may not be read. */
export async function pasteClipboardInto(setText: (text: string) => void) {
  const text = await readClipboard();
  if (text) setText(text);
}
