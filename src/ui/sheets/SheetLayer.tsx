import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Around backdrop, content and footer: to a screen reader they are one dialogue. */
export function SheetLayer({ children }: PropsWithChildren) {
  const { dismiss } = useBottomSheetModal();
  return (
    // Not every sheet has a button that closes it, and an iPhone no back button.
    <View role="dialog" aria-modal onAccessibilityEscape={() => dismiss()} style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
