import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/**
 * For a window that belongs to its screen: a link may open another screen over that, which the window
 * would cover. True outside of any screen.
 */
export function useIsOnTop(): boolean {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => screen?.isFocused() ?? true,
  );
}
