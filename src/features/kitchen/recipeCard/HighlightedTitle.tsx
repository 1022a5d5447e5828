/*
 * Draws a recipe's name twice, plain and in a gradient, and blends the two by one shared progress
 * value.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { postImportZoomProgress } from '#/features/import';
import { LinearGradientText, Title6 } from '#/ui/text';

type Props = { name: string; progress: SharedValue<number> };

/** The name fades into the brand's gradient and back. */
export function HighlightedTitle({ name, progress }: Props) {
  // The two opacities add up to 1: a zoom progress of 0.25 gives 0.75 for the plain name and 0.25
  // for the gradient.
  const fading = useAnimatedStyle(() => ({ opacity: 1 - postImportZoomProgress(progress.get()) }));
  const arriving = useAnimatedStyle(() => ({ opacity: postImportZoomProgress(progress.get()) }));
  // Used in both layers, so that the letters cover each other exactly. The upper layer is hidden
  // from screen readers, or the name would be read twice.
  const title = <Title6 numberOfLines={1}>{name}</Title6>;
  return (
    <View>
      <Animated.View style={fading}>{title}</Animated.View>
      <Animated.View aria-hidden style={[styles.over, arriving]}>
        <LinearGradientText>{title}</LinearGradientText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
