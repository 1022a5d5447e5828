import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { BaseImage } from '#/ui/media/BaseImage';
import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export type PictureSource = MediaItem | string;

type Props = {
  src?: PictureSource | null;
  size?: number;
  /** Letters shown when there is no photo. */
  fallbackText?: string;
  fallbackTextStyle?: TextStyle;
  showLoadingIndicator?: boolean;
  fallbackTextBackgroundColor?: string;
};

/** A person's picture in a circle, or a few letters in its place. */
export function Avatar({
  src,
  size = 32,
  fallbackText = '',
  fallbackTextStyle,
  showLoadingIndicator = false,
  fallbackTextBackgroundColor = mainTheme.colors.neutral_5,
}: Props) {
  const letters = (text: string) => (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      style={[styles.letters, { fontSize: 0.36 * size, width: size }, fallbackTextStyle]}
    >
      {text}
    </Text>
  );
  const hasSource = typeof src === 'string' ? src.trim() !== '' : Boolean(src);
  return (
    <View
      style={[
        styles.frame,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: fallbackTextBackgroundColor,
        },
      ]}
    >
      {hasSource ? (
        <BaseImage
          mediaItem={src}
          size={size}
          isLoadingSkeletonEnabled={showLoadingIndicator}
          renderDefault={() => letters(fallbackText || '?')}
        />
      ) : (
        fallbackText !== '' && letters(fallbackText.toUpperCase())
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    shadowColor: 'rgba(0, 0, 0, 0.17)',
    shadowRadius: 18,
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: 4 },
    elevation: 8,
  },
  letters: {
    fontFamily: 'Satoshi-Bold',
    fontWeight: 'bold',
    color: mainTheme.colors.shade_1,
    textAlign: 'center',
    includeFontPadding: false,
  },
});
