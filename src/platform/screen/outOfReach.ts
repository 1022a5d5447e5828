import type { Ref } from 'react';
import type { View } from 'react-native';

/**
 * Props for a view that stays mounted while it can't be seen. A phone may have no view of its own for it as
 * long as it is in reach, and would tear out all that stands in it to put it into one.
 */
export const outOfReach = (isHidden: boolean): object => ({
  'aria-hidden': isHidden,
  collapsable: false,
});

/**
 * Props for what lies below a sheet or another layer of the same window: a phone knows no `aria-modal`, so
 * its screen reader would stay where it is.
 */
export const covered: (isCovered: boolean) => object = outOfReach;

/** For a view that still fades away when it is gone already: nobody shall get into it any more. */
export const useOutOfReachWhenGone = (): Ref<View> | undefined => undefined;
