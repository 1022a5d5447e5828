import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import {
  POST_IMPORT_HIGHLIGHT_BORDER_COLOR,
  POST_IMPORT_HIGHLIGHT_GLOW_EDGE_COLOR,
  postImportAnimatedBorderRadius,
  postImportZoomProgress,
} from './landingCurves';

// On a phone a gradient drops the opacity that its colours carry; it has to be given apart.
const [red, green, blue, glowOpacity] =
  POST_IMPORT_HIGHLIGHT_GLOW_EDGE_COLOR.match(/[\d.]+/g) ?? [];
const glowColor = `rgb(${red}, ${green}, ${blue})`;

type Props = {
  /** The side of the card's picture. */
  width: number;
  /** Runs evenly from 0 to 1. */
  highlightProgress: SharedValue<number>;
};

/** A glow and an outline over the picture of a recipe that has just arrived. */
export function PostImportRecipeCardHighlight({ width, highlightProgress }: Props) {
  const glowId = useId();
  const glowing = useAnimatedStyle(() => {
    const progress = highlightProgress.get();
    return {
      opacity: postImportZoomProgress(progress),
      borderRadius: postImportAnimatedBorderRadius(progress),
    };
  });
  return (
    <Animated.View style={[styles.outline, glowing]}>
      <Svg width={width} height={width} style={styles.glow}>
        <Defs>
          <RadialGradient id={glowId} cx="50%" cy="50%" r="50%">
            <Stop offset="0" stopColor={glowColor} stopOpacity={0} />
            <Stop offset="1" stopColor={glowColor} stopOpacity={glowOpacity} />
          </RadialGradient>
        </Defs>
        <Rect width={width} height={width} fill={`url(#${glowId})`} />
      </Svg>
    </Animated.View>
  );
}

const OUTLINE = 2;

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderWidth: OUTLINE,
    borderColor: POST_IMPORT_HIGHLIGHT_BORDER_COLOR,
    pointerEvents: 'none',
  },
  // The outline takes its width from the room inside.
  glow: { position: 'absolute', top: -OUTLINE, left: -OUTLINE },
});
