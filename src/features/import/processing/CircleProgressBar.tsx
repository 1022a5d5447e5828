/*
 * Draws a ring in SVG whose coloured part covers the given share of the circle, with the rounded
 * percentage in the middle when wanted. Two circles with the same geometry lie on each other: the
 * full track, then the progress, cut to its length by a dash pattern.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { TEXT_MAX_FONT_MULTIPLIER_CHROME } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, typography } = mainTheme;

type Props = {
  /** From 0 to 100. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  /** Of the track. */
  backgroundColor?: string;
  progressColor?: string;
  textColor?: string;
  /**
   * When false, the value is withheld from assistive technology too, while the ring still fills.
   */
  showPercentage?: boolean;
  fontSize?: number;
  accessibilityLabel?: string;
};

/** A ring that fills clockwise from the top. */
export function CircleProgressBar({
  progress,
  size = 80,
  strokeWidth = 6,
  backgroundColor = colors.neutral_2,
  progressColor = colors.primary_1,
  textColor = colors.shade_1,
  showPercentage = true,
  fontSize = 16,
  accessibilityLabel,
}: Props) {
  const middle = size / 2;
  // A stroke lies half outside its circle's line, so the radius leaves room for that. With 80 and
  // 6 it is 37, and the outer edge lands on 40, just inside the box.
  const radius = (size - strokeWidth) / 2;
  // The dash is as long as the whole circle and is shifted by the share that is missing. At 25
  // percent and radius 37 the length is about 232.5 and the offset 174.4, which leaves 58.1 to
  // see.
  const length = 2 * Math.PI * radius;
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth, fill: 'none' };
  const percent = Math.round(progress);
  // An SVG circle's stroke starts at three o'clock, hence the turn by -90 degrees.
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuenow={showPercentage ? percent : undefined}
      style={[styles.centred, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={backgroundColor} />
        <Circle
          {...ring}
          stroke={progressColor}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={length - (progress / 100) * length}
          transform={`rotate(-90 ${middle} ${middle})`}
        />
      </Svg>
      {showPercentage && (
        <Text
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME}
          style={{ color: textColor, fontSize, fontFamily: typography.title5.fontFamily }}
        >
          {percent}%
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
