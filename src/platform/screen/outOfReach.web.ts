import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import type * as phone from './outOfReach';

/** The Tab key would still walk through it. */
export const outOfReach: typeof phone.outOfReach = (isHidden) => ({
  'aria-hidden': isHidden,
  inert: isHidden,
});

/** What lies above is a modal dialogue, or takes the focus. */
export const covered: typeof phone.covered = () => ({});

export const useOutOfReachWhenGone: typeof phone.useOutOfReachWhenGone = () => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    return () => {
      if (element) element.inert = true;
    };
  }, []);
  return view;
};
