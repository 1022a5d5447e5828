import { type ReactNode, useEffect, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { moveFocus } from '#/platform/screen/focus';
import { Subtitle3, Title1 } from '#/ui/text';

type Props = { title: string; subtitle: string; children: ReactNode };

/** A tap on its texts closes the keyboard. Who doesn't see the next step come hears its title. */
export function StepFrame({ title, subtitle, children }: Props) {
  const heading = useRef<View>(null);
  useEffect(() => moveFocus(heading.current), []);
  return (
    <View style={styles.frame}>
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.texts}>
        <View ref={heading} accessible accessibilityRole="header">
          <Title1>{title}</Title1>
        </View>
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
