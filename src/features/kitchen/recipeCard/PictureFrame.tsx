/*
 * Gives a card's picture its square frame with rounded corners, and puts the badges over it. One
 * version stands still; the other reads a shared progress value and moves its corners and picture
 * by it. Both take the same picture and badges, so a card can use either.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import {
  POST_IMPORT_CARD_REST_BORDER_RADIUS,
  POST_IMPORT_IMAGE_ZOOM_MAX,
  PostImportRecipeCardHighlight,
  postImportAnimatedBorderRadius,
  postImportZoomProgress,
} from '#/features/import';

type Props = { width: number; picture: ReactNode; children: ReactNode };

/** A card's picture with its badges. */
export const PictureFrame = ({ width, picture, children }: Props) => (
  <View style={[styles.frame, styles.resting, { width, height: width }]}>
    {picture}
    {children}
  </View>
);

type HighlightedProps = Props & { progress: SharedValue<number>; isHighlighted: boolean };

/** The same, whose corners and picture move while the recipe is pointed out. */
export function HighlightedPictureFrame({
  width,
  picture,
  children,
  progress,
  isHighlighted,
}: HighlightedProps) {
  // Takes the place of the `resting` style, which is left out below.
  const rounded = useAnimatedStyle(() => ({
    borderRadius: postImportAnimatedBorderRadius(progress.get()),
  }));
  // Zoom progress 0 gives scale 1, and 1 gives `POST_IMPORT_IMAGE_ZOOM_MAX`; halfway lies in the
  // middle of the two.
  const zoomed = useAnimatedStyle(() => {
    const zoom = postImportZoomProgress(progress.get());
    return { transform: [{ scale: 1 + zoom * (POST_IMPORT_IMAGE_ZOOM_MAX - 1) }] };
  });
  const square = { width, height: width };
  // The scale is on the inner view, so the frame keeps its size and clips what grows past it.
  // Highlight and badges stand outside that view and aren't enlarged; the badges come last and so
  // lie on top.
  return (
    <Animated.View style={[styles.frame, square, rounded]}>
      <Animated.View style={[square, zoomed]}>{picture}</Animated.View>
      {isHighlighted && (
        <PostImportRecipeCardHighlight width={width} highlightProgress={progress} />
      )}
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  resting: { borderRadius: POST_IMPORT_CARD_REST_BORDER_RADIUS },
});
