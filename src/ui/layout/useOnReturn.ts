import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Whenever the screen comes back into view, but not when it first shows. */
export function useOnReturn(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const returned = useEffectEvent(onReturn);
  useEffect(() => {
    if (isFocused && wasLeft.current) returned();
    wasLeft.current = !isFocused;
  }, [isFocused]);
}
