import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { Title3, Title5, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = {
  percent: number;
  accentColor: string;
  size?: number;
  /** What stands under the gauge. */
  children: ReactNode;
};

/** A disc that fills from the bottom up, with the share in its middle. */
export function NutritionMacroDial({ percent, accentColor, size = 102, children }: Props) {
  const fill = useId();
  const middle = size / 2;
  const empty = `${Math.max(0, 100 - percent)}%`;
  const share = `${Math.round(percent)}%`;
  const Share = size < 102 ? Title5 : Title3;
  return (
    <View style={styles.dial}>
      <View style={[styles.centred, { width: size, height: size }]}>
        <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
              <Stop offset={empty} stopColor={colors.background} />
              <Stop offset="100%" stopColor={accentColor} />
            </LinearGradient>
          </Defs>
          <Circle cx={middle} cy={middle} r={middle} fill={`url(#${fill})`} opacity={0.2} />
        </Svg>
        <View style={[styles.raised, round(size - 12)]}>
          <View style={[styles.rim, round(size - 36)]}>
            <Share style={{ color: accentColor }}>{share}</Share>
          </View>
        </View>
      </View>
      {children}
    </View>
  );
}

type GramsProps = { amount: number; label: string; color: string };

export function Grams({ amount, label, color }: GramsProps) {
  const grams = `${amount.toFixed(1)}g`;
  return (
    <View style={styles.grams}>
      <Title5>{grams}</Title5>
      <Title6 style={{ color }}>{label}</Title6>
    </View>
  );
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  dial: { alignItems: 'center', maxHeight: 162 },
  centred,
  raised: {
    ...centred,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  rim: {
    ...centred,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  grams: { alignItems: 'center', marginTop: 12 },
});
