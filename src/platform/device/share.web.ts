import { showAlert } from '../screen/alert';
import { systemTexts } from '../screen/systemTexts';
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
      title: systemTexts.share,
      message: text,
      buttons: [
        { text: systemTexts.copy, onPress: handOver(() => writeClipboard(text)) },
        {
          text: systemTexts.email,
          onPress: handOver(() => composeMail({ to: '', subject: title, body: text })),
        },
        { text: systemTexts.close, style: 'cancel', onPress: () => resolve('dismissed') },
      ],
    });
  });
}
