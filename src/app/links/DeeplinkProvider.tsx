import { type ReactNode, useState } from 'react';

import { toHeldLink } from './linkAddress';
import { DeeplinkContext } from './useDeeplink';

/** Holds a link that came while nobody could be shown its screen. Only the last one counts. */
export function DeeplinkProvider({ children }: { children: ReactNode }) {
  const [unhandledLinkingUrl, setHeld] = useState<string | null>(null);

  const setUnhandledLinkingUrl = (url: string | null) => {
    const held = url && toHeldLink(url);
    if (held !== undefined) setHeld(held);
  };

  return (
    <DeeplinkContext value={{ unhandledLinkingUrl, setUnhandledLinkingUrl }}>
      {children}
    </DeeplinkContext>
  );
}
