import Constants from 'expo-constants';
import { ShareIntentProvider, useShareIntentContext } from 'expo-share-intent';
import type { ReactNode } from 'react';

/** What another app shared into this one. */
export type ReceivedShare = {
  type: 'media' | 'file' | 'text' | 'weburl' | null;
  webUrl?: string | null;
  text?: string | null;
  files?: { path: string }[] | null;
};

const configured = Constants.expoConfig?.scheme;
const scheme = (Array.isArray(configured) ? configured[0] : configured) ?? 'tavorecipes';

/** Keeps a share until it is cleared, also while the app is in the background. */
export const ShareReceiver = ({ children }: { children: ReactNode }) => (
  <ShareIntentProvider options={{ scheme, debug: false, resetOnBackground: false }}>
    {children}
  </ShareIntentProvider>
);

export function useReceivedShare(): { share: ReceivedShare | null; clearShare: () => void } {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntentContext();
  return { share: hasShareIntent ? shareIntent : null, clearShare: () => resetShareIntent() };
}
