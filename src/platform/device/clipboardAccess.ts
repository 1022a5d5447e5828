import { onForeground } from './appState';

/** Whether the app may look at the clipboard without being asked to. */
export const mayReadClipboard = async (): Promise<boolean> => true;

/** The person comes back from where they may have copied something. */
export const onReturnFromOtherApp = onForeground;
