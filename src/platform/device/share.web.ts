import { showAlert } from '../screen/alert';
import { writeClipboard } from './clipboard';
import { composeMail } from './mail';
import type { Sharing, SharingResult } from './share';

export async function shareText(sharing: Sharing): Promise<SharingResult> {
  const { title, message, url } = sharing;
  if (!navigator.share) return offerText(sharing);
  try {
    await navigator.share({ title, text: message, url });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    // A browser refuses its sheet when the press is too long ago, as after making a link.
    return offerText(sharing);
  }
}

/** Stands in for the share sheet. Copying needs a press of its own to be allowed. */
function offerText({ title = '', message, url }: Sharing): Promise<SharingResult> {
  const text = [message, url].filter(Boolean).join('\n');
  return new Promise((resolve, reject) => {
    const handOver = (way: () => Promise<unknown>) => () =>
      way().then(() => resolve('shared'), reject);
    showAlert({
      title: 'Share',
      message: text,
      buttons: [
        { text: 'Copy', onPress: handOver(() => writeClipboard(text)) },
        {
          text: 'Email',
          onPress: handOver(() => composeMail({ to: '', subject: title, body: text })),
        },
        { text: 'Close', style: 'cancel', onPress: () => resolve('dismissed') },
      ],
    });
  });
}
