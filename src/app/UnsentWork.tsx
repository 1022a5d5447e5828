import { useEffect } from 'react';

import { onConnected } from '#/core/backend/connection';
import { useAuth } from '#/features/accounts';
import { afterInteractions } from '#/platform/screen/interactions';

const send = () =>
  void import('./navigation/together/later').then(
    (later) => later.sendUnsentWork(),
    // Not without a connection: it is asked for again then.
    () => {},
  );

/**
 * Sends what an earlier start of the app has left, as soon as there is a connection. It stands among
 * the screens, so that these show first: sending takes the code of all of them.
 */
export function UnsentWork() {
  const uid = useAuth().user?.uid;
  useEffect(() => {
    if (!uid) return;
    const stops = [afterInteractions(send), onConnected(send)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [uid]);
  return null;
}
