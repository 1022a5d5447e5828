import * as Linking from 'expo-linking';

export const launchUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Links opened while the app runs. */
export function onUrl(handler: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}

/** False when no app of the phone takes the link. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** For a link that is still being fetched when its button is pressed. Rejects when the link does. */
export const openUrlWhenKnown = async (url: Promise<string>): Promise<boolean> =>
  openUrl(await url);

/** The app's own link for a path, such as `tavorecipes://recipes/1`. */
export const ownUrl = (path: string): string => Linking.createURL(path, { isTripleSlashed: false });

export const openSystemSettings = (): Promise<void> => Linking.openSettings();
