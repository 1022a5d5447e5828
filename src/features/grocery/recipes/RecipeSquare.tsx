/*
 * Shows a recipe's picture as a rounded square and gives the image component a bordered box with
 * an icon to draw as its default.
 */
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { media: MediaItem | undefined; size: number; iconSize?: number };

/** A recipe's picture, or a box with a page in its place. */
export function RecipeSquare({ media, size, iconSize = 32 }: Props) {
  // Used for the picture and the box alike, so both have the same size and corners and the layout
  // stays put whichever is drawn.
  const square = { width: size, height: size, borderRadius: 10 };
  return (
    <BaseImage
      mediaItem={media}
      size={size}
      style={square}
      renderDefault={() => (
        <View style={[square, styles.empty]}>
          <Icon name="DocTextImageGray" size={iconSize} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
