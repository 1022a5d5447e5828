/*
 * Draws one star as full, empty or half, with the same outline size in each case.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import type { StarFill } from './starFill';

const { colors } = mainTheme;

type Props = { size: number; fill: StarFill };

export function StarIcon({ size, fill }: Props) {
  // Full and empty need one star; only a half stacks two.
  if (fill !== 'half') return <Star size={size} isFilled={fill === 'full'} />;
  return (
    <View style={{ width: size, height: size }}>
      <Star size={size} isFilled={false} />
      <View style={[styles.leftHalf, { width: size / 2, height: size }]}>
        <Star size={size} isFilled />
      </View>
    </View>
  );
}

function Star({ size, isFilled }: { size: number; isFilled: boolean }) {
  const color = isFilled ? colors.shade_2 : colors.neutral_3;
  return <Icon name="Star" size={size} color={color} fill={color} stroke={color} />;
}

/**
 * The filled star keeps its full size inside a box half as wide, so hiding the overflow is what
 * cuts it: at size 12, 6 show.
 */
const styles = StyleSheet.create({
  leftHalf: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
});
