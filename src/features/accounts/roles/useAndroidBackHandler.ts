import { useEffect } from 'react';
import { navigationRef } from '#/app/navigationRef';
import { onBackButton } from '#/platform/screen/backButton';

/** The back button goes back one step; on the first screen it is the system's. */
export function useAndroidBackHandler(): void {
  useEffect(() => onBackButton(goBack), []);
}

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
