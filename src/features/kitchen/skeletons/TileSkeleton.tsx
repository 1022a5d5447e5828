import { type DimensionValue, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePulse } from '#/ui/loading/usePulse';
import { mainTheme } from '#/ui/theme';

export type TileSkeletonProps = {
  /** Side of the picture. */
  size: number;
  isShimmerEnabled?: boolean;
};

type Props = TileSkeletonProps & {
  gap: number;
  name: { width: DimensionValue; height: number };
};

/** A picture with a name below, both still to come. */
export function TileSkeleton({ size, gap, name, isShimmerEnabled }: Props) {
  return (
    <Animated.View aria-hidden style={[{ gap, width: size }, usePulse(isShimmerEnabled)]}>
      <View style={[styles.picture, { height: size }]} />
      <View style={[styles.name, name]} />
    </Animated.View>
  );
}

const { neutral_2: backgroundColor } = mainTheme.colors;

const styles = StyleSheet.create({
  picture: { borderRadius: 10, backgroundColor },
  name: { borderRadius: 4, backgroundColor },
});
