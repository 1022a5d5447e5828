import { type ReactNode, useSyncExternalStore } from 'react';

import { onConsoleMessage } from '../console/consoleMessages';
import type { ReceivedShare } from './shareReceiver';

const listeners = new Set<() => void>();
let received: ReceivedShare | null = null;

function setShare(share: ReceivedShare | null) {
  received = share;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const clearShare = () => setShare(null);

// No app shares into a browser page, so the console stands in for them.
onConsoleMessage('share', ({ url, text, images }) => {
  if (images) setShare({ type: 'media', files: images.map((path) => ({ path })) });
  else setShare({ type: 'text', text: url ?? text });
});

export const ShareReceiver = ({ children }: { children: ReactNode }) => children;

export function useReceivedShare(): { share: ReceivedShare | null; clearShare: () => void } {
  return { share: useSyncExternalStore(subscribe, () => received), clearShare };
}

export const deleteSharedCopies = (): void => {};
