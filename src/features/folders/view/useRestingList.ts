import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useLayoutEffect, useRef } from 'react';

import { useScrollEnd } from '#/platform/screen/useScrollEnd';
import { whenShown } from '#/platform/screen/whenShown';

/** Where the list rests: just below the search field, which a pull brings out. */
export const REST_OFFSET = 120;

/** The search field shows whole or not at all. Nothing where the list may stay. */
export function snapTarget(offset: number): number | undefined {
  if (offset <= 0 || offset >= REST_OFFSET) return undefined;
  return offset > REST_OFFSET / 2 ? REST_OFFSET : 0;
}

/** Properties for the list. It goes back to rest when it is shown again and when `content` changes. */
export function useRestingList<Item>(content: unknown) {
  const ref = useRef<FlashListRef<Item>>(null);
  const isFocused = useIsFocused();
  const scrollTo = (offset: number, animated: boolean) =>
    ref.current?.scrollToOffset({ offset, animated });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other content begins at the top
  useLayoutEffect(() => {
    if (!isFocused) return;
    const view = ref.current?.getNativeScrollRef();
    return whenShown(view, () => scrollTo(REST_OFFSET, false));
  }, [isFocused, content]);

  const scrollEnd = useScrollEnd((offset) => {
    const target = snapTarget(Math.round(offset));
    if (target !== undefined) scrollTo(target, true);
  });

  return { ref, contentOffset: { x: 0, y: REST_OFFSET }, ...scrollEnd };
}
