/** Whether the app may look at the clipboard without being asked to. */
export const mayReadClipboard = async (): Promise<boolean> => true;
