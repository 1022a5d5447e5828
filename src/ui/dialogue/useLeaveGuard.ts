import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { undoBrowserBack } from '#/platform/screen/browserBack';
import { askBeforeUnload } from '#/platform/screen/unload';

/**
 * Holds every way out of a form (its button, the system's back action, a link) while something would
 * be lost. `LeaveQuestion` asks, and answers with `leave` or `stay`.
 */
export function useLeaveGuard(
  wouldLoseSomething: (isClosingApp: boolean, way?: NavigationAction) => boolean,
) {
  const navigation = useNavigation();
  const [held, setHeld] = useState<NavigationAction>();
  const mayPass = useRef(false);
  const mustAsk = useEffectEvent(
    (isClosingApp: boolean, way?: NavigationAction) =>
      !mayPass.current && wouldLoseSomething(isClosingApp, way),
  );

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!mustAsk(false, event.data.action)) return;
        event.preventDefault();
        setHeld(event.data.action);
      }),
    [navigation],
  );

  useEffect(() => askBeforeUnload(() => mustAsk(true)), []);

  /** Leaves without the question, as after a save. */
  function pass(goAway: () => void) {
    mayPass.current = true;
    goAway();
    mayPass.current = false;
  }

  return {
    isAsking: held !== undefined,
    stay() {
      setHeld(undefined);
      undoBrowserBack();
    },
    leave() {
      setHeld(undefined);
      if (held) pass(() => navigation.dispatch(held));
    },
    pass,
  };
}
