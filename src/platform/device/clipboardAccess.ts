import { hasUrlAsync } from 'expo-clipboard';
import { AppState, Platform } from 'react-native';

import { onAppState } from './appState';
import { readClipboard } from './clipboard';

const readLink = async () => ((await hasUrlAsync()) ? readClipboard('link') : '');

let seen: Promise<string> | undefined;

/**
 * What the app sees there without being asked to look. An iPhone asks the person at each look: so it
 * is only for links, and once until the person has been in another app.
 */
export function lookAtClipboard(): Promise<string> {
  if (Platform.OS !== 'ios') return readClipboard();
  seen ??= readLink();
  return seen;
}

/** The person comes back from where they may have copied something. */
export function onReturnFromOtherApp(handler: () => void): () => void {
  if (Platform.OS === 'android') {
    // It shows the clipboard only to the app that has the focus, a moment after the foreground.
    const subscription = AppState.addEventListener('focus', handler);
    return () => subscription.remove();
  }
  let isAway = false;
  return onAppState((state) => {
    if (state === 'background') isAway = true;
    // The question itself makes the app inactive, too.
    if (state !== 'active' || !isAway) return;
    isAway = false;
    seen = undefined;
    handler();
  });
}
