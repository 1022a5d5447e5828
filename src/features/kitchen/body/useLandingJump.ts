import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

/** A ref for the list, which then jumps to its top for each recipe that lands there. */
export function useLandingJump<Item>(landing: number | undefined) {
  const list = useRef<FlashListRef<Item>>(null);
  useEffect(() => {
    if (landing === undefined) return;
    const frame = requestAnimationFrame(() =>
      list.current?.scrollToOffset({ offset: 0, animated: false }),
    );
    return () => cancelAnimationFrame(frame);
  }, [landing]);
  return list;
}
