import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { BaseImage } from './BaseImage';
import { getMediaItemImageUrl, imageSources } from './mediaAddress';

type Props = ComponentProps<typeof BaseImage> & { containerStyle?: StyleProp<ViewStyle> };

const SHARP = '1080x1080';

/** A recipe's picture, large and sharp, in the box that its style describes. */
export function RecipePreviewImage(props: Props) {
  return <SharpImage key={getMediaItemImageUrl(props.mediaItem)} {...props} />;
}

function SharpImage({ mediaItem, style, containerStyle, onError, ...image }: Props) {
  const [failures, setFailures] = useState(0);
  const { width = '100%', height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  const box = { width, height: height ?? (aspectRatio ? undefined : '100%'), aspectRatio } as const;
  const address = getMediaItemImageUrl(mediaItem);
  const thumbnails = typeof mediaItem === 'object' ? mediaItem?.thumbnails : undefined;
  const isLost = !address || failures >= imageSources(address, thumbnails, SHARP).length;
  const hasSmallCopy = !isLost && Boolean(thumbnails?.['300x300']);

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
        mediaItem={isLost ? null : mediaItem}
        style={[style, styles.fill]}
        thumbnailSize={SHARP}
        imageBackdropColor={hasSmallCopy ? 'transparent' : image.imageBackdropColor}
        onError={() => {
          setFailures((count) => count + 1);
          onError?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', aspectRatio: undefined },
});
