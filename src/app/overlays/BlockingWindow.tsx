import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { coverPage } from '#/platform/screen/backButton';
import { TopLayer } from '#/platform/screen/TopLayer';
import { mainTheme } from '#/ui/theme';

type Props = {
  /** What a screen reader calls it. */
  label?: string;
  visible: boolean;
  animationType: 'none' | 'fade';
  children: ReactNode;
};

/** Dims the whole app behind its content. The back button reaches neither it nor the screen below. */
export function BlockingWindow({ label, visible, animationType, children }: Props) {
  useEffect(() => (visible ? coverPage(() => true) : undefined), [visible]);

  return (
    visible && (
      <TopLayer label={label} animationType={animationType} onBack={() => {}}>
        <View style={styles.dim}>{children}</View>
      </TopLayer>
    )
  );
}

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: mainTheme.colors.shade_4,
  },
});
