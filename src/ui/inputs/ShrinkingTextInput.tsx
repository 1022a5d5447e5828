import { useEffect } from 'react';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import type { PlainTextInputProps } from '#/ui/text';

import { AnimatedTextInput } from './AnimatedTextInput';

/** From this length on the text has its smallest size. */
const LONG_TEXT = 40;

type Props = PlainTextInputProps & { value: string; maxFontSize: number; minFontSize: number };

/** A large input for a name or title whose letters shrink as the text grows. */
export function ShrinkingTextInput({ maxFontSize, minFontSize, value, style, ...input }: Props) {
  const length = useSharedValue(value.length);
  useEffect(() => length.set(value.length), [length, value]);

  const shrinking = useAnimatedStyle(() => ({
    fontSize: interpolate(
      length.get(),
      [0, LONG_TEXT],
      [maxFontSize, minFontSize],
      Extrapolation.CLAMP,
    ),
  }));
  return <AnimatedTextInput {...input} value={value} style={[style, shrinking]} />;
}
