import { Platform, Share } from 'react-native';

import { asErrand, asErrandUntilBack } from './appState';

export type Sharing = { title?: string; message: string; url?: string };
export type SharingResult = 'shared' | 'dismissed';

/** Opens the phone's share sheet. Android takes no link of its own: it goes into the text. */
export async function shareText({ title, message, url }: Sharing): Promise<SharingResult> {
  const content =
    Platform.OS === 'ios' && url
      ? { title, message, url }
      : { title, message: [message, url].filter(Boolean).join('\n') };
  const away = Platform.OS === 'android' ? asErrandUntilBack : asErrand;
  const result = await away(() => Share.share(content, { dialogTitle: title, subject: title }));
  return result.action === Share.dismissedAction ? 'dismissed' : 'shared';
}
