import { writeClipboard } from './clipboard';
import type { Sharing, SharingResult } from './share';

/** Browsers without a share sheet get the text on the clipboard. */
export async function shareText({ title, message, url }: Sharing): Promise<SharingResult> {
  if (!navigator.share) {
    await writeClipboard([message, url].filter(Boolean).join('\n'));
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message, url });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
}
