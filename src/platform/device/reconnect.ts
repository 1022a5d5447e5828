import { onForeground } from './appState';

/** The phone tells nothing of its connection without more rights: coming back to the app must do. */
export const onReconnect = onForeground;
