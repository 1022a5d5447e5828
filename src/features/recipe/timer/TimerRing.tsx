/*
 * Draws a pale full circle and over it an arc for the given share, from 0 to 1.
 */
import Svg, { Circle } from 'react-native-svg';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const RADIUS = 13;
/**
 * Half left gives a dash of about 40.8 out of 81.7; the long gap prevents a second dash.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const circle = { cx: 16, cy: 16, r: RADIUS, fill: 'none', strokeWidth: 6 };

/** How much is left, clockwise from the top. */
export const TimerRing = ({ progress }: { progress: number }) => (
  <Svg width={32} height={32}>
    <Circle {...circle} stroke={colors.neutral_3} />
    {progress > 0 && (
      <Circle
        {...circle}
        stroke={colors.primary_1}
        strokeLinecap="round"
        strokeDasharray={[progress * LENGTH, LENGTH]}
        transform="rotate(-90 16 16)"
      />
    )}
  </Svg>
);
