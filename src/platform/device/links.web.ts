import Constants from 'expo-constants';

import { onConsoleMessage } from '../console/consoleMessages';
import { showAlert } from '../screen/alert';
import { systemTexts } from '../screen/systemTexts';
import { settings } from '../settings';

const handlers = new Set<(url: string) => void>();
const configured = Constants.expoConfig?.scheme;
const scheme = (Array.isArray(configured) ? configured[0] : configured) ?? 'tavorecipes';
const base = (Constants.expoConfig?.experiments?.baseUrl ?? '').replace(/\/$/, '');

/** The page's own address, when it names a place in the app and not just its door. */
export async function launchUrl(): Promise<string | null> {
  const path = location.pathname.slice(base.length).replace(/^\/+/, '');
  return path && path !== 'index.html' ? ownUrl(path + location.search) : null;
}

const deliver = (url: string) => {
  for (const handler of [...handlers]) handler(url);
};
onConsoleMessage('open', deliver);

/** Links of the app's own scheme, which never leave the page, and those that the console opens. */
export function onUrl(handler: (url: string) => void): () => void {
  handlers.add(handler);
  return () => handlers.delete(handler);
}

export async function openUrl(url: string): Promise<boolean> {
  if (url.startsWith(`${scheme}:`)) {
    deliver(url);
    return true;
  }
  if (/^mailto:/i.test(url)) {
    location.href = url;
    return true;
  }
  if (!/^https?:/i.test(url)) return false;
  open(url, '_blank', 'noopener');
  return true;
}

/** A browser allows a new tab only at the press, so it is opened empty and filled later. */
export async function openUrlWhenKnown(url: Promise<string>): Promise<boolean> {
  const tab = open('', '_blank');
  let isOpened = false;
  try {
    const address = await url;
    if (!tab || !/^https?:/i.test(address)) return false;
    tab.opener = null;
    tab.location.href = address;
    isOpened = true;
    return true;
  } finally {
    if (!isOpened) tab?.close();
  }
}

export const ownUrl = (path: string): string => `${scheme}://${path.replace(/^\/+/, '')}`;

/** A page can't open the browser's settings. */
export async function openSystemSettings(): Promise<void> {
  showAlert({
    title: systemTexts.settings,
    message: settings.useEmulators ? systemTexts.phoneSettings : systemTexts.browserSettings,
  });
}
