import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { tavoPlateImage } from '#/assets/images';

export const TAVO_PLATE_SIZE = 64;

/** The plate picture, with optional content over its middle. */
export function TavoPlateIcon({ scale = 1, children }: { scale?: number; children?: ReactNode }) {
  const side = { width: TAVO_PLATE_SIZE * scale, height: TAVO_PLATE_SIZE * scale };
  return (
    <View style={[styles.centred, side, { transform: [{ scale }] }]}>
      <Image source={tavoPlateImage} contentFit="contain" style={side} />
      {children && (
        <View style={[StyleSheet.absoluteFill, styles.centred, styles.overlay]}>{children}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  overlay: { pointerEvents: 'none' },
});
