import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Around backdrop, content and footer: to a screen reader they are one dialogue. */
export const SheetLayer = ({ children }: PropsWithChildren) => (
  <View role="dialog" aria-modal style={styles.layer}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
