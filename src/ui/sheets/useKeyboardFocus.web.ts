import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** Whoever opened the sheet with the keyboard goes on inside it, and comes back when it closes. */
export function useKeyboardFocus(content: RefObject<View | null>) {
  useEffect(() => {
    const sheet = content.current as unknown as HTMLElement | null;
    const opener = document.activeElement as HTMLElement | null;
    // The sheet is still below the screen: scrolling to it would push the page up.
    if (!sheet?.contains(opener)) sheet?.focus({ preventScroll: true });
    // A field that takes the focus meanwhile would do the same, and nobody could scroll back.
    const stayInPlace = ({ target }: Event) => {
      if (target instanceof HTMLElement && target.contains(sheet)) target.scrollTop = 0;
    };
    document.addEventListener('scroll', stayInPlace, true);
    return () => {
      document.removeEventListener('scroll', stayInPlace, true);
      // Another sheet may have taken the focus already.
      const isFree = document.activeElement === document.body;
      if (isFree && opener?.isConnected) opener.focus({ preventScroll: true });
    };
  }, [content]);
}
