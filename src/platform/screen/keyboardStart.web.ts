import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import type * as phone from './keyboardStart';

/** A window gives the focus to its first control, once it has faded in. */
export const useKeyboardStart: typeof phone.useKeyboardStart = (isStart) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const control = view.current as unknown as HTMLElement | null;
    if (!isStart || !control) return;
    const watch = new AbortController();
    const options = { once: true, signal: watch.signal };
    control.closest('[aria-modal]')?.addEventListener('focusin', () => control.focus(), options);
    return () => watch.abort();
  }, [isStart]);
  return view;
};
