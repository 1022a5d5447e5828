import type { StackAnimationName } from '@react-navigation/stack';

/** How a screen comes over the one before it: as the phone's system does it. */
export const cardAnimation: StackAnimationName = 'default';
