import { Platform, Share, type ShareAction } from 'react-native';

import { inSystemWindow } from '../screen/systemWindow';
import { asErrandUntilBack } from './appState';

export type Sharing = { title?: string; message: string; url?: string };
export type SharingResult = 'shared' | 'dismissed';

/** Opens the phone's share sheet. Android takes no link of its own: it goes into the text. */
export async function shareText({ title, message, url }: Sharing): Promise<SharingResult> {
  const content =
    Platform.OS === 'ios' && url
      ? { title, message, url }
      : { title, message: [message, url].filter(Boolean).join('\n') };
  const open = () => Share.share(content, { dialogTitle: title, subject: title });
  const result = await (Platform.OS === 'android'
    ? asErrandUntilBack(open)
    : inSystemWindow<ShareAction>(open, { action: Share.dismissedAction }));
  return result.action === Share.dismissedAction ? 'dismissed' : 'shared';
}
