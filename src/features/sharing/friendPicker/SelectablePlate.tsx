/*
 * Draws its children in a round well on a slightly larger disc. While selected, a gradient fills
 * the larger disc, and only its rim stays visible around the well.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { mainTheme, VANTO_COLORS } from '#/ui/theme';

type Props = { isSelected: boolean; children: ReactNode; plateSize?: number; strokeWidth?: number };

/**
 * A radius of half the size turns the square into a circle.
 */
const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** A round picture, with a ring around it while it is picked. */
export function SelectablePlate({ isSelected, children, plateSize = 90, strokeWidth = 6 }: Props) {
  // The defaults give a well of 90 - 2 * 6 = 78, which leaves a ring 6 wide. The well keeps that
  // size when unselected, so picking moves nothing. `overflow: 'hidden'` cuts the square gradient
  // to the disc.
  return (
    <View style={[styles.centred, disc(plateSize)]}>
      {isSelected && (
        <LinearGradient
          colors={VANTO_COLORS}
          start={{ x: 0.25, y: 0.25 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[styles.centred, styles.well, disc(plateSize - 2 * strokeWidth)]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  well: { backgroundColor: mainTheme.colors.background },
});
