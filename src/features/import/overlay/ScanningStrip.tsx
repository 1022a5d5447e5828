/*
 * Draws a row of eight food pictures that slides sideways behind a fixed square frame made of four
 * corners. The shared value it is given decides which picture stands in the frame, and a fraction
 * puts the row between two of them. The row follows that value through an animated style, so a
 * change needs no new render.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import {
  foodScanBlueberryColored,
  foodScanCarrotColored,
  foodScanEggColored,
  foodScanGarlicColored,
  foodScanGreenPepperColored,
  foodScanOnionColored,
  foodScanPotatoColored,
  foodScanTomatoColored,
} from '#/assets/images';
import { mainTheme } from '#/ui/theme';

const CELL = 118;
const PICTURE = 86;

/**
 * The order counts, because `cell` is an index from 0: a value of 1 centres the green pepper and 4
 * the carrot.
 */
const FOOD = [
  foodScanEggColored,
  foodScanGreenPepperColored,
  foodScanOnionColored,
  foodScanGarlicColored,
  foodScanCarrotColored,
  foodScanTomatoColored,
  foodScanPotatoColored,
  foodScanBlueberryColored,
];

/** Food that passes behind a scanner's frame; `cell` is the one in the middle. */
export function ScanningStrip({ cell }: { cell: SharedValue<number> }) {
  // The row and the frame are both placed by the window's width, so the strip has to span the
  // whole window.
  const { width } = useWindowDimensions();
  // Half the window minus the distance to the middle of the wanted cell. With a width of 390 and
  // cell 1 that is 195 - 118 - 59 = 18, so the cell spans 136 to 254, exactly where the frame
  // stands.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: width / 2 - cell.get() * CELL - CELL / 2 }],
  }));
  // The frame comes after the row so that it is drawn on top of the food.
  return (
    <View aria-hidden style={styles.strip}>
      <Animated.View style={[styles.row, sliding]}>
        {FOOD.map((picture, index) => (
          <View key={index} style={styles.cell}>
            <Image
              source={picture}
              contentFit="contain"
              cachePolicy="memory-disk"
              priority="high"
              style={styles.picture}
            />
          </View>
        ))}
      </Animated.View>
      <View style={[styles.frame, { left: (width - CELL) / 2 }]}>
        <View style={[styles.corner, styles.topLeft]} />
        <View style={[styles.corner, styles.topRight]} />
        <View style={[styles.corner, styles.bottomLeft]} />
        <View style={[styles.corner, styles.bottomRight]} />
      </View>
    </View>
  );
}

const BORDER = 8;
const RADIUS = 20;

const styles = StyleSheet.create({
  strip: { height: CELL, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE, height: PICTURE },
  frame: { position: 'absolute', top: 0, width: CELL, height: CELL, pointerEvents: 'none' },
  corner: { position: 'absolute', width: 42, height: 42, borderColor: mainTheme.colors.shade_6 },
  topLeft: {
    top: 0,
    left: 0,
    borderTopWidth: BORDER,
    borderLeftWidth: BORDER,
    borderTopLeftRadius: RADIUS,
  },
  topRight: {
    top: 0,
    right: 0,
    borderTopWidth: BORDER,
    borderRightWidth: BORDER,
    borderTopRightRadius: RADIUS,
  },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: BORDER,
    borderLeftWidth: BORDER,
    borderBottomLeftRadius: RADIUS,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: BORDER,
    borderRightWidth: BORDER,
    borderBottomRightRadius: RADIUS,
  },
});
