/*
 * Plays the landing highlight when a developer has asked for it, either through a stored flag or
 * through an event heard while mounted. Gaining focus and the armed event both lead to the same
 * check, and a request that plays is used up.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { DeviceEventEmitter } from 'react-native';

import {
  DEV_POST_IMPORT_LANDING_PREVIEW_ARMED,
  DEV_POST_IMPORT_LANDING_PREVIEW_DISARMED,
  devFlags,
} from '#/core/devFlags';

/** Lets a developer see the highlight without importing anything, once the kitchen is in view. */
export function useLandingPreview(isHomeFocused: boolean, play: () => void) {
  const isArmed = useRef(false);

  const playIfArmed = useEffectEvent(async () => {
    // An event heard out of focus leaves isArmed set, and the effect on focus asks again.
    if (!isHomeFocused) return;
    const isStored = await devFlags.consumePostImportLandingPreviewOnHome();
    if (!isStored && !isArmed.current) return;
    isArmed.current = false;
    play();
  });

  useEffect(() => {
    if (isHomeFocused) playIfArmed();
  }, [isHomeFocused]);

  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(DEV_POST_IMPORT_LANDING_PREVIEW_ARMED, () => {
        isArmed.current = true;
        playIfArmed();
      }),
      DeviceEventEmitter.addListener(DEV_POST_IMPORT_LANDING_PREVIEW_DISARMED, () => {
        isArmed.current = false;
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
