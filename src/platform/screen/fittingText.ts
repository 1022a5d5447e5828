import type { TextProps } from 'react-native';

/** What a text needs besides `adjustsFontSizeToFit` to shrink until it fits. A phone needs nothing. */
export const fittingText = (_: TextProps): Pick<TextProps, never> => ({});

/** For a heading with a long word, which a narrow window would break anywhere. */
export const wholeWords: Pick<TextProps, 'android_hyphenationFrequency'> = {
  android_hyphenationFrequency: 'normal',
};
