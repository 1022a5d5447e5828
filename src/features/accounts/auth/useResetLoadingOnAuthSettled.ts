import { useEffect, useEffectEvent, useRef } from 'react';
import { useAuth } from './useAuth';

/** Ends a sign-in screen's busy state when the sign-in has led to nobody being signed in. */
export function useResetLoadingOnAuthSettled(reset: () => void): void {
  const { isHandlingAuthStateChange, isAuthenticated } = useAuth();
  const hasSeenRun = useRef(false);
  const onSettled = useEffectEvent(reset);

  useEffect(() => {
    if (isHandlingAuthStateChange) {
      hasSeenRun.current = true;
    } else if (hasSeenRun.current && !isAuthenticated) {
      hasSeenRun.current = false;
      onSettled();
    }
  }, [isHandlingAuthStateChange, isAuthenticated]);
}
