import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { Subtitle3, Title1 } from '#/ui/text';

type Props = { title: string; subtitle: string; children: ReactNode };

/** A tap on its texts closes the keyboard. */
export const StepFrame = ({ title, subtitle, children }: Props) => (
  <View style={styles.frame}>
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.texts}>
      <Title1 accessibilityRole="header">{title}</Title1>
      <Subtitle3>{subtitle}</Subtitle3>
    </Pressable>
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { gap: 36, paddingHorizontal: 28 },
  texts: { gap: 8 },
});
