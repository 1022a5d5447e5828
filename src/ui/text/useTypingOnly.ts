import { useLayoutEffect, useRef } from 'react';

import { isIos } from '#/ui/layout/device';

/** A correction comes at once, and nobody types two letters in this time. */
const CORRECTION_MS = 300;

/**
 * Keeps a late correction from `onChangeText`: an iPhone corrects the last word when a button is pressed, and
 * tells of it only afterwards. A field that this press has emptied would be full again.
 */
export function useTypingOnly(value?: string, onChangeText?: (text: string) => void) {
  const typed = useRef(value);
  const emptiedAt = useRef(0);
  useLayoutEffect(() => {
    if (isIos && value === '' && typed.current) emptiedAt.current = Date.now();
    typed.current = value;
  }, [value]);

  return (text: string) => {
    const isCorrection = text.length > 1 && Date.now() - emptiedAt.current < CORRECTION_MS;
    emptiedAt.current = 0;
    if (isCorrection) return;
    typed.current = text;
    onChangeText?.(text);
  };
}
