/*
 * Lays out a step with title and subtitle above its content. The pressable text area is kept out
 * of the accessibility and tab order, so the heading inside stays reachable by itself.
 */
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { Subtitle3, Title1 } from '#/ui/text';

import { StepTitle } from './StepTitle';

type Props = { title: string; subtitle: string; children: ReactNode };

/** A tap on its texts closes the keyboard. */
export function StepFrame({ title, subtitle, children }: Props) {
  return (
    <View style={styles.frame}>
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.texts}>
        <StepTitle>
          <Title1>{title}</Title1>
        </StepTitle>
        <Subtitle3>{subtitle}</Subtitle3>
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 36, paddingHorizontal: 28 },
  texts: { gap: 8 },
});
