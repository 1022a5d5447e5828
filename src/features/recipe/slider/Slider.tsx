import NativeSlider from '@react-native-community/slider';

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
  onValueChange?: (value: number) => void;
  onSlidingStart?: () => void;
  onSlidingComplete?: (value: number) => void;
};

/** From 0 to the maximum; a tap on the track moves the thumb there. */
export const Slider = (slider: SliderProps) => (
  <NativeSlider
    {...slider}
    tapToSeek
    minimumTrackTintColor={colors.primary_1}
    maximumTrackTintColor={colors.neutral_3}
    thumbTintColor={colors.primary_1}
  />
);
