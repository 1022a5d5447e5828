/*
 * Shows a short text in a rounded badge above the pill and moves it by the expansion value that
 * the parent owns and animates. WidthOf measures the text first, and until its width arrives the
 * badge stays invisible, whatever the expansion.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { WidthOf } from './WidthOf';

const { colors } = mainTheme;
const SIDE = 12;
const RISE = 8;

/** A few words above the pill. They rise into place as the pill expands. */
export function PillBadge({ text, expansion }: { text: string; expansion: SharedValue<number> }) {
  // The pill gives the badge its text as a key, so another text starts again from 0 and is
  // measured anew.
  const [width, setWidth] = useState(0);
  // The measured copy has no padding, so both sides are added here: a text of 60 makes a badge of
  // 84. Half way it is 42 wide, half opaque and 4 below its place.
  const rising = useAnimatedStyle(() => ({
    opacity: width && expansion.get(),
    width: width && expansion.get() * (width + 2 * SIDE),
    transform: [{ translateY: RISE * (1 - expansion.get()) }],
  }));
  return (
    <>
      <Animated.View style={[styles.badge, rising]}>
        <Title5 numberOfLines={1} style={styles.text}>
          {text}
        </Title5>
      </Animated.View>
      <WidthOf onWidth={setWidth}>
        <Title5>{text}</Title5>
      </WidthOf>
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 0,
    bottom: 52,
    height: 31,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 32,
    backgroundColor: colors.neutral_2,
    pointerEvents: 'none',
  },
  text: { color: colors.neutral_7, paddingHorizontal: SIDE },
});
