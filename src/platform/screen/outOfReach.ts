import type { Ref } from 'react';
import type { View } from 'react-native';

/** Props for a view that stays mounted while it can't be seen. */
export const outOfReach = (isHidden: boolean): object => ({ 'aria-hidden': isHidden });

/**
 * Props for the page below a sheet: a phone knows no `aria-modal`, so its screen reader would stay at the
 * button that has opened the sheet.
 */
export const belowSheet: (isCovered: boolean) => object = outOfReach;

/** For a view that still fades away when it is gone already: nobody shall get into it any more. */
export const useOutOfReachWhenGone = (): Ref<View> | undefined => undefined;
