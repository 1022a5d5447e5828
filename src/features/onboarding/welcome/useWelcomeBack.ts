import { useEffect, useEffectEvent, useState } from 'react';
import { useDeeplink } from '#/app/links/useDeeplink';
import {
  getAccountToGreet,
  type LastSignedInRecord,
  parseWelcomeBackDeepLink,
  storeLastSignedIn,
  useAuth,
} from '#/features/accounts';

/** The account to offer: that of a welcome-back link, else the one used on this device last. */
export function useWelcomeBack() {
  const { isUnauthenticatedOnboardingStarted, getCurrentFirebaseUserEmail } = useAuth();
  const { unhandledLinkingUrl, setUnhandledLinkingUrl } = useDeeplink();
  const [account, setAccount] = useState<LastSignedInRecord>();
  const [isVisible, setIsVisible] = useState(false);

  const takeLink = useEffectEvent((link: string) => {
    const linked = parseWelcomeBackDeepLink(link);
    if (!linked) return;
    setAccount(linked);
    setIsVisible(true);
    setUnhandledLinkingUrl(null);
    void storeLastSignedIn(linked);
  });

  const takeStored = useEffectEvent((stored: LastSignedInRecord | undefined) => {
    // Whoever is being signed in at this moment leaves this screen, and the sheet would stay behind.
    if (!stored || getCurrentFirebaseUserEmail()) return;
    setAccount((held) => held ?? stored);
    setIsVisible(true);
  });

  useEffect(() => {
    if (unhandledLinkingUrl && !isUnauthenticatedOnboardingStarted) takeLink(unhandledLinkingUrl);
  }, [unhandledLinkingUrl, isUnauthenticatedOnboardingStarted]);

  useEffect(() => {
    if (isUnauthenticatedOnboardingStarted) return;
    let isWanted = true;
    getAccountToGreet().then((stored) => isWanted && takeStored(stored));
    return () => {
      isWanted = false;
    };
  }, [isUnauthenticatedOnboardingStarted]);

  return { account, isVisible, dismiss: () => setIsVisible(false) };
}
