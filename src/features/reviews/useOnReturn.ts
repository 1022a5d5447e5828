import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back whenever the person comes back to the screen, but not when it first opens. */
export function useOnReturn(onReturn: () => unknown) {
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  const call = useEffectEvent(onReturn);

  useEffect(() => {
    if (isFocused && hasLeft.current) call();
    hasLeft.current = !isFocused;
  }, [isFocused]);
}
