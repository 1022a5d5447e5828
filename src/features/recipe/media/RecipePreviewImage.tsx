import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { BaseImage } from '#/ui/media/BaseImage';

type Props = ComponentProps<typeof BaseImage> & { containerStyle?: StyleProp<ViewStyle> };

/** A recipe's picture, large and sharp, in the box that its style describes. */
export function RecipePreviewImage({ mediaItem, style, containerStyle, ...image }: Props) {
  const { width = '100%', height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  const box = { width, height: height ?? (aspectRatio ? undefined : '100%'), aspectRatio } as const;
  const hasSmallCopy = typeof mediaItem === 'object' && Boolean(mediaItem?.thumbnails?.['300x300']);

  return (
    <View style={[box, containerStyle]}>
      {/* Lists have loaded the small copy already: it shows at once, under the sharp one. */}
      {hasSmallCopy && (
        <View style={StyleSheet.absoluteFill}>
          <BaseImage mediaItem={mediaItem} style={[style, styles.fill]} thumbnailSize="300x300" />
        </View>
      )}
      <BaseImage
        {...image}
        mediaItem={mediaItem}
        style={[style, styles.fill]}
        thumbnailSize="1080x1080"
        imageBackdropColor={hasSmallCopy ? 'transparent' : image.imageBackdropColor}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', aspectRatio: undefined },
});
