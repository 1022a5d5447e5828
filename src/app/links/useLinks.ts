import { useEffect, useEffectEvent } from 'react';

import { navigationRef } from '#/app/navigationRef';
import { useAuth } from '#/features/accounts';
import { onUrl } from '#/platform/device/links';

import { findStartLink } from './launchLink';
import { isShareHandOff } from './linkAddress';
import { openLink } from './linking';
import { useDeeplink } from './useDeeplink';

/** Once per process: after a failure the tree mounts again, and the link may be what failed. */
let hasLookedForStartLink = false;

/** Opens links while somebody is signed in, and holds them until then. */
export function useLinks() {
  const { isAuthenticated, isAuthLoading } = useAuth();
  const { setUnhandledLinkingUrl } = useDeeplink();
  const hold = useEffectEvent((url: string | null) => {
    if (!url || !isShareHandOff(url)) setUnhandledLinkingUrl(url);
  });

  useEffect(() => {
    if (isAuthLoading || hasLookedForStartLink) return;
    hasLookedForStartLink = true;
    findStartLink().then((url) => url && hold(url));
  }, [isAuthLoading]);

  useEffect(
    () =>
      onUrl((url) => {
        // Behind the splash there is no screen to show it on yet.
        if (isAuthenticated && navigationRef.isReady()) openLink(url);
        else if (url) hold(url);
      }),
    [isAuthenticated],
  );

  // After a sign-out nothing is left for the next person.
  useEffect(() => (isAuthenticated ? () => hold(null) : undefined), [isAuthenticated]);
}
