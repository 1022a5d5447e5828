import type { TextProps } from 'react-native';

/** What a text needs besides `adjustsFontSizeToFit` to shrink until it fits. A phone needs nothing. */
export const fittingText = (_: TextProps): Pick<TextProps, never> => ({});
