import { setBackgroundColorAsync } from 'expo-system-ui';

/** The colour behind the app, seen where it doesn't draw. */
export async function setWindowBackground(color: string): Promise<void> {
  try {
    await setBackgroundColorAsync(color);
  } catch {
    // It only shows for a moment, if at all.
  }
}
