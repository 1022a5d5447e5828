import { useEffect, useState } from 'react';

import { eventBus } from '#/app/events';

/** Whether the app is covered during long work. */
export function useIsLoadingScreenUp(): boolean {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => eventBus.subscribeToEventLoadingScreenShown(() => setIsUp(true)), []);
  useEffect(() => eventBus.subscribeToEventLoadingScreenDismissed(() => setIsUp(false)), []);
  return isUp;
}
