import { useEffect } from 'react';
import { navigationRef } from '#/app/navigationRef';
import { onBackButton } from '#/platform/screen/backButton';
import { onBrowserBack } from '#/platform/screen/browserBack';

/** The back button goes back one step; on the first screen it is the system's. */
export function useAndroidBackHandler(): void {
  useEffect(() => {
    const stops = [onBackButton(goBack), onBrowserBack(goBackInBrowser)];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Behind the splash there may be something to go back to: the button doesn't leave the app yet. */
const goBackInBrowser = () => !navigationRef.isReady() || goBack();
