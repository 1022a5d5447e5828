import Constants from 'expo-constants';
import {
  getShareExtensionKey,
  ShareIntentModule,
  ShareIntentProvider,
  useShareIntentContext,
} from 'expo-share-intent';
import { type ReactNode, useEffect, useMemo } from 'react';
import { Platform } from 'react-native';

import { deleteFile, isInCache } from '../media/files';

/** What another app shared into this one. */
export type ReceivedShare = {
  type: 'media' | 'file' | 'text' | 'weburl' | null;
  /** As the other app wrote it. A link is a text, too. */
  text?: string | null;
  files?: { path: string }[] | null;
};

const configured = Constants.expoConfig?.scheme;
const scheme = (Array.isArray(configured) ? configured[0] : configured) ?? 'tavorecipes';

const FILE = 'file://';

/** Keeps a share until it is cleared, also while the app is in the background. */
export const ShareReceiver = ({ children }: { children: ReactNode }) => (
  <ShareIntentProvider options={{ scheme, debug: false, resetOnBackground: false }}>
    {children}
  </ShareIntentProvider>
);

/** Android gives the name as it is, so that all after a `#` in it would be no part of the address. */
const addressOf = (path: string) =>
  Platform.OS === 'android' && path.startsWith(FILE)
    ? FILE + path.slice(FILE.length).split('/').map(encodeURIComponent).join('/')
    : path;

export function useReceivedShare(): { share: ReceivedShare | null; clearShare: () => void } {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntentContext();
  const share = useMemo(() => {
    if (!hasShareIntent) return null;
    const { type, text, files } = shareIntent;
    return { type, text, files: files?.map((file) => ({ path: addressOf(file.path) })) };
  }, [hasShareIntent, shareIntent]);
  // An iPhone has room for one: emptied only when this one's import ends, it may hold the next by then.
  useEffect(() => {
    if (share) ShareIntentModule?.clearShareIntent(getShareExtensionKey({ scheme }));
  }, [share]);
  return { share, clearShare: () => resetShareIntent(false) };
}

/**
 * For photos that nobody will read again: the phone has copied them for the app, and leaves them there.
 * On Android one that couldn't be copied comes with the address of the original.
 */
export function deleteSharedCopies(paths: string[]): void {
  const copies = Platform.OS === 'ios' ? paths : paths.filter(isInCache);
  for (const path of copies) deleteFile(path).catch(() => {});
}
