import { createContext, useContext } from 'react';

export interface Deeplink {
  /** The link that waits until the main tabs show. */
  unhandledLinkingUrl: string | null;
  setUnhandledLinkingUrl: (url: string | null) => void;
}

export const DeeplinkContext = createContext<Deeplink | null>(null);

export function useDeeplink(): Deeplink {
  const deeplink = useContext(DeeplinkContext);
  if (!deeplink) throw new Error('useDeeplink must be within a DeeplinkProvider');
  return deeplink;
}
