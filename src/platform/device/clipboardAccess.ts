import { AppState, Platform } from 'react-native';

import { onForeground } from './appState';

/** Whether the app may look at the clipboard without being asked to. */
export const mayReadClipboard = async (): Promise<boolean> => true;

/**
 * The person comes back from where they may have copied something. Android shows the clipboard only
 * to the app that has the focus, and gives that a moment after the foreground.
 */
export function onReturnFromOtherApp(handler: () => void): () => void {
  if (Platform.OS !== 'android') return onForeground(handler);
  const subscription = AppState.addEventListener('focus', handler);
  return () => subscription.remove();
}
