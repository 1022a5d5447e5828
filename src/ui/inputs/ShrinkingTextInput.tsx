import { useEffect, useState } from 'react';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { isIos } from '#/ui/layout';
import type { PlainTextInputProps } from '#/ui/text';

import { AnimatedTextInput } from './AnimatedTextInput';

/** From this length on the text has its smallest size. */
const LONG_TEXT = 40;

type Props = Omit<PlainTextInputProps, 'onFocus' | 'onBlur'> & {
  value: string;
  maxFontSize: number;
  minFontSize: number;
};

/** A large input for a name or title whose letters shrink as the text grows; on an iPhone once it is written. */
export function ShrinkingTextInput({ maxFontSize, minFontSize, value, style, ...input }: Props) {
  const length = useSharedValue(value.length);
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    // On an iPhone a new size ends the word that a Chinese or Japanese keyboard is putting together.
    if (!isIos || !isTyping) length.set(value.length);
  }, [isTyping, length, value]);

  const shrinking = useAnimatedStyle(() => ({
    fontSize: interpolate(
      length.get(),
      [0, LONG_TEXT],
      [maxFontSize, minFontSize],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <AnimatedTextInput
      {...input}
      value={value}
      onFocus={() => setIsTyping(true)}
      onBlur={() => setIsTyping(false)}
      style={[style, shrinking]}
    />
  );
}
