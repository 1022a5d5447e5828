import type { ViewStyle } from 'react-native';

/** For a scroll view that follows what is typed. On a phone the keyboard's library sees to that. */
export const roomBelowCaret = (_height: number): ViewStyle => ({});
