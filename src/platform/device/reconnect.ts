import { onForeground } from './appState';

/**
 * The phone tells nothing of its connection without more rights: coming back to the app must do.
 * For what works without live lists, as the sign-in; all else takes `onConnected`.
 */
export const onReconnect = onForeground;
