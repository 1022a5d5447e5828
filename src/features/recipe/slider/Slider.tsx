import NativeSlider from '@react-native-community/slider';
import { View } from 'react-native';

import { adjustable } from '#/platform/screen/adjustable';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Width of the thumb; its middle travels this much less than the slider's width. */
export const SLIDER_THUMB_SIZE = 28;

export type SliderProps = {
  value: number;
  maximumValue: number;
  /** 0 for any value between. */
  step?: number;
  accessibilityLabel: string;
  /** What the value stands for, as a screen reader says it. */
  valueText: string;
  onValueChange?: (value: number) => void;
  onSlidingStart?: () => void;
  onSlidingComplete?: (value: number) => void;
};

/**
 * From 0 to the maximum; a tap on the track moves the thumb there. Screen readers get the box around
 * it: of the system's own slider they say only how far along it is.
 */
export function Slider({ accessibilityLabel, valueText, ...slider }: SliderProps) {
  const { value, maximumValue, step, onValueChange, onSlidingComplete } = slider;

  function turn(by: number) {
    const next = Math.min(Math.max(value + by * (step || maximumValue / 10), 0), maximumValue);
    onValueChange?.(next);
    onSlidingComplete?.(next);
  }

  return (
    <View {...adjustable(turn)} accessibilityLabel={accessibilityLabel} aria-valuetext={valueText}>
      <View aria-hidden>
        <NativeSlider
          {...slider}
          tapToSeek
          minimumTrackTintColor={colors.primary_1}
          maximumTrackTintColor={colors.neutral_3}
          thumbTintColor={colors.primary_1}
        />
      </View>
    </View>
  );
}
