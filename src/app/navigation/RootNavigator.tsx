import type { InitialState } from '@react-navigation/native';
import { Activity, useEffect, useState } from 'react';

import { AppSplash } from '#/app/AppSplash';
import { useDeeplink } from '#/app/links/useDeeplink';
import { useLinks } from '#/app/links/useLinks';
import { UnsentWork } from '#/app/UnsentWork';
import { useAndroidBackHandler, useAuth, useLiveRoles } from '#/features/accounts';
import { ScreenStack } from './ScreenStack';
import { screenGroupsFor } from './screenGroups';
import { preloadScreen, type ScreenName } from './screens';

const mainTabs: InitialState = { routes: [{ name: 'MainTabs' }] };

const loadHome = () => import('./together/home');

/** Stays set when the tree mounts again after a failure: the screen that failed isn't opened again. */
let hasDrawnScreens = false;

/** The splash, then the screens that the person may see. */
export function RootNavigator() {
  const auth = useAuth();
  const { unhandledLinkingUrl } = useDeeplink();
  const [isAfterFailure] = useState(() => hasDrawnScreens);
  const [drawnFor, setDrawnFor] = useState<string>();
  const [shown, setShown] = useState<{ state?: InitialState }>();
  useLinks();
  useAndroidBackHandler();
  useLiveRoles();

  const groups = screenGroupsFor(auth);
  const first = Object.keys(groups[0]?.screens ?? {})[0] as ScreenName;

  // The splash leaves time to load what follows it.
  useEffect(() => {
    if (auth.isAuthLoading) return;
    preloadScreen(first);
    if (!auth.isAuthenticated) return;
    // The first-run pages lead there too, perhaps after the connection is gone.
    preloadScreen('MainTabs');
    preloadScreen('Home');
  }, [auth.isAuthLoading, auth.isAuthenticated, first]);

  const cookId = first === 'MainTabs' ? auth.user?.uid : undefined;
  useEffect(() => {
    if (!cookId) return;
    const draw = () => {
      hasDrawnScreens = true;
      setDrawnFor(cookId);
    };
    // Home asks by itself when this fails.
    const begun = loadHome().then(
      (home) => home.followKitchenAhead(cookId, draw),
      () => undefined,
    );
    return () => void begun.then((end) => end?.());
  }, [cookId]);

  // A link that waits is opened by the tabs; a page that was loaded again stays where it was.
  const start = shown ?? { state: isAfterFailure || unhandledLinkingUrl ? mainTabs : undefined };
  const showScreens = () => {
    hasDrawnScreens = true;
    setShown(start);
  };

  return (
    <>
      {!shown && <AppSplash onAppReady={showScreens} />}
      {(shown || (cookId && drawnFor === cookId)) && (
        // Drawn behind the splash, the screens wait: nothing in them begins before they show.
        <Activity mode={shown ? 'visible' : 'hidden'}>
          <ScreenStack
            key={start.state ? 'tabs' : 'page'}
            groups={groups}
            initialState={start.state}
            hasAddresses={auth.isAuthenticated}
          />
          <UnsentWork />
        </Activity>
      )}
    </>
  );
}
