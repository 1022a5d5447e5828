import { type ReactNode, useState } from 'react';

import { consumePendingDeepLink, storePendingDeepLink } from '#/features/accounts';

import { toHeldLink } from './linkAddress';
import { DeeplinkContext } from './useDeeplink';

/**
 * Holds a link that came while nobody could be shown its screen. Only the last one counts. Whoever
 * has to sign up first may close the app on the way to their mailbox: the device remembers it.
 */
export function DeeplinkProvider({ children }: { children: ReactNode }) {
  const [unhandledLinkingUrl, setHeld] = useState<string | null>(null);

  const setUnhandledLinkingUrl = (url: string | null) => {
    const held = url && toHeldLink(url);
    if (held === undefined) return;
    setHeld(held);
    void (held ? storePendingDeepLink(held) : consumePendingDeepLink());
  };

  return (
    <DeeplinkContext value={{ unhandledLinkingUrl, setUnhandledLinkingUrl }}>
      {children}
    </DeeplinkContext>
  );
}
