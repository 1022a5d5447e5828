/*
 * Draws one square, pressable picture of a grid. The side given in points sets the cell and,
 * through `getPlateThumbnailLoadProps`, the pixel size and the stored thumbnail that the image
 * asks for.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { IMAGE_BUTTON } from '#/platform/screen/imageButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';

import { getPlateThumbnailLoadProps } from './gridSizes';

type Props = {
  mediaItem: MediaItem | null | undefined;
  /** Side of the square in points. */
  displaySizePt: number;
  onPress: () => void;
  /**
   * Lays a skeleton over the picture and marks the cell as busy. It doesn't disable the press, so
   * a caller that wants none must see to that in `onPress`.
   */
  isLoading?: boolean;
  accessibilityLabel?: string;
};

/** A plate in a grid, square and small. */
export const PlatesGridImage = ({
  mediaItem,
  displaySizePt,
  onPress,
  isLoading = false,
  accessibilityLabel,
}: Props) => (
  <Pressable
    accessibilityRole={IMAGE_BUTTON}
    accessibilityLabel={accessibilityLabel}
    aria-busy={isLoading}
    onPress={onPress}
    style={[styles.cell, { width: displaySizePt, height: displaySizePt }]}
  >
    <BaseImage mediaItem={mediaItem} {...getPlateThumbnailLoadProps(displaySizePt)} />
    {isLoading && (
      <View style={StyleSheet.absoluteFill}>
        <Skeleton height="100%" radius={0} />
      </View>
    )}
  </Pressable>
);

/**
 * The background shows wherever the picture leaves the cell uncovered.
 */
const styles = StyleSheet.create({
  cell: { overflow: 'hidden', backgroundColor: mainTheme.colors.neutral_2 },
});
