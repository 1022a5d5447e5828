import { useEffect, useEffectEvent, useRef } from 'react';

import { navigationRef } from '#/app/navigationRef';
import { consumePendingDeepLink, useAuth } from '#/features/accounts';
import { launchUrl, onUrl } from '#/platform/links';
import { isOpenedByLink } from '#/platform/pageAddress';

import { shouldHandleLaunchDeepLink } from './launchLink';
import { isColdStartMarketingLaunchUrl, isShareHandOff } from './linkAddress';
import { openLink } from './linking';
import { useDeeplink } from './useDeeplink';

/** Opens links while somebody is signed in, and holds them until then. */
export function useLinks() {
  const { isAuthenticated } = useAuth();
  const { setUnhandledLinkingUrl } = useDeeplink();
  const hold = useEffectEvent(setUnhandledLinkingUrl);
  const hasBeenSignedIn = useRef(false);

  useEffect(() => {
    if (isAuthenticated) {
      hasBeenSignedIn.current = true;
      // Behind the splash there is no screen to show it on yet.
      return onUrl((url) => (navigationRef.isReady() ? openLink(url) : hold(url)));
    }
    let isCurrent = true;
    // After a sign-out nothing is left for the next person.
    if (hasBeenSignedIn.current) hold(null);
    else {
      findStartLink().then((url) => {
        if (isCurrent && url) hold(url);
      });
    }
    const stop = onUrl((url) => {
      if (url && !isShareHandOff(url)) hold(url);
    });
    return () => {
      isCurrent = false;
      stop();
    };
  }, [isAuthenticated]);
}

/** The link that started the app, or the one that was saved before an update restarted it. */
async function findStartLink() {
  const url = isOpenedByLink() ? await launchUrl() : null;
  const isNewLink = isColdStartMarketingLaunchUrl(url) && (await shouldHandleLaunchDeepLink(url));
  return isNewLink ? url : consumePendingDeepLink();
}
